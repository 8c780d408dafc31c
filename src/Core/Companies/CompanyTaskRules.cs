namespace LanternStreet.Core.Companies;

/// <summary>The goals of the player's company. Each pays into the funds once, when the player claims it.</summary>
public sealed class CompanyTaskRules(DataManager life)
{
    /// <summary>The unit of <see cref="CompanyTask.funds"/> and of the goals that ask for funds.</summary>
    const int FundsUnit = 10_000;

    PlayerData Player => life.PlayerData;

    /// <summary>The tasks of the player's kind of company, in the order of the table.</summary>
    public IEnumerable<MyCompanyTask> Tasks => Player.myCompanyTasks.Where(task => task.type == Player.myCompanyType);

    public int ClaimableCount => Tasks.Count(CanClaim);

    /// <summary>Whether the owner of a game company has not claimed the first reward yet.</summary>
    public bool IsNewToPlayer => !Player.gameCompanyBase.clickGameCompanyTaskBtn;

    public bool CanClaim(MyCompanyTask task) =>
        task.status == CompanyTaskStatus.GoalMet || (task.status == CompanyTaskStatus.Open && IsMet(task));

    public CompanyTask RowOf(MyCompanyTask task) => life.GameData.AllCompanyTasks.Find(task.id) ?? new CompanyTask();

    /// <summary>The coins that a task pays into the funds.</summary>
    public long RewardOf(MyCompanyTask task) => (long)RowOf(task).funds * FundsUnit;

    /// <summary>The coins that the shop can claim for a version of its app, once it is finished.</summary>
    public long RewardForApp(int version) =>
        Tasks.Where(task => RowOf(task) is { Goal: CompanyGoal.AppVersions } row && row.conditionPara == version).Sum(RewardOf);

    /// <summary>
    /// How far the company is and what the goal is, or null if there is nothing to count. The next office asks for funds, and the next
    /// investor for the orders of a day.
    /// </summary>
    public (long Current, long Goal)? ProgressOf(MyCompanyTask task)
    {
        var row = RowOf(task);
        return row.Goal switch
        {
            CompanyGoal.GamesMade => (Player.gameCompanyBase.developedGameNums, row.conditionPara),
            CompanyGoal.Score => (BestScore, row.conditionPara),
            CompanyGoal.Funds => (Player.gameCompanyBase.funds, (long)row.conditionPara * FundsUnit),
            CompanyGoal.ShopOffice or CompanyGoal.StudioOffice when IsNextOffice(row) =>
                (life.CompanyAccount.Funds, life.CompanyEventQueue.FundsForNextOffice),
            CompanyGoal.Investors when IsNextInvestor(row) && life.ShopFinancing is { RequiredOrders: > 0, CanMeetInvestor: false } =>
                (life.ShopDays.RecordDay.Orders, life.ShopFinancing.RequiredOrders),
            CompanyGoal.ShopOffice => (Player.businessCompanyBase.officeLevel, row.conditionPara),
            CompanyGoal.StudioOffice => (Player.gameCompanyBase.officeLevel, row.conditionPara),
            CompanyGoal.ShopFunds => (Player.businessCompanyBase.funds, (long)row.conditionPara * FundsUnit),
            CompanyGoal.Orders => (life.ShopStock.BestDay, row.conditionPara),
            CompanyGoal.Fans => (Player.businessCompanyBase.fans, row.conditionPara),
            CompanyGoal.Investors => (Player.businessCompanyBase.FinancingProgress, row.conditionPara),
            CompanyGoal.KindsOfGoods => (life.ShopStock.GetTypeNumByGoodsAmount(), row.conditionPara),
            CompanyGoal.AppVersions => (life.ShopApp.FinishedVersions, row.conditionPara),
            CompanyGoal.Wishes => (Player.businessCompanyBase.guessedWishes, row.conditionPara),
            _ => null,
        };
    }

    /// <summary>
    /// The task whose goal is nearest, or null if none can be reached now. One that has all it asks for, such as an office whose offer
    /// is on its way, is no goal any more.
    /// </summary>
    public MyCompanyTask? Nearest => Tasks
        .Where(task => task.status == CompanyTaskStatus.Open && !CanClaim(task) && NearnessOf(task) > 0 && ProgressOf(task) is var (current, goal) && current < goal)
        .MaxBy(NearnessOf);

    /// <summary>How near a goal is, from 0 to 1. It is 0 if another goal comes first, or if the office is too small for it.</summary>
    public double NearnessOf(MyCompanyTask task)
    {
        var row = RowOf(task);
        var isWithinReach = row.Goal switch
        {
            CompanyGoal.ShopOffice or CompanyGoal.StudioOffice => IsNextOffice(row),
            CompanyGoal.Investors => IsNextInvestor(row),
            CompanyGoal.AppVersions => false, // only time brings it
            _ => true,
        };
        if (!isWithinReach || ProgressOf(task) is not var (current, goal)) return 0;
        if (row.Goal == CompanyGoal.Investors && life.ShopFinancing.CanMeetInvestor) return 1;
        return Math.Clamp((double)current / goal, 0, 1);
    }

    /// <summary>Daily: marks the goals that are met. They stay claimable when the company's fortune changes.</summary>
    internal void Check()
    {
        foreach (var task in Tasks)
        {
            if (task.status == CompanyTaskStatus.Open && IsMet(task)) task.status = CompanyTaskStatus.GoalMet;
        }
    }

    /// <summary>Pays the reward of a task whose goal is met. Returns false if there is nothing to claim.</summary>
    public bool Claim(MyCompanyTask task)
    {
        if (!CanClaim(task)) return false;
        task.status = CompanyTaskStatus.Claimed;
        if (task.id == CompanyTaskId.FirstOfGameCompany) Player.gameCompanyBase.clickGameCompanyTaskBtn = true;
        life.CompanyAccount.EarnOther(RewardOf(task));
        return true;
    }

    int BestScore => Player.gameCompanyBase.soldProjects.Select(game => game.score)
        .Concat(Player.gameCompanyBase.onSaleProjects.Select(game => game.score))
        .DefaultIfEmpty().Max();

    bool IsNextOffice(CompanyTask row)
    {
        var level = row.Goal == CompanyGoal.ShopOffice ? Player.businessCompanyBase.officeLevel : Player.gameCompanyBase.officeLevel;
        return row.conditionPara == level + 1 && life.CompanyEventQueue.FundsForNextOffice > 0;
    }

    bool IsNextInvestor(CompanyTask row) => row.conditionPara == Player.businessCompanyBase.FinancingProgress + 1;

    bool IsMet(MyCompanyTask task) => RowOf(task).Goal switch
    {
        CompanyGoal.Score => false,
        CompanyGoal.CompanyType => Player.myCompanyType == RowOf(task).conditionPara,
        CompanyGoal.Event => life.CompanyEventQueue.checkTriggeredBaseEventTrend(RowOf(task).conditionPara),
        // A company that has moved on is no longer at the level of an earlier task.
        CompanyGoal.ShopOffice => Player.businessCompanyBase.officeLevel == RowOf(task).conditionPara,
        CompanyGoal.StudioOffice => Player.gameCompanyBase.officeLevel == RowOf(task).conditionPara,
        CompanyGoal.Investors => Player.businessCompanyBase.FinancingProgress >= RowOf(task).conditionPara,
        _ => ProgressOf(task) is var (current, goal) && current >= goal,
    };
}
