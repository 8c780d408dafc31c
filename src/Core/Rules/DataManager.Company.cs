namespace LanternStreet.Core.Rules;

// What the online shop and the game company have in common.
public sealed partial class DataManager
{
    // What an online shop and a game company have in common.

    // PlayerData.myCompanyType.
    const int BusinessCompanyType = 1;
    const int GameCompanyType = 2;

    /// <summary>Sets a new company its goals.</summary>
    public void InitCompanyTask() => PlayerData.myCompanyTasks =
        [.. GameData.AllCompanyTasks.Select(row => new MyCompanyTask { id = row.id, type = row.type })];

    /// <summary>The levels from which attributes count in a company; null without a company.</summary>
    public Attributes? GetPlayerAttrsInCompany() => GameData.AllCompanyAttrs.Find(PlayerData.myCompanyType)?.RequiredAttributes;

    /// <summary>Whether the role's company employs somebody for a job.</summary>
    public bool GetStaffByType(int t) => PlayerData.myCompanyType switch
    {
        BusinessCompanyType => PlayerData.businessCompanyBase.staffs.Exists(staff => staff.jobId == t),
        GameCompanyType => PlayerData.gameCompanyBase.staffs.Exists(staff => staff.jobId == t),
        _ => false,
    };

    List<MyCompanyInvestData> MyCompanyInvests => PlayerData.myCompanyType switch
    {
        BusinessCompanyType => PlayerData.businessCompanyBase.MyCompanyInvests,
        GameCompanyType => PlayerData.gameCompanyBase.MyCompanyInvests,
        _ => [],
    };

    // The money of the role's company.

    // Company events that wait for a sum.
    const int GameFundsEvent = 1;
    const int BusinessFundsEvent = 4;

    bool IsInOwnOffice =>
        (PlayerData.myCompanyType, senceNow.id) is (GameCompanyType, GameOffice) or (BusinessCompanyType, BusinessOffice);

    long CompanyFunds
    {
        get => PlayerData.myCompanyType switch
        {
            BusinessCompanyType => PlayerData.businessCompanyBase.funds,
            GameCompanyType => PlayerData.gameCompanyBase.funds,
            _ => 0,
        };
        set
        {
            if (PlayerData.myCompanyType == BusinessCompanyType) PlayerData.businessCompanyBase.funds = value;
            if (PlayerData.myCompanyType == GameCompanyType) PlayerData.gameCompanyBase.funds = value;
        }
    }

    /// <summary>
    /// Earns or spends money of the role's company. A company that has run out of it closes once its boss is in the office.
    /// </summary>
    public void RefreshFunds(long m)
    {
        if (PlayerData.myCompanyType == 0) return;
        var makesGames = PlayerData.myCompanyType == GameCompanyType;
        CompanyFunds += m;
        CheckWaitingBaseEvents(makesGames ? GameFundsEvent : BusinessFundsEvent, CompanyFunds);

        // Games can be made with the last coin spent; a shop without money has nothing to sell.
        var isBroke = makesGames ? CompanyFunds < 0 : CompanyFunds <= 0;
        if (isBroke && IsInOwnOffice) CloseCompany();
    }

    void CloseCompany()
    {
        CompanyFunds = 0;
        PlayerData.myCompanyType = 0;
        PlayerData.waitingBaseEvents = [];
        PlayerData.triggeredBaseEventControlID = [];
        PlayerData.triggeredBaseEventTrends = [];
    }

    void RewardCompany(long funds)
    {
        // Money that comes while the boss is away is booked as rent that was spared.
        if (!IsInOwnOffice && PlayerData.myCompanyType == GameCompanyType) GameCompanyBook.rentCost -= funds;
        if (!IsInOwnOffice && PlayerData.myCompanyType == BusinessCompanyType) BusinessCompanyBook.rentCost -= funds;
        RefreshFunds(funds);
    }

    // The books of the role's company: a page for each month of the year.

    /// <summary>This month's page of the game company.</summary>
    public GameCompanyFundFlu GameCompanyBook
    {
        get
        {
            if (PlayerData.gameCompanyBase.FundFlus.Count == 0) InitGameCompanyFundFlus();
            return PlayerData.gameCompanyBase.FundFlus[PlayerData.month - 1];
        }
    }

    /// <summary>This month's page of the online shop.</summary>
    public BusinessCompanyFundFlu BusinessCompanyBook
    {
        get
        {
            if (PlayerData.businessCompanyBase.FundFlus.Count == 0) InitBusinessCompanyFundFlus();
            return PlayerData.businessCompanyBase.FundFlus[PlayerData.month - 1];
        }
    }

    /// <summary>Adds this year's pages.</summary>
    public void InitGameCompanyFundFlus()
    {
        for (var month = 1; month <= MonthsOfYear; month++)
            PlayerData.gameCompanyBase.FundFlus.Add(new GameCompanyFundFlu { year = PlayerData.year });
    }

    /// <summary>Puts the pages of the game company away as last year's, and begins new ones.</summary>
    public void ResetGameCompanyFundFlu()
    {
        var company = PlayerData.gameCompanyBase;
        company.agedFundFlus = company.FundFlus;
        company.FundFlus = [];
        InitGameCompanyFundFlus();
    }

    /// <summary>Adds this year's pages.</summary>
    public void InitBusinessCompanyFundFlus()
    {
        for (var month = 1; month <= MonthsOfYear; month++)
            PlayerData.businessCompanyBase.FundFlus.Add(new BusinessCompanyFundFlu { year = PlayerData.year, month = month });
    }

    void RunCompanyDay()
    {
        CompanyInvestDayLimitLogic();
        if (PlayerData.myCompanyType == BusinessCompanyType) RunBusinessCompanyDay();
        if (PlayerData.myCompanyType == GameCompanyType) RunGameCompanyDay();
    }

    void RunBusinessCompanyDay()
    {
        BusinessCompanyDevelopLogic();
        BusinessCompanyStaffUpLogic();
        if (!Comes(1, DaysOfWeek)) return;
        PlayerData.businessCompanyBase.warnTip = false;
        PlayerData.businessCompanyBase.weeks++;
    }

    void RunGameCompanyDay()
    {
        if (PlayerData.gameCompanyBase.FundFlus.Count == 0) InitGameCompanyFundFlus();
        gameCompanyNewsLogic();
        gameCompanyStaffLogic();
        gameCompanyStaffOtherLogic();
        gameSalesLogic();
        gameCompanyContractLogic();
        if (Comes(12)) PlayerData.gameCompanyBase.isTriggerStaffEvent = false;
    }

    /// <summary>Angel investments come nearer to the day they can be sold; a sale that failed can be tried again.</summary>
    void CompanyInvestDayLimitLogic()
    {
        foreach (var invest in MyCompanyInvests)
        {
            if (invest.daysLimit >= 1) invest.daysLimit--;
            else if (invest.status > 0) invest.status = 0;
        }
    }

    // Whoever leaves the game company can be hired again, for more.

    /// <summary>What somebody on the market asks for: half as much again for each time they have left this company.</summary>
    public int GetAskedSalary(int staffId)
    {
        var salary = GameData.AllStaffs.Find(staffId)?.baseSalary ?? 0;
        foreach (var left in PlayerData.gameCompanyBase.leftStaff)
        {
            if (left == staffId) salary = (int)(salary * 1.5f);
        }
        return salary;
    }

    /// <summary>Somebody has left, and remembers it.</summary>
    public void baseSalaryUp(int staffId) => PlayerData.gameCompanyBase.leftStaff.Add(staffId);
}
