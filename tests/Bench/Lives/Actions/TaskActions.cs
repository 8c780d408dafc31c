namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>Working on week tasks and guided tasks, and claiming their rewards.</summary>
static class TaskActions
{
    const int EnergyOfATask = 8;
    const int MaxStepsADay = 6;

    /// <summary>Claims all rewards, with clips as long as there are any. Returns how many tasks of the week were paid.</summary>
    public static int Claim(SimulatedPlayer sim)
    {
        var life = sim.Life;
        life.TaskRewards.CheckNpcHeartWeekTask();
        var finished = life.PlayerData.myWeekTasks.FindAll(task => life.CheckMyWeekTaskFinished(task.id));
        foreach (var task in finished) life.TaskRewards.GetReward(task.id, sim.TryWatchClip(ClipReward.WeekTask) ? TaskRewardRules.TimesAfterClip : 1);
        while (life.TaskRewards.ClaimGuidedTask()) { }
        return finished.Count;
    }

    public static bool CanDoWeekTask(DataManager life) => HasStrength(life) && OpenWeekTasks(life).Any();

    /// <summary>Works on the first week task that is possible now, until it is finished or the evening is over.</summary>
    public static void DoWeekTask(DataManager life)
    {
        foreach (var taskId in OpenWeekTasks(life).ToArray())
        {
            var steps = 0;
            while (steps < MaxStepsADay && IsOpen(life, taskId) && HasStrength(life) && TaskDeeds.OfWeekTask(taskId)!(life)) steps++;
            if (steps > 0) return;
        }
    }

    public static void DoGuidedTask(DataManager life)
    {
        if (life.TaskRewards.GuidedTask is (var row, false)) TaskDeeds.OfGuidedTask(row)?.Invoke(life);
    }

    static bool HasStrength(DataManager life) => life.PlayerData is { energy: > EnergyOfATask, hour: >= 7 and < 22 };

    static bool IsOpen(DataManager life, int taskId) => life.GetMyWeekTaskStatusById(taskId) == WeekTaskStatus.Open;

    static IEnumerable<int> OpenWeekTasks(DataManager life) => life.PlayerData.myWeekTasks
        .Select(task => task.id)
        .Where(id => IsOpen(life, id) && TaskDeeds.OfWeekTask(id) != null);
}
