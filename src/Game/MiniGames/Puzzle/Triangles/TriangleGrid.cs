using LanternStreet.Core.MiniGames.Triangles;

namespace LanternStreet.Game.MiniGames.Puzzle.Triangles;

/// <summary>The geometry of the triangles on the screen.</summary>
public static class TriangleGrid
{
    /// <summary>The distance between two triangles of a row, which is half the width of each.</summary>
    public const float ColumnStep = 44;

    public const float RowHeight = 76;

    public static SKSize SizeOf(IReadOnlyList<Triangle> cells)
    {
        var columns = cells.Max(cell => cell.Column) - cells.Min(cell => cell.Column) + 2;
        var rows = cells.Max(cell => cell.Row) - cells.Min(cell => cell.Row) + 1;
        return new SKSize(columns * ColumnStep, rows * RowHeight);
    }

    /// <summary>The outlines of the triangles, relative to a corner of the grid.</summary>
    public static SKPath PathOf(IReadOnlyList<Triangle> cells, Triangle corner)
    {
        using var builder = new SKPathBuilder();
        foreach (var cell in cells)
        {
            var x = (cell.Column - corner.Column) * ColumnStep;
            var top = (cell.Row - corner.Row) * RowHeight;
            var flat = cell.PointsUp ? top + RowHeight : top;
            builder.MoveTo(x, flat);
            builder.LineTo(x + 2 * ColumnStep, flat);
            builder.LineTo(x + ColumnStep, cell.PointsUp ? top : top + RowHeight);
            builder.Close();
        }
        return builder.Detach();
    }
}
