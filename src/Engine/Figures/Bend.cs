namespace LanternStreet.Engine.Figures;

/// <summary>
/// Bends the flat front drawings to one body and to any turn of head and chest, point by point. This is how one drawing of
/// a jacket serves everybody, and why nobody has to be drawn from the side.
/// </summary>
sealed class Bend(Body body, float build)
{
    const float HeadRadius = 70;
    const float ChestRadius = 64;
    const float ChestHeight = 150;
    static readonly float[] profileAt = [-6, 14, 50, 98, 150];

    /// <summary>-1 to the left, 0 to us, 1 to the right.</summary>
    public float Turn { get; set; }

    /// <summary>Somebody who sits has no room for a long apron: what hangs below the hips is pushed together.</summary>
    public bool Sits { get; set; }

    /// <summary>Skin and marks of the face.</summary>
    public SKPoint Face(SKPoint p) => new(OnHead(p.X) + Turn * 5 * Math.Clamp((p.Y - 5) / 60, 0, 1), p.Y);

    /// <summary>Glasses stand a little in front of the face.</summary>
    public SKPoint Glasses(SKPoint p) => new(OnHead(p.X, 20) + Turn, p.Y);

    /// <summary>Hair and hats. Long strands go with the back of the head.</summary>
    public SKPoint Hair(SKPoint p) =>
        new(OnHead(p.X, 14) - Turn * 8 * (1 - Round(p.X, HeadRadius)) * Math.Clamp(p.Y / 50, 0, 1), p.Y);

    public SKPoint BackOfHead(SKPoint p) => new(p.X - Turn * 9, p.Y);

    public SKPoint Chest(SKPoint p)
    {
        var x = p.X * Width(p.Y);
        var y = Sits && p.Y > ChestHeight ? ChestHeight + (p.Y - ChestHeight) * .2f : p.Y;
        return new(x * (1 - .16f * MathF.Abs(Turn)) + Turn * 12 * Round(x, ChestRadius), y * body.Torso / ChestHeight);
    }

    /// <summary>Where something on the head goes when it turns: the nearer to the middle, the further.</summary>
    public float OnHead(float x, float depth = 17) => x + Turn * depth * Round(x, HeadRadius);

    /// <summary>How wide this body is at a height below the neck, 1 being the width of the drawings.</summary>
    public float Width(float y)
    {
        var i = 0;
        while (i < profileAt.Length - 2 && y >= profileAt[i + 1]) i++;
        var part = Math.Clamp((y - profileAt[i]) / (profileAt[i + 1] - profileAt[i]), 0, 1);
        var lean = body.Profile[i] + (body.Profile[i + 1] - body.Profile[i]) * part * part * (3 - 2 * part);
        return lean * (1 + (build - 1) * Math.Clamp(y / 90, .25f, 1.1f));
    }

    /// <summary>An outline with every one of its points moved.</summary>
    public static SKPath Path(SKPath path, Func<SKPoint, SKPoint> move)
    {
        using var bent = new SKPathBuilder();
        using var iterator = path.CreateRawIterator();
        Span<SKPoint> p = stackalloc SKPoint[4];
        while (true)
        {
            switch (iterator.Next(p))
            {
                case SKPathVerb.Move: bent.MoveTo(move(p[0])); break;
                case SKPathVerb.Line: bent.LineTo(move(p[1])); break;
                case SKPathVerb.Quad: bent.QuadTo(move(p[1]), move(p[2])); break;
                case SKPathVerb.Conic: bent.ConicTo(move(p[1]), move(p[2]), iterator.ConicWeight()); break;
                case SKPathVerb.Cubic: bent.CubicTo(move(p[1]), move(p[2]), move(p[3])); break;
                case SKPathVerb.Close: bent.Close(); break;
                default:
                    var result = bent.Detach();
                    result.FillType = path.FillType;
                    return result;
            }
        }
    }

    static float Round(float x, float radius) => Math.Max(0, 1 - x * x / (radius * radius));
}
