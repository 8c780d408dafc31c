namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>What the week asks for, and the chain that leads through the street.</summary>
static class Tasks
{
    const int HoursOfATask = 1;
    const int EnergyOfATask = 8;

    // Shifts, trips, house tickets and a company are no matter of an evening.
    static readonly int[] Long = [0, 4, 10, 25, 26, 29, 30];

    // Certificates, hearts, wealth and companies: they come when they come.
    static readonly int[] NotToBeForced = [18, 37, 39, 40, 41, 42, 43, 44, 45, 46];

    /// <summary>Takes the rewards that wait. Returns how many tasks of the week were paid.</summary>
    public static int Claim(DataManager life)
    {
        life.TaskRewards.CheckNpcHeartWeekTask();
        var finished = life.PlayerData.myWeekTasks.FindAll(task => life.CheckMyWeekTaskFinished(task.id));
        foreach (var task in finished) life.TaskRewards.GetReward(task.id, times: 1);
        while (life.TaskRewards.ClaimGuidedTask()) { }
        return finished.Count;
    }

    public static bool CanDoOne(DataManager life) =>
        life.PlayerData is { energy: > EnergyOfATask, hour: < 22 } && NextOfWeek(life) is not null;

    /// <summary>An hour for one of the week's tasks: a puzzle, a visitor, a present.</summary>
    public static void DoOne(DataManager life)
    {
        Spend(life);
        if (NextOfWeek(life) is { } task) life.SyncMyWeekTaskById(task.id, task.maxValue);
    }

    public static void FollowTheChain(DataManager life)
    {
        if (life.TaskRewards.GuidedTask is not var (row, _)) return;
        if (NotToBeForced.Contains(row.action)) return;
        Spend(life);
        life.DoneMyTaskFollow();
    }

    static void Spend(DataManager life)
    {
        life.ChangePlayerPro(0, 0, energy: -EnergyOfATask);
        life.ChangeDate(0, 0, 0, HoursOfATask, 0);
    }

    static MyWeekTask? NextOfWeek(DataManager life) => life.PlayerData.myWeekTasks.Find(task =>
        !life.CheckMyWeekTaskFinished(task.id) && !Long.Contains(task.id) && !TaskRewardRules.AsksForHearts(task.id));
}
