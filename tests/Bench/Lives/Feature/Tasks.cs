using LanternStreet.Core.Rules;
using LanternStreet.Core.State;

namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>What the week asks for, and the chain that leads through the street.</summary>
static class Tasks
{
    const int HoursOfATask = 1, EnergyOfATask = 8;

    // Shifts, trips, house tickets and a company are no matter of an evening.
    static readonly int[] Long = [0, 4, 10, 25, 26, 29, 30];

    static readonly (int Task, int Friend, int Hearts)[] OfTheHeart =
    [
        (36, 39, 3), (38, 31, 3), (39, 27, 3), (40, 28, 3), (42, 24, 3), (43, 32, 3), (45, 39, 4), (47, 26, 4), (48, 31, 4),
        (49, 30, 4), (50, 39, 5), (51, 28, 4), (52, 32, 4), (53, 39, 6), (54, 32, 5), (55, 31, 5), (56, 28, 5), (57, 31, 6),
        (58, 30, 5), (59, 26, 5), (60, 43, 5), (61, 24, 5), (62, 30, 6),
    ];

    // Certificates, hearts, wealth and companies: they come when they come.
    static readonly int[] NotToBeForced = [18, 37, 39, 40, 41, 42, 43, 44, 45, 46];

    /// <summary>Takes the rewards that wait. Returns how many tasks of the week were paid.</summary>
    public static int Claim(DataManager life)
    {
        foreach (var (task, friend, hearts) in OfTheHeart)
        {
            if (life.GetNpcLevel(friend) >= hearts) life.SyncMyWeekTaskById(task, 1);
        }
        var finished = life.PlayerData.myWeekTasks.FindAll(task => life.CheckMyWeekTaskFinished(task.id));
        foreach (var task in finished) Reward(life, task);
        while (FollowedTask(life) is { status: 0 } followed)
        {
            life.ChangePlayerPro(life.GameData.AllTaskFollows.Find(followed.id)!.reward);
            life.RefuseMyTaskFollow();
        }
        return finished.Count;
    }

    static void Reward(DataManager life, MyWeekTask task)
    {
        var limit = life.PlayerData.job?.limitValue ?? 0;
        life.ChangePlayerPro(life.PlayerData.weeks * 100 + 100);
        life.ChangeJobValue(limit / 20);
        if (life.Random.Next(10) <= 1)
        {
            life.changeDiamonds(1);
            life.ChangeJobValue(limit / 20);
        }
        life.RemoveMyWeekTaskById(task.id);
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
        if (FollowedTask(life) is not { } task || life.GameData.AllTaskFollows.Find(task.id) is not { } row) return;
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
        !life.CheckMyWeekTaskFinished(task.id) && !Long.Contains(task.id) && !OfTheHeart.Any(heart => heart.Task == task.id));

    static MyTaskFollow? FollowedTask(DataManager life) =>
        life.PlayerData.myTaskFollows.ElementAtOrDefault(life.PlayerData.myTaskFollowIndex);
}
