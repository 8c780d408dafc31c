namespace LanternStreet.Tests.Bench.Games;

/// <summary>How many bugs players with different reactions catch in one search.</summary>
sealed class BugDodgeReport : IGameReport
{
    const int Searches = 400;
    const int EndlessBugs = 100_000;

    static readonly float[] ReactionSeconds = [.15f, .25f, .4f];

    public string Name => "bugs";

    public IEnumerable<string> Print()
    {
        ReportTable.PrintHead("search for bugs: caught by", ["1 of 4 players", "half of them", "3 of 4"]);
        foreach (var reaction in ReactionSeconds)
        {
            int[] caught = [.. Enumerable.Range(1, Searches).AsParallel().Select(seed => Play(reaction, seed)).Order()];
            ReportTable.PrintRow($"{reaction * 1000:0} ms reaction", new[] { 3, 2, 1 }.Select(quarter => $"{caught[Searches * quarter / 4]}+"));
        }
        return [];
    }

    static int Play(float reaction, int seed)
    {
        var game = new BugDodge(EndlessBugs, new Random(seed));
        var bot = new BugDodgeBot(game, reaction);
        while (!game.IsOver) game.Step(bot.Steer());
        return game.CaughtBugs;
    }
}
