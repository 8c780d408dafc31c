namespace LanternStreet.Engine.Scene;

/// <summary>A line through any number of points, straight or drawn by hand. It can be touched along its way.</summary>
public sealed class Line : Node
{
    const float ThinnestTouch = 24;
    const float ArrowLength = 3.2f;
    const float ArrowWidth = 1.5f;

    readonly List<SKPoint> points;

    public IReadOnlyList<SKPoint> Points => points;
    public SKColor Color { get; set => Set(ref field, value); } = SKColors.White;
    public float Thickness { get; set => Set(ref field, value); } = 6;

    /// <summary>Ends in a point.</summary>
    public bool Arrow { get; set => Set(ref field, value); }

    /// <summary>Goes round its corners.</summary>
    public bool Soft { get; set => Set(ref field, value); }

    public Line(params IEnumerable<SKPoint> points) => this.points = [.. points];

    public void GoTo(SKPoint point)
    {
        points.Add(point);
        Redraw();
    }

    /// <summary>Puts a point elsewhere: the loose end of a line that is being drawn.</summary>
    public void Move(int index, SKPoint point)
    {
        points[index] = point;
        Redraw();
    }

    public override bool Contains(SKPoint point)
    {
        var reach = Math.Max(Thickness, ThinnestTouch) / 2;
        for (var i = 1; i < points.Count; i++)
            if (Distance(point, points[i - 1], points[i]) <= reach) return true;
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
        using var path = Path();
        canvas.DrawPath(path, Ink.Stroke(Color, Thickness));
        if (Arrow) DrawHead(canvas);
    }

    SKPath Path()
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(points[0]);
        for (var i = 1; i < points.Count - 1; i++)
        {
            if (Soft) builder.QuadTo(points[i], Middle(points[i], points[i + 1]));
            else builder.LineTo(points[i]);
        }
        // The line ends inside the arrow's head, so that its point stays sharp.
        builder.LineTo(Arrow ? Before(points[^1], points[^2], Thickness * ArrowLength / 2) : points[^1]);
        return builder.Detach();
    }

    void DrawHead(SKCanvas canvas)
    {
        var tip = points[^1];
        var back = Before(points[^1], points[^2], Thickness * ArrowLength);
        var side = new SKSize((tip.Y - back.Y) / ArrowLength * ArrowWidth, (back.X - tip.X) / ArrowLength * ArrowWidth);
        canvas.Poly(Color, tip.X, tip.Y, back.X + side.Width, back.Y + side.Height, back.X - side.Width, back.Y - side.Height);
    }

    static SKPoint Middle(SKPoint a, SKPoint b) => new((a.X + b.X) / 2, (a.Y + b.Y) / 2);

    static SKPoint Before(SKPoint end, SKPoint from, float length)
    {
        var share = length / Math.Max(length, SKPoint.Distance(end, from));
        return new SKPoint(float.Lerp(end.X, from.X, share), float.Lerp(end.Y, from.Y, share));
    }

    static float Distance(SKPoint point, SKPoint a, SKPoint b)
    {
        var x = b.X - a.X;
        var y = b.Y - a.Y;
        var length = x * x + y * y;
        var at = length == 0 ? 0 : Math.Clamp(((point.X - a.X) * x + (point.Y - a.Y) * y) / length, 0, 1);
        return SKPoint.Distance(point, new SKPoint(a.X + x * at, a.Y + y * at));
    }
}
