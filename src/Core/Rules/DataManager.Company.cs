namespace LanternStreet.Core.Rules;

/// <summary>What an online shop and a game company have in common.</summary>
public sealed partial class DataManager
{
    // PlayerData.myCompanyType.
    const int BusinessCompanyType = 1;
    const int GameCompanyType = 2;

    /// <summary>Sets a new company its goals.</summary>
    public void InitCompanyTask() => PlayerData.myCompanyTasks =
        [.. GameData.AllCompanyTasks.Select(row => new MyCompanyTask { id = row.id, type = row.type })];

    /// <summary>The levels from which attributes count in a company: leadership, social, foresight, passion, IQ.</summary>
    public IReadOnlyList<int> GetPlayerAttrsInCompany() =>
        GameData.AllCompanyAttrs.Find(PlayerData.myCompanyType)?.attrList ?? [];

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
}
