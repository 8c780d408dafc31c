using LanternStreet.Core.MiniGames.OneLine;

namespace LanternStreet.Tests.Bench.Games;

/// <summary>A player who draws at random. How rarely it wins is the measure of a level's difficulty.</summary>
static class OneLineGuesser
{
    /// <summary>How many tries out of <paramref name="tries"/> succeed.</summary>
    public static int CountWins(OneLineLevel level, int tries, Random random) =>
        Enumerable.Range(0, tries).Count(_ => TryOnce(level, random));

    static bool TryOnce(OneLineLevel level, Random random)
    {
        var path = new PathReader(level);
        var dot = level.Dots[random.Next(level.Dots.Count)];
        while (path.TargetsFrom(dot).ToArray() is { Length: > 0 } targets)
        {
            var next = targets[random.Next(targets.Length)];
            path.Draw(dot, next);
            dot = next;
        }
        return path.CheckForWins();
    }
}
