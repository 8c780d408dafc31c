namespace LanternStreet.Core.Ids;

/// <summary>The results of <c>DataManager.GetMyWeekTaskStatusById</c>.</summary>
public static class WeekTaskStatus
{
    public const int NotThisWeek = 0;
    public const int Open = 1;
    public const int Finished = 2;
}
