/*
 * Prints two tables that compare the tile bots. The first shows for each layout how many deals
 * each bot clears and how long dealing takes. The second puts each bot into a writer's life at
 * several stages of a career and sets the fee per hour beside the average wage of jobs at that
 * stage's level. Games and lives are seeded from 1 upwards, so both bots meet the same seeds.
 */
using System.Diagnostics;
using LanternStreet.Core.MiniGames.Tiles;
using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives;

/// <summary>Prints how hard the levels of the tile game are, and what an hour of writing earns beside an hour of work.</summary>
static class WritingReport
{
    const int Games = 200;
    const int LongestSessionUnits = 5;

    /// <summary>
    /// The column names and the cells of both tables are built from this array, so their order
    /// stays the same.
    /// </summary>
    static readonly TileBot[] Bots = [TileBot.Casual, TileBot.Attentive];

    /// <summary>Stages of a writer's career, each with the job level that a player typically has by then.</summary>
    static readonly (int ReadingHours, int Hearts, int JobLevel)[] Stages =
        [(10, 1, 1), (40, 1, 2), (100, 2, 3), (200, 3, 4), (300, 4, 5), (300, 5, 6)];

    public static void Print()
    {
        var tables = GameData.Load(ContentFolder.PathOf("DataAssets"));
        var botNames = string.Join(" | ", Bots.Select(bot => bot.Name));
        Console.WriteLine($"\n| tile game: deals cleared | {botNames} | time to deal |");
        foreach (var layout in TileBot.Layouts)
        {
            var shares = string.Join(" | ", Bots.Select(bot => $"{ClearedPercent(layout, bot)} %"));
            Console.WriteLine($"| {layout.Count} tiles | {shares} | {MillisecondsToDeal(layout):0.0} ms |");
        }

        Console.WriteLine($"\n| an hour of writing | {botNames} | an hour of work |");
        foreach (var (readingHours, hearts, jobLevel) in Stages)
        {
            var results = string.Join(" | ", Bots.Select(bot => DescribeHour(tables, bot, readingHours, hearts)));
            var jobs = tables.AllJobs.Where(job => job.jobLevel == jobLevel);
            // Each job counts equally, whatever the length of its shift. The cast keeps the
            // fraction that a division of whole numbers would lose.
            var wage = jobs.Average(job => (double)ShiftPay.SalaryOf(job, job.ShiftHours) / job.ShiftHours);
            Console.WriteLine($"| {readingHours} hours read, {hearts} hearts | {results} | {wage:0} coins on rung {jobLevel} |");
        }
    }

    /// <summary>
    /// A deal is cleared when the tiles in completed triples cover the layout: 60 tiles need 20
    /// points at three tiles each. The game may go on after that, hence the comparison with at
    /// least.
    /// </summary>
    static int ClearedPercent(TileLayout layout, TileBot bot) => 100 * Enumerable.Range(1, Games).Count(seed =>
    {
        var game = new MatchGame([layout], new Random(seed));
        bot.Play(game);
        return game.point * SlotManager.TripleSize >= layout.Count;
    }) / Games;

    static double MillisecondsToDeal(TileLayout layout)
    {
        var start = Stopwatch.GetTimestamp();
        // The deals are made one after another, so the elapsed time divided by their number is the
        // time of one deal.
        for (var seed = 1; seed <= Games; seed++) MatchLevelManager.GenerateLevel(layout, new Random(seed));
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Games;
    }

    static string DescribeHour(GameData tables, TileBot bot, int readingHours, int hearts)
    {
        var hours = Enumerable.Range(1, Games).AsParallel().Select(seed =>
        {
            // A fresh life for each seed keeps the changes below from reaching other runs.
            var life = new SimulatedPlayer(PlayStyle.Average, tables, seed).Life;
            life.PlayerData.libraryHour = readingHours;
            life.GetNpcById(ContactId.Librarian)!.Level = hearts;
            life.PlayerData.hour = SleepRules.WakeUpHour;
            // The commission must be taken before writing, because the fee read after the session
            // belongs to it.
            life.Manuscripts.TakeCommission(NovelKind.Game);
            // A life that cannot write stays in the averages with zeros.
            if (WritingActions.Write(life, LongestSessionUnits, bot) is not { } session) return (Words: 0, Fee: 0);
            return (Words: session.Game.score, Fee: life.Manuscripts.Fee / session.Hours);
        }).ToArray();
        return $"{hours.Average(hour => hour.Words):0} words, {hours.Average(hour => hour.Fee):0} coins";
    }
}
