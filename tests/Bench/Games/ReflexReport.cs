namespace LanternStreet.Tests.Bench.Games;

/// <summary>How many hits bots with different reaction times reach in the colour reflex game.</summary>
sealed class ReflexReport : IGameReport
{
    const int Runs = 1000;

    static readonly double[] ReactionSeconds = [.2, .25, .3];

    public string Name => "reflex";

    public IEnumerable<string> Print()
    {
        ReportTable.PrintHead("colour reflex: hits in a run", ["1 of 10 has fewer", "median", "1 of 10 has more"]);
        foreach (var seconds in ReactionSeconds)
        {
            int[] hits = [.. Enumerable.Range(0, Runs).Select(seed => new ReflexBot(seconds).Play(new Random(seed))).Order()];
            int[] cells = [hits[Runs / 10], hits[Runs / 2], hits[Runs * 9 / 10]];
            ReportTable.PrintRow($"reacts after {seconds * 1000:0} ms", cells.Select(count => $"{count}"));
        }
        return [];
    }
}
