namespace LanternStreet.Core.Finance;

/// <summary>The player's home: renting or buying it at the estate agent, and paying the rent.</summary>
public sealed class HomeRules(DataManager life)
{
    /// <summary>The days from one demand for the rent to the next.</summary>
    public const int RentPeriodDays = 14;

    // The days of the month on which the rent is due.
    internal const int FirstRentDay = 8;
    internal const int SecondRentDay = FirstRentDay + RentPeriodDays;

    public const int MaxDaysOverdue = 6;

    const float TradeInShare = .8f;
    const int ReceiptSeconds = 5;
    const int HoursToBuy = 1;
    const int RentWeekOfMonth = 4;
    const int CreditForRent = 5;
    const int CreditForFirstHome = 15;
    const int CreditForBestHome = 30;

    PlayerData Player => life.PlayerData;

    /// <summary>The rent of a rented home for one period, or the price of an owned one. 0 without a home.</summary>
    public int PriceOfCurrentHome => life.GameData.AllHouses.Find(Player.myHouse.id)?.price ?? 0;

    bool HasTicket => life.getProp2NumById(GoodsId.HouseTicket) != 0;

    /// <summary>Whether nobody asks for more rent this season. In a life's first one, moving in pays for all of it.</summary>
    public bool IsSeasonRentFree => life.IsFirstMonth;

    /// <summary>Whether Dad has left his quilt and his wok. He brings them together with the cart for the night stall.</summary>
    public bool HasDadsGifts => Player.mode == Mode.平民 && life.StallStock.IsUnlocked;

    /// <summary>Whether the player lives in a rented home whose rent is due.</summary>
    public bool OwesRent => Player is { hasHome: false, rentHome: true, payRent: false, myHouse.id: not 0 };

    /// <summary>The next date on which the landlady asks for the rent.</summary>
    public (int Month, int Day) NextRentDay => Player.day switch
    {
        _ when IsSeasonRentFree => (Player.month + 1, FirstRentDay),
        < FirstRentDay => (Player.month, FirstRentDay),
        < SecondRentDay => (Player.month, SecondRentDay),
        _ => (Player.month % DataManager.MonthsPerYear + 1, FirstRentDay),
    };

    /// <summary>The days after today on which an overdue rent can still be paid.</summary>
    public int DaysLeftToPay => Math.Max(MaxDaysOverdue - Player.delayDay, 0);

    /// <summary>Whether the player is evicted if the rent stays unpaid for so many days.</summary>
    public bool IsLostIn(int days) => OwesRent && DaysLeftToPay < days;

    /// <summary>What the agent pays for the player's own home when the player buys another one.</summary>
    public int TradeInFor(House house) => Player.hasHome && !house.IsForRent ? (int)(PriceOfCurrentHome * TradeInShare) : 0;

    /// <summary>The next home to buy, or null after the last. Homes are bought in a fixed order.</summary>
    public House? NextHome
    {
        get
        {
            var owned = Player.hasHome ? Player.myHouse.id : 0;
            return life.GameData.AllHouses.FirstOrDefault(house => !house.IsForRent && house.preID == owned);
        }
    }

    /// <summary>The cost of moving into a home: its price and the agent's fee, less <see cref="TradeInFor"/>.</summary>
    public int PriceOf(House house) => house.price + house.servicePrice - TradeInFor(house);

    /// <summary>The hours that it takes to rent or buy a home.</summary>
    public static int HoursOfDeal(House house) => house.IsForRent ? house.costTime : HoursToBuy;

    /// <summary>Whether the player may rent or buy a home. Money is not checked.</summary>
    public bool CanMoveTo(House house) =>
        Player.myHouse.id != house.id && (house.IsForRent ? !Player.hasHome : house == NextHome);

    /// <summary>Whether the player has a house ticket and may buy this home with it.</summary>
    public bool CanUseTicketFor(House house) => !house.IsForRent && CanMoveTo(house) && HasTicket;

    /// <summary>Rents a home and pays its first rent. Returns false if the cash is not enough.</summary>
    public bool dealRent(House house)
    {
        // On the first day the agent accepts whatever cash there is, so that every new life gets a home.
        var isFirstDay = Player.gameStatus == FirstDayStep.FindRoom;
        var cost = isFirstDay ? Math.Min(PriceOf(house), Player.money) : PriceOf(house);
        if (Player.money < cost) return false;

        Player.rentHome = true;
        Player.payRent = true;
        MoveTo(house);
        life.Pay((int)cost, Booking.Rent);
        if (isFirstDay)
        {
            life.FirstDay.Complete(FirstDayStep.FindRoom);
            life.Letters.SendToPlayer(LetterId.FromEstateAgent);
        }
        life.ChangeDate(0, 0, 0, HoursOfDeal(house), 0);
        return true;
    }

    /// <summary>Buys a home with cash. Returns false if the cash is not enough.</summary>
    public bool useMoney(House house)
    {
        var cost = PriceOf(house);
        if (Player.money < cost) return false;
        life.Pay(cost, Booking.Rent);
        BecomeOwner(house);
        return true;
    }

    /// <summary>Buys a home with a house ticket. Returns false if the player has none.</summary>
    public bool useTicket(House house)
    {
        if (!HasTicket) return false;
        life.minusProp2NumById(GoodsId.HouseTicket, 1);
        life.SyncMyWeekTaskById(TaskId.Week.UseHouseTicket, 1);
        BecomeOwner(house);
        return true;
    }

    /// <summary>Counts a visit to the estate agent for the guided task.</summary>
    public void LookAtHomes() => life.DoneMyTaskFollow_Repeat(TaskId.Guided.LookAtHomes, 0);

    /// <summary>The reason why no rent can be paid now, or null.</summary>
    public Refusal? RefusalOfRent() => Player switch
    {
        { hasHome: true } => Refusal.Of(Txt.OwnsHome),
        { rentHome: false } => Refusal.Of(Txt.RentsNothing),
        { delayDay: > MaxDaysOverdue } => Refusal.Of(Txt.TooLateToPay),
        { payRent: true } => Refusal.Of(Txt.AlreadyPaid),
        _ when Player.money < PriceOfCurrentHome => Refusal.NoMoney,
        _ => null,
    };

    /// <summary>Pays the rent that is due, and shows a tip with the result. Returns false if it is refused.</summary>
    public bool PayRent()
    {
        if (RefusalOfRent() is { } refusal)
        {
            life.Shell.showTips(refusal.TextFrom(life), 1);
            return false;
        }
        var rent = PriceOfCurrentHome;
        Player.payRent = true;
        Player.delayDay = 0;
        life.RemoveRemindByType(RemindType.Rent);
        life.Pay(rent, Booking.Rent);

        // The demand may have waited for days, and the next one can follow at once.
        var (dueDay, nextDay) = Player.day is >= FirstRentDay and < SecondRentDay ? (FirstRentDay, SecondRentDay) : (SecondRentDay, FirstRentDay);
        var nextMonth = nextDay > Player.day ? Player.month : Player.month % DataManager.MonthsPerYear + 1;
        var receipt = string.Format(
            life.GetCommonContentById(Txt.RentPaid), $"{rent:#,0}", $"{Player.money:#,0}", dueDay, nextDay, life.getMonth(nextMonth));
        life.Shell.showTips(receipt, ReceiptSeconds);
        return true;
    }

    /// <summary>Daily: counts a day of unpaid rent. After <see cref="MaxDaysOverdue"/> days the player loses the home.</summary>
    internal void CountOverdueDay()
    {
        if (Player.hasHome || !Player.rentHome || Player.payRent || Player.delayDay > MaxDaysOverdue) return;
        Player.delayDay++;
        if (Player.delayDay > MaxDaysOverdue) Evict();
        else RemindOfRent();
    }

    /// <summary>What the home changes in the coming night, or in one that is some nights later. Its effect on health comes every few days.</summary>
    internal StatChange NightlyEffect(int nightsUntil = 0)
    {
        if (life.GameData.AllHouses.Find(Player.myHouse.id)?.healthyEffect is not [var intervalDays, var healthChange]) return default;
        var nightsAfterFirst = nightsUntil - Math.Max(intervalDays - 1 - Player.myHouse.liveDays, 0);
        var isDue = nightsAfterFirst >= 0 && nightsAfterFirst % Math.Max(intervalDays, 1) == 0;
        return isDue ? new StatChange(Health: healthChange) : default;
    }

    /// <summary>Daily: counts a day in the home, and applies the home's effect on health every few days.</summary>
    internal void changeHealthyByHouse()
    {
        var effect = NightlyEffect();
        Player.myHouse.liveDays = effect == default ? Player.myHouse.liveDays + 1 : 0;
        life.ChangePlayerPro(effect);
    }

    /// <summary>Sets the reminder of the unpaid rent. It warns on the last day before the eviction.</summary>
    internal void RemindOfRent()
    {
        var textId = Player.delayDay < MaxDaysOverdue ? Txt.RentIsLate : Txt.LastDayToPay;
        life.ReplaceReminder(RemindType.Rent, textId);

        // Unlike other reminders, it also blinks after a midnight in a building, because the home can be lost.
        life.Shell.StartRemindBlink();
    }

    /// <summary>
    /// Weekly: raises the credit score once a month, when the last week begins, if the rent is paid. An owner owes none, not even that of the
    /// room before.
    /// </summary>
    internal void RaiseCreditForRent()
    {
        if ((Player.payRent || Player.hasHome) && life.weeksOfMonth() == RentWeekOfMonth) life.setCreditValue(CreditForRent);
    }

    // rentHome stays set, so the player still counts as a tenant until the next deal with the agent.
    void Evict()
    {
        Player.myHouse = new MyHouse();
        DropLandladyEvents();
        Player.waitingBaseEvents.Add(BaseEventControlId.Eviction);
    }

    void BecomeOwner(House house)
    {
        Player.rentHome = false;
        Player.hasHome = true;
        life.RemoveRemindByType(RemindType.Guide);
        MoveTo(house);
        life.setCreditValue(house.id switch
        {
            HouseId.RoomWithYard => CreditForFirstHome,
            HouseId.Lighthouse => CreditForBestHome,
            _ => 0,
        });
        life.ChangeDate(0, 0, 0, HoursOfDeal(house), 0);
    }

    void MoveTo(House house)
    {
        Player.delayDay = 0;
        Player.myHouse = new MyHouse { id = house.id };
        life.RemoveRemindByType(RemindType.Rent);
        DropLandladyEvents();
    }

    /// <summary>
    /// Drops the landlady's queued events, which belong to a tenancy that has ended. What she would have told only once can come in the next one.
    /// </summary>
    void DropLandladyEvents()
    {
        var dropped = Player.waitingBaseEvents.FindAll(BaseEventControlId.IsFromLandlady);
        Player.waitingBaseEvents.RemoveAll(dropped.Contains);
        Player.triggeredBaseEventControlID.RemoveAll(dropped.Contains);
    }

    public static class Txt
    {
        public const int OwnsHome = 15021;
        public const int RentsNothing = 15022;
        public const int TooLateToPay = 15023;
        public const int AlreadyPaid = 15024;
        public const int RentPaid = 15026;
        public const int RentIsLate = 755005;
        public const int LastDayToPay = 755006;
    }
}
