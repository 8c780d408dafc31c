namespace LanternStreet.Core.Rules;

/// <summary>What finished tasks pay.</summary>
public sealed partial class DataManager
{
    /// <summary>Tasks of the week that ask for somebody's hearts.</summary>
    static readonly (int Task, int Friend, int Hearts)[] HeartTasks =
    [
        (36, 39, 3), (38, 31, 3), (39, 27, 3), (40, 28, 3), (42, 24, 3), (43, 32, 3), (45, 39, 4), (47, 26, 4), (48, 31, 4),
        (49, 30, 4), (50, 39, 5), (51, 28, 4), (52, 32, 4), (53, 39, 6), (54, 32, 5), (55, 31, 5), (56, 28, 5), (57, 31, 6),
        (58, 30, 5), (59, 26, 5), (60, 43, 5), (61, 24, 5), (62, 30, 6),
    ];

    /// <summary>What a finished task of this week pays.</summary>
    public int WeekTaskReward => PlayerData.weeks * 100 + 100;

    /// <summary>The guided task that is shown, with its row; nothing before the chain begins and after it has ended.</summary>
    public (TaskFollow Row, bool IsDone)? FollowedTask =>
        CurrentTask is { status: Done or Doing } task && GameData.AllTaskFollows.Find(task.id) is { } row
            ? (row, task.status == Done)
            : null;

    /// <summary>Whether a task of the week is done by being liked.</summary>
    public static bool AsksForHearts(int taskId) => HeartTasks.Any(heart => heart.Task == taskId);

    /// <summary>Counts the hearts that the week asks for. Nobody reports them, so whoever looks at the tasks has them counted.</summary>
    public void CheckNpcHeartWeekTask()
    {
        foreach (var (task, friend, hearts) in HeartTasks)
        {
            if (GetNpcLevel(friend) >= hearts) SyncMyWeekTaskById(task, 1);
        }
    }

    /// <summary>
    /// Pays a finished task of this week so many times over, and takes it off the list. Returns the diamonds that came with it.
    /// Null, and nothing is paid, if it is not finished.
    /// </summary>
    public int? GetReward(int taskId, int times)
    {
        if (!CheckMyWeekTaskFinished(taskId)) return null;
        RemoveMyWeekTaskById(taskId);
        ChangePlayerPro(WeekTaskReward * times);
        ImpressTheBoss();
        if (random.Next(10) > 1) return 0;
        changeDiamonds(times);
        ImpressTheBoss();
        return times;
    }

    /// <summary>Pays the guided task that is shown, and goes on to the next. False if it is not done.</summary>
    public bool ClaimTaskFollow()
    {
        if (FollowedTask is not (var row, true)) return false;
        ChangePlayerPro(row.reward);
        RefuseMyTaskFollow();
        return true;
    }

    void ImpressTheBoss()
    {
        if (PlayerData.job is { } job) ChangeJobValue(job.limitValue / 20);
    }
}
