namespace LanternStreet.Engine.Drawing;

/// <summary>Renders a recorded picture on all cores, split into horizontal bands.</summary>
public static class ParallelRenderer
{
    /// <summary>More bands than cores, because some bands take much longer than others.</summary>
    static readonly int MaxBands = Environment.ProcessorCount * 2;

    /// <summary>Smaller bands cost more to schedule than they save.</summary>
    const int MinPixelsPerBand = 1 << 16;

    /// <summary>Renders over the existing content of a pixel buffer.</summary>
    public static void Paint(SKPicture picture, SKMatrix view, SKImageInfo info, nint pixels, int rowBytes)
    {
        var count = Math.Clamp(info.Width * info.Height / MinPixelsPerBand, 1, MaxBands);
        var height = (info.Height + count - 1) / count;
        Parallel.For(0, (info.Height + height - 1) / height, band =>
        {
            var top = band * height;
            var bandInfo = info.WithSize(info.Width, Math.Min(height, info.Height - top));
            using var surface = SKSurface.Create(bandInfo, pixels + top * rowBytes, rowBytes);
            surface.Canvas.Translate(0, -top);
            surface.Canvas.Concat(view);
            surface.Canvas.DrawPicture(picture);
        });
    }

    /// <summary>Renders into a new image.</summary>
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
