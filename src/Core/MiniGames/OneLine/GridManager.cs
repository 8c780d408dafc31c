namespace LanternStreet.Core.MiniGames.OneLine;

/// <summary>
/// The positions of the numbered grid points, in rows of ten. A multiple of ten lies left of the first point of its row.
/// </summary>
public static class GridManager
{
    public const int Columns = 10;
    public const int Rows = 10;
    public const int PointCount = Columns * Rows;

    public static (int Column, int Row) GetPosForGrid(int point) => (point % Columns, (point - 1) / Columns);

    public static int PointAt(int column, int row) => row * Columns + (column == 0 ? Columns : column);
}
