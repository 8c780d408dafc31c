namespace LanternStreet.Core.Ids;

/// <summary>The values of <c>MyTaskDaily.status</c>.</summary>
public static class DailyTaskStatus
{
    public const int Open = 0;
    public const int Done = 1;
}
