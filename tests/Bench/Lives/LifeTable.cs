using System.Globalization;

namespace LanternStreet.Tests.Bench.Lives;

/// <summary>Lets three kinds of players live by the rules, and prints where they stand.</summary>
static class LifeTable
{
    const int LivesOfAKind = 200;
    const int MostDays = 112 * 6;
    const int FirstDayOfYear = 8;

    static readonly (string Name, int Days)[] Dates =
        [("one week", 7), ("four weeks", 28), ("end of year 1", 104), ("end of year 2", 216), ("end of year 3", 328)];

    static readonly string[] Firsts =
        ["rung 2", "rung 3", "rung 4", "rung 5", "3 hearts", "5 hearts", "own home", "fit to found", "company"];

    static readonly (string Name, Func<Diary[], string> Answer)[] Questions =
    [
        ("own share of the company", some => $"{Middle(some.Select(life => life.OwnShare).OfType<long>())} %"),
        ("lowest purse in four weeks, middle", some => $"{Middle(some.Select(life => life.LowestCash(28))):N0}"),
        ("lowest purse in four weeks, worst", some => $"{some.Min(life => life.LowestCash(28)):N0}"),
        ("days on which nobody could have gone to work", some => $"{some.Sum(life => life.DaysStuck)}"),
        ("evenings after work with two good things to do",
            some => $"{100.0 * some.Sum(life => life.GoodEvenings) / some.Sum(life => life.Evenings):0.0} %"),
        ("lives that lost the flat", some => $"{100 * some.Count(life => life.NightsWithoutHome > 0) / some.Length} %"),
        ("pressure on an average evening", some => $"{some.Average(life => life.Pressure):0}"),
        ("breakdowns in a life", some => $"{some.Average(life => life.Breakdowns):0.0}"),
        ("shifts that health or energy refused", some => $"{some.Average(life => life.MissedShifts):0.0}"),
    ];

    public static void Print()
    {
        var tables = GameData.Load(ContentFolder.PathOf("DataAssets"));
        Habits[] kinds = [Habits.Careful, Habits.Average, Habits.Careless];
        var lives = kinds.Select(kind => Live(kind, tables)).ToArray();

        Row("", kinds.Select(kind => kind.Name));
        foreach (var (name, days) in Dates) Row(name, lives.Select(some => Standing(some, days)));
        foreach (var first in Firsts) Row(first, lives.Select(some => When(some, first)));
        foreach (var (name, answer) in Questions) Row(name, lives.Select(answer));
    }

    static Diary[] Live(Habits kind, GameData tables) =>
        [.. Enumerable.Range(1, LivesOfAKind).AsParallel().AsOrdered().Select(seed =>
        {
            var player = new SimulatedPlayer(kind, tables, seed);
            while (player.Diary.Days < MostDays && player.Diary.DayOf("company") is null) player.LiveDay();
            return player.Diary;
        })];

    static string Standing(Diary[] lives, int days)
    {
        var pages = lives.Select(diary => diary.After(days)).OfType<Diary.Page>().ToArray();
        if (pages.Length < lives.Length / 2) return "has a company";
        var cash = Middle(pages.Select(page => page.Cash));
        var wealth = Middle(pages.Select(page => page.Wealth));
        return $"{cash:N0} cash, {wealth:N0} in all; {Middle(pages.Select(page => (long)page.Attributes))}";
    }

    // The middle one of all lives: those who never came so far stand at the end.
    static string When(Diary[] lives, string first)
    {
        var day = Middle(lives.Select(diary => (long)(diary.DayOf(first) ?? int.MaxValue)));
        if (day == int.MaxValue) return "never";
        var date = day - 1 + FirstDayOfYear;
        return $"day {day} (year {date / 112 + 1}, season {date % 112 / 28 + 1})";
    }

    static long Middle(IEnumerable<long> numbers)
    {
        var sorted = numbers.Order().ToArray();
        return sorted.Length == 0 ? 0 : sorted[sorted.Length / 2];
    }

    static void Row(string name, IEnumerable<string> cells) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"| {name} | {string.Join(" | ", cells)} |"));
}
