using System.Runtime.InteropServices;

namespace LanternStreet.Engine.Drawing;

/// <summary>Renders a recorded picture with several threads, split into horizontal bands.</summary>
public static class ParallelRenderer
{
    /// <summary>More bands than cores, because some bands take much longer than others.</summary>
    static readonly int MaxBands = Environment.ProcessorCount * 2;

    /// <summary>Smaller bands cost more to schedule than they save.</summary>
    const int MinPixelsPerBand = 1 << 16;

    /// <summary>Repainting the pixels between two damaged parts takes less time than starting another part.</summary>
    const int MaxGap = 64;

    /// <summary>Renders a frame over the one before.</summary>
    /// <param name="picture">The frame.</param>
    /// <param name="info">The size and format of the pixel buffer.</param>
    /// <param name="pixels">The pixel buffer.</param>
    /// <param name="rowBytes">The length of its rows.</param>
    /// <param name="damage">If not null, only the part of each band that these rectangles touch is painted.</param>
    public static void PaintFrame(
        SKPicture picture, SKImageInfo info, nint pixels, int rowBytes, IReadOnlyList<SKRectI>? damage)
    {
        var areas = SplitIntoBands(info.Size).SelectMany(band => damage == null ? [band] : DamagedPartsOf(band, damage)).ToList();
        PaintThreads.ForEach(areas, area => PaintArea(picture, SKMatrix.Identity, info, pixels, rowBytes, area));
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
        // Not on the threads that paint frames, which must not wait for images.
        Parallel.ForEach(SplitIntoBands(size), band => PaintArea(picture, view, info, pixels.Data, info.RowBytes, band));
        // A picture without transparent pixels is copied instead of blended, which takes half the time.
        if (IsOpaque(pixels)) info = info.WithAlphaType(SKAlphaType.Opaque);
        return SKImage.FromPixels(info, pixels, info.RowBytes);
    }

    static void PaintArea(SKPicture picture, SKMatrix view, SKImageInfo info, nint pixels, int rowBytes, SKRectI area)
    {
        var firstPixel = pixels + area.Top * rowBytes + area.Left * info.BytesPerPixel;
        using var surface = SKSurface.Create(info.WithSize(area.Size), firstPixel, rowBytes);
        surface.Canvas.Translate(-area.Left, -area.Top);
        surface.Canvas.Concat(view);
        surface.Canvas.DrawPicture(picture);
    }

    /// <summary>Alpha is the highest byte of a pixel.</summary>
    static bool IsOpaque(SKData pixels) =>
        !MemoryMarshal.Cast<byte, uint>((ReadOnlySpan<byte>)pixels.Span).ContainsAnyInRange(0u, 0xfeff_ffffu);

    static IEnumerable<SKRectI> SplitIntoBands(SKSizeI size)
    {
        var count = Math.Clamp(size.Width * size.Height / MinPixelsPerBand, 1, MaxBands);
        var height = (size.Height + count - 1) / count;
        for (var top = 0; top < size.Height; top += height)
            yield return new SKRectI(0, top, size.Width, Math.Min(top + height, size.Height));
    }

    /// <summary>Rectangles side by side around all damage in a band. Damage that lies close together shares one.</summary>
    static List<SKRectI> DamagedPartsOf(SKRectI band, IReadOnlyList<SKRectI> damage)
    {
        var parts = new List<SKRectI>();
        foreach (var rectangle in damage.Where(band.IntersectsWith).OrderBy(rectangle => rectangle.Left))
        {
            var part = SKRectI.Intersect(rectangle, band);
            if (parts is [.., var last] && part.Left <= last.Right + MaxGap) parts[^1] = SKRectI.Union(last, part);
            else parts.Add(part);
        }
        return parts;
    }
}
