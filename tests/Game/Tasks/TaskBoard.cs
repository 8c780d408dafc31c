using LanternStreet.Tests.Bench.Lives;

namespace LanternStreet.Tests.Tasks;

/// <summary>A task of any kind. A guided task is named by its action and its target.</summary>
sealed record TaskKey(string Kind, int Id, int Target = 0)
{
    public static TaskKey Week(int id) => new("week", id);
    public static TaskKey Daily(int id) => new("daily", id);
    public static TaskKey Promotion(int id) => new("promotion", id);
    public static TaskKey Guided(int action, int target = 0) => new("guided", action, target);

    public override string ToString() => Target == 0 ? $"{Kind} {Id}" : $"{Kind} {Id}/{Target}";
}

/// <summary>Finds out which tasks a deed advances, with the real tables.</summary>
static class TaskBoard
{
    /// <summary>The target of the guided task to call the mother of either family.</summary>
    public const int AnyMother = -1;

    /// <summary>The hearts that the guided task with <see cref="TaskId.Guided.ReachHearts"/> asks for.</summary>
    public const int GuidedHearts = 2;

    /// <summary>The game's own tables, but with guided tasks that are made from the deeds.</summary>
    static readonly GameData Tables = LoadTables();

    /// <summary>
    /// The tasks of the real tables, except the guided ones. Promotion tasks that ask for attributes or certificates are not deeds,
    /// and are left out.
    /// </summary>
    public static IEnumerable<TaskKey> CountedTasks =>
    [
        .. Tables.AllWeekTasks.Select(row => TaskKey.Week(row.id)),
        .. Tables.AllTaskDailies.Select(row => TaskKey.Daily(row.id)),
        .. CountedJobTasks.Select(row => TaskKey.Promotion(row.id)),
    ];

    static IEnumerable<JobTask> CountedJobTasks => Tables.AllJobTasks.Where(row => row.para1 == JobTaskKind.CountActivity);

    /// <summary>
    /// Does a deed in one new life for each guided task, because only one guided and one daily task can be open at a time.
    /// </summary>
    public static IEnumerable<TaskKey> AdvancedBy(Action<DataManager> deed) =>
        Enumerable.Range(0, Tables.AllTaskFollows.Count).SelectMany(index => AdvancedBy(deed, index)).Distinct();

    static IEnumerable<TaskKey> AdvancedBy(Action<DataManager> deed, int guidedIndex)
    {
        var life = new SimulatedPlayer(PlayStyle.Average, Tables, seed: 1).Life;
        var player = life.PlayerData;
        player.money = 20_000;
        player.Diamonds = 100;
        player.hour = 10;
        player.minute = 0;
        player.energy = 100;
        life.senceNow = Tables.AllSences.Find(PlaceId.Street)!;

        // The states are kept here, because a deed that takes days replaces those of the life.
        var week = Tables.AllWeekTasks.Select(row => new MyWeekTask { id = row.id, maxValue = row.limit }).ToArray();
        var daily = new MyTaskDaily { id = Tables.AllTaskDailies[guidedIndex % Tables.AllTaskDailies.Count].id };
        var promotion = CountedJobTasks.Select(row => new JobTaskState { id = row.id }).ToArray();
        player.myWeekTasks = [.. week];
        player.myTaskDaily = daily;
        player.job!.JobTaskStates = [.. promotion];
        player.myTaskFollows = [.. Tables.AllTaskFollows.Select(row => new MyTaskFollow { id = row.id })];
        player.myTaskFollowIndex = guidedIndex;
        var guided = player.myTaskFollows[guidedIndex];
        guided.status = GuidedTaskStatus.Running;

        deed(life);

        foreach (var task in week.Where(task => task.currValue > 0)) yield return TaskKey.Week(task.id);
        foreach (var task in promotion.Where(task => task.current > 0)) yield return TaskKey.Promotion(task.id);
        if (daily.status == DailyTaskStatus.Done) yield return TaskKey.Daily(daily.id);
        if (guided.status == GuidedTaskStatus.Done) yield return KeyOf(Tables.AllTaskFollows[guidedIndex]);
    }

    static TaskKey KeyOf(TaskFollow row) => TaskKey.Guided(row.action, row.actionPara1);

    static GameData LoadTables()
    {
        var guidedRows = TaskDeedTests.GuidedTasks.Select((task, index) =>
            $$"""{"id":{{index + 1}},"action":{{task.Id}},"actionPara1":{{task.Target}},"actionPara2":{{GuidedHearts}}}""");
        return ContentFixture.RealTablesWith(nameof(TaskFollow), _ => guidedRows);
    }
}
