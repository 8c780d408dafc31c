namespace LanternStreet.Core.DevTools;

/// <summary>A condition of the demo, and what it is worth at the end.</summary>
public sealed record DemoAchievement(string Name, Func<bool> Test)
{
    public const int Weight = 1000;
}

/// <summary>
/// A mission of ten seconds that shows how achievements work: one counts an amount, one watches a flag and one waits for a time. The
/// scores are kept in the settings.
/// </summary>
public sealed class DemoMission(ISettings settings, Random random)
{
    public const float Seconds = 10;
    const double SecondsUntilRescue = 5;
    const double TimeLimit = 8;
    const int CoinsNeeded = 1000;
    const int FewestCoins = 950;
    const int MostCoins = 1500;
    const int LastLevel = 3;

    int coins;
    bool isPrinceSaved;

    public double Time { get; private set; }
    public bool IsOver { get; private set; }

    public IReadOnlyList<DemoAchievement> Achievements => field ??=
    [
        new("collectedCoins", () => coins >= CoinsNeeded),
        new("saveThePrince", () => isPrinceSaved),
        new("timeOut", () => Time > TimeLimit),
    ];

    public void Step(double seconds)
    {
        if (IsOver) return;
        Time += seconds;
        if (Time >= SecondsUntilRescue) isPrinceSaved = random.Next(2) == 1;
        if (Time > Seconds) Finish();
    }

    void Finish()
    {
        IsOver = true;
        coins = random.Next(FewestCoins, MostCoins);
        var points = DemoAchievement.Weight * Achievements.Count(achievement => achievement.Test());
        Add("score", points);
        Add("superScore", points);
        Add("coins", coins);
        settings.SetNumber("level", LastLevel);
    }

    void Add(string name, int amount) => settings.SetNumber(name, settings.GetNumber(name) + amount);
}
