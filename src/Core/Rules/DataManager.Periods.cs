namespace LanternStreet.Core.Rules;

// The rules that run when a day, a week, a month or a year begins. Their order decides the order of the random numbers.
public sealed partial class DataManager
{
    const int MaxWeeks = 160_000;

    // Fixed costs. The game card is paid every week, the others every day.
    public const int InternetCost = 15;
    public const int PhoneCost = 10;
    const int BaseLivingCost = 20;
    const int GameCardPrice = 60;

    const int BarHiresFromDate = 1999_01_14;
    const int CafeOpensDate = 1999_01_28;
    const int RandomEventWeekday = 2;

    /// <summary>The value of <see cref="PlayerData.barLock"/> when the bar's jobs are open.</summary>
    const int BarIsHiring = 1;

    /// <summary>The days that a letter still takes after <see cref="resetletterDays"/>.</summary>
    const int DelayedLetterDays = 16;

    static readonly int[] DailyCompanyEventTriggers =
        [CompanyEventTrigger.Month, CompanyEventTrigger.Date, CompanyEventTrigger.TwiceAMonth];

    // The day numbers that the current run of EveryDay covers. A step of many hours can cover several days with one run.
    int firstNewDay;
    int lastNewDay;

    /// <summary>The range of the fixed costs that the next midnight charges, including those of a new week.</summary>
    internal (int Min, int Max) CostsAtMidnight()
    {
        var cost = BaseLivingCost + NewspaperArticleRules.Price;
        if (checkComputer()) cost += InternetCost;
        if (checkPhone()) cost += PhoneCost;
        if (PlayerData is { week: DaysPerWeek, hasGymCard: true }) cost += GymRules.CardPrice;
        if (PlayerData is { week: DaysPerWeek, hasGameCard: true }) cost += GameCardPrice;
        return (cost + JobLivingCost(roll: 0), cost + JobLivingCost(roll: 1));
    }

    /// <summary>Restarts the delivery time of a contact's letters that have not arrived yet.</summary>
    public void resetletterDays(int npcId)
    {
        foreach (var letter in PlayerData.getLetters)
        {
            if (letter.formNpcId == npcId && letter.arriveDay > 0) letter.arriveDay = DelayedLetterDays;
        }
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
            EveryDay();
        }
        AutoSave();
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
        UnlockPlacesByDate();
        ResetJobTask(TaskId.Promotion.BottlesToday);
        ResetJobTask(TaskId.Promotion.BirdRunOfFiveToday);
        RunCompanyDay();
        NpcBuffChangeAttr();
        foreach (var trigger in DailyCompanyEventTriggers) CompanyEventQueue.CheckWaitingBaseEvents(trigger, 0);
        StockPrices.StartDay();
        Pets.StartDay();
        PlayerData.remindList.Clear();
        PayPhoneAndInternet();
        if (PlayerData.myCompanyType == CompanyType.None) checkNoHomePress();
        NpcActions.StartDay();
        FriendLoans.CountDay();
        Purchases.Restock();
        CountDownStories();
        Letters.CountDownDelivery();
        Hospital.CountDownInsurance();
        NewspaperArticles.StartDay();
        Work.StartDay();
        OpenCashFlow();
        Bank.PayInterest();
        PayLivingCost();
        Investments.PassDay();
        if (IsAtHome || IsOnMap)
        {
            Hospital.PassNight();
            changeHealthyByHouse();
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
        PlayerData.weeks = Math.Min(PlayerData.weeks + 1, MaxWeeks);
        InitMyWeekTask();
        PlayerData.triggerEventID = 0;
        Gym.PayWeeklyFee();
        if (PlayerData.hasGameCard) Pay(GameCardPrice, Booking.NetCafe);
        Bank.StartWeek();
        ResetWeekCashFlow();
    }

    void EveryMonth()
    {
        if (PlayerData.myCompanyType == CompanyType.GameCompany) StudioCalendar.RunMonth();
        if (PlayerData.myCompanyType == CompanyType.OnlineShop) ShopCalendar.RunMonth();
    }

    void EveryYear()
    {
        ResetCompanyPayRent();
        CompanyTax.ResetTaxEvent();
        if (PlayerData.myCompanyType == CompanyType.GameCompany) StudioCalendar.RunYear();
        if (PlayerData.myCompanyType == CompanyType.OnlineShop) ShopAccount.ResetBusinessCompanyFundFlu();
    }

    /// <summary>Makes the yearly rent of the game company's office due again, unless the company owns the office.</summary>
    void ResetCompanyPayRent()
    {
        if (PlayerData.gameCompanyBase.rentCost > 0) PlayerData.gameCompanyBase.payRent = false;
    }

    // Later dates count too, because a long time step can skip the day itself.
    void UnlockPlacesByDate()
    {
        if (gameDate >= CafeOpensDate && PlayerData.UnlockCoffee == UnlockState.Locked)
            PlayerData.UnlockCoffee = UnlockState.JustUnlocked;
        if (gameDate >= BarHiresFromDate) PlayerData.barLock = BarIsHiring;
    }

    void CountDownStories()
    {
        foreach (var story in PlayerData.setMainEvent)
        {
            if (story.remainingDays > 0) story.remainingDays--;
        }
        PlayerData.isTriggerMainEvent = true;
        if (IsNewDay(RandomEventWeekday, DaysPerWeek)) PlayerData.isTriggerRandomEvent = true;
    }

    void PayPhoneAndInternet()
    {
        if (checkComputer()) Pay(InternetCost, Booking.Internet);
        if (checkPhone()) Pay(PhoneCost, Booking.Phone);
    }

    /// <summary>1 to 1.5 times the daily cost of the player's job, for a roll from 0 to 1.</summary>
    int JobLivingCost(float roll) => (int)((1 + roll / 2) * (PlayerData.CurrentJob?.dailyCost ?? 0));

    /// <summary>Pays the base cost plus a random cost that depends on the player's job.</summary>
    void PayLivingCost()
    {
        var jobCost = PlayerData.CurrentJob is null ? 0 : JobLivingCost(random.NextSingle());
        var cost = jobCost + BaseLivingCost;
        BookPayment(cost, Booking.Living);

        // Not the cash-only overload: this one also sets the low-energy reminder again after the daily clearing.
        ChangePlayerPro(-cost, healthy: 0);
    }

    /// <summary>Counts a day in the home, and applies the home's effect on health every few days.</summary>
    void changeHealthyByHouse()
    {
        var home = PlayerData.myHouse;
        if (GameData.AllHouses.Find(home.id)?.healthyEffect is not [var intervalDays, var healthChange]) return;
        home.liveDays++;
        if (home.liveDays < intervalDays) return;
        home.liveDays = 0;
        ChangePlayerPro(0, healthChange);
    }
}
