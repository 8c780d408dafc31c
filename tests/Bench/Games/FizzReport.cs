/*
 * Plays 400 seeded rounds in parallel for each reaction time, and prints the seconds and bottles
 * at the 10th, 50th and 90th percentile. Every reaction time meets the same seeds. No faults are
 * returned.
 */
namespace LanternStreet.Tests.Bench.Games;

/// <summary>How long players with different reactions stay on the stool of the fizz game, and how many bottles that brings.</summary>
sealed class FizzReport : IGameReport
{
    const int Rounds = 400;

    static readonly float[] ReactionSeconds = [.2f, .25f, .3f, .4f, .5f];

    public string Name => "fizz";

    public IEnumerable<string> Print()
    {
        ReportTable.PrintHead("fizz: seconds and bottles of a player with", ["1 of 10 has fewer", "median", "1 of 10 has more"]);
        int[] places = [Rounds / 10, Rounds / 2, Rounds * 9 / 10];
        foreach (var reaction in ReactionSeconds)
        {
            var rounds = Enumerable.Range(0, Rounds).AsParallel().Select(seed => Play(reaction, seed)).ToList();
            // Seconds and bottles are sorted apart from each other, so the two numbers of a cell
            // may come from different rounds.
            var seconds = rounds.Select(round => round.Seconds).Order().ToList();
            var bottles = rounds.Select(round => round.Bottles).Order().ToList();
            ReportTable.PrintRow($"{reaction * 1000:0} ms reaction", places.Select(place => $"{seconds[place]:0} s, {bottles[place]}"));
        }
        return [];
    }

    static FizzRound Play(float reaction, int seed)
    {
        var round = new FizzRound(new Random(seed));
        var bot = new FizzBot(round, () => round.Grab(), reaction);
        // The bot acts before each step, and IsRunning is read only after the first one, so a new
        // round need not be running yet.
        do
        {
            bot.Act();
            round.Step();
        } while (round.IsRunning);
        return round;
    }
}
