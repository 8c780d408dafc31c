namespace LanternStreet.Core.Rules;

// The calendar, and the rules that run every hour, week, month and year.
public sealed partial class DataManager
{
    // A year has four months, each a season of four weeks. Day 1 of a month is always day 1 of a week.

    const int DaysOfWeek = 7;
    const int DaysOfMonth = 28;
    const int MonthsOfYear = 4;
    const int DaysOfYear = DaysOfMonth * MonthsOfYear;

    int Today => DayNumber(PlayerData.year, PlayerData.month, PlayerData.day);

    /// <summary>Moves the clock and runs every rule whose time has come. Game time passes nowhere else.</summary>
    public void ChangeDate(int year, int month, int day, int hour, int minute)
    {
        var before = Today;
        var weekdayBefore = PlayerData.week;
        ChangeFunction(year, month, day, hour, minute);
        if (PlayerData.dayCashFlow.date == "") PlayerData.dayCashFlow.date = SetMoneyFluDate(PlayerData.month);

        // From the longest period to the shortest: a new year's books must be open before its first salaries are paid.
        // A long step turns a period as often as its boundary was crossed.
        var days = Today - before;
        for (var years = Today / DaysOfYear - before / DaysOfYear; years > 0; years--) EveryYear();
        for (var months = Today / DaysOfMonth - before / DaysOfMonth; months > 0; months--) EveryMonth();
        for (var weeks = (weekdayBefore - 1 + days) / DaysOfWeek; weeks > 0; weeks--) EachWeekEvent();
        if (days > 0) RunDays(days, runs: Math.Max(day, 1));

        CheckHour();
        changeTimeEvent();
    }

    /// <summary>Carries minutes into hours, hours into days and days into the months and years of the calendar.</summary>
    void ChangeFunction(int year, int month, int day, int hour, int minute)
    {
        var hours = hour + (PlayerData.minute + minute) / 60;
        PlayerData.minute = (PlayerData.minute + minute) % 60;
        changeEnergyBySick(hours);

        var days = day + (PlayerData.hour + hours) / 24;
        PlayerData.hour = (PlayerData.hour + hours) % 24;
        PlayerData.week = (PlayerData.week - 1 + days) % DaysOfWeek + 1;
        (PlayerData.year, PlayerData.month, PlayerData.day) = DateOf(Today + days + month * DaysOfMonth + year * DaysOfYear);
    }

    /// <summary>An illness drains energy with every hour, but never the last of it.</summary>
    void changeEnergyBySick(int hours)
    {
        if (!PlayerData.isSick || PlayerData.sick is not { } sick || PlayerData.energy <= 0) return;
        var drain = hours * sick.energyByHour;
        ChangePlayerPro(0, 0, energy: drain < PlayerData.energy ? -drain : 0);
    }

    /// <summary>The week of the current month, 1 to 4.</summary>
    public int weeksOfMonth() => (PlayerData.day - 1) / DaysOfWeek + 1;

    /// <summary>Days from a past date (year, month, day) to today.</summary>
    public int GetDaysFromOldDate(IReadOnlyList<int> date) => Today - DayNumber(date[0], date[1], date[2]);

    /// <summary>Days from today to a coming date (year, month, day).</summary>
    public int GetDaysFromDate(IReadOnlyList<int> date) => -GetDaysFromOldDate(date);

    /// <summary>The date that lies so many days after another: year, month, day and day of the week.</summary>
    public int[] GetDateByPara(IReadOnlyList<int> date, int days)
    {
        var number = DayNumber(date[0], date[1], date[2]) + days;
        var (year, month, day) = DateOf(number);
        return [year, month, day, number % DaysOfWeek + 1];
    }

    /// <summary>The caption of a cash-flow record: the season's name and the week of the month.</summary>
    public string SetMoneyFluDate(int month)
    {
        var season = month is >= 1 and <= MonthsOfYear ? GetCommonContentById(11150 + month) : "";
        return GameData.GameLanguage == English
            ? $"{season} {GetCommonContentById(11150)}{weeksOfMonth()}"
            : $"{season}{GetCommonContentById(11246)}{GetCommonContentById(11094)}{weeksOfMonth()}{GetCommonContentById(11150)}";
    }

    static int DayNumber(int year, int month, int day) => year * DaysOfYear + (month - 1) * DaysOfMonth + day - 1;

    static (int Year, int Month, int Day) DateOf(int number) =>
        (number / DaysOfYear, number % DaysOfYear / DaysOfMonth + 1, number % DaysOfMonth + 1);

    // These rules belong to an hour of the day. They look at the time a step ends at; an hour stepped over is missed.

    void CheckHour()
    {
        ReadyStockFluxLogic();
        if (PlayerData.hour == 7) WakePetsAndWorkers();
        if (PlayerData.hour == 8) AskForLoans();
        week1Check();
        gameOverCheck();
        if (PlayerData.hour == 23 && senceNow.id is Map or Coffee) shell.ShowTipsNoClose(GetCommonContentById(15132));
    }

    void ReadyStockFluxLogic()
    {
        if (PlayerData.stockAccount && PlayerData.stockFluxTimes.Remove(PlayerData.hour)) StockFluxLogic();
    }

    void WakePetsAndWorkers()
    {
        if (PlayerData.isEmployee) ResetWorkRemind();
        MakeHungry(PlayerData.pet_dog);
        MakeHungry(PlayerData.pet_cat);
    }

    // Once a day, or a pet fed at seven would be hungry again at half past.
    static void MakeHungry(MyPet? pet)
    {
        if (pet is null || pet.statusChanged) return;
        pet.status = 2;
        pet.statusChanged = true;
    }

    // Friends ring every seventh day of a loan. Contacts of kind 2 never ask for their money.
    void AskForLoans()
    {
        List<Npc> callers = [];
        foreach (var npc in PlayerData.npcs)
        {
            if (npc.loanStatus != 1 || npc.loanDays % 7 != 0 || GetContactById(npc.id)?.type == 2) continue;
            npc.loanStatus = 2;
            callers.Add(npc);
        }
        if (callers.Count > 0 && !(IsAtHome && shell.RoleIsBusy)) shell.ShowPhonePanel(callers);
    }

    void week1Check()
    {
        if (senceNow.id == ExamHall || !IsFirstMonth || PlayerData.week != 6 || PlayerData.hour is < 12 or > 22) return;
        if (PlayerData.remindList.Exists(remind => remind.type == FirstMonthRemind)) return;
        PlayerData.remindList.Add(new Remind { type = FirstMonthRemind, infoID = 11105 });
        if (IsOnMap) shell.StartRemindBlink();
    }

    // Whoever stays out all night in the first month falls over.
    void gameOverCheck()
    {
        if (IsAtHome || FirstMonthDay is not (14 or 21) || PlayerData.hour is < 3 or > 6) return;
        shell.showDarkPanelNoTip($"{GetCommonContentById(25003)}\n{GetCommonContentById(25012)}", 1);
    }

    const int MostWeeks = 160_000;
    const int GameCardPrice = 60;

    void EachWeekEvent()
    {
        PlayerData.weeks = Math.Min(PlayerData.weeks + 1, MostWeeks);
        InitMyWeekTask();
        PlayerData.triggerEventID = 0;
        if (PlayerData.hasGymCard) ChangePlayerPro(-GymRules.CardPrice);
        if (PlayerData.hasGameCard) ChangePlayerPro(-GameCardPrice);
        FollowBankLoan();
        CloseWeekRecord();
        OpenWeekRecord();
        if (PlayerData.moneyFluList.Count > 4) PlayerData.moneyFluList.RemoveAt(0);
    }

    void FollowBankLoan()
    {
        if (PlayerData.bankLoanTurn >= 1)
        {
            if (!PlayerData.isPayBankLoan) MissInstalment();
            PlayerData.isPayBankLoan = false;
        }
        if (PlayerData.bankLoan > 0) Letters.SendToPlayer(LetterId.LoanReminder);
    }

    // It is added to the next one, as long as there is a next one.
    void MissInstalment()
    {
        setCreditValue(-5);
        if (PlayerData.bankLoanTurn - PlayerData.bankLoanDelayTimes > 1) PlayerData.bankLoanDelayTimes++;
    }

    void CloseWeekRecord()
    {
        if (PlayerData.moneyFluList.Count == 0) return;
        var week = PlayerData.moneyFluList[^1];
        week.bankSave = PlayerData.bankAccount;
        week.bankBorrow = PlayerData.bankLoan;
        foreach (var invest in PlayerData.myInvests) week.investSave += (int)(invest.cost * 0.9f);

        week.rent = 0;
        var isRentWeek = weeksOfMonth() == 4;
        if (!PlayerData.payRent || !isRentWeek) return;
        week.rent = PlayerData.dayCashFlow.rent = GameData.AllHouses.Find(PlayerData.myHouse.id)?.price ?? 0;
        setCreditValue(5);
    }

    const int TaxEvent = 50003;

    void EveryMonth()
    {
        SyncSeasonTip();
        if (PlayerData.myCompanyType == GameCompanyType)
        {
            var company = PlayerData.gameCompanyBase;
            if (PlayerData.month == 1) company.gameShowProcess = 0;
            GameCompanyStaffSalaryLogic();
            company.noGameMonths++;
            company.noGoodGameMonths++;
        }
        // Asked again: the salaries may have ended the company.
        if (PlayerData.myCompanyType == BusinessCompanyType)
        {
            BusinessCompanyStaffSalaryLogic();
            BusinessCompanyMonthlyLogic();
        }
    }

    // The salaries just paid belong to the report of the month that is over.
    void BusinessCompanyMonthlyLogic() => PlayerData.businessCompanyBase.monthly =
        new BusinessCompanyMonthly { year = PlayerData.year, month = PlayerData.month };

    void EveryYear()
    {
        ResetCompanyPayRent();
        ResetTaxEvent();
        if (PlayerData.myCompanyType != GameCompanyType) return;
        var company = PlayerData.gameCompanyBase;
        company.years++;
        ResetGameCompanyFundFlu();
        RefusePopProjectId();
        if (company.years % 5 == 0) company.developedProjectIdList.Clear();
    }

    void ResetCompanyPayRent()
    {
        if (PlayerData.gameCompanyBase.rentCost > 0) PlayerData.gameCompanyBase.payRent = false;
    }

    // The tax office rings once a year.
    void ResetTaxEvent() => PlayerData.triggeredBaseEventTrends.RemoveAll(trend => trend.id == TaxEvent);

    /// <summary>Chooses the kind of game that everybody will want this year.</summary>
    public void RefusePopProjectId()
    {
        var candidates = GameData.AllGameProjects.Where(project => project.degree == 1).ToList();
        if (candidates.Count > 0) PlayerData.gameCompanyBase.PopProjectId = candidates[random.Next(candidates.Count)].id;
    }
}
