namespace LanternStreet.Core.Ids;

/// <summary>The values of <c>MyTaskFollow.status</c>.</summary>
public static class GuidedTaskStatus
{
    public const int NotStarted = -1;
    public const int Done = 0;
    public const int Running = 1;
}
