namespace LanternStreet.Engine.Figures;

/// <summary>
/// Moves the points of a front drawing so that it fits one body and any turn of head and chest. So one drawing of a jacket fits
/// every body, and no side views are needed.
/// </summary>
sealed class PartWarp(BodyMeasures body, float build)
{
    const float HeadRadius = 70;
    const float ChestRadius = 64;
    const float ChestHeight = 150;

    /// <summary>The distances below the neck at which <see cref="BodyMeasures.Profile"/> gives the width.</summary>
    static readonly float[] ProfileHeights = [-6, 14, 50, 98, 150];

    /// <summary>-1 faces left, 0 the viewer, 1 right.</summary>
    public float Turn { get; set; }

    /// <summary>While true, clothes below the hips are compressed, so that a long apron ends above the seat.</summary>
    public bool IsSitting { get; set; }

    /// <summary>Warps the outline of the face and the marks on it.</summary>
    public SKPoint Face(SKPoint point) => new(TurnedHeadX(point.X) + Turn * 5 * Math.Clamp((point.Y - 5) / 60, 0, 1), point.Y);

    /// <summary>Warps glasses, which are a little in front of the face.</summary>
    public SKPoint Glasses(SKPoint point) => new(TurnedHeadX(point.X, 20) + Turn, point.Y);

    /// <summary>Warps hair and hats. Long strands follow the back of the head.</summary>
    public SKPoint Hair(SKPoint point)
    {
        var strandShift = Turn * 8 * (1 - Bulge(point.X, HeadRadius)) * Math.Clamp(point.Y / 50, 0, 1);
        return new(TurnedHeadX(point.X, 14) - strandShift, point.Y);
    }

    public SKPoint BackOfHead(SKPoint point) => new(point.X - Turn * 9, point.Y);

    public SKPoint Chest(SKPoint point)
    {
        var x = point.X * WidthAt(point.Y);
        var y = IsSitting && point.Y > ChestHeight ? ChestHeight + (point.Y - ChestHeight) * .2f : point.Y;
        return new(TurnedChestX(x), y * body.TorsoLength / ChestHeight);
    }

    /// <summary>The x of a point on the turned chest, which is narrower than from the front.</summary>
    public float TurnedChestX(float x) => x * (1 - .16f * MathF.Abs(Turn)) + Turn * 12 * Bulge(x, ChestRadius);

    /// <summary>The x of a point on the turned head. Points near the middle move furthest.</summary>
    public float TurnedHeadX(float x, float depth = 17) => x + Turn * depth * Bulge(x, HeadRadius);

    /// <summary>The width of this body at a distance below the neck, as a factor of the width of the drawings.</summary>
    public float WidthAt(float y)
    {
        var i = 0;
        while (i < ProfileHeights.Length - 2 && y >= ProfileHeights[i + 1]) i++;
        var progress = Math.Clamp((y - ProfileHeights[i]) / (ProfileHeights[i + 1] - ProfileHeights[i]), 0, 1);
        var change = body.Profile[i + 1] - body.Profile[i];
        var width = body.Profile[i] + change * progress * progress * (3 - 2 * progress);
        var effectOfBuild = Math.Clamp(y / 90, .25f, 1.1f);
        return width * (1 + (build - 1) * effectOfBuild);
    }

    /// <summary>Returns a copy of the path with every point moved.</summary>
    public static SKPath Apply(SKPath path, Func<SKPoint, SKPoint> move)
    {
        using var builder = new SKPathBuilder();
        using var iterator = path.CreateRawIterator();
        Span<SKPoint> point = stackalloc SKPoint[4];
        while (true)
        {
            switch (iterator.Next(point))
            {
                case SKPathVerb.Move: builder.MoveTo(move(point[0])); break;
                case SKPathVerb.Line: builder.LineTo(move(point[1])); break;
                case SKPathVerb.Quad: builder.QuadTo(move(point[1]), move(point[2])); break;
                case SKPathVerb.Conic: builder.ConicTo(move(point[1]), move(point[2]), iterator.ConicWeight()); break;
                case SKPathVerb.Cubic: builder.CubicTo(move(point[1]), move(point[2]), move(point[3])); break;
                case SKPathVerb.Close: builder.Close(); break;
                default:
                    var result = builder.Detach();
                    result.FillType = path.FillType;
                    return result;
            }
        }
    }

    // 1 in the middle of a round shape, falling to 0 at its edge.
    static float Bulge(float x, float radius) => Math.Max(0, 1 - x * x / (radius * radius));
}
