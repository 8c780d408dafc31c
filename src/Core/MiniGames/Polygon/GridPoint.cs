namespace LanternStreet.Core.MiniGames.Polygon;

/// <summary>A corner of the grid. The origin is the lower left corner of the board, and y points up.</summary>
public readonly record struct GridPoint(int X, int Y)
{
    public static GridPoint operator +(GridPoint first, GridPoint second) => new(first.X + second.X, first.Y + second.Y);

    public static GridPoint operator -(GridPoint first, GridPoint second) => new(first.X - second.X, first.Y - second.Y);
}
