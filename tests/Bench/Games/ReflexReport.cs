/*
 * Lets four bots of different skill play 1000 seeded runs each, and prints percentiles of their
 * hits. The seeds are the same for each bot, so the rows can be compared. No faults are returned.
 */
namespace LanternStreet.Tests.Bench.Games;

/// <summary>How many hits players of different skill reach in the colour reflex game.</summary>
sealed class ReflexReport : IGameReport
{
    const int Runs = 1000;

    static readonly ReflexBot[] Players = [new(.45, .08), new(), new(.3, .04), new(.25, .03)];

    public string Name => "reflex";

    public IEnumerable<string> Print()
    {
        ReportTable.PrintHead("colour reflex: hits in a run", ["1 of 10 has fewer", "median", "1 of 10 has more"]);
        foreach (var player in Players)
        {
            int[] hits = [.. Enumerable.Range(0, Runs).Select(seed => player.Play(new Random(seed))).Order()];
            // The hits are sorted, so places 100, 500 and 900 are the 10th, 50th and 90th
            // percentile.
            int[] cells = [hits[Runs / 10], hits[Runs / 2], hits[Runs * 9 / 10]];
            ReportTable.PrintRow($"reacts after {player.ReactionSeconds * 1000:0} ms, clicks to {player.TimingError * 1000:0} ms", cells.Select(count => $"{count}"));
        }
        return [];
    }
}
