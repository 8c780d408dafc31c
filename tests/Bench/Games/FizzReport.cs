namespace LanternStreet.Tests.Bench.Games;

/// <summary>How long a player with normal reactions stays on the stool of the fizz game, and how many bottles that brings.</summary>
sealed class FizzReport : IGameReport
{
    const int Rounds = 400;

    public string Name => "fizz";

    public IEnumerable<string> Print()
    {
        var rounds = Enumerable.Range(0, Rounds).Select(Play).ToList();
        var seconds = rounds.Select(round => round.Seconds).Order().ToList();
        var bottles = rounds.Select(round => round.Bottles).Order().ToList();
        ReportTable.PrintHead("fizz: a round of a player with 250 ms reaction", ["1 of 10 has fewer", "median", "1 of 10 has more"]);
        int[] places = [Rounds / 10, Rounds / 2, Rounds * 9 / 10];
        ReportTable.PrintRow("seconds", places.Select(place => $"{seconds[place]:0.0}"));
        ReportTable.PrintRow("bottles", places.Select(place => $"{bottles[place]}"));
        return [];
    }

    static FizzRound Play(int seed)
    {
        var round = new FizzRound(new Random(seed));
        var bot = new FizzBot(round, () => round.Grab());
        do
        {
            bot.Act();
            round.Step();
        } while (round.IsRunning);
        return round;
    }
}
