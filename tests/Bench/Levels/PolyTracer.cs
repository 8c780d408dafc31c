using LanternStreet.Core.MiniGames.Polygon;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>Finds the outline of a region.</summary>
static class PolyTracer
{
    /// <summary>The piece with this area, or null if the area has a hole or touches itself at a corner.</summary>
    public static PolyPiece? Trace(IReadOnlyCollection<QuarterCell> region)
    {
        // All sides of the quarters run counterclockwise. Where two quarters meet, the side exists in both directions. Positions
        // are doubled, so that the middle of a cell is a whole number.
        var sides = region.SelectMany(SidesOf).ToHashSet();
        var next = new Dictionary<GridPoint, GridPoint>();
        foreach (var (from, to) in sides)
            if (!sides.Contains((to, from)) && !next.TryAdd(from, to)) return null;

        var start = next.Keys.First();
        var path = new List<GridPoint>();
        for (var point = start; path.Count == 0 || point != start; point = next[point]) path.Add(point);
        if (path.Count != next.Count) return null;

        var corners = path.Where((point, index) =>
        {
            var previous = path[(index + path.Count - 1) % path.Count];
            var following = path[(index + 1) % path.Count];
            return DirectionOf(previous, point) != DirectionOf(point, following);
        });
        GridPoint[] outline = [.. corners.Select(point => new GridPoint(point.X / 2, point.Y / 2))];
        var target = new GridPoint(outline.Min(corner => corner.X), outline.Min(corner => corner.Y));
        return new PolyPiece([.. outline.Select(corner => corner - target)], target);
    }

    static IEnumerable<(GridPoint From, GridPoint To)> SidesOf(QuarterCell quarter)
    {
        var middle = new GridPoint(quarter.X * 2 + 1, quarter.Y * 2 + 1);
        GridPoint[] corners = [new(-1, -1), new(1, -1), new(1, 1), new(-1, 1)];
        var first = middle + corners[(int)quarter.Side];
        var second = middle + corners[((int)quarter.Side + 1) % corners.Length];
        return [(first, second), (second, middle), (middle, first)];
    }

    static (int X, int Y) DirectionOf(GridPoint from, GridPoint to) => (Math.Sign(to.X - from.X), Math.Sign(to.Y - from.Y));
}
