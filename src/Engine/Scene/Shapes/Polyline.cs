namespace LanternStreet.Engine.Scene;

/// <summary>A line through any number of points. Hit testing follows the line, not its bounding box.</summary>
public sealed class Polyline : Node
{
    const float MinHitThickness = 24;

    // The arrowhead's size, in multiples of the line's thickness.
    const float ArrowLength = 3.2f;
    const float ArrowHalfWidth = 1.5f;

    readonly List<SKPoint> points;

    public IReadOnlyList<SKPoint> Points => points;
    public SKColor Color { get; set => SetAndRedraw(ref field, value); } = SKColors.White;
    public float Thickness { get; set => SetAndRedraw(ref field, value); } = 6;

    /// <summary>Whether the line ends in an arrowhead.</summary>
    public bool HasArrowhead { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Whether corners are rounded into curves.</summary>
    public bool Smooth { get; set => SetAndRedraw(ref field, value); }

    public Polyline(params IEnumerable<SKPoint> points) => this.points = [.. points];

    public void AddPoint(SKPoint point)
    {
        points.Add(point);
        Redraw();
    }

    /// <summary>Replaces the point at an index.</summary>
    public void SetPoint(int index, SKPoint point)
    {
        points[index] = point;
        Redraw();
    }

    public override bool Contains(SKPoint point)
    {
        var hitRadius = Math.Max(Thickness, MinHitThickness) / 2;
        for (var i = 1; i < points.Count; i++)
            if (DistanceToSegment(point, points[i - 1], points[i]) <= hitRadius) return true;
        return false;
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (points.Count == 0) return;
        if (points.Count == 1)
        {
            canvas.Dot(points[0].X, points[0].Y, Thickness / 2, Color);
            return;
        }
        using var path = BuildPath();
        canvas.DrawPath(path, Ink.Stroke(Color, Thickness));
        if (HasArrowhead) DrawArrowhead(canvas);
    }

    SKPath BuildPath()
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(points[0]);
        for (var i = 1; i < points.Count - 1; i++)
        {
            if (Smooth) builder.QuadTo(points[i], Midpoint(points[i], points[i + 1]));
            else builder.LineTo(points[i]);
        }
        // The line stops inside the arrowhead, so that the tip stays sharp.
        var end = HasArrowhead ? PointBeforeEnd(points[^1], points[^2], Thickness * ArrowLength / 2) : points[^1];
        builder.LineTo(end);
        return builder.Detach();
    }

    void DrawArrowhead(SKCanvas canvas)
    {
        var tip = points[^1];
        var back = PointBeforeEnd(points[^1], points[^2], Thickness * ArrowLength);
        var sideX = (tip.Y - back.Y) / ArrowLength * ArrowHalfWidth;
        var sideY = (back.X - tip.X) / ArrowLength * ArrowHalfWidth;
        canvas.Polygon(Color, tip.X, tip.Y, back.X + sideX, back.Y + sideY, back.X - sideX, back.Y - sideY);
    }

    static SKPoint Midpoint(SKPoint a, SKPoint b) => new((a.X + b.X) / 2, (a.Y + b.Y) / 2);

    static SKPoint PointBeforeEnd(SKPoint end, SKPoint from, float length)
    {
        var fraction = length / Math.Max(length, SKPoint.Distance(end, from));
        return new SKPoint(float.Lerp(end.X, from.X, fraction), float.Lerp(end.Y, from.Y, fraction));
    }

    static float DistanceToSegment(SKPoint point, SKPoint a, SKPoint b)
    {
        var dx = b.X - a.X;
        var dy = b.Y - a.Y;
        var lengthSquared = dx * dx + dy * dy;
        var projection = (point.X - a.X) * dx + (point.Y - a.Y) * dy;
        var fraction = lengthSquared == 0 ? 0 : Math.Clamp(projection / lengthSquared, 0, 1);
        return SKPoint.Distance(point, new SKPoint(a.X + dx * fraction, a.Y + dy * fraction));
    }
}
