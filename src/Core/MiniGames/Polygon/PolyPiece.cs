namespace LanternStreet.Core.MiniGames.Polygon;

/// <summary>
/// A piece of the polygon puzzle. Its sides run along the grid or diagonally from corner to corner of the cells.
/// </summary>
public sealed class PolyPiece
{
    readonly QuarterCell[] quarters;

    /// <summary>The corners, relative to the lower left corner of the piece's extent.</summary>
    public IReadOnlyList<GridPoint> Outline { get; }

    /// <summary>The cell on which the piece's lower left corner lies when the level is solved.</summary>
    public GridPoint Target { get; }

    /// <summary>The extent in cells.</summary>
    public GridPoint Size { get; }

    /// <summary>The quarters that the piece covers when it lies on the cell (0, 0), in reading order from below.</summary>
    public IReadOnlyList<QuarterCell> Quarters => quarters;

    /// <exception cref="FormatException">The outline is not a polygon on the grid.</exception>
    public PolyPiece(IReadOnlyList<GridPoint> outline, GridPoint target)
    {
        Outline = outline;
        Target = target;
        CheckOutline();
        Size = new GridPoint(outline.Max(corner => corner.X), outline.Max(corner => corner.Y));
        quarters =
        [
            .. from y in Enumerable.Range(0, Size.Y)
               from x in Enumerable.Range(0, Size.X)
               from side in Enum.GetValues<CellSide>()
               let quarter = new QuarterCell(x, y, side)
               where Covers(quarter.Center)
               select quarter,
        ];
        if (quarters.Length == 0) throw new FormatException("a piece covers nothing");
    }

    void CheckOutline()
    {
        if (Outline.Count < 3) throw new FormatException("a piece needs at least three corners");
        if (Outline.Min(corner => corner.X) != 0 || Outline.Min(corner => corner.Y) != 0)
            throw new FormatException("the lower left corner of a piece's extent should be 0, 0");
        if (Outline.Any(corner => Math.Max(corner.X, corner.Y) > PolyPuzzleLevel.MaxGridSize))
            throw new FormatException($"a piece should have {PolyPuzzleLevel.MaxGridSize} columns and rows at the most");
        for (var i = 0; i < Outline.Count; i++)
        {
            var side = Outline[(i + 1) % Outline.Count] - Outline[i];
            if (side is { X: 0, Y: 0 } || (side is not ({ X: 0 } or { Y: 0 }) && Math.Abs(side.X) != Math.Abs(side.Y)))
                throw new FormatException("each side of a piece should run along the grid or at 45 degrees");
        }
    }

    /// <summary>Whether a point, which must not lie on the outline, is inside. Counts the sides to the right of it.</summary>
    bool Covers((double X, double Y) point)
    {
        var isInside = false;
        for (var i = 0; i < Outline.Count; i++)
        {
            var (from, to) = (Outline[i], Outline[(i + 1) % Outline.Count]);
            if (from.Y > point.Y == to.Y > point.Y) continue;
            var crossingX = from.X + (point.Y - from.Y) * (to.X - from.X) / (to.Y - from.Y);
            if (point.X < crossingX) isInside = !isInside;
        }
        return isInside;
    }
}
