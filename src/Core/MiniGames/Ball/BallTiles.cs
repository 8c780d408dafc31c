namespace LanternStreet.Core.MiniGames.Ball;

/// <summary>The tiles of the level editor by their number there (gid). The pictures are in World1.png beside the levels.</summary>
public static class BallTiles
{
    public const int Count = 72;
    public const int Columns = 12;

    public const int FirstRoof = 13;
    public const int RoofColors = 6;
    public const int FirstDecoration = 25;
    public const int Decorations = 6;

    const int FirstEmpty = 69;

    static readonly BallTile[] Things =
    [
        BallTile.PlayGenerator, BallTile.WinFlag, BallTile.Spike, BallTile.HangingSpike, BallTile.RedPlatform, BallTile.WhiteBox,
        BallTile.TurnRight, BallTile.TurnLeft,
    ];

    /// <summary>Returns what a tile does, or null if there is no such tile.</summary>
    public static BallTile? KindOf(int gid) => gid switch
    {
        0 or (>= FirstEmpty and <= Count) => BallTile.Empty,
        >= 1 and <= 8 => Things[gid - 1],
        >= FirstRoof and < FirstRoof + RoofColors => BallTile.Roof,
        >= FirstDecoration and < FirstDecoration + Decorations => BallTile.Decoration,
        _ => null,
    };

    /// <summary>Returns the first tile that does this.</summary>
    public static int GidOf(BallTile kind) => Enumerable.Range(0, Count).First(gid => KindOf(gid) == kind);
}
