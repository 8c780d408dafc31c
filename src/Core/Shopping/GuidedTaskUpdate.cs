namespace LanternStreet.Core.Shopping;

/// <summary>
/// Fits a life's chain of guided tasks to the table, to which tasks are added later. A new task comes at its place in the table, or
/// next if the player has passed that place.
/// </summary>
sealed class GuidedTaskUpdate(DataManager life)
{
    readonly PlayerData player = life.PlayerData;
    readonly Table<TaskFollow> table = life.GameData.AllTaskFollows;

    public void Apply()
    {
        var known = player.myTaskFollows;
        var isOver = player.myTaskFollowIndex < 0;
        var claimed = isOver
            ? known.FindAll(task => task.status == GuidedTaskStatus.Done)
            : known.Take(player.myTaskFollowIndex).ToList();
        claimed.RemoveAll(task => table.Find(task.id) == null);

        // The task on the screen stays there. The others follow the table.
        var shown = life.GuidedTasks.Current is { status: not GuidedTaskStatus.NotStarted } task ? task : null;
        var ahead = table
            .Where(row => !claimed.Exists(task => task.id == row.id))
            .OrderBy(row => row.id != shown?.id)
            .Select(row => known.Find(task => task.id == row.id) ?? Create(row, claimed))
            .ToList();
        player.myTaskFollows = [.. claimed, .. ahead];
        player.myTaskFollowIndex = claimed.Count;
        if (ahead.Exists(task => !known.Contains(task))) ReportAgain();
        if (isOver || shown != null) life.GuidedTasks.StartFrom(claimed.Count);
    }

    /// <summary>
    /// Creates the record of a new task. If the player has passed its place and was paid for the same before, it is done.
    /// </summary>
    MyTaskFollow Create(TaskFollow row, List<MyTaskFollow> claimed)
    {
        var isPassed = table.SkipWhile(other => other != row).Any(other => claimed.Exists(task => task.id == other.id));
        var isDone = isPassed && claimed.Exists(task => AsksForSame(table.Find(task.id)!, row));
        return new MyTaskFollow
        {
            id = row.id,
            status = isDone ? GuidedTaskStatus.Done : GuidedTaskStatus.NotStarted,
            senceId = row.senceId,
        };
    }

    static bool AsksForSame(TaskFollow one, TaskFollow other) =>
        (one.action, one.actionPara1, one.actionPara2) == (other.action, other.actionPara1, other.actionPara2);

    /// <summary>Reports what the life has reached. Rules report it only once, so a new task would wait for it forever.</summary>
    void ReportAgain()
    {
        foreach (var npc in player.npcs.Where(npc => npc.sayHello))
        {
            life.DoneMyTaskFollow_Once(TaskId.Guided.Greet, npc.id, 0);
            life.CheckTaskFollow_NPC(npc);
        }
        foreach (var certificate in player.cers) life.DoneMyTaskFollow_Once(TaskId.Guided.EarnCertificate, certificate.id, 0);
        life.DoneMyTaskFollow_Once(TaskId.Guided.ReachWealth, player.money + player.bankAccount, 0);
        if (life.CheckMarried()) life.DoneMyTaskFollow_Once(TaskId.Guided.Marry, 0, 0);

        var studio = player.gameCompanyBase;
        for (var level = 2; level <= studio.engineDevLv; level++) life.DoneMyTaskFollow_Once(TaskId.Guided.ReachEngineLevel, level, 0);
        for (var level = 2; level <= studio.officeLevel; level++) life.DoneMyTaskFollow_Once(TaskId.Guided.ReachOfficeLevel, level, 0);
        if (studio.Listing) life.DoneMyTaskFollow_Once(TaskId.Guided.ListCompany, 0, 0);
    }
}
