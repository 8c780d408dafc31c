namespace LanternStreet.Core.Rules;

/// <summary>
/// The guided tasks: a chain that leads a new role through the street, one task at a time. What the role does is reported
/// as an action with its parameters.
/// </summary>
public sealed partial class DataManager
{
    // MyTaskFollow.status
    const int Done = 0;
    const int Doing = 1;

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

    MyTaskFollow? CurrentTask => PlayerData.myTaskFollows.ElementAtOrDefault(PlayerData.myTaskFollowIndex);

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
}
