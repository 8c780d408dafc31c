namespace LanternStreet.Engine.Drawing;

/// <summary>Paints a recorded picture with all cores, each of them some bands of it.</summary>
public static class Bands
{
    /// <summary>More bands than cores, since a band full of sky is done long before one full of shelves.</summary>
    static readonly int Most = Environment.ProcessorCount * 2;

    /// <summary>A band with fewer pixels is not worth another core's while.</summary>
    const int FewestPixels = 1 << 16;

    /// <summary>Paints into memory that lies row by row, over what is there.</summary>
    public static void Paint(SKPicture picture, SKMatrix view, SKImageInfo info, nint pixels, int rowBytes)
    {
        var count = Math.Clamp(info.Width * info.Height / FewestPixels, 1, Most);
        var height = (info.Height + count - 1) / count;
        Parallel.For(0, (info.Height + height - 1) / height, band =>
        {
            var top = band * height;
            var part = info.WithSize(info.Width, Math.Min(height, info.Height - top));
            using var surface = SKSurface.Create(part, pixels + top * rowBytes, rowBytes);
            surface.Canvas.Translate(0, -top);
            surface.Canvas.Concat(view);
            surface.Canvas.DrawPicture(picture);
        });
    }

    /// <summary>Paints into a new image.</summary>
    public static SKImage Paint(SKPicture picture, SKMatrix view, SKSizeI size)
    {
        var info = new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul);
        using var pixels = SKData.Create(info.BytesSize64);
        unsafe
        {
            new Span<byte>((void*)pixels.Data, info.BytesSize).Clear();
        }
        Paint(picture, view, info, pixels.Data, info.RowBytes);
        return SKImage.FromPixels(info, pixels, info.RowBytes);
    }
}
