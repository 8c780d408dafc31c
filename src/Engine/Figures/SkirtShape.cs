/*
 * Builds the paths of a skirt from four values: the hip edges and the two ends of the hem. Around
 * takes the hem ends from the legs, and the other methods derive the outline and its details from
 * them, so that all fit together. Coordinates are those of the legs, relative to the hips, with y
 * growing downwards and the waist at -5. Each path method returns a new path.
 */
namespace LanternStreet.Engine.Figures;

/// <summary>
/// The paths of a skirt, or of a coat below the waist. The hem spans the outermost edges of both legs, so that it keeps its
/// shape when the legs cross.
/// </summary>
readonly record struct SkirtShape(float HipLeft, float HipRight, SKPoint HemLeft, SKPoint HemRight)
{
    /// <summary>
    /// The level near which the hem sags between its ends. With both ends at 100 this is 109, and
    /// the curve of Outline, with control points at 111, reaches 108.25 in the middle.
    /// </summary>
    float Bottom => MathF.Max(HemLeft.Y, HemRight.Y) + 9;

    public static SkirtShape Around(Limb left, Limb right, float hipLeft, float hipRight, float length, float flare)
    {
        ReadOnlySpan<SKPoint> edges =
        [
            left.Edge(length, 1, flare), left.Edge(length, -1, flare),
            right.Edge(length, 1, flare), right.Edge(length, -1, flare),
        ];
        // Whole points are kept, not just their x, so a raised leg also lifts its end of the hem.
        // All four edges compete, because a crossed left leg can supply the rightmost one.
        var leftmost = edges[0];
        var rightmost = edges[0];
        foreach (var edge in edges)
        {
            if (edge.X < leftmost.X) leftmost = edge;
            if (edge.X > rightmost.X) rightmost = edge;
        }
        return new(hipLeft, hipRight, leftmost, rightmost);
    }

    public SKPath Outline()
    {
        using var path = new SKPathBuilder();
        path.MoveTo(HipLeft + 5, -5);
        path.CubicTo(new(HipLeft - 3, 6), new(HemLeft.X + 1, HemLeft.Y * .5f), HemLeft);
        path.CubicTo(new(HemLeft.X + 16, Bottom + 2), new(HemRight.X - 16, Bottom + 2), HemRight);
        path.CubicTo(new(HemRight.X - 1, HemRight.Y * .5f), new(HipRight + 3, 6), new(HipRight - 5, -5));
        path.Close();
        return path.Detach();
    }

    /// <summary>
    /// A closed strip along the right side. Its first curve is the right side of Outline in
    /// reverse, with the same control points; change both together or the edges part.
    /// </summary>
    public SKPath Shadow()
    {
        using var path = new SKPathBuilder();
        path.MoveTo(HipRight - 5, -5);
        path.CubicTo(new(HipRight + 3, 6), new(HemRight.X - 1, HemRight.Y * .5f), HemRight);
        path.QuadTo(new(HemRight.X - 8, HemRight.Y + 6), new(HemRight.X - 19, Bottom - 1.5f));
        path.QuadTo(new(HipRight - (HipRight - HipLeft) * .14f, HemRight.Y * .35f), new(HipRight - 16, -5));
        path.Close();
        return path.Detach();
    }

    /// <summary>A fold, from 0 at the left to 1 at the right.</summary>
    public SKPath Fold(float at)
    {
        using var path = new SKPathBuilder();
        // The fold starts at the hem and ends at about a third of the hem's height. Its upper end
        // is drawn inwards: 0 ends at .15 of the hip width, 1 at .85.
        var width = HemRight.X - HemLeft.X;
        path.MoveTo(HemLeft.X + width * at, Bottom - 3);
        path.QuadTo(
            new(HemLeft.X + width * (at * .9f + .05f), HemRight.Y * .6f),
            new(HipLeft + (HipRight - HipLeft) * (at * .7f + .15f), HemRight.Y * .34f));
        return path.Detach();
    }

    /// <summary>
    /// An open line that follows the lower edge of Outline, 6 to 8 higher and 2 further in at each
    /// end, so that it stays on the cloth.
    /// </summary>
    public SKPath Hem()
    {
        using var path = new SKPathBuilder();
        path.MoveTo(HemLeft.X + 2, HemLeft.Y - 6);
        path.CubicTo(new(HemLeft.X + 16, Bottom - 6), new(HemRight.X - 16, Bottom - 6), new(HemRight.X - 2, HemRight.Y - 6));
        return path.Detach();
    }

    /// <summary>The gap in front of an open coat.</summary>
    public SKPath Opening()
    {
        using var path = new SKPathBuilder();
        // The gap widens from a point at the waist to 10 at the bottom. It ends at Bottom + 3
        // because the hem curve of Outline stays above Bottom + 2, so the gap cuts right through
        // the hem.
        var middle = (HemLeft.X + HemRight.X) / 2;
        path.MoveTo((HipLeft + HipRight) / 2, -5);
        path.LineTo(middle - 5, Bottom + 3);
        path.LineTo(middle + 5, Bottom + 3);
        path.Close();
        return path.Detach();
    }
}
