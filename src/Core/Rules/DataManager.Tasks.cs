namespace LanternStreet.Core.Rules;

// Week tasks, guided tasks, the daily task and reminders.
public sealed partial class DataManager
{
    // The tasks of a week. Whatever the role does reports to them by their id.

    const int LastPlannedWeek = 33;

    // Too long for one week: they stay until they are done.
    static readonly int[] LongTasks = [0, 25, 26, 29, 30];

    /// <summary>Sets the tasks of the week that begins.</summary>
    public void InitMyWeekTask()
    {
        PlayerData.myWeekTasks.RemoveAll(task => !LongTasks.Contains(task.id) || IsFinished(task));

        // After the last planned week the last two take turns.
        var week = PlayerData.weeks <= LastPlannedWeek ? PlayerData.weeks : LastPlannedWeek - 1 + PlayerData.weeks % 2;
        if (GameData.AllWeekTaskConfigs.Find(week) is not { } plan) return;
        foreach (var id in PlayerData.mode == Mode.富人 ? plan.IDList1 : plan.IDList2)
        {
            if (GetWeekTaskById(id) is not { } row) continue;
            PlayerData.myWeekTasks.Add(new MyWeekTask { id = id, inWeek = true, maxValue = row.limit });
        }
    }

    /// <summary>Brings a task forward, if it is one of this week's.</summary>
    public void SyncMyWeekTaskById(int taskId, int value)
    {
        // A copy: whoever hears that a task is done may take it off the list.
        foreach (var task in PlayerData.myWeekTasks.FindAll(task => task.id == taskId))
        {
            task.currValue = Math.Clamp(task.currValue + value, 0, task.maxValue);
            if (IsFinished(task)) WeekTaskDoneEvent();
        }
    }

    /// <summary>Takes a task off the list.</summary>
    public void RemoveMyWeekTaskById(int id)
    {
        var place = PlayerData.myWeekTasks.FindLastIndex(task => task.id == id);
        if (place >= 0) PlayerData.myWeekTasks.RemoveAt(place);
    }

    public WeekTask? GetWeekTaskById(int taskId) => GameData.AllWeekTasks.Find(taskId);

    /// <summary>How far the role is with a task of this week.</summary>
    public MyWeekTask? GetMyWeekTaskById(int taskId) => PlayerData.myWeekTasks.FindLast(task => task.id == taskId);

    public bool CheckMyWeekTaskFinished(int taskId) =>
        PlayerData.myWeekTasks.Exists(task => task.id == taskId && IsFinished(task));

    /// <summary>Whether a reward waits.</summary>
    public bool AnyMyWeekTaskFinished() => PlayerData.myWeekTasks.Exists(IsFinished);

    /// <summary>Whether a task is one of this week's.</summary>
    public bool CheckInWeekById(int taskId) => GetMyWeekTaskById(taskId) is not null;

    /// <summary>0 not a task of this week, 1 to do, 2 finished.</summary>
    public int GetMyWeekTaskStatusById(int taskId) => GetMyWeekTaskById(taskId) switch
    {
        null => 0,
        var task => IsFinished(task) ? 2 : 1,
    };

    static bool IsFinished(MyWeekTask task) => task.currValue >= task.maxValue;

    // The guided tasks: a chain that leads a new role through the street, one task at a time. What the role does is reported
    // as an action with its parameters.

    // MyTaskFollow.status
    internal const int Done = 0;
    internal const int Doing = 1;

    // Actions that ask for a certain good, person or opponent. For any other the deed is enough.
    static readonly int[] ParticularActions = [14, 21, 24, 25, 27, 28, 30, 33, 35, 36];

    /// <summary>Begins the chain.</summary>
    public void StartMyTaskFollow() => FollowTask(0);

    /// <summary>Reports something that can be done again and again: it counts for the task that is shown.</summary>
    public void DoneMyTaskFollow_Repeat(int action, int para1)
    {
        if (CurrentTask is not { } task || GameData.AllTaskFollows.Find(task.id) is not { } row || row.action != action) return;
        if (!ParticularActions.Contains(action) || row.actionPara1 == para1) DoneMyTaskFollow();
    }

    /// <summary>Reports something that happens only once: it counts for tasks still to come, too.</summary>
    public void DoneMyTaskFollow_Once(int action, long para1, int para2)
    {
        foreach (var task in PlayerData.myTaskFollows)
        {
            if (task.status == Done || GameData.AllTaskFollows.Find(task.id) is not { } row || row.action != action) continue;
            if (!IsReached(row, para1, para2)) continue;
            task.status = Done;
            if (task == CurrentTask) shell.Refresh();
        }
    }

    /// <summary>The task that is shown is done, and its reward waits.</summary>
    public void DoneMyTaskFollow()
    {
        if (CurrentTask is not { } task) return;
        task.status = Done;
        shell.Refresh();
    }

    /// <summary>The reward is paid, and the next task follows.</summary>
    public void RefuseMyTaskFollow() => FollowTask(PlayerData.myTaskFollowIndex + 1);

    /// <summary>The task the role is at, 0 without one.</summary>
    public int TaskFollowStatus() => PlayerData.myTaskFollows.Find(task => task.status == Doing)?.id ?? 0;

    internal MyTaskFollow? CurrentTask => PlayerData.myTaskFollows.ElementAtOrDefault(PlayerData.myTaskFollowIndex);

    // A task can be done before its turn comes. It keeps its reward.
    void FollowTask(int place)
    {
        PlayerData.myTaskFollowIndex = place < PlayerData.myTaskFollows.Count ? place : -1;
        if (CurrentTask is { status: not Done } task) task.status = Doing;
        shell.Refresh();
    }

    static bool IsReached(TaskFollow goal, long para1, int para2) => goal.action switch
    {
        2 or 18 or 39 or 40 or 41 => goal.actionPara1 == para1,
        37 => goal.actionPara1 <= para1,
        44 => goal.actionPara1 == para1 && goal.actionPara2 <= para2,
        42 or 43 or 45 or 46 => true,
        _ => false,
    };

    // Every day there is something to do that impresses the boss.

    /// <summary>Draws today's task.</summary>
    public void ResetTaskDaily() =>
        PlayerData.myTaskDaily = new MyTaskDaily { id = random.Next(GameData.AllTaskDailies.Count) + 1 };

    /// <summary>The role has done something that may be today's task. It counts once.</summary>
    public void SyncMyTaskDailyById(int taskId)
    {
        if (PlayerData.myTaskDaily is not { status: 0 } today || today.id != taskId) return;
        today.status = 1;
        ImpressTheBoss();
    }

    /// <summary>What today's task asks for.</summary>
    public string GetTaskDailyDesById() =>
        GameData.AllTaskDailies.Find(PlayerData.myTaskDaily.id) is { } row
            ? GameData.Pick(row.des, row.des_cht, row.des_eng)
            : "";

    /// <summary>Raises the job performance for a finished task.</summary>
    internal void ImpressTheBoss()
    {
        if (PlayerData.job is { } job) ChangeJobValue(job.limitValue / 20);
    }

    // Kinds of reminder, for whoever removes one.
    public const int WorkRemind = 0;
    public const int FirstMonthRemind = 1;
    public const int GuidedRemind = 2;
    public const int UpRemind = 3;
    public const int CoffeeRemind = 4;
    public const int SellinvestRemind = 5;
    public const int SickRemind = 6;
    public const int StoryRemind = 7;
    public const int EnergyRemind = 8;

    /// <summary>Reminds the role to go to work.</summary>
    public void ResetWorkRemind() => ResetRemind(WorkRemind, 11496);

    /// <summary>Reminds of a promotion within reach.</summary>
    public void ResetUpRemind() => ResetRemind(UpRemind, 15322);

    /// <summary>Reminds of an appointment at the coffee shop.</summary>
    public void ResetCoffeeRemind(int sID) => ResetRemind(CoffeeRemind, sID);

    /// <summary>Reminds of the selling tip in today's newspaper.</summary>
    public void ResetSellinvestRemind() => ResetRemind(SellinvestRemind, 15330);

    /// <summary>Reminds of an illness.</summary>
    public void ResetSickRemind() => ResetRemind(SickRemind, 15332);

    /// <summary>Reminds of low energy.</summary>
    public void ResetEnergyRemind() => ResetRemind(EnergyRemind, 15337);

    /// <summary>Adds a hint of the guide to those already there.</summary>
    public void GuideRemind(int strId) => PlayerData.remindList.Add(new Remind { type = GuidedRemind, infoID = strId });

    /// <summary>Drops the reminders of one kind.</summary>
    public void RemoveRemindByType(int type) => PlayerData.remindList.RemoveAll(remind => remind.type == type);

    // One reminder of a kind is enough, and the newest comes last.
    void ResetRemind(int type, int infoID)
    {
        RemoveRemindByType(type);
        PlayerData.remindList.Add(new Remind { type = type, infoID = infoID });
        if (IsAtHome || IsOnMap) shell.StartRemindBlink();
    }
}
