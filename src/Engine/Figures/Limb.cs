namespace LanternStreet.Engine.Figures;

/// <summary>
/// An arm or a leg: a tube that bends softly around its joint. Skin, sleeves, trousers and stockings are all pieces of
/// this tube, so that every garment fits every pose. Places along it go from 0 at the body to 1 at the wrist or ankle.
/// </summary>
readonly record struct Limb(SKPoint Top, SKPoint Joint, SKPoint End, float TopWidth, float JointWidth, float EndWidth)
{
    const int Steps = 9;

    /// <summary>The side that lies in shadow: light comes from the upper left.</summary>
    public int DarkSide
    {
        get
        {
            SKPoint middle = At(.5f), edge = Edge(.5f, 1);
            return (edge.X - middle.X) * .9f + (edge.Y - middle.Y) * .4f > 0 ? 1 : -1;
        }
    }

    /// <summary>The angle of the lower half on the canvas, 0 hanging down.</summary>
    public float EndAngle => -MathF.Atan2(End.X - Joint.X, End.Y - Joint.Y) * 180 / MathF.PI;

    /// <summary>A point on the edge of the tube; `wider` adds to its width.</summary>
    public SKPoint Edge(float place, float side, float wider = 0)
    {
        SKPoint before = At(place - .02f), after = At(place + .02f), middle = At(place);
        float dx = after.X - before.X, dy = after.Y - before.Y;
        var offset = (Width(place) + wider) * side / (MathF.Sqrt(dx * dx + dy * dy) + 1e-4f);
        return new(middle.X - dy * offset, middle.Y + dx * offset);
    }

    /// <summary>A piece of the tube.</summary>
    public SKPath Tube(float from, float to, float wider, float flare, bool roundEnd)
    {
        Span<SKPoint> left = stackalloc SKPoint[Steps + 1], right = stackalloc SKPoint[Steps + 1];
        for (var i = 0; i <= Steps; i++)
        {
            var part = (float)i / Steps;
            var place = from + (to - from) * part;
            left[i] = Edge(place, 1, wider + flare * part);
            right[i] = Edge(place, -1, wider + flare * part);
        }

        using var path = new SKPathBuilder();
        path.MoveTo(left[0]);
        Run(path, left);
        Cap(path, left[^1], right[^1], roundEnd ? 1.3f : .22f);
        right.Reverse();
        Run(path, right);
        if (from <= 0) Cap(path, right[^1], left[0], 1.12f);
        path.Close();
        return path.Detach();
    }

    /// <summary>The strip of a piece that lies in shadow. It starts as a point, so that shoulders and hips stay smooth.</summary>
    public SKPath Shadow(float from, float to, float wider, float flare)
    {
        Span<SKPoint> outer = stackalloc SKPoint[Steps + 1], inner = stackalloc SKPoint[Steps + 1];
        var side = DarkSide;
        for (var i = 0; i <= Steps; i++)
        {
            var part = (float)i / Steps;
            var place = from + (to - from) * part;
            var depth = 1 - .72f * MathF.Min(1, part * 3.2f);
            outer[i] = Edge(place, side, wider + flare * part);
            inner[i] = Edge(place, side * depth, wider + flare * part);
        }

        using var path = new SKPathBuilder();
        path.MoveTo(outer[0]);
        Run(path, outer);
        inner.Reverse();
        path.LineTo(inner[0]);
        Run(path, inner);
        path.Close();
        return path.Detach();
    }

    SKPoint At(float place)
    {
        if (place < .3f) return Mix(Top, Joint, place * 2);
        if (place > .7f) return Mix(Joint, End, place * 2 - 1);

        var part = (place - .3f) / .4f;
        return Mix(Mix(Mix(Top, Joint, .6f), Joint, part), Mix(Joint, Mix(Joint, End, .4f), part), part);
    }

    float Width(float place) => place < .5f
        ? TopWidth + (JointWidth - TopWidth) * place * 2
        : JointWidth + (EndWidth - JointWidth) * (place * 2 - 1);

    // Halfway points with the corners as handles give a smooth line through any number of points.
    static void Run(SKPathBuilder path, ReadOnlySpan<SKPoint> points)
    {
        for (var i = 1; i < points.Length - 1; i++) path.QuadTo(points[i], Mix(points[i], points[i + 1], .5f));
        path.LineTo(points[^1]);
    }

    static void Cap(SKPathBuilder path, SKPoint from, SKPoint to, float round)
    {
        float dx = -(to.Y - from.Y) / 2 * round, dy = (to.X - from.X) / 2 * round;
        path.CubicTo(new(from.X + dx, from.Y + dy), new(to.X + dx, to.Y + dy), to);
    }

    static SKPoint Mix(SKPoint a, SKPoint b, float part) => new(a.X + (b.X - a.X) * part, a.Y + (b.Y - a.Y) * part);
}
