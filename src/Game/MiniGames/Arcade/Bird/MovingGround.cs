/*
 * Scrolls a roof ridge by sliding one wide picture to the left and setting it back by a tile
 * whenever a tile has passed. The pattern repeats with each tile, so the jump cannot be seen. The
 * owner sets Speed, and Update turns it into an offset.
 */
namespace LanternStreet.Game.MiniGames.Arcade.Bird;

/// <summary>The ground of the sparrow game: a strip of roof tiles that scrolls in a loop.</summary>
sealed class MovingGround : Node
{
    const float TileWidth = 44;

    static readonly SKColor TileColor = Colors.Rgb(0x5a4f96);

    readonly RoofTilesPicture tiles;
    float scrollOffset;

    /// <summary>In units a second.</summary>
    public float Speed { get; set; }

    public MovingGround(float width, float height)
    {
        Width = width;
        Height = height;
        // One tile wider than the node, so the right edge stays covered when the picture is
        // shifted by almost a tile.
        tiles = AddChild(new RoofTilesPicture { Width = width + TileWidth, Height = height });
    }

    protected override void Update(float seconds)
    {
        // The remainder keeps the overshoot: from 40, a step of 10 gives 50 and leaves 6, which
        // looks the same as 50.
        scrollOffset = (scrollOffset + Speed * seconds) % TileWidth;
        tiles.X = -scrollOffset;
    }

    sealed class RoofTilesPicture : Node
    {
        public RoofTilesPicture() => BitmapCacheMargin = 10;

        protected override void Draw(SKCanvas canvas)
        {
            canvas.GradientBox(0, 8, Width, Height - 8, TileColor, TileColor.Darken(.4f));
            for (var row = 1; row < 3; row++)
            {
                // Row 1 is darkened by .4 and row 2 by .26, and the second row overlaps the first.
                var rowColor = TileColor.Darken(.12f + .14f * (3 - row));
                for (var x = 0f; x < Width; x += TileWidth)
                    canvas.Dot(x + TileWidth / 2, 8 + row * 17, TileWidth / 2 - 2, rowColor);
            }
            for (var x = 0f; x < Width; x += TileWidth)
            {
                canvas.GradientBox(x + 1, 0, TileWidth - 2, 22, TileColor.Lighten(.34f), TileColor.Lighten(.06f), 10);
                canvas.Box(x + 8, 4, TileWidth - 18, 4, SKColors.White.Fade(.3f), 2);
            }
        }
    }
}
