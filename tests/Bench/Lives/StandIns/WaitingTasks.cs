namespace LanternStreet.Tests.Bench.Lives.StandIns;

/// <summary>
/// The tasks of features that are not built yet. The simulated players finish them with an hour of effort. When a feature is
/// built, delete its ids here, add its deeds to <c>TaskDeedTests</c>, and let <c>TaskDeeds</c> call its rules.
/// </summary>
static class WaitingTasks
{
    public static readonly TaskIds Boxing = new(Week: [9], Daily: [13], Promotion: [10006], GuidedActions: [TaskId.Guided.Box]);

    public static readonly TaskIds Companies = new(
        Week: [TaskId.Week.RegisterCompany],
        Daily: [],
        Promotion: [],
        GuidedActions: [TaskId.Guided.ReachGameStage, TaskId.Guided.PlaceAdvert, TaskId.Guided.ListCompany]);

    public static readonly IReadOnlyList<TaskIds> All = [Boxing, Companies];

    /// <summary>Whether an hour of effort stands in for a week task. It does not for those of the companies.</summary>
    public static bool TakesAnHour(int weekTask) => Boxing.Week.Contains(weekTask);

    public sealed record TaskIds(int[] Week, int[] Daily, int[] Promotion, int[] GuidedActions);
}
