namespace LanternStreet.Core.Rules;

// Week tasks, guided tasks ("TaskFollow": a chain that is shown one task at a time), and the daily task.
public sealed partial class DataManager
{
    static readonly int[] WeekTasksWithoutDeadline =
    [
        TaskId.Week.RegisterCompany, TaskId.Week.TravelToIsland, TaskId.Week.MeetAngler, TaskId.Week.TravelToSprings, TaskId.Week.MeetTeaLady,
    ];

    /// <summary>Whether a week task ends with its week. The others stay until they are finished, because a week is not enough for them.</summary>
    public static bool HasDeadline(int taskId) => !WeekTasksWithoutDeadline.Contains(taskId);

    public WeekTask? GetWeekTaskById(int taskId) => GameData.AllWeekTasks.Find(taskId);

    /// <summary>The progress of one of this week's tasks, or null.</summary>
    public MyWeekTask? GetMyWeekTaskById(int taskId) => PlayerData.myWeekTasks.FindLast(task => task.id == taskId);

    /// <summary>Replaces the week tasks with those of the current week. Unfinished tasks without a deadline stay.</summary>
    public void InitMyWeekTask()
    {
        PlayerData.myWeekTasks.RemoveAll(task =>
            HasDeadline(task.id) || IsFinished(task) || !IsWithinReach(task.id));

        if (GameData.AllWeekTaskConfigs.Find(PlannedWeek) is not { } plan) return;
        var taskIds = PlayerData.mode == Mode.富人 ? plan.IDList1 : plan.IDList2;
        foreach (var taskId in taskIds)
        {
            if (GetWeekTaskById(taskId) is not { } row || !IsWithinReach(taskId)) continue;
            PlayerData.myWeekTasks.Add(new MyWeekTask { id = taskId, inWeek = true, maxValue = row.limit });
        }
    }

    /// <summary>Removes the unfinished week tasks that the player can no longer do.</summary>
    internal void RemoveWeekTasksOutOfReach() => PlayerData.myWeekTasks.RemoveAll(task => !IsFinished(task) && !IsWithinReach(task.id));

    /// <summary>Adds to the progress of a task, if it is one of this week's.</summary>
    public void SyncMyWeekTaskById(int taskId, int change)
    {
        // Iterates over a copy, because a handler of the event may remove the task.
        foreach (var task in PlayerData.myWeekTasks.FindAll(task => task.id == taskId))
        {
            task.currValue = Math.Clamp(task.currValue + change, 0, task.maxValue);
            if (IsFinished(task)) WeekTaskDoneEvent();
            else shell.Refresh();
        }
    }

    public void RemoveMyWeekTaskById(int taskId)
    {
        var index = PlayerData.myWeekTasks.FindLastIndex(task => task.id == taskId);
        if (index >= 0) PlayerData.myWeekTasks.RemoveAt(index);
    }

    /// <summary>Whether a task is one of this week's.</summary>
    public bool CheckInWeekById(int taskId) => GetMyWeekTaskById(taskId) is not null;

    public bool CheckMyWeekTaskFinished(int taskId) =>
        PlayerData.myWeekTasks.Exists(task => task.id == taskId && IsFinished(task));

    /// <summary>Whether a task is one of this week's and not finished.</summary>
    internal bool IsWeekTaskOpen(int taskId) => GetMyWeekTaskStatusById(taskId) == WeekTaskStatus.Open;

    /// <summary>Whether the last newspaper that an open week task asks for has come out.</summary>
    public bool IsWeekTaskMissed(int taskId) => IsWeekTaskOpen(taskId) && taskId switch
    {
        TaskId.Week.InvestFromNewspaper or TaskId.Week.BuyInvestment => PlayerData.week > WeekdayId.Friday,
        TaskId.Week.SellInvestment => PlayerData.week > WeekdayId.Saturday,
        _ => false,
    };

    /// <summary>Whether the reward of any week task can be claimed.</summary>
    public bool AnyMyWeekTaskFinished() => PlayerData.myWeekTasks.Exists(IsFinished);

    /// <summary>The <see cref="WeekTaskStatus"/> of a task.</summary>
    public int GetMyWeekTaskStatusById(int taskId) => GetMyWeekTaskById(taskId) switch
    {
        null => WeekTaskStatus.NotThisWeek,
        var task => IsFinished(task) ? WeekTaskStatus.Finished : WeekTaskStatus.Open,
    };

    /// <summary>Starts the chain of guided tasks.</summary>
    public void StartMyTaskFollow() => GuidedTasks.StartFrom(0);

    /// <summary>Moves on to the next guided task. The caller pays the reward of the current one.</summary>
    public void RefuseMyTaskFollow() => GuidedTasks.StartFrom(PlayerData.myTaskFollowIndex + 1);

    /// <summary>The id of the guided task that is running, or 0.</summary>
    public int TaskFollowStatus() => GuidedTasks.Current is { status: GuidedTaskStatus.Running } task ? task.id : 0;

    /// <summary>Reports a repeatable action. It counts for the guided tasks that are open, not for those that are still to come.</summary>
    /// <param name="action">A value of <see cref="TaskId.Guided"/>.</param>
    /// <param name="target">The good, contact or opponent, for the actions that have one.</param>
    public void DoneMyTaskFollow_Repeat(int action, int target) => GuidedTasks.Report(action, target);

    /// <summary>Reports an action that happens only once. It also counts for the guided tasks that are still to come.</summary>
    /// <param name="action">A value of <see cref="TaskId.Guided"/>.</param>
    /// <param name="value">The id, level or amount that was reached.</param>
    /// <param name="hearts">The contact's hearts, for <see cref="TaskId.Guided.ReachHearts"/>.</param>
    public void DoneMyTaskFollow_Once(int action, long value, int hearts)
    {
        foreach (var task in PlayerData.myTaskFollows.ToList())
        {
            if (task.status == GuidedTaskStatus.Done || GameData.AllTaskFollows.Find(task.id) is not { } row) continue;
            if (row.action != action || !IsGoalReached(row, value, hearts)) continue;
            if (task == GuidedTasks.Current || task.status == GuidedTaskStatus.Running) GuidedTasks.Finish(task);
            else task.status = GuidedTaskStatus.Done;
        }
    }

    /// <summary>Marks the current guided task as done, so that its reward can be claimed.</summary>
    public void DoneMyTaskFollow()
    {
        if (GuidedTasks.Current is { } task) GuidedTasks.Finish(task);
    }

    /// <summary>Draws today's task. Each has the same chance, except those that this life cannot do.</summary>
    public void ResetTaskDaily()
    {
        var tasks = GameData.AllTaskDailies.Where(CanDoDailyTask).ToList();
        PlayerData.myTaskDaily = new MyTaskDaily { id = tasks.ElementAtOrDefault(random.Next(tasks.Count))?.id ?? 0 };
    }

    /// <summary>Reports an activity. If it is today's task, raises the job performance, every time that it is done.</summary>
    public void SyncMyTaskDailyById(int taskId)
    {
        if (PlayerData.myTaskDaily.id != taskId) return;
        PlayerData.myTaskDaily.status = DailyTaskStatus.Done;
        Career.ShowPerformanceGainOf(AddTaskPerformance);
    }

    /// <summary>Today's task, or null if it is done or no promotion needs the job performance that it adds.</summary>
    public TaskDaily? OpenDailyTask => Career.NeedsPerformance && PlayerData.myTaskDaily.status == DailyTaskStatus.Open
        ? GameData.AllTaskDailies.Find(PlayerData.myTaskDaily.id)
        : null;

    /// <summary>The description of today's task in the player's language, and whether it is better done after work.</summary>
    public string GetTaskDailyDesById()
    {
        if (GameData.AllTaskDailies.Find(PlayerData.myTaskDaily.id) is not { } row) return "";
        var description = Lottery.WithTicketPrice(GameData.Pick(row.des, row.des_cht, row.des_eng));
        return PlayerData.myTaskDaily.status == DailyTaskStatus.Open && TaskRewards.IsBetterAfterWork(row)
            ? string.Format(GetCommonContentById(TaskRewardRules.Txt.AfterWork), description)
            : description;
    }

    /// <summary>What makes the place of today's task worth a visit, in the player's language.</summary>
    public string ReasonForTaskDaily
    {
        get
        {
            if (GameData.AllTaskDailies.Find(PlayerData.myTaskDaily.id) is not { } row) return "";
            var reasons = GameData.Pick(row.reasons, row.reasons_cht, row.reasons_eng);
            return reasons[Today % reasons.Length];
        }
    }

    /// <summary>The job performance that a finished task adds: 0 without a job, and no more than the job can still take.</summary>
    public int TaskPerformance =>
        PlayerData.CurrentJob is { } job ? Math.Min(job.PerformanceForTask, job.limitValue - job.value) : 0;

    /// <summary>Raises the job performance for a finished task.</summary>
    internal void AddTaskPerformance() => ChangeJobValue(TaskPerformance);

    /// <summary>The row of the table WeekTaskConfig for the current week. After the last, the last two alternate.</summary>
    int PlannedWeek
    {
        get
        {
            var lastWeek = GameData.AllWeekTaskConfigs.Select(plan => plan.weeks).DefaultIfEmpty().Max();
            var weeksAfter = PlayerData.weeks - lastWeek;
            return weeksAfter <= 0 ? PlayerData.weeks : lastWeek - weeksAfter % 2;
        }
    }

    static bool IsFinished(MyWeekTask task) => task.currValue >= task.maxValue;

    /// <summary>Whether this life can do a week task. Some things happen only once.</summary>
    bool IsWithinReach(int taskId) => taskId switch
    {
        TaskId.Week.FinishShifts => Work.IsForPlayer,
        TaskId.Week.RegisterCompany => PlayerData.myCompanyType == CompanyType.None,
        TaskId.Week.EnterCollege => !CheckCerById(CertificateId.NightSchoolPass),
        TaskId.Week.UseHouseTicket => !HouseTicketWheel.IsWonBy(PlayerData) || getProp2NumById(GoodsId.HouseTicket) > 0,

        // The owner of a company is in the office on those mornings.
        TaskId.Week.FridayVisit or TaskId.Week.ThursdayVisit => PlayerData.myCompanyType == CompanyType.None,
        _ => StoryEvents.CanTellFor(taskId)
            && (GetNpcById(GetWeekTaskById(taskId)?.npcId ?? 0) is not { } npc || !NpcActionRules.HasTurnedAway(npc)),
    };

    static bool IsGoalReached(TaskFollow goal, long value, int hearts) => goal.action switch
    {
        TaskId.Guided.Greet or TaskId.Guided.EarnCertificate => value == goal.actionPara1,
        TaskId.Guided.ReachGameMilestone or TaskId.Guided.ReachEngineLevel or TaskId.Guided.ReachOfficeLevel =>
            value == goal.actionPara1,
        TaskId.Guided.ReachWealth => value >= goal.actionPara1,
        TaskId.Guided.ReachHearts => value == goal.actionPara1 && hearts >= goal.actionPara2,
        TaskId.Guided.ListCompany or TaskId.Guided.Marry or TaskId.Guided.TrainStaff or TaskId.Guided.PlaceAdvert => true,
        _ => false,
    };

    /// <summary>
    /// Whether a daily task's building is open to this life, with time for it today, and its contact still on speaking terms with the player.
    /// Nobody meets the player twice a day; at midnight, the meetings are yesterday's.
    /// </summary>
    bool CanDoDailyTask(TaskDaily task) =>
        !BuildingLocks.IsLocked(PlaceId.BuildingOf(task.senceId))
        && (GameData.AllSences.Find(task.senceId) is not { } place || (TaskRewards.IsWithinReach(task) && Work.LeavesTimeFor(place, isForContact: task.npcId != 0)))
        && !(GetNpcById(task.npcId) is { } npc && (NpcActionRules.HasTurnedAway(npc) || (npc.Interacted && dayOfRules == null)));
}
