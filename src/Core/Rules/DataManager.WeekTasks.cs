namespace LanternStreet.Core.Rules;

/// <summary>The tasks of a week. Whatever the role does reports to them by their id.</summary>
public sealed partial class DataManager
{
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
}
