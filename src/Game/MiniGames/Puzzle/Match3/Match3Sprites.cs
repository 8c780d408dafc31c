using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>Bitmaps of the pieces and blocks, so that a frame of a chain reaction only copies them.</summary>
sealed class Match3Sprites(Stage stage)
{
    readonly Dictionary<(ItemsTypes Type, int Color, float Size), SKImage> pieces = [];
    readonly Dictionary<(string Path, float Size), SKImage> pictures = [];
    float scale;

    /// <summary>Draws a piece in a square of this size at the origin.</summary>
    public void DrawPiece(SKCanvas canvas, ItemsTypes type, int color, float size)
    {
        DropOldScale();
        if (!pieces.TryGetValue((type, color, size), out var image))
            pieces[(type, color, size)] = image = Paint(size, target => target.DrawPiece(type, color, size));
        Draw(canvas, image, size);
    }

    /// <summary>Draws a picture in a square of this size at the origin.</summary>
    public void DrawPicture(SKCanvas canvas, string path, float size)
    {
        DropOldScale();
        if (!pictures.TryGetValue((path, size), out var image))
            pictures[(path, size)] = image = Paint(size, target => target.DrawArt(path, SKRect.Create(size, size)));
        Draw(canvas, image, size);
    }

    static void Draw(SKCanvas canvas, SKImage image, float size) =>
        canvas.DrawImage(image, SKRect.Create(size, size), new SKSamplingOptions(SKFilterMode.Linear));

    SKImage Paint(float size, Action<SKCanvas> paint)
    {
        var pixels = (int)MathF.Ceiling(size * scale);
        using var surface = SKSurface.Create(new SKImageInfo(pixels, pixels));
        surface.Canvas.Scale(pixels / size);
        paint(surface.Canvas);
        return surface.Snapshot();
    }

    /// <summary>Drops all bitmaps if the window has another size now.</summary>
    void DropOldScale()
    {
        if (scale == stage.PixelScale) return;
        scale = stage.PixelScale;
        pieces.Clear();
        pictures.Clear();
    }
}
