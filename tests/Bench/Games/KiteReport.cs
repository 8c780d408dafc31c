/*
 * Flies 400 seeded flights for each pilot and prints the share won and how early the first life is
 * lost. PrintRow makes a steering function for each flight, which returns a position for the next
 * step. The last pilot returns the kite's own position, as a baseline without any dodging.
 */
namespace LanternStreet.Tests.Bench.Games;

/// <summary>How often players with different reactions bring the kite through the fireworks.</summary>
sealed class KiteReport : IGameReport
{
    const int Flights = 400;

    static readonly float[] ReactionSeconds = [.15f, .25f, .4f, .6f];

    public string Name => "kite";

    public IEnumerable<string> Print()
    {
        ReportTable.PrintHead("kite: flights", ["won", "seconds until the first hit: 1 of 10", "median"]);
        foreach (var reaction in ReactionSeconds)
            PrintRow($"{reaction * 1000:0} ms reaction", flight => new KiteBot(flight, reaction).Steer);
        PrintRow("stays where it is", flight => () => flight.Kite);
        return [];
    }

    static void PrintRow(string player, Func<KiteFlight, Func<System.Numerics.Vector2>> createPilot)
    {
        var wins = 0;
        var firstHits = new List<float>();
        for (var seed = 0; seed < Flights; seed++)
        {
            var flight = new KiteFlight(new Random(seed));
            var steer = createPilot(flight);
            float? firstHit = null;
            while (!flight.IsOver)
                if (flight.Step(steer()).LostLife) firstHit ??= KiteFlight.Seconds - flight.SecondsLeft;
            // A flight without a hit counts with its full length. Leaving it out would make the
            // times look worse for pilots who are seldom hit.
            firstHits.Add(firstHit ?? KiteFlight.Seconds);
            if (flight.IsWon) wins++;
        }
        // Sorted so that firstHits[40] is the time before which about 1 of 10 flights is hit.
        firstHits.Sort();
        ReportTable.PrintRow(player, [$"{100 * wins / Flights} %", $"{firstHits[Flights / 10]:0.0}", $"{firstHits[Flights / 2]:0.0}"]);
    }
}
