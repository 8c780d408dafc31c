using LanternStreet.Tests.Life.Days;

namespace LanternStreet.Tests.Life;

/// <summary>
/// Plays days with random input, from lives at several stages. After any input the next day can be reached, all money is booked, no text
/// is cut off, and every save loads.
/// </summary>
public class YearTests
{
    /// <summary>Some days of a few lives in each run of the tests; <c>./test --years</c> asks for whole years.</summary>
    static readonly int Lives = SettingOrDefault("LIVES", 2);
    static readonly int DaysEach = SettingOrDefault("DAYS", 7);

    [Theory]
    [InlineData(LifeStage.FirstMorning)]
    [InlineData(LifeStage.SecondYear)]
    [InlineData(LifeStage.NewStudio)]
    [InlineData(LifeStage.ListedStudio)]
    [InlineData(LifeStage.NewShop)]
    [InlineData(LifeStage.RichShop)]
    public void Random_play_always_reaches_the_next_day(LifeStage stage)
    {
        var lives = Enumerable.Range(1, Lives).AsParallel().WithExecutionMode(ParallelExecutionMode.ForceParallelism);
        var faults = lives.Select(seed => new RandomLife(stage, seed).Live(DaysEach)).OfType<string>().ToList();
        Assert.True(faults.Count == 0, $"{faults.Count} of {Lives} lives went wrong:\n{string.Join("\n\n", faults.Take(5))}");
    }

    static int SettingOrDefault(string name, int fallback) =>
        int.Parse(Environment.GetEnvironmentVariable(name) ?? $"{fallback}");
}
