namespace LanternStreet.Core.Companies;

/// <summary>
/// The start-ups that the player's company has invested in through its events. They are locked for some weeks. A
/// <see cref="CompanySale"/> then tries to sell one.
/// </summary>
public sealed class CompanyInvestRules(DataManager life)
{
    public IReadOnlyList<MyCompanyInvestData> Held => life.MyCompanyInvests;

    /// <summary>Whether the lock is over and no sale has failed today.</summary>
    public static bool CanSell(MyCompanyInvestData invest) => invest is { daysLimit: < 1, status: InvestState.Held };
}
