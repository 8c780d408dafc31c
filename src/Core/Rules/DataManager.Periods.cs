namespace LanternStreet.Core.Rules;

// The rules that run when an hour, a day, a week, a month or a year begins. Their order decides the order of the random numbers.
public sealed partial class DataManager
{
    const int MorningHour = 7;
    const int LoanCallHour = 8;
    internal const int MaxWeeks = 160_000;

    // The day numbers that the current run of EveryDay covers. A step of many hours can cover several days with one run.
    int firstNewDay;
    int lastNewDay;

    /// <summary>The day that rules of the calendar are running for. Null outside of them.</summary>
    int? dayOfRules;

    /// <summary>
    /// The date for the company's books: today or, while the rules of a long time step run, the day that they run for.
    /// </summary>
    internal (int Year, int Month, int Day) BookingDate => DateOf(dayOfRules ?? Today);

    /// <summary>
    /// Runs the rules of the hour in which a time step ends, and saves new share prices. The rules of an hour that is stepped over do not run.
    /// </summary>
    void RunHourlyRules()
    {
        var havePricesMoved = StockPrices.ReadyStockFluxLogic();
        if (PlayerData.hour == MorningHour)
        {
            if (PlayerData.isEmployee) ResetWorkRemind();
            Pets.MakeHungry();
        }
        Pets.RemindOfHunger();
        if (PlayerData.hour == LoanCallHour) FriendLoans.AskForRepayment();
        FirstMonth.week1Check();
        FirstMonth.gameOverCheck();
        Sleep.RemindOfBedtime();
        ShopReports.WarnOfSalaries();
        GuidedTasks.Update();
        if (havePricesMoved) AutoSave();
    }

    /// <summary>
    /// Runs <see cref="EveryDay"/> for the days that have passed, and saves. Every run sees the final date, so a rule for a
    /// certain day must ask <see cref="IsNewDay"/>.
    /// </summary>
    void RunDailyRules(int days, int runs)
    {
        lastNewDay = Today - days;
        for (var runsLeft = runs; runsLeft > 0; runsLeft--)
        {
            firstNewDay = lastNewDay + 1;
            lastNewDay = Today - runsLeft + 1;
            StartWeekCashFlows();
            RunRulesOf(lastNewDay, EveryDay);
        }
        AutoSave();
    }

    void RunRulesOf(int dayNumber, Action rules)
    {
        dayOfRules = dayNumber;
        rules();
        dayOfRules = null;
    }

    /// <summary>Whether the current run of the daily rules covers this day of a period, counted from 1.</summary>
    internal bool IsNewDay(int day, int periodDays)
    {
        for (var dayNumber = firstNewDay; dayNumber <= lastNewDay; dayNumber++)
        {
            if (dayNumber % periodDays + 1 == day) return true;
        }
        return false;
    }

    void EveryDay()
    {
        ResetTaskDaily();
        PopStar.StartDay();
        BuildingLocks.UnlockByDate();
        Hiring.StartDay();
        foreach (var task in GameData.AllJobTasks.Where(task => task.isForOneDay)) ResetJobTask(task.id);
        RunCompanyDay();
        NpcBuffChangeAttr();
        CompanyEventQueue.StartDay();
        StockPrices.StartDay();
        Pets.StartDay();
        PlayerData.remindList.Clear();
        if (StoryEvents.FestivalToday != null) ReplaceReminder(RemindType.Festival, Txt.Festivals[PlayerData.month - 1]);
        WorkWeek.RemindOfOvertime();
        WorkWeek.RemindOfIllness();
        Bank.RemindOfInstalment();
        AnnualMeeting.Remind();
        StudioCalendar.RemindOfRent();
        LivingCosts.PayPhoneAndInternet();
        checkNoHomePress();
        NpcActions.StartDay();
        FriendLoans.CountDay();
        Purchases.Restock();
        MainEvents.StartDay();
        Letters.CountDownDelivery();
        Hospital.CountDownInsurance();
        NewspaperArticles.StartDay();
        Work.StartDay();
        OpenCashFlow();
        Bank.PayInterest();
        LivingCosts.PayLivingCost();
        Investments.PassDay();
        if (IsAtHome || IsOnMap)
        {
            Hospital.PassNight();
            Homes.changeHealthyByHouse();
        }
        Homes.CountOverdueDay();
        Closeness.CountRomanceDay();
        ReSetDayCashFlow();
    }

    void RunCompanyDay()
    {
        CompanyInvests.CompanyInvestDayLimitLogic();
        if (PlayerData.myCompanyType == CompanyType.OnlineShop) ShopCalendar.RunDay();
        if (PlayerData.myCompanyType == CompanyType.GameCompany) StudioCalendar.RunDay();
        CompanyTasks.Check();
    }

    void EachWeekEvent()
    {
        TaskRewards.PayUnclaimed();
        PlayerData.weeks = Math.Min(PlayerData.weeks + 1, MaxWeeks);
        InitMyWeekTask();
        TaskRewards.CheckNpcHeartWeekTask();
        PlayerData.triggerEventID = 0;
        Gym.PayWeeklyFee();
        LivingCosts.PayGameCard();
        Bank.StartWeek();
        Homes.RaiseCreditForRent();
    }

    void EveryMonth()
    {
        if (PlayerData.myCompanyType == CompanyType.GameCompany) StudioCalendar.RunMonth();
        if (PlayerData.myCompanyType == CompanyType.OnlineShop) ShopCalendar.RunMonth();
    }

    void EveryYear()
    {
        StudioCalendar.ResetCompanyPayRent();
        CompanyTax.ResetTaxEvent();
        if (PlayerData.myCompanyType == CompanyType.GameCompany) StudioCalendar.RunYear();
        if (PlayerData.myCompanyType == CompanyType.OnlineShop) ShopAccount.ResetBusinessCompanyFundFlu();
    }
}
