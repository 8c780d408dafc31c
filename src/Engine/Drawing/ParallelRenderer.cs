namespace LanternStreet.Engine.Drawing;

/// <summary>Renders a recorded picture on all cores, split into horizontal bands.</summary>
public static class ParallelRenderer
{
    /// <summary>More bands than cores, because some bands take much longer than others.</summary>
    static readonly int MaxBands = Environment.ProcessorCount * 2;

    /// <summary>Smaller bands cost more to schedule than they save.</summary>
    const int MinPixelsPerBand = 1 << 16;

    /// <summary>Renders over the existing content of a pixel buffer, and returns the bands that were painted.</summary>
    /// <param name="damage">If not null, only the part of each band that these rectangles touch is painted.</param>
    public static IReadOnlyList<SKRectI> Paint(
        SKPicture picture, SKMatrix view, SKImageInfo info, nint pixels, int rowBytes, IReadOnlyList<SKRectI>? damage = null)
    {
        var areas = SplitIntoBands(info.Size).SelectMany(band => damage == null ? [band] : DamagedPartsOf(band, damage)).ToList();
        Parallel.For(0, areas.Count, index =>
        {
            var area = areas[index];
            var firstPixel = pixels + area.Top * rowBytes + area.Left * info.BytesPerPixel;
            using var surface = SKSurface.Create(info.WithSize(area.Size), firstPixel, rowBytes);
            surface.Canvas.Translate(-area.Left, -area.Top);
            surface.Canvas.Concat(view);
            surface.Canvas.DrawPicture(picture);
        });
        return areas;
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

    static IEnumerable<SKRectI> SplitIntoBands(SKSizeI size)
    {
        var count = Math.Clamp(size.Width * size.Height / MinPixelsPerBand, 1, MaxBands);
        var height = (size.Height + count - 1) / count;
        for (var top = 0; top < size.Height; top += height)
            yield return new SKRectI(0, top, size.Width, Math.Min(top + height, size.Height));
    }

    /// <summary>Rectangles around all damage in a band. They do not overlap, because they are painted at the same time.</summary>
    static List<SKRectI> DamagedPartsOf(SKRectI band, IReadOnlyList<SKRectI> damage)
    {
        var parts = new List<SKRectI>();
        foreach (var rectangle in damage.Where(band.IntersectsWith))
        {
            var part = SKRectI.Intersect(rectangle, band);
            // A part that has grown may reach others.
            while (parts.FindIndex(part.IntersectsWith) is >= 0 and var index)
            {
                part = SKRectI.Union(part, parts[index]);
                parts.RemoveAt(index);
            }
            parts.Add(part);
        }
        return parts;
    }
}
