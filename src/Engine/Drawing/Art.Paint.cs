using SkiaSharp;

namespace LanternStreet.Engine.Drawing;

public static partial class Art
{
    /// <summary>
    /// A whole background as pixels, so that a frame only has to copy it. Every core paints bands of it, as the large blurs of a room take long;
    /// call it on another thread before the place opens.
    /// </summary>
    public static SKImage Paint(Artwork artwork, float scale = 1)
    {
        var info = new SKImageInfo(
            (int)MathF.Ceiling(artwork.Box.Width * scale),
            (int)MathF.Ceiling(artwork.Box.Height * scale),
            SKColorType.Bgra8888,
            SKAlphaType.Premul);
        // More bands than cores, since a band full of sky is done long before one full of shelves.
        var bands = Environment.ProcessorCount * 2;
        var height = (info.Height + bands - 1) / bands;
        using var pixels = SKData.Create(info.BytesSize64);

        Parallel.For(0, (info.Height + height - 1) / height, band =>
        {
            var top = band * height;
            var part = info.WithSize(info.Width, Math.Min(height, info.Height - top));
            using var surface = SKSurface.Create(part, pixels.Data + top * info.RowBytes, info.RowBytes);
            surface.Canvas.Clear();
            surface.Canvas.Translate(0, -top);
            surface.Canvas.Scale(scale);
            surface.Canvas.Translate(-artwork.Box.Left, -artwork.Box.Top);
            surface.Canvas.DrawPicture(artwork.Picture);
        });
        return SKImage.FromPixels(info, pixels, info.RowBytes);
    }
}
