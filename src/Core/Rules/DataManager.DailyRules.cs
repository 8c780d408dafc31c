namespace LanternStreet.Core.Rules;

// The rules that run when a new day begins.
public sealed partial class DataManager
{
    static readonly int[] DailyCompanyEvents = [3, 6, 7];

    // The days that the current run of the daily rules stands for: a step of many hours can make one run of two days.
    int firstNewDay, lastNewDay;

    /// <summary>Runs the daily rules. Every run sees the final date; rules for a certain day ask <see cref="Comes"/>.</summary>
    void RunDays(int days, int runs)
    {
        lastNewDay = Today - days;
        for (var left = runs; left > 0; left--)
        {
            firstNewDay = lastNewDay + 1;
            lastNewDay = Today - left + 1;
            EveryDay();
        }
        SaveDay();
    }

    /// <summary>Whether this day of the month, or of a shorter period, is among the days now beginning.</summary>
    bool Comes(int day, int period = DaysOfMonth)
    {
        for (var number = firstNewDay; number <= lastNewDay; number++)
        {
            if (number % period + 1 == day) return true;
        }
        return false;
    }

    void EveryDay()
    {
        ResetTaskDaily();
        PlayerData.PopStarLevelsByDay = 0;
        OpenFirstMonthPlaces();
        ResetJobTask(10001);
        ResetJobTask(10015);
        RunCompanyDay();
        NpcBuffChangeAttr();
        foreach (var kind in DailyCompanyEvents) CheckWaitingBaseEvents(kind, 0);
        StartStockDay();
        AgePets();
        PlayerData.remindList.Clear();
        PayPhoneAndComputer();
        if (PlayerData.myCompanyType == 0) checkNoHomePress();
        StartNpcDay();
        RefillShop();
        CountDownEventsAndLetters();
        CountDownInsurance();
        PlayerData.newsInvestSell = PlayerData.newsInvestBuy = false;
        ResetNews();
        PlayerData.dayWork = 0;
        OpenBooks();
        PayInterest();
        PayLivingCost();
        PayInvestments();
        if (IsAtHome || IsOnMap) LiveThroughNight();
        CountUnpaidRent();
        CountDatingDays();
        ReSetDayCashFlow();
    }

    // On or after the day: a trip over it must not lock a place for ever.
    void OpenFirstMonthPlaces()
    {
        if (gameDate >= 1999_01_28 && PlayerData.UnlockCoffee == 0) PlayerData.UnlockCoffee = 1;
        if (gameDate >= 1999_01_14) PlayerData.barLock = 1;
    }

    void ResetJobTask(int taskId)
    {
        if (PlayerData.job is null) return;
        foreach (var task in PlayerData.job.JobTaskStates)
        {
            if (task.id == taskId) task.current = 0;
        }
    }

    void AgePets()
    {
        PlayerData.pet_dog = Aged(PlayerData.pet_dog);
        PlayerData.pet_cat = Aged(PlayerData.pet_cat);
    }

    // A pet that went to bed hungry gets weaker, and in the end it is gone.
    MyPet? Aged(MyPet? pet)
    {
        if (pet is null) return null;
        pet.statusChanged = false;
        pet.playTimes = pet.feedTimes = pet.treatTimes = 1;
        if (pet.status != 2 || --pet.hp >= 1) return pet;
        RemoveProp2ById(pet.id);
        return null;
    }

    void StartNpcDay()
    {
        foreach (var npc in PlayerData.npcs)
        {
            npc.Interacted = npc.called = false;
            if (npc.loanStatus == 0) continue;
            npc.loanStatus = 1;
            npc.loanDays++;
        }
    }

    void CountDatingDays()
    {
        foreach (var npc in PlayerData.npcs)
        {
            if (npc.gfState != Together || ++npc.gfDays < 28) continue;
            npc.gfState = Parted;
            npc.toRaise = Declined;
            npc.Shares = 0; // no money, no part of the company
        }
    }

    void RefillShop()
    {
        foreach (var good in PlayerData.shopGoods)
        {
            if (GameData.AllGoods.Find(good.id) is { } row) good.amount = row.amount;
        }
    }

    void CountDownEventsAndLetters()
    {
        foreach (var story in PlayerData.setMainEvent)
        {
            if (story.remainingDays > 0) story.remainingDays--;
        }
        PlayerData.isTriggerMainEvent = true;
        if (Comes(2, DaysOfWeek)) PlayerData.isTriggerRandomEvent = true;
        foreach (var letter in PlayerData.getLetters) letter.arriveDay--;
    }

    /// <summary>Holds up the letters of a person that are still on the road: they arrive in sixteen days.</summary>
    public void resetletterDays(int npcId)
    {
        foreach (var letter in PlayerData.getLetters)
        {
            if (letter.formNpcId == npcId && letter.arriveDay > 0) letter.arriveDay = 16;
        }
    }

    // rentHome stays set: who was put out still counts as a tenant until the agent finds another home.
    void CountUnpaidRent()
    {
        if (PlayerData.hasHome || !PlayerData.rentHome || PlayerData.payRent || PlayerData.delayDay > 6) return;
        if (++PlayerData.delayDay == 7) PlayerData.myHouse = new MyHouse();
    }

    const int InternetCost = 15;
    const int PhoneCost = 10;
    const int PlainLife = 20;

    void PayPhoneAndComputer()
    {
        if (checkComputer()) Pay(InternetCost, Booking.Internet);
        if (checkPhone()) Pay(PhoneCost, Booking.Phone);
    }

    void PayInterest()
    {
        var rest = Bank.DailyInterest;
        PlayerData.bankAccount += rest;
        Book(rest, Booking.Interest);
        BookMoney(rest);
    }

    // A better job wants better shirts. The role itself is looked at, too: who is still tired is reminded of it every day.
    void PayLivingCost()
    {
        var standard = PlayerData.job is { } job ? (int)((1 + random.NextSingle() / 2) * job.dailyCost) : 0;
        ChangePlayerPro(-(standard + PlainLife), healthy: 0);
    }

    void CountDownInsurance()
    {
        if (PlayerData.myInsurance is not { } insurance) return;
        if (insurance.days >= 1) insurance.days--;
        else PlayerData.myInsurance = new Insurance();
    }

    void PayInvestments()
    {
        foreach (var invest in PlayerData.myInvests)
        {
            // A sale given up yesterday can be tried again today.
            var sellType = GameData.AllInvests.Find(invest.id)?.sellType ?? 0;
            if (invest.state == 2 || invest.state == 1 && sellType == 0) invest.state = 0;
            if (invest.state == 0) PayInvestment(invest);
        }
    }

    void PayInvestment(MyInvest invest)
    {
        if (invest.sellDays > 0) invest.sellDays--;
        if (GameData.AllInvests.Find(invest.id) is not { type: 1 } row) return;
        if (--invest.rewardDayTemp > 0) return;
        invest.rewardDayTemp = row.rewardDay;
        var bonus = (int)((float)row.per * invest.cost);
        ChangePlayerPro(bonus);
        Book(bonus, Booking.InvestmentPayout);
    }

    // The table of illnesses holds a light group and, after it, a heavy one.
    const int LightIllnesses = 5;

    void LiveThroughNight()
    {
        if (PlayerData is { isSick: true, sick: { } sick }) ChangePlayerPro(0, sick.healthyByDay, press: sick.pressByDay);
        else CatchIllness();
        changeHealthyByHouse();
    }

    // Three chances in as many as the role has health: the weaker, the more often.
    void CatchIllness()
    {
        var illness = random.Next(Math.Max(PlayerData.healthy, 1)) switch
        {
            0 => 0,
            1 => random.Next(LightIllnesses),
            2 => LightIllnesses + random.Next(LightIllnesses),
            _ => -1,
        };
        if (illness < 0 || illness >= GameData.AllSicks.Count) return;
        PlayerData.sick = GameData.AllSicks[illness];
        PlayerData.isSick = true;
        SickBlink = true;
        ChangePlayerPro(0, PlayerData.sick.healthyByDay);
        ResetSickRemind();
    }

    /// <summary>A good home heals, a bad one does not, every few days lived there.</summary>
    void changeHealthyByHouse()
    {
        var home = PlayerData.myHouse;
        if (GameData.AllHouses.Find(home.id)?.healthyEffect is not [var days, var change]) return;
        if (++home.liveDays < days) return;
        home.liveDays = 0;
        ChangePlayerPro(0, change);
    }
}
