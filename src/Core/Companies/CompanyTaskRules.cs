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

    /// <summary>Whether a task asks for an office that the company has left before the goal was noticed.</summary>
    public bool IsMissed(MyCompanyTask task) => task.status == CompanyTaskStatus.Open
        && RowOf(task) is { Goal: CompanyGoal.ShopOffice or CompanyGoal.StudioOffice } row && row.conditionPara < OfficeLevel;

    public CompanyTask RowOf(MyCompanyTask task) => life.GameData.AllCompanyTasks.Find(task.id) ?? new CompanyTask();

    /// <summary>The coins that a task pays into the funds.</summary>
    public long RewardOf(MyCompanyTask task) => (long)RowOf(task).funds * FundsUnit;

    /// <summary>
    /// How far the company is and what the goal is, or null if there is nothing to count. The next office asks for funds first.
    /// </summary>
    public (long Current, long Goal)? ProgressOf(MyCompanyTask task)
    {
        var row = RowOf(task);
        return row.Goal switch
        {
            CompanyGoal.GamesMade => (Player.gameCompanyBase.developedGameNums, row.conditionPara),
            CompanyGoal.Score => (BestScore, row.conditionPara),
            CompanyGoal.Funds => (Player.gameCompanyBase.funds, (long)row.conditionPara * FundsUnit),
            CompanyGoal.ShopOffice or CompanyGoal.StudioOffice when row.conditionPara == OfficeLevel + 1
                && life.CompanyEventQueue.FundsForNextOffice is > 0 and var funds && life.CompanyAccount.Funds < funds =>
                (life.CompanyAccount.Funds, funds),
            CompanyGoal.ShopOffice or CompanyGoal.StudioOffice => (OfficeLevel, row.conditionPara),
            _ => null,
        };
    }

    /// <summary>
    /// Daily, and after a move to another office: marks the goals that are met. They stay claimable when the company's fortune changes.
    /// </summary>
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

    int OfficeLevel => Player.myCompanyType == CompanyType.OnlineShop ? Player.businessCompanyBase.officeLevel : Player.gameCompanyBase.officeLevel;

    bool IsMet(MyCompanyTask task) => RowOf(task).Goal switch
    {
        CompanyGoal.Score => false,
        CompanyGoal.CompanyType => Player.myCompanyType == RowOf(task).conditionPara,
        // A company that has moved on is no longer at the level of an earlier task.
        CompanyGoal.ShopOffice or CompanyGoal.StudioOffice => OfficeLevel == RowOf(task).conditionPara,
        _ => ProgressOf(task) is var (current, goal) && current >= goal,
    };
}
