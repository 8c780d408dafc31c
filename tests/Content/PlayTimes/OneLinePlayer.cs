using LanternStreet.Core.MiniGames.OneLine;

namespace LanternStreet.Tests.Content.PlayTimes;

/// <summary>
/// A player of the one-line puzzle who begins where lines meet or end, and sees one step ahead: no line is drawn into a dead end
/// while another way is open. After a failure the player begins again.
/// </summary>
sealed class OneLinePlayer
{
    const int Wins = 100;
    const int MaxTries = 3000;
    const int LinesOfPassingDot = 2;

    /// <summary>The passes that are left to draw, for each connection.</summary>
    readonly int[] left;

    readonly int[] passes;
    readonly (int Way, int Target)[][] waysFrom;
    readonly int[] starts;
    readonly Random random;

    OneLinePlayer(OneLineLevel level)
    {
        passes = [.. level.Ways.Select(way => way.Passes)];
        left = new int[passes.Length];
        waysFrom = [.. Enumerable.Range(0, GridManager.PointCount + 1).Select(dot => WaysFrom(level, dot).ToArray())];
        var ends = level.Solution.SelectMany(step => (int[])[step.From, step.To]).CountBy(dot => dot).ToArray();
        int[] junctions = [.. ends.Where(dot => dot.Value != LinesOfPassingDot).Select(dot => dot.Key)];
        starts = junctions.Length > 0 ? junctions : [.. level.Dots];

        // The same figure always gets the same estimate.
        random = new Random(level.Ways.Count);
    }

    /// <summary>Returns the tries that a figure takes on average, and the lines that are drawn in all of them.</summary>
    public static (double Tries, double Lines) Measure(OneLineLevel level)
    {
        var player = new OneLinePlayer(level);
        var (tries, lines, wins) = (0, 0, 0);
        for (; wins < Wins && tries < MaxTries; tries++)
        {
            lines += player.Draw();
            if (!player.left.AsSpan().ContainsAnyExcept(0)) wins++;
        }
        return ((double)tries / Math.Max(1, wins), (double)lines / Math.Max(1, wins));
    }

    static IEnumerable<(int Way, int Target)> WaysFrom(OneLineLevel level, int dot) =>
        from way in level.Ways.Index()
        let target = way.Item.OtherEnd(dot)
        where target != null
        select (way.Index, target.Value);

    /// <summary>Draws until no line leads on. Returns the number of lines.</summary>
    int Draw()
    {
        passes.CopyTo(left, 0);
        var lines = 0;
        var dot = starts[random.Next(starts.Length)];
        while (ChooseWay(dot) is var (way, target))
        {
            left[way]--;
            dot = target;
            lines++;
        }
        return lines;
    }

    (int Way, int Target)? ChooseWay(int dot)
    {
        var ways = Array.FindAll(waysFrom[dot], way => left[way.Way] > 0);
        if (ways.Length == 0) return null;
        var open = Array.FindAll(ways, LeadsOn);
        var choice = open.Length > 0 ? open : ways;
        return choice[random.Next(choice.Length)];
    }

    bool LeadsOn((int Way, int Target) way) =>
        Array.Exists(waysFrom[way.Target], next => left[next.Way] > (next.Way == way.Way ? 1 : 0));
}
