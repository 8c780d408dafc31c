using static LanternStreet.Tests.Bench.ReportTable;

namespace LanternStreet.Tests.Bench.Lives;

/// <summary>Simulates many lives for each play style, and prints how far they get beside what the game promises.</summary>
static class LifeReport
{
    const int LivesPerStyle = 200;
    const int LivesPerFriend = 21;
    const int HeartsOfBestFriend = 5;
    const int MaxDays = 112 * 6;
    const int StartDayOfYear = 8;
    const int DaysToSecondRent = 40; // and a few more

    static readonly (string Name, int Days)[] Dates =
    [
        ("one week", 7), ("four weeks", 28), ("end of year 1", LifeStatistics.DaysOfFirstYear), ("end of year 2", 216),
        ("end of year 3", 328),
    ];

    static readonly string[] Milestones =
    [
        "rung 2", "rung 3", "rung 4", "rung 5", "3 hearts", "5 hearts", "first stall", "first trip", "own home", "fit to found",
        "company",
    ];

    /// <summary>The year in which careful, average and careless players should have a company at the latest.</summary>
    static readonly int[] YearsToCompany = [2, 3, 6];

    static readonly Dictionary<string, string> PromisesByMilestone = new()
    {
        ["company"] = $"year {YearsToCompany[0]} / year {YearsToCompany[1]} / some day",
    };

    static readonly (string Name, Func<LifeStatistics[], string> Answer, string Promise)[] Measures =
    [
        ("diamonds on the first evening", lives => $"{Median(lives.Select(life => (long)life.After(1)!.Diamonds))}", "under 20"),
        ("diamonds that the first week brings", lives => $"{lives.Average(life => life.WeeklyDiamonds(7)):0.0}", ""),
        ("diamonds that a week of the first year brings",
            lives => $"{lives.Average(life => life.WeeklyDiamonds(LifeStatistics.DaysOfFirstYear)):0.0}", "about 8"),
        ("diamonds when the company is founded",
            lives => $"{Median(lives.Select(life => life.DiamondsAtFounding).OfType<long>())}", ""),
        ("own share of the company", lives => $"{Median(lives.Select(life => life.OwnShare).OfType<long>())} %", ""),
        ("lowest purse in four weeks, middle", lives => $"{Median(lives.Select(life => life.LowestCash(28))):N0}", ""),
        ("lowest purse in four weeks, worst", lives => $"{lives.Min(life => life.LowestCash(28)):N0}", ""),
        ("shifts refused in a row in four weeks, worst", lives => $"{lives.Max(life => life.MostRefusedInARow)}", "at most 2"),
        ("rides that only a clip could pay, in 100 lives", lives => $"{100.0 * lives.Sum(life => life.ClipsForFare) / lives.Length:0}", ""),
        ("evenings after work with two good things to do",
            lives => $"{100.0 * lives.Sum(life => life.GoodEvenings) / lives.Sum(life => life.Evenings):0.0} %", "100 %"),
        ("lives that lost the flat", lives => $"{100 * lives.Count(life => life.NightsWithoutHome > 0) / lives.Length} %", ""),
        ("pressure on an average evening", lives => $"{lives.Average(life => life.Pressure):0}", ""),
        ("breakdowns in a life", lives => $"{lives.Average(life => life.Breakdowns):0.0}", ""),
        ("shifts that health or energy refused", lives => $"{lives.Average(life => life.MissedShifts):0.0}", ""),
    ];

    public static void Print()
    {
        var tables = GameData.Load(ContentFolder.PathOf("DataAssets"));
        PlayStyle[] styles = [PlayStyle.Careful, PlayStyle.Average, PlayStyle.Careless];
        var results = styles.Select(style => Simulate(style, tables)).ToArray();

        PrintHead("", [.. styles.Select(style => style.Name), "promised"]);
        foreach (var (name, days) in Dates) PrintRow(name, [.. results.Select(lives => DescribeStanding(lives, days)), ""]);
        foreach (var milestone in Milestones)
        {
            var promise = PromisesByMilestone.GetValueOrDefault(milestone, "");
            PrintRow(milestone, [.. results.Select(lives => DescribeMilestone(lives, milestone)), promise]);
        }
        PrintRow("lives with a company by the end of that year", [.. results.Zip(YearsToCompany, DescribePunctuality), "most"]);
        foreach (var (name, answer, promise) in Measures) PrintRow(name, [.. results.Select(answer), promise]);

        var resultsWithoutClips = styles.Select(style => Simulate(style, tables, watchesClips: false)).ToArray();
        PrintHead("without sponsors' clips", styles.Select(style => style.Name));
        foreach (var (name, days) in Dates) PrintRow(name, resultsWithoutClips.Select(lives => DescribeStanding(lives, days)));
        PrintRow("company", resultsWithoutClips.Select(lives => DescribeMilestone(lives, "company")));
        var idle = Simulate(PlayStyle.Idle, tables, watchesClips: false, maxDays: DaysToSecondRent);
        var late = 100 * idle.Count(life => life.NightsWithLateRent > 0) / idle.Length;
        PrintRow("lives that cannot pay the second rent on its day if one never works", ["", $"{late} %", ""]);
        SourceReport.Print(styles, results, resultsWithoutClips);
    }

    /// <summary>Prints how many days a friendship takes.</summary>
    public static void PrintFriendships()
    {
        var tables = GameData.Load(ContentFolder.PathOf("DataAssets"));
        PlayStyle[] styles = [PlayStyle.Careful, PlayStyle.Average, PlayStyle.Careless];
        PrintHead("days to 2, 3 and 5 hearts with one friend, middle", styles.Select(style => style.Name));
        var sample = new SimulatedPlayer(PlayStyle.Average, tables, seed: 1).Life;
        foreach (var contact in tables.AllContacts.Where(contact => sample.NpcActions.CanBefriend(contact.id)))
            PrintRow(contact.name_eng, styles.Select(style => DescribeFriendship(style, tables, contact.id)));
    }

    /// <summary>The days until a player who meets one friend as often as possible has two, three and five hearts.</summary>
    static string DescribeFriendship(PlayStyle style, GameData tables, int contactId)
    {
        var lives = Enumerable.Range(1, LivesPerFriend).AsParallel().Select(seed =>
        {
            var sim = new SimulatedPlayer(style, tables, seed);
            sim.Favourite = sim.Life.GetNpcById(contactId)!;
            var days = Enumerable.Repeat((long)MaxDays, HeartsOfBestFriend + 1).ToArray();
            while (sim.Statistics.Days < MaxDays && sim.Favourite.Level < HeartsOfBestFriend)
            {
                sim.LiveDay();
                for (var hearts = 0; hearts <= Math.Min(sim.Favourite.Level, HeartsOfBestFriend); hearts++)
                    days[hearts] = Math.Min(days[hearts], sim.Statistics.Days);
            }
            return days;
        }).ToArray();
        return $"{DaysTo(2)} / {DaysTo(3)} / {DaysTo(HeartsOfBestFriend)}";

        string DaysTo(int hearts) => Median(lives.Select(days => days[hearts])) is < MaxDays and var middle ? $"{middle}" : "never";
    }

    static LifeStatistics[] Simulate(PlayStyle style, GameData tables, bool watchesClips = true, int maxDays = MaxDays) =>
        [.. Enumerable.Range(1, LivesPerStyle).AsParallel().AsOrdered().Select(seed =>
        {
            var sim = new SimulatedPlayer(style, tables, seed) { WatchesClips = watchesClips };
            while (sim.Statistics.Days < maxDays && sim.Statistics.DayOf("company") is null) sim.LiveDay();
            return sim.Statistics;
        })];

    static string DescribeStanding(LifeStatistics[] lives, int days)
    {
        var summaries = lives.Select(life => life.After(days)).OfType<LifeStatistics.DaySummary>().ToArray();
        if (summaries.Length < lives.Length / 2) return "has a company";
        var cash = Median(summaries.Select(day => day.Cash));
        var wealth = Median(summaries.Select(day => day.Wealth));
        return $"{cash:N0} cash, {wealth:N0} in all; {Median(summaries.Select(day => (long)day.MeanAttribute))}";
    }

    // The median day. Lives that never reach the milestone count as the latest.
    static string DescribeMilestone(LifeStatistics[] lives, string milestone)
    {
        var day = Median(lives.Select(life => (long)(life.DayOf(milestone) ?? int.MaxValue)));
        if (day == int.MaxValue) return "never";
        var date = day - 1 + StartDayOfYear;
        return $"day {day} (year {date / 112 + 1}, season {date % 112 / 28 + 1})";
    }

    static string DescribePunctuality(LifeStatistics[] lives, int year) =>
        $"{100 * lives.Count(life => life.DayOf("company") <= year * 112 - StartDayOfYear) / lives.Length} %";

    static long Median(IEnumerable<long> numbers)
    {
        var sorted = numbers.Order().ToArray();
        return sorted.Length == 0 ? 0 : sorted[sorted.Length / 2];
    }
}
