using LanternStreet.Core.MiniGames.Ball;

namespace LanternStreet.Game.MiniGames.Arcade.Ball;

/// <summary>Draws the tiles of the ball escape, for the game and for the picture that the level editor shows.</summary>
public static class BallTileDrawing
{
    public const float TileSize = 90;

    const float RoofHeight = 30;
    const float Eaves = 7;

    // Roof and wall, in the order of the tiles.
    static readonly (SKColor Roof, SKColor Wall)[] RoofColors =
    [
        (Colors.Rgb(0xd8573f), Colors.Rgb(0x8a5577)),
        (Colors.Rgb(0x2fa294), Colors.Rgb(0x4a6596)),
        (Colors.Rgb(0x6673d8), Colors.Rgb(0x5a4f92)),
        (Colors.Rgb(0xb4589a), Colors.Rgb(0x6d4a80)),
        (Colors.Rgb(0xe0a03c), Colors.Rgb(0x80587a)),
        (Colors.Rgb(0x6f86a8), Colors.Rgb(0x4d5583)),
    ];

    static readonly string[] Decorations = ["chimney", "antenna", "lamp", "laundry", "tank", "cat"];

    /// <summary>Makes decorations look further away, so that nobody takes them for obstacles.</summary>
    static readonly SKPaint DistantPaint = new()
    {
        ColorFilter = SKColorFilter.CreateBlendMode(Colors.Rgb(0x6a4f94, .55f), SKBlendMode.SrcATop),
    };

    static readonly SKColor LampLight = Colors.Rgb(0xffcf7a);

    /// <summary>Draws a tile at the canvas origin. <paramref name="isOpen"/> says whether the roofs around it are missing.</summary>
    public static void DrawTile(SKCanvas canvas, PlacedTile tile, OpenSides isOpen)
    {
        if (tile.Kind == BallTile.Roof)
        {
            DrawRoof(canvas, tile, isOpen);
            return;
        }
        // A picture's coordinates from 0 to 90 are the tile. It may be larger than that.
        canvas.Save();
        MirrorIfNeeded(canvas, tile.Kind);
        canvas.DrawPicture(ArtOf(tile).Picture, tile.Kind == BallTile.Decoration ? DistantPaint : null);
        canvas.Restore();
    }

    /// <summary>Draws a tile for the level editor, with all of its picture inside the tile.</summary>
    public static void DrawForEditor(SKCanvas canvas, PlacedTile tile)
    {
        if (tile.Kind == BallTile.Roof)
        {
            DrawRoof(canvas, tile, new OpenSides(Left: false, Top: true, Right: false, Bottom: false));
            return;
        }
        var artwork = ArtOf(tile);
        canvas.Save();
        MirrorIfNeeded(canvas, tile.Kind);
        canvas.Scale(TileSize / Math.Max(artwork.ViewBox.Width, artwork.ViewBox.Height));
        canvas.Translate(-artwork.ViewBox.Left, -artwork.ViewBox.Top);
        canvas.DrawPicture(artwork.Picture);
        canvas.Restore();
    }

    static Artwork ArtOf(PlacedTile tile) => Art.Get("ball/" + tile.Kind switch
    {
        BallTile.WinFlag => "flag",
        BallTile.Spike or BallTile.HangingSpike => "cactus",
        BallTile.RedPlatform => "awning",
        BallTile.WhiteBox => "steam",
        BallTile.TurnRight or BallTile.TurnLeft => "arrow",
        BallTile.Decoration => Decorations[tile.Gid - BallTiles.FirstDecoration],
        _ => "parcel",
    });

    static void MirrorIfNeeded(SKCanvas canvas, BallTile kind)
    {
        if (kind == BallTile.TurnLeft) canvas.Scale(-1, 1, TileSize / 2, 0);
        if (kind == BallTile.HangingSpike) canvas.Scale(1, -1, 0, TileSize / 2);
    }

    static void DrawRoof(SKCanvas canvas, PlacedTile tile, OpenSides isOpen)
    {
        var (roof, wall) = RoofColors[tile.Gid - BallTiles.FirstRoof];
        // A little larger than the tile, so that no seams show.
        canvas.Box(-.5f, 0, TileSize + 1, TileSize + 1, wall);
        if (isOpen.Left) canvas.Box(0, 0, 6, TileSize, SKColors.White.Fade(.12f));
        if (isOpen.Right) canvas.Box(TileSize - 10, 0, 10, TileSize, Theme.Shadow.Fade(.2f));
        if (!isOpen.Top) DrawWindow(canvas, tile);
        if (isOpen.Bottom) DrawLights(canvas);
        if (isOpen.Top) DrawRoofTiles(canvas, roof, isOpen);
    }

    /// <summary>Draws the lower edge of a floor that nothing carries, with a string of lights.</summary>
    static void DrawLights(SKCanvas canvas)
    {
        const int bulbs = 3;
        const float cordY = TileSize + 4;
        canvas.Box(0, TileSize - 12, TileSize, 12, Theme.Shadow.Fade(.45f));
        canvas.Line(0, cordY, TileSize, cordY, Theme.Shadow.Fade(.6f), 3);
        for (var i = 0; i < bulbs; i++)
        {
            var x = (i + .5f) * TileSize / bulbs;
            canvas.Dot(x, cordY + 8, 11, LampLight.Fade(.25f));
            canvas.Dot(x, cordY + 8, 6, LampLight);
        }
    }

    /// <summary>Draws a window. Whether it is lit follows from its place.</summary>
    static void DrawWindow(SKCanvas canvas, PlacedTile tile)
    {
        const float left = 25;
        const float top = 18;
        const float width = 40;
        const float height = 50;
        var hash = (uint)(tile.X * 73_856_093 ^ tile.Y * 19_349_663) * 2_654_435_761u >> 24;
        var isLit = hash % 5 < 2;
        var pane = isLit ? LampLight : Colors.Rgb(0x39366f);
        canvas.Box(left - 4, top - 4, width + 8, height + 8, Theme.Shadow.Fade(.3f), 5);
        canvas.GradientBox(left, top, width, height, pane.Lighten(isLit ? .25f : .08f), pane, 3);
        if (isLit && hash % 3 == 0) canvas.Box(left, top, width, 15, Colors.Rgb(0xf28f6b, .8f), 3);
        canvas.Line(left + width / 2, top, left + width / 2, top + height, Theme.Shadow.Fade(.35f), 3);
        canvas.Line(left, top + height * .45f, left + width, top + height * .45f, Theme.Shadow.Fade(.35f), 3);
        canvas.Box(left - 6, top + height, width + 12, 5, SKColors.White.Fade(.3f), 2);
    }

    static void DrawRoofTiles(SKCanvas canvas, SKColor color, OpenSides isOpen)
    {
        const float spacing = TileSize / 3;
        var left = isOpen.Left ? -Eaves : 0;
        var right = TileSize + (isOpen.Right ? Eaves : 0);
        canvas.Box(0, RoofHeight, TileSize, 10, Theme.Shadow.Fade(.3f));
        canvas.Box(left, 0, right - left, RoofHeight - 4, color.Darken(.3f), 4);
        for (var x = 0f; x < TileSize - 1; x += spacing)
        {
            canvas.Dot(x + spacing / 2, RoofHeight - 8, spacing / 2 - 1, color.Darken(.12f));
            canvas.GradientBox(x + .5f, 0, spacing - 1, 20, color.Lighten(.22f), color, 7);
        }
        canvas.Box(left, 0, right - left, 5, color.Lighten(.55f), 2.5f);
    }
}

/// <summary>The sides of a roof tile that no other roof touches.</summary>
public readonly record struct OpenSides(bool Left, bool Top, bool Right, bool Bottom)
{
    public static OpenSides Of(BallLevel level, int x, int y) => new(
        Left: level[x - 1, y] != BallTile.Roof,
        Top: level[x, y + 1] != BallTile.Roof,
        Right: level[x + 1, y] != BallTile.Roof,
        Bottom: y > BallLevel.BottomRow && level[x, y - 1] != BallTile.Roof);
}
