namespace LanternStreet.Engine.Audit;

/// <summary>The pixels that the letters of one text fill: which of them can be seen, and what lies behind them.</summary>
sealed class TextPixels
{
    /// <summary>Pixels at the edge of a letter, which it covers less than this, are not sampled.</summary>
    const byte MinCoverage = 128;

    /// <summary>The worst backgrounds are ignored up to this share, so that a thin line behind a text does not count.</summary>
    const float IgnoredShare = .2f;

    readonly List<SKColor> backgrounds = [];

    public int Count { get; private set; }
    public List<SKPointI> Visible { get; } = [];
    public float HiddenShare => 1 - (float)Visible.Count / Count;

    /// <summary>A pixel is visible if the picture differs there from the same picture without texts.</summary>
    public static TextPixels Sample(DrawnText text, SKPixmap picture, SKPixmap background)
    {
        var pixels = new TextPixels();
        foreach (var point in PointsOf(text, picture.Rect))
        {
            pixels.Count++;
            var behind = background.GetPixelColor(point.X, point.Y);
            if (picture.GetPixelColor(point.X, point.Y) == behind) continue;
            pixels.Visible.Add(point);
            pixels.backgrounds.Add(behind);
        }
        return pixels;
    }

    /// <summary>The contrast that a text of this colour reaches on most of its background.</summary>
    public float ContrastOf(SKColor color)
    {
        var ratios = backgrounds.Select(behind => Contrast.Ratio(Colors.Mix(behind, color, color.Alpha / 255f), behind));
        return ratios.Order().ElementAt((int)(backgrounds.Count * IgnoredShare));
    }

    static List<SKPointI> PointsOf(DrawnText text, SKRectI pictureBounds)
    {
        // The paragraph may be aligned to either side of its origin.
        var paragraph = text.Paragraph;
        var reach = text.Matrix.MapRect(new SKRect(-paragraph.Width, 0, paragraph.Width, paragraph.Height));
        var area = SKRectI.Intersect(SKRectI.Ceiling(reach, outwards: true), SKRectI.Inflate(text.Clip, -2, -2));
        area.Intersect(pictureBounds);
        if (area.Width <= 0 || area.Height <= 0) return [];

        using var mask = new SKBitmap(area.Width, area.Height, SKColorType.Alpha8, SKAlphaType.Premul);
        using var canvas = new SKCanvas(mask);
        canvas.Clear();
        canvas.Translate(-area.Left, -area.Top);
        canvas.Concat(text.Matrix);
        text.Draw(canvas);

        var points = new List<SKPointI>();
        var coverage = mask.GetPixelSpan();
        var rowBytes = mask.RowBytes;
        for (var y = 0; y < area.Height; y++)
            for (var x = 0; x < area.Width; x++)
                if (coverage[y * rowBytes + x] >= MinCoverage) points.Add(new SKPointI(area.Left + x, area.Top + y));
        return points;
    }
}
