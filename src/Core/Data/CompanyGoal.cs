namespace LanternStreet.Core.Data;

/// <summary>What a company task asks for: the values of <see cref="CompanyTask.condition"/>.</summary>
public enum CompanyGoal
{
    GamesMade = 1,

    /// <summary>The review of a game reports its score by itself.</summary>
    Score = 2,

    Funds = 3,
    CompanyType = 4,
    ShopOffice = 5,
    StudioOffice = 6,
}
