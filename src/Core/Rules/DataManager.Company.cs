namespace LanternStreet.Core.Rules;

// The player's company: its funds, its monthly accounts, and its daily, monthly and yearly steps.
public sealed partial class DataManager
{
    /// <summary>The day of the month from which the game company can have another staff event.</summary>
    const int StaffEventDay = 12;

    /// <summary>The game company's list of developed projects is cleared after this many years.</summary>
    const int ProjectMemoryYears = 5;

    /// <summary>The <see cref="GameProject.degree"/> of the projects that can become the year's popular one.</summary>
    const int PopularProjectDegree = 1;

    long CompanyFunds
    {
        get => PlayerData.myCompanyType switch
        {
            CompanyType.OnlineShop => PlayerData.businessCompanyBase.funds,
            CompanyType.GameCompany => PlayerData.gameCompanyBase.funds,
            _ => 0,
        };
        set
        {
            if (PlayerData.myCompanyType == CompanyType.OnlineShop) PlayerData.businessCompanyBase.funds = value;
            if (PlayerData.myCompanyType == CompanyType.GameCompany) PlayerData.gameCompanyBase.funds = value;
        }
    }

    /// <summary>The start-ups that the player's company has invested in.</summary>
    internal List<MyCompanyInvestData> MyCompanyInvests => PlayerData.myCompanyType switch
    {
        CompanyType.OnlineShop => PlayerData.businessCompanyBase.MyCompanyInvests,
        CompanyType.GameCompany => PlayerData.gameCompanyBase.MyCompanyInvests,
        _ => [],
    };

    internal bool IsInOwnOffice => (PlayerData.myCompanyType, senceNow.id)
        is (CompanyType.GameCompany, PlaceId.GameCompany) or (CompanyType.OnlineShop, PlaceId.OnlineShop);

    /// <summary>Starts the tasks of a new company.</summary>
    public void InitCompanyTask() => PlayerData.myCompanyTasks =
        [.. GameData.AllCompanyTasks.Select(row => new MyCompanyTask { id = row.id, type = row.type })];

    /// <summary>The values from which the player's attributes help the company; null without a company.</summary>
    public Attributes? GetPlayerAttrsInCompany() => GameData.AllCompanyAttrs.Find(PlayerData.myCompanyType)?.RequiredAttributes;

    /// <summary>Whether the player's company has an employee for a job.</summary>
    public bool GetStaffByType(int jobId) => PlayerData.myCompanyType switch
    {
        CompanyType.OnlineShop => PlayerData.businessCompanyBase.staffs.Exists(staff => staff.jobId == jobId),
        CompanyType.GameCompany => PlayerData.gameCompanyBase.staffs.Exists(staff => staff.jobId == jobId),
        _ => false,
    };

    /// <summary>Adds to the company's funds. Without funds it closes, but only while the player is in its office.</summary>
    public void RefreshFunds(long change)
    {
        if (PlayerData.myCompanyType == CompanyType.None) return;
        var isGameCompany = PlayerData.myCompanyType == CompanyType.GameCompany;
        CompanyFunds += change;
        CompanyEventQueue.CheckWaitingBaseEvents(
            isGameCompany ? CompanyEventTrigger.GameCompanyFunds : CompanyEventTrigger.OnlineShopFunds, CompanyFunds);

        // With exactly 0 a game company can still work, but a shop cannot buy goods.
        var isBankrupt = isGameCompany ? CompanyFunds < 0 : CompanyFunds <= 0;
        if (isBankrupt && IsInOwnOffice) CloseCompany();
    }

    /// <summary>Adds an empty account of the game company for each month of this year.</summary>
    public void InitGameCompanyFundFlus()
    {
        for (var month = 1; month <= MonthsPerYear; month++)
            PlayerData.gameCompanyBase.FundFlus.Add(new GameCompanyFundFlu { year = PlayerData.year });
    }

    /// <summary>Adds an empty account of the online shop for each month of this year.</summary>
    public void InitBusinessCompanyFundFlus()
    {
        for (var month = 1; month <= MonthsPerYear; month++)
            PlayerData.businessCompanyBase.FundFlus.Add(new BusinessCompanyFundFlu { year = PlayerData.year, month = month });
    }

    /// <summary>Keeps the game company's monthly accounts as last year's, and starts new ones.</summary>
    public void ResetGameCompanyFundFlu()
    {
        var company = PlayerData.gameCompanyBase;
        company.agedFundFlus = company.FundFlus;
        company.FundFlus = [];
        InitGameCompanyFundFlus();
    }

    /// <summary>Keeps the online shop's monthly accounts as last year's, and starts new ones.</summary>
    public void ResetBusinessCompanyFundFlu()
    {
        var company = PlayerData.businessCompanyBase;
        company.agedFundFlus = company.FundFlus;
        company.FundFlus = [];
        InitBusinessCompanyFundFlus();
    }

    /// <summary>Draws the kind of game that is popular this year.</summary>
    public void RefusePopProjectId()
    {
        var candidates = GameData.AllGameProjects.Where(project => project.degree == PopularProjectDegree).ToList();
        if (candidates.Count > 0) PlayerData.gameCompanyBase.PopProjectId = candidates[random.Next(candidates.Count)].id;
    }

    /// <summary>The game company's account of the current month. Starts the year's accounts if there are none.</summary>
    internal GameCompanyFundFlu GameCompanyAccount()
    {
        if (PlayerData.gameCompanyBase.FundFlus.Count == 0) InitGameCompanyFundFlus();
        return PlayerData.gameCompanyBase.FundFlus[PlayerData.month - 1];
    }

    /// <summary>The online shop's account of the current month. Starts the year's accounts if there are none.</summary>
    internal BusinessCompanyFundFlu OnlineShopAccount()
    {
        if (PlayerData.businessCompanyBase.FundFlus.Count == 0) InitBusinessCompanyFundFlus();
        return PlayerData.businessCompanyBase.FundFlus[PlayerData.month - 1];
    }

    internal void CloseCompany()
    {
        CompanyFunds = 0;
        PlayerData.myCompanyType = CompanyType.None;
        PlayerData.waitingBaseEvents = [];
        PlayerData.triggeredBaseEventControlID = [];
        PlayerData.triggeredBaseEventTrends = [];
    }

    void RunCompanyDay()
    {
        CompanyInvestDayLimitLogic();
        if (PlayerData.myCompanyType == CompanyType.OnlineShop) RunOnlineShopDay();
        if (PlayerData.myCompanyType == CompanyType.GameCompany) RunGameCompanyDay();
        CompanyTasks.Check();
    }

    /// <summary>Counts down the days until the company's investments can be sold, then allows one try a day.</summary>
    void CompanyInvestDayLimitLogic()
    {
        foreach (var invest in MyCompanyInvests)
        {
            if (invest.daysLimit >= 1) invest.daysLimit--;
            else if (invest.status > InvestState.Held) invest.status = InvestState.Held;
        }
    }

    void RunOnlineShopDay()
    {
        ShopApp.BusinessCompanyDevelopLogic();
        ShopStaff.BusinessCompanyStaffUpLogic();
        ShopBoosts.PassDay();
        if (!IsNewDay(1, DaysPerWeek)) return;
        var shop = PlayerData.businessCompanyBase;
        shop.warnTip = false;
        shop.weeks++;

        // A week that was left unfinished does not go on in the next one. Its parcels are paid for then.
        if (shop.weekState == ShopWeekState.Working) shop.weekState = ShopWeekState.NotBegun;
    }

    void RunOnlineShopMonth()
    {
        // In this order, because the salaries belong to the report of the month that has ended.
        ShopStaff.BusinessCompanyStaffSalaryLogic();
        BusinessCompanyMonthlyLogic();
    }

    /// <summary>Starts the online shop's report of the new month.</summary>
    void BusinessCompanyMonthlyLogic() => PlayerData.businessCompanyBase.monthly =
        new BusinessCompanyMonthly { year = PlayerData.year, month = PlayerData.month };

    void RunGameCompanyDay()
    {
        if (PlayerData.gameCompanyBase.FundFlus.Count == 0) InitGameCompanyFundFlus();
        IndustryNews.RunDay();
        StaffCalendar.gameCompanyStaffLogic();
        StudioBoosts.gameCompanyStaffOtherLogic();
        GameSales.RunDay();
        GameContracts.RunDay();
        if (IsNewDay(StaffEventDay, DaysPerMonth)) PlayerData.gameCompanyBase.isTriggerStaffEvent = false;
    }

    void RunGameCompanyMonth()
    {
        var company = PlayerData.gameCompanyBase;
        if (PlayerData.month == 1) company.gameShowProcess = GameShowProcess.NotInvited;
        StaffCalendar.GameCompanyStaffSalaryLogic();
        company.noGameMonths++;
        company.noGoodGameMonths++;
    }

    void RunGameCompanyYear()
    {
        var company = PlayerData.gameCompanyBase;
        company.years++;
        ResetGameCompanyFundFlu();
        RefusePopProjectId();
        if (company.years % ProjectMemoryYears == 0) company.developedProjectIdList.Clear();
    }

    /// <summary>Makes the yearly rent of the game company's office due again, unless the company owns the office.</summary>
    void ResetCompanyPayRent()
    {
        if (PlayerData.gameCompanyBase.rentCost > 0) PlayerData.gameCompanyBase.payRent = false;
    }

    /// <summary>Allows the yearly tax event to happen again.</summary>
    void ResetTaxEvent() => PlayerData.triggeredBaseEventTrends.RemoveAll(trend => trend.id == BaseEventId.YearlyTax);
}
