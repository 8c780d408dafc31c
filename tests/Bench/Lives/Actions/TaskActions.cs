namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>Week tasks and guided tasks. Whatever a task asks for is modelled as an hour of effort.</summary>
static class TaskActions
{
    const int HoursOfATask = 1;
    const int EnergyOfATask = 8;

    // Tasks that an hour of effort cannot finish.
    static readonly int[] LongWeekTasks =
    [
        TaskId.Week.RegisterCompany, TaskId.Week.FinishShifts, TaskId.Week.UseHouseTicket, TaskId.Week.TravelToIsland,
        TaskId.Week.MeetAngler, TaskId.Week.TravelToSprings, TaskId.Week.MeetTeaLady, TaskId.Week.OpenStall,
    ];

    static readonly int[] LongGuidedTasks =
    [
        TaskId.Guided.EarnCertificate, TaskId.Guided.ReachWealth, TaskId.Guided.ReachGameStage, TaskId.Guided.ReachEngineLevel,
        TaskId.Guided.ReachOfficeLevel, TaskId.Guided.ListCompany, TaskId.Guided.Marry, TaskId.Guided.ReachHearts,
        TaskId.Guided.TrainStaff, TaskId.Guided.PlaceAdvert, TaskId.Guided.OpenStall,
    ];

    /// <summary>Claims all rewards. Returns how many tasks of the week were paid.</summary>
    public static int Claim(DataManager life)
    {
        life.TaskRewards.CheckNpcHeartWeekTask();
        var finished = life.PlayerData.myWeekTasks.FindAll(task => life.CheckMyWeekTaskFinished(task.id));
        foreach (var task in finished) life.TaskRewards.GetReward(task.id, times: 1);
        while (life.TaskRewards.ClaimGuidedTask()) { }
        return finished.Count;
    }

    public static bool CanDoWeekTask(DataManager life) =>
        life.PlayerData is { energy: > EnergyOfATask, hour: < 22 } && NextOfWeek(life) is not null;

    public static void DoWeekTask(DataManager life)
    {
        SpendEffort(life);
        if (NextOfWeek(life) is not { } task) return;
        if (task.id == TaskId.Week.BuyLotteryTicket) PlayLottery(life);
        else life.SyncMyWeekTaskById(task.id, task.maxValue);
    }

    public static void DoGuidedTask(DataManager life)
    {
        if (life.TaskRewards.GuidedTask is not var (row, _)) return;
        if (LongGuidedTasks.Contains(row.action)) return;
        SpendEffort(life);
        life.DoneMyTaskFollow();
    }

    static void PlayLottery(DataManager life)
    {
        life.Lottery.BuyTicket()?.Collect();
        life.Lottery.Draw()?.Collect();
    }

    static void SpendEffort(DataManager life)
    {
        life.ChangePlayerPro(0, 0, energy: -EnergyOfATask);
        life.ChangeDate(0, 0, 0, HoursOfATask, 0);
    }

    static MyWeekTask? NextOfWeek(DataManager life) => life.PlayerData.myWeekTasks.Find(task =>
        !life.CheckMyWeekTaskFinished(task.id) && !LongWeekTasks.Contains(task.id) && !TaskRewardRules.AsksForHearts(task.id));
}
