namespace LanternStreet.Engine.Drawing;

/// <summary>
/// Canvas extensions that draw simple shapes. Each thread has its own paints, so several stages can draw at once.
/// </summary>
public static class Ink
{
    [ThreadStatic] static PaintCache? paints;

    static PaintCache ThreadPaints => paints ??= new PaintCache();

    /// <summary>The thread's paint for filled shapes. Use it at once: the next call changes its colour.</summary>
    public static SKPaint Fill(SKColor color) => ThreadPaints.Fill(color);

    /// <summary>The thread's paint for lines with round ends. Use it at once: the next call changes it.</summary>
    public static SKPaint Stroke(SKColor color, float width) => ThreadPaints.Stroke(color, width);

    /// <summary>A filled box, with round corners if a radius is given.</summary>
    public static void Box(this SKCanvas canvas, float x, float y, float w, float h, SKColor color, float radius = 0)
    {
        if (radius > 0) canvas.DrawRoundRect(x, y, w, h, radius, radius, Fill(color));
        else canvas.DrawRect(x, y, w, h, Fill(color));
    }

    /// <summary>Clips to a box. Only a rotated one has antialiased edges: an upright one would show its background there.</summary>
    public static void ClipBox(this SKCanvas canvas, SKRect box) =>
        canvas.ClipRect(box, antialias: canvas.TotalMatrix.SkewX != 0);

    /// <summary>The outline of a box. The stroke is centred on the edge.</summary>
    public static void Frame(
        this SKCanvas canvas, float x, float y, float w, float h, SKColor color, float radius, float thickness) =>
        canvas.DrawRoundRect(x, y, w, h, radius, radius, Stroke(color, thickness));

    /// <summary>A filled circle around a point.</summary>
    public static void Dot(this SKCanvas canvas, float x, float y, float r, SKColor color) =>
        canvas.DrawCircle(x, y, r, Fill(color));

    /// <summary>A straight line with round ends.</summary>
    public static void Line(this SKCanvas canvas, float x1, float y1, float x2, float y2, SKColor color, float width) =>
        canvas.DrawLine(x1, y1, x2, y2, Stroke(color, width));

    /// <summary>A box with a gradient from top to bottom, or from the middle outwards if <paramref name="round"/>.</summary>
    public static void GradientBox(
        this SKCanvas canvas, float x, float y, float w, float h,
        SKColor top, SKColor bottom, float radius = 0, bool round = false)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.DrawRoundRect(0, 0, w, h, radius, radius, ThreadPaints.Gradient(w, h, top, bottom, round));
        canvas.Restore();
    }

    /// <summary>The blurred shadow of a box, moved down by <paramref name="dy"/>.</summary>
    public static void Shadow(
        this SKCanvas canvas, float x, float y, float w, float h, float radius, float blur, float alpha, float dy = 0)
    {
        var box = SKRect.Create(x, y + dy, w, h);
        var color = Colors.Rgb(0x140e32, alpha);
        var isRotated = canvas.TotalMatrix.SkewX != 0;
        if (isRotated && ThreadPaints.Shadow(radius, blur, color).TryDraw(canvas, box)) return;
        canvas.DrawRoundRect(box, radius, radius, ThreadPaints.Blurred(blur, color));
    }

    /// <summary>A blurred ellipse around a point, for light or shadow.</summary>
    public static void Glow(this SKCanvas canvas, float x, float y, float rx, float ry, float blur, SKColor color) =>
        canvas.DrawOval(x, y, rx, ry, ThreadPaints.Blurred(blur, color));

    /// <summary>A filled polygon. The points are given as x, y, x, y, …</summary>
    public static void Polygon(this SKCanvas canvas, SKColor color, params ReadOnlySpan<float> points)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(points[0], points[1]);
        for (var i = 2; i + 1 < points.Length; i += 2) builder.LineTo(points[i], points[i + 1]);
        builder.Close();
        using var path = builder.Detach();
        canvas.DrawPath(path, Fill(color));
    }
}
