namespace LanternStreet.Core.MiniGames.Ball;

/// <summary>
/// A level. Positions count in tiles, and the y axis points up. The middle of the left column has x 0, and the bottom row y -1.
/// </summary>
public sealed class BallLevel
{
    /// <summary>The y of the bottom row.</summary>
    public const int BottomRow = -1;

    const float HalfTile = .5f;

    readonly BallTile[,] tiles;

    public int Width { get; }
    public int Height { get; }

    /// <summary>All tiles and tile objects, in the order in which they are drawn.</summary>
    public IReadOnlyList<PlacedTile> Tiles { get; }

    public PlacedTile Start { get; }

    public bool HasTurns { get; }

    public float Left => -HalfTile;
    public float Right => Width - HalfTile;
    public float Bottom => BottomRow - HalfTile;
    public float Top => Bottom + Height;

    public BallLevel(int width, int height, IReadOnlyList<PlacedTile> placed)
    {
        Width = width;
        Height = height;
        Tiles = placed;
        Start = placed.First(tile => tile.Kind == BallTile.PlayGenerator);
        HasTurns = placed.Any(tile => tile.Kind is BallTile.TurnLeft or BallTile.TurnRight);
        tiles = new BallTile[width, height];
        foreach (var tile in placed)
        {
            // What stands in front decides, but a picture covers nothing.
            if (tile.Kind != BallTile.Decoration && Contains(tile.X, tile.Y)) tiles[tile.X, tile.Y - BottomRow] = tile.Kind;
        }
    }

    public BallTile this[int x, int y] => Contains(x, y) ? tiles[x, y - BottomRow] : BallTile.Empty;

    bool Contains(int x, int y) => x >= 0 && x < Width && y >= BottomRow && y < BottomRow + Height;
}

/// <summary>A tile of a level, with its number in the editor.</summary>
public readonly record struct PlacedTile(int X, int Y, int Gid)
{
    public BallTile Kind => BallTiles.KindOf(Gid) ?? BallTile.Empty;
}
