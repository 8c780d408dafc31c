namespace LanternStreet.Core.Ecommerce;

/// <summary>The online shop as a whole: the player's visits, its fans, and the prices of its parcels.</summary>
public sealed class OnlineShopRules(DataManager life)
{
    ShopVisit? visit;

    PlayerData Player => life.PlayerData;
    BusinessCompanyBase Shop => Player.businessCompanyBase;

    /// <summary>The player's stay in the office. It is not saved, but goes on after loading if a week was under way.</summary>
    public ShopVisit Visit => visit ?? BeginVisit();

    /// <summary>Whether the player owns an online shop.</summary>
    public bool IsOpen => Player.myCompanyType == CompanyType.OnlineShop;

    /// <summary>Whether a week has begun and has working days left.</summary>
    public bool IsWorking => IsOpen && Shop.weekState == ShopWeekState.Working;

    /// <summary>Whether a week is over and its report was not read yet.</summary>
    public bool IsReportDue => IsOpen && Shop.weekState == ShopWeekState.ReportDue;

    /// <summary>Whether this week's work is done. The next working day has none of its complaints and boosts.</summary>
    public bool IsWeekDone => Shop.weekState == ShopWeekState.ReportDue || Visit.IsWeekOver;

    /// <summary>
    /// Whether the shop has funds and a whole week ahead, or was not entered yet. The day's first such save becomes the life's checkpoint.
    /// One without funds would only lead to the same end.
    /// </summary>
    internal bool HasWeekAhead =>
        IsOpen && Shop.funds > 0 && !life.CompanyAccount.IsInOwnOffice && (Player.week == 1 || !Shop.initFans);

    /// <summary>Whether a week has ended this evening. Nobody can enter the office so late, so the owner has worked.</summary>
    internal bool IsAfterWork => Shop.weekState == ShopWeekState.NotBegun && Player.hour >= Schedule.EndHour;

    /// <summary>The working hours of this week. Until they are chosen, they are the last week's, if there is leadership for them.</summary>
    public WorkSchedule Schedule
    {
        get
        {
            var last = WorkSchedule.Find(Shop.schedule);
            if (Shop.weekState != ShopWeekState.NotBegun) return last;
            return WorkSchedule.All.Last(each => each.Days <= last.Days && life.WorkWeek.RefusalOfSchedule(each) == null);
        }
    }

    /// <summary>
    /// What each parcel will probably cost at the end of the week. A week that begins late has fewer parcels. The goods on sale count as
    /// in stock, so that sold-out ones do not seem to lose money, and without any orders the packers count as busy.
    /// </summary>
    public int Postage
    {
        get
        {
            var maxParcels = DaysToWork * life.ShopStaff.GetDailyCostOrders();
            var orders = life.ShopStock.GetAllGoodsOrders() + life.ShopDays.ExpectedOrdersIn(DaysToWork);
            var parcelsBefore = Shop.weekState == ShopWeekState.NotBegun ? 0 : Shop.weekOrderCompleted;
            return PostageFor(parcelsBefore + (orders == 0 ? maxParcels : Math.Min(orders, maxParcels)));
        }
    }

    /// <summary>What each parcel costs in a whole week in which the packers are busy. A week that begins late says little about the next ones.</summary>
    internal int PostageOfBusyWeek => PostageFor(Schedule.Days * life.ShopStaff.GetDailyCostOrders());

    /// <summary>The days that are left to work in this week, or in the next one if this week is over.</summary>
    public int DaysToWork
    {
        get
        {
            var daysLeft = Schedule.Days + 1 - life.WorkWeek.WeekdayAfterDay(Schedule);
            if (Shop.weekState != ShopWeekState.NotBegun) return Math.Max(daysLeft, 0);

            // At the weekend, one day can still be worked, unless this week is over already.
            return Visit.IsWeekOver ? Schedule.Days : Math.Max(daysLeft, 1);
        }
    }

    /// <summary>The days that are worked in any case. Before the working hours of a week are chosen, these are at most five.</summary>
    public int CertainDaysToWork => Shop.weekState == ShopWeekState.NotBegun ? Math.Min(DaysToWork, WorkSchedule.FiveDays.Days) : DaysToWork;

    /// <summary>The price of each parcel in a week with this many. The more there are each day, the cheaper each is.</summary>
    public int PostageFor(long parcelsInWeek) => Shop.ExpressPrices[GetExpressLevel(parcelsInWeek / Schedule.Days)];

    /// <summary>Starts a new stay in the office. Call it at the door; the scene may be created again during a stay.</summary>
    /// <param name="isResumed">Whether it goes on after loading, so that nothing has waited for the player.</param>
    public ShopVisit BeginVisit(bool isResumed = false) => visit = new ShopVisit(life, isResumed);

    /// <summary>Adds to the shop's fans, or takes from them down to 0.</summary>
    public void RefreshFans(long change) => Total.Add(ref Shop.fans, change);

    /// <summary>The index in <see cref="BusinessCompanyBase.ExpressPrices"/> for this many parcels a day.</summary>
    public int GetExpressLevel(long parcels) => Shop.ExpressOrders.Count(orders => parcels >= orders);
}
