using LanternStreet.Core.MiniGames.OneLine;

namespace LanternStreet.Tests.Content.PlayTimes;

/// <summary>
/// A player of the one-line puzzle who begins where lines meet or end, and sees one step ahead: no line is drawn into a dead end
/// while another way is open. After a failure the player begins again.
/// </summary>
static class OneLinePlayer
{
    const int Wins = 100;
    const int MaxTries = 3000;

    /// <summary>What a figure takes on average.</summary>
    /// <param name="Tries">The tries until it is complete.</param>
    /// <param name="Lines">The lines that are drawn in all these tries.</param>
    public readonly record struct Effort(double Tries, double Lines);

    public static Effort Measure(OneLineLevel level)
    {
        // The same figure always gets the same estimate.
        var random = new Random(level.Ways.Count);
        var starts = StartsOf(level);
        var (tries, lines, wins) = (0, 0, 0);
        for (; wins < Wins && tries < MaxTries; tries++)
        {
            var path = new PathReader(level);
            lines += Draw(path, starts[random.Next(starts.Length)], random);
            if (path.CheckForWins()) wins++;
        }
        return new Effort((double)tries / Math.Max(1, wins), (double)lines / Math.Max(1, wins));
    }

    static int[] StartsOf(OneLineLevel level)
    {
        const int LinesOfPassingDot = 2;
        var ends = level.Solution.SelectMany(step => (int[])[step.From, step.To]).CountBy(dot => dot).ToArray();
        var junctions = ends.Where(dot => dot.Value != LinesOfPassingDot).Select(dot => dot.Key).ToArray();
        return junctions.Length > 0 ? junctions : [.. level.Dots];
    }

    /// <summary>Draws until no line leads on. Returns the number of lines.</summary>
    static int Draw(PathReader path, int dot, Random random)
    {
        var lines = 0;
        while (path.TargetsFrom(dot).ToArray() is { Length: > 0 } targets)
        {
            int[] open = [.. targets.Where(target => LeadsOn(path, dot, target))];
            var choice = open.Length > 0 ? open : targets;
            var next = choice[random.Next(choice.Length)];
            path.Draw(dot, next);
            dot = next;
            lines++;
        }
        return lines;
    }

    static bool LeadsOn(PathReader path, int dot, int target)
    {
        path.Draw(dot, target);
        var leadsOn = path.TargetsFrom(target).Any();
        path.revertConnection();
        return leadsOn;
    }
}
