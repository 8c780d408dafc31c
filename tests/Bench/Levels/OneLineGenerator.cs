using LanternStreet.Core.MiniGames.OneLine;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>
/// Makes levels from drawings. It doubles lines until the drawing can be drawn in one go, and turns some lines into arrows.
/// </summary>
sealed class OneLineGenerator(Random random)
{
    const int MaxAttempts = 60;

    /// <summary>Returns null if the drawing cannot be drawn in one go with this many double lines.</summary>
    /// <param name="arrows">The number of connections that can only be drawn in one direction.</param>
    /// <param name="doubles">The number of connections that are drawn twice.</param>
    public OneLineLevel? Create(OneLineFigure figure, int arrows, int doubles)
    {
        var edges = Enumerable.Range(0, figure.Edges.Count).ToArray();
        for (var attempt = 0; attempt < MaxAttempts; attempt++)
        {
            random.Shuffle(edges);
            int[] passes = [.. figure.Edges.Select((_, edge) => Array.IndexOf(edges, edge) < doubles ? 2 : 1)];
            if (FindTrail(figure.Edges, passes) is not { } trail) continue;
            var oneWay = edges.Where(edge => passes[edge] == 1).Take(arrows).ToHashSet();
            return new OneLineLevel([.. figure.Edges.Select((_, edge) => CreateWay(edge, trail, oneWay.Contains(edge)))]);
        }
        return null;
    }

    static Ways CreateWay(int edge, List<DrawnPass> trail, bool isOneWay)
    {
        var steps = trail.Index().Where(step => step.Item.Way == edge).ToArray();
        var (first, pass) = steps[0];
        var way = new Ways
        {
            startingGridPosition = pass.From,
            endGridPositon = pass.To,
            direction = isOneWay ? 2 : 0,
        };
        if (steps.Length == 1) return way with { solutionPosition = first + 1 };
        return way with
        {
            pathTag = steps.Length,
            solutions = string.Join(',', steps.Select(step => $"{step.Index + 1}_{(step.Item.From == pass.From ? 's' : 'e')}")),
        };
    }

    /// <summary>A random trail that makes all passes, or null if there is none.</summary>
    List<DrawnPass>? FindTrail(IReadOnlyList<(int From, int To)> edges, int[] passes)
    {
        var oddDots = edges.SelectMany((edge, index) => Enumerable.Repeat(edge, passes[index]))
            .SelectMany(edge => (int[])[edge.From, edge.To])
            .CountBy(dot => dot)
            .Where(dot => dot.Value % 2 == 1)
            .Select(dot => dot.Key)
            .ToArray();
        if (oddDots.Length > 2) return null;

        // Hierholzer's algorithm: walk until stuck, and insert the detours on the way back.
        var left = passes.ToArray();
        var start = oddDots.Length > 0 ? oddDots[random.Next(2)] : edges[random.Next(edges.Count)].From;
        var walk = new Stack<DrawnPass>([new DrawnPass(-1, start, start)]);
        var trail = new List<DrawnPass>();
        while (walk.TryPeek(out var last))
        {
            var open = Enumerable.Range(0, edges.Count)
                .Where(edge => left[edge] > 0 && (edges[edge].From == last.To || edges[edge].To == last.To))
                .ToArray();
            if (open.Length == 0)
            {
                trail.Add(walk.Pop());
                continue;
            }
            var next = open[random.Next(open.Length)];
            left[next]--;
            walk.Push(new DrawnPass(next, last.To, edges[next].From == last.To ? edges[next].To : edges[next].From));
        }
        trail.RemoveAt(trail.Count - 1);
        trail.Reverse();
        return trail.Count == passes.Sum() ? trail : null;
    }
}
