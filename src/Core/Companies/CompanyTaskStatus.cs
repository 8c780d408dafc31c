namespace LanternStreet.Core.Companies;

/// <summary>The values of <see cref="MyCompanyTask.status"/>.</summary>
public static class CompanyTaskStatus
{
    public const int Open = 0;
    public const int GoalMet = 1;
    public const int Claimed = 2;
}
