namespace LanternStreet.Tests.Bench.Lives.StandIns;

/// <summary>
/// The tasks of features that are not built yet. The simulated players leave them open. When a feature is built, delete its ids
/// here, add its deeds to <c>TaskDeedTests</c>, and let <c>TaskDeeds</c> call its rules.
/// </summary>
static class WaitingTasks
{
    public static readonly TaskIds Companies = new(
        Week: [TaskId.Week.RegisterCompany],
        Daily: [],
        Promotion: [],
        GuidedActions: [TaskId.Guided.ReachGameStage, TaskId.Guided.PlaceAdvert, TaskId.Guided.ListCompany]);

    public static readonly IReadOnlyList<TaskIds> All = [Companies];

    public sealed record TaskIds(int[] Week, int[] Daily, int[] Promotion, int[] GuidedActions);
}
