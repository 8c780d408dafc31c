/*
 * Plays 400 seeded searches for each kind of player and prints quartiles of the bugs caught.
 * PrintRow takes a factory that makes a steering function for a new game, so a bot that reacts and
 * a duck with a constant direction go through the same loop. No faults are returned.
 */
namespace LanternStreet.Tests.Bench.Games;

/// <summary>How many bugs players with different reactions catch in one search, and how many a duck that stays in one place.</summary>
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
            PrintRow($"{reaction * 1000:0} ms reaction", game =>
            {
                var bot = new BugDodgeBot(game, reaction);
                return bot.Steer;
            });
        }
        PrintRow("a duck that stays in the middle", _ => () => 0);
        PrintRow("a duck in the left corner", _ => () => -1);
        PrintRow("a duck in the right corner", _ => () => 1);
        return [];
    }

    static void PrintRow(string name, Func<BugDodge, Func<float>> createPlayer)
    {
        int[] caught = [.. Enumerable.Range(1, Searches).AsParallel().Select(Play).Order()];
        // The counts rise, so quarter 3 reads caught[300], which the 100 searches from there on
        // reach or exceed: 1 of 4 players. Quarter 1 reads caught[100], reached by 3 of 4. Hence
        // the falling order and the plus sign.
        ReportTable.PrintRow(name, new[] { 3, 2, 1 }.Select(quarter => $"{caught[Searches * quarter / 4]}+"));

        int Play(int seed)
        {
            var game = new BugDodge(EndlessBugs, new Random(seed));
            var steer = createPlayer(game);
            while (!game.IsOver) game.Step(steer());
            return game.CaughtBugs;
        }
    }
}
