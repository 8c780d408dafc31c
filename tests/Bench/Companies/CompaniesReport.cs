using System.Diagnostics;
using static LanternStreet.Tests.Bench.ReportTable;

namespace LanternStreet.Tests.Bench.Companies;

/// <summary>Runs game companies for ten years, and prints how they do beside what the game promises.</summary>
static class CompaniesReport
{
    const int StudiosPerOwner = 100;
    const int Years = 10;
    const string Never = "never";

    public static void Print()
    {
        var tables = GameData.Load(ContentFolder.PathOf("DataAssets"));
        var seconds = SecondsOf(() => new SimulatedStudio(StudioOwner.Careful, tables, seed: 0).WorkYears(Years));
        StudioOwner[] owners = [StudioOwner.Careful, StudioOwner.Average, StudioOwner.Careless];
        var results = owners.Select(owner => Simulate(owner, tables)).ToArray();

        PrintHead("game company", [.. owners.Select(owner => owner.Name), "promised"]);
        Print("working days for the first game", studio => studio.DaysOfFirstGame, "22");
        Print("score of the first game", studio => studio.Scores.FirstOrDefault(), "6 / – / 3");
        Print("income of the first game", studio => studio.IncomeOfFirstGame, "590,000 / – / 320,000");
        PrintYears("office 2", "0.8");
        PrintYears("office 3", "2.3");
        PrintYears("listing", "5.3 / 6.5 / never");
        PrintRow("can accept one of the first contracts",
            [.. results.Select(studios => $"{100.0 * studios.Count(studio => studio.CanAcceptFirstContracts) / studios.Length:0} %"), "at least 25 %"]);
        var firstYears = owners.Select(owner => SimulateFirstYear(owner, tables)).ToArray();
        PrintFirstYear("office 2 within a year, without a phone", studios => $"{100 * studios.Count(studio => studio.Milestones.ContainsKey("office 2")) / studios.Length} %", "at least 80 % average");
        PrintFirstYear("longest wait for news in that year, weeks", studios => $"{Median(studios.Select(studio => (long)studio.LongestWaitInWeeks))}", "at most 6");
        Print("games in ten years", studio => studio.Scores.Count, "");
        Print("score in the last two years", studio => (long)studio.Scores.TakeLast(8).DefaultIfEmpty().Average(), "");
        Print("funds after ten years", studio => studio.Life.PlayerData.gameCompanyBase.funds, "994,000,000 careful");
        PrintRow("bust within ten years",
            [.. results.Select(studios => $"{100.0 * studios.Count(studio => !studio.Life.Studio.IsOpen) / studios.Length:0} %"), "at most 5 %"]);

        var smallOnly = Simulate(StudioOwner.Careful with { LargestSize = GameSize.Small }, tables);
        PrintRow("funds after ten years, small games only", [$"{Median(smallOnly.Select(FundsOf)):N0}", "", "", "643,000,000"]);

        var repeating = Simulate(StudioOwner.Careful with { RepeatsBestGame = true }, tables);
        var shareOfRepeating = 100 * Median(repeating.Select(FundsOf)) / Median(results[0].Select(FundsOf));
        PrintRow("the same, always the same kind of game", [$"{Median(repeating.Select(FundsOf)):N0} ({shareOfRepeating} %)", "", "", "at most 75 % of careful"]);

        PrintRow("seconds for ten years", [$"{seconds:0.00}", "", "", "at most 1"]);

        void Print(string name, Func<SimulatedStudio, long> measure, string promise) =>
            PrintRow(name, [.. results.Select(studios => $"{Median(studios.Select(measure)):N0}"), promise]);

        void PrintFirstYear(string name, Func<SimulatedStudio[], string> measure, string promise) =>
            PrintRow(name, [.. firstYears.Select(measure), promise]);

        void PrintYears(string milestone, string promise) => PrintRow($"years to {milestone}", [.. results.Select(studios =>
        {
            var years = studios.Select(studio => studio.Milestones.GetValueOrDefault(milestone, Years)).Order().ElementAt(studios.Length / 2);
            return years < Years ? $"{years:0.0}" : Never;
        }), promise]);
    }

    /// <summary>
    /// The time that a simulation takes, once its code is compiled. It is measured first, because the garbage collector is slow
    /// while hundreds of lives are kept.
    /// </summary>
    internal static double SecondsOf(Action simulate)
    {
        simulate();
        var watch = Stopwatch.StartNew();
        simulate();
        return watch.Elapsed.TotalSeconds;
    }

    static SimulatedStudio[] Simulate(StudioOwner owner, GameData tables) =>
        [.. Enumerable.Range(1, StudiosPerOwner).AsParallel().AsOrdered().Select(seed => new SimulatedStudio(owner, tables, seed).WorkYears(Years))];

    static SimulatedStudio[] SimulateFirstYear(StudioOwner owner, GameData tables) =>
        [.. Enumerable.Range(1, StudiosPerOwner).AsParallel().AsOrdered().Select(seed => new SimulatedStudio(owner, tables, seed, seed % 4 + 1) { HasPhone = false }.WorkYears(1))];

    static long FundsOf(SimulatedStudio studio) => studio.Life.PlayerData.gameCompanyBase.funds;

    static long Median(IEnumerable<long> numbers) => numbers.Order().ToArray() is { Length: > 0 } sorted ? sorted[sorted.Length / 2] : 0;
}
