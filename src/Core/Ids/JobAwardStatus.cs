namespace LanternStreet.Core.Ids;

/// <summary>The values of <c>MyJobAward.status</c>.</summary>
public static class JobAwardStatus
{
    public const int NotAnnounced = 0;
    public const int Collecting = 1;
    public const int Reached = 2;
}
