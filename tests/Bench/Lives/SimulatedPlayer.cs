using LanternStreet.Tests.Bench.Lives.Deeds;
using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives;

/// <summary>Somebody who lives a life in their own way, one day after another.</summary>
sealed class SimulatedPlayer
{
    // In the order of a day: what must be, what is good for money, what is good for the role, what is good for its own sake.
    static readonly IDeed[] Day =
    [
        new PayBills(), new SeeDoctor(), new GoToWork(), new StayWell(), new MakeMoney(),
        new DoTasks(), new Study(), new SeeFriends(), new Please(), new GetOn(),
    ];

    public SimulatedPlayer(Habits habits, GameData tables, int seed)
    {
        Habits = habits;
        Life = DataManager.NewLife(tables, new SilentShell(), new StoppedClock(), new Random(seed));
        Beginning.Take(Life, Math.Clamp(habits.ExamScore + Life.Random.Next(-120, 121), 0, 750));
    }

    public Habits Habits { get; }
    public DataManager Life { get; }
    public Diary Diary { get; } = new();

    /// <summary>What may be spent on joy without a bad conscience.</summary>
    public long Allowance { get; set; }

    public void LiveDay()
    {
        Agent.Call(Life);
        Registry.TellStory(Life, (int)(Diary.Days * Habits.Curiosity));
        if (Life.PlayerData.week == 1) Life.changeDiamonds(Habits.DiamondsAWeek);
        Allowance += (long)(Habits.Joy * Life.PlayerData.previousDayCashFlow.income);
        foreach (var deed in Day) deed.Do(this);
        if (Bed.BreaksDown(Life)) Diary.Breakdowns++;
        Bed.Sleep(Life);
        Diary.Close(Life);
    }

    /// <summary>Whether the player feels like it.</summary>
    public bool Fancies(double share) => Life.Random.NextDouble() < share;

    /// <summary>A whole number that comes to this on average.</summary>
    public int About(double number) => (int)number + (Fancies(number % 1) ? 1 : 0);

    /// <summary>Whether something may still be begun that takes so many hours.</summary>
    public bool HasTime(int hours) => Life.PlayerData.hour is >= 7 and var hour && hour + hours < 23;

    /// <summary>Gives diamonds away, but not the ones that a company will soon cost.</summary>
    public bool PayDiamonds(int number)
    {
        var kept = Registry.IsFit(Life) ? Registry.Fee : 0;
        if (Life.PlayerData.Diamonds < number + kept) return false;
        Life.changeDiamonds(-number);
        return true;
    }
}
