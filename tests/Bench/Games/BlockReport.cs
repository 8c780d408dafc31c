/*
 * Plays 2000 seeded games with each of two bots and prints one row per bot. Both get the same
 * seeds, so the rows differ by the way of playing and repeat from run to run. It returns no
 * faults, so its figures cannot make the command fail.
 */
using LanternStreet.Core.DevTools;
using LanternStreet.Core.MiniGames.Blocks;

namespace LanternStreet.Tests.Bench.Games;

/// <summary>How far a careful and a careless bot get with the parcels of the online shop.</summary>
sealed class BlockReport : IGameReport
{
    const int Games = 2000;

    public string Name => "blocks";

    public IEnumerable<string> Print()
    {
        ReportTable.PrintHead("parcels: who plays", ["reaches level 2", "reaches level 3", "1 of 10 earns less", "median pay", "1 of 10 earns more"]);
        PrintBot("careful", isCareful: true);
        PrintBot("careless", isCareful: false);
        return [];
    }

    static void PrintBot(string name, bool isCareful)
    {
        var games = Enumerable.Range(0, Games).Select(seed => new BlockBot(isCareful).Play(new Random(seed))).ToList();
        // Sorted from low to high, so that a place in the array is a percentile: 200 of the 2000
        // games come before pay[200], and pay[1000] is the median.
        int[] pay = [.. games.Select(BlockGameRules.PayFor).Order()];
        ReportTable.PrintRow(name,
        [
            $"{games.Count(game => game.levels > 1) * 100 / Games} %",
            $"{games.Count(game => game.levels > 2) * 100 / Games} %",
            $"{pay[Games / 10]}",
            $"{pay[Games / 2]}",
            $"{pay[Games * 9 / 10]}",
        ]);
    }
}
