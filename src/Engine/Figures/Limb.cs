namespace LanternStreet.Engine.Figures;

/// <summary>
/// An arm or a leg: a tube with a rounded bend at its joint. Skin, sleeves, trousers and socks are sections of this tube, so
/// every garment fits every pose. Positions along it run from 0 at the body to 1 at the wrist or ankle.
/// </summary>
readonly record struct Limb(SKPoint Top, SKPoint Joint, SKPoint End, float TopHalfWidth, float JointHalfWidth, float EndHalfWidth)
{
    const int Steps = 9;

    /// <summary>The side that lies in shadow: light comes from the upper left.</summary>
    public int ShadedSide
    {
        get
        {
            var middle = CenterAt(.5f);
            var edge = Edge(.5f, 1);
            return (edge.X - middle.X) * .9f + (edge.Y - middle.Y) * .4f > 0 ? 1 : -1;
        }
    }

    /// <summary>The angle of the lower half on the canvas, 0 hanging down.</summary>
    public float EndAngle => -MathF.Atan2(End.X - Joint.X, End.Y - Joint.Y) * 180 / MathF.PI;

    /// <summary>A point on the edge of the tube. <paramref name="extraWidth"/> is added to its half width.</summary>
    public SKPoint Edge(float position, float side, float extraWidth = 0)
    {
        var middle = CenterAt(position);
        var direction = CenterAt(position + .02f) - CenterAt(position - .02f);
        var length = MathF.Sqrt(direction.X * direction.X + direction.Y * direction.Y);
        var offset = (HalfWidthAt(position) + extraWidth) * side / (length + 1e-4f);
        return new(middle.X - direction.Y * offset, middle.Y + direction.X * offset);
    }

    /// <summary>The outline of a section of the tube.</summary>
    public SKPath Outline(float from, float to, float extraWidth, float flare, bool roundEnd)
    {
        Span<SKPoint> left = stackalloc SKPoint[Steps + 1];
        Span<SKPoint> right = stackalloc SKPoint[Steps + 1];
        for (var i = 0; i <= Steps; i++)
        {
            var progress = (float)i / Steps;
            var position = from + (to - from) * progress;
            left[i] = Edge(position, 1, extraWidth + flare * progress);
            right[i] = Edge(position, -1, extraWidth + flare * progress);
        }

        using var path = new SKPathBuilder();
        path.MoveTo(left[0]);
        AddSmoothLine(path, left);
        AddCap(path, left[^1], right[^1], roundEnd ? 1.3f : .22f);
        right.Reverse();
        AddSmoothLine(path, right);
        if (from <= 0) AddCap(path, right[^1], left[0], 1.12f);
        path.Close();
        return path.Detach();
    }

    /// <summary>The shaded strip along a section. It starts as a point, so that shoulders and hips stay smooth.</summary>
    public SKPath Shadow(float from, float to, float extraWidth, float flare)
    {
        Span<SKPoint> outer = stackalloc SKPoint[Steps + 1];
        Span<SKPoint> inner = stackalloc SKPoint[Steps + 1];
        var side = ShadedSide;
        for (var i = 0; i <= Steps; i++)
        {
            var progress = (float)i / Steps;
            var position = from + (to - from) * progress;
            var depth = 1 - .72f * MathF.Min(1, progress * 3.2f);
            outer[i] = Edge(position, side, extraWidth + flare * progress);
            inner[i] = Edge(position, side * depth, extraWidth + flare * progress);
        }

        using var path = new SKPathBuilder();
        path.MoveTo(outer[0]);
        AddSmoothLine(path, outer);
        inner.Reverse();
        path.LineTo(inner[0]);
        AddSmoothLine(path, inner);
        path.Close();
        return path.Detach();
    }

    /// <summary>A point on the middle line of the tube.</summary>
    public SKPoint CenterAt(float position)
    {
        if (position < .3f) return Lerp(Top, Joint, position * 2);
        if (position > .7f) return Lerp(Joint, End, position * 2 - 1);

        var progress = (position - .3f) / .4f;
        var bendStart = Lerp(Top, Joint, .6f);
        var bendEnd = Lerp(Joint, End, .4f);
        return Lerp(Lerp(bendStart, Joint, progress), Lerp(Joint, bendEnd, progress), progress);
    }

    float HalfWidthAt(float position) => position < .5f
        ? TopHalfWidth + (JointHalfWidth - TopHalfWidth) * position * 2
        : JointHalfWidth + (EndHalfWidth - JointHalfWidth) * (position * 2 - 1);

    // Curves from midpoint to midpoint, with the given points as control points.
    static void AddSmoothLine(SKPathBuilder path, ReadOnlySpan<SKPoint> points)
    {
        for (var i = 1; i < points.Length - 1; i++) path.QuadTo(points[i], Lerp(points[i], points[i + 1], .5f));
        path.LineTo(points[^1]);
    }

    static void AddCap(SKPathBuilder path, SKPoint from, SKPoint to, float bulge)
    {
        var dx = -(to.Y - from.Y) / 2 * bulge;
        var dy = (to.X - from.X) / 2 * bulge;
        path.CubicTo(new(from.X + dx, from.Y + dy), new(to.X + dx, to.Y + dy), to);
    }

    static SKPoint Lerp(SKPoint a, SKPoint b, float progress) => new(a.X + (b.X - a.X) * progress, a.Y + (b.Y - a.Y) * progress);
}
