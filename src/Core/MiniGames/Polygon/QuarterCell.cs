namespace LanternStreet.Core.MiniGames.Polygon;

/// <summary>The sides of a cell. Both diagonals cut it into four quarters, one at each side.</summary>
public enum CellSide
{
    Bottom,
    Right,
    Top,
    Left,
}

/// <summary>A quarter of a cell: the smallest area that a piece can cover.</summary>
public readonly record struct QuarterCell(int X, int Y, CellSide Side)
{
    const double CenterDistance = 1 / 3.0;

    public static readonly int PerCell = Enum.GetValues<CellSide>().Length;

    /// <summary>A point well inside the quarter.</summary>
    public (double X, double Y) Center => Side switch
    {
        CellSide.Bottom => (X + .5, Y + .5 - CenterDistance),
        CellSide.Right => (X + .5 + CenterDistance, Y + .5),
        CellSide.Top => (X + .5, Y + .5 + CenterDistance),
        _ => (X + .5 - CenterDistance, Y + .5),
    };
}
