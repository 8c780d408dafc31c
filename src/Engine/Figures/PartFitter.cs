namespace LanternStreet.Engine.Figures;

/// <summary>A shape that is fitted to one person and one turn, ready to draw.</summary>
readonly record struct FittedShape(SKPath Path, FigurePalette.Swatch Swatch, float Alpha, float StrokeWidth);

/// <summary>Fits parts to one person by warping and colouring their shapes. Results are cached for each turn.</summary>
sealed class PartFitter(FigurePalette tints)
{
    const int NoWarp = int.MinValue;

    readonly Dictionary<(FigurePart Part, string Layer, int WarpKey), FittedShape[]> fitted = [];
    readonly Dictionary<(FigurePart Caster, FigurePart Face, int WarpKey), FittedShape[]> shadows = [];

    /// <summary>The shapes of a layer, not warped.</summary>
    public FittedShape[] Fit(FigurePart part, string layer) =>
        fitted.TryGetValue((part, layer, NoWarp), out var shapes)
            ? shapes
            : fitted[(part, layer, NoWarp)] = [.. part[layer].Select(shape => WithColour(shape, shape.Path))];

    /// <summary>The shapes of a layer, warped. <paramref name="warpKey"/> identifies the warp in the cache.</summary>
    public FittedShape[] Fit(FigurePart part, string layer, int warpKey, Func<SKPoint, SKPoint> warp) =>
        fitted.TryGetValue((part, layer, warpKey), out var shapes)
            ? shapes
            : fitted[(part, layer, warpKey)] = Warp(part[layer], warp);

    /// <summary>The shadow that hair or a hat casts on a face.</summary>
    public FittedShape[] Shadow(FigurePart caster, string layer, FigurePart face, int warpKey, PartWarp warp)
    {
        if (shadows.TryGetValue((caster, face, warpKey), out var shapes)) return shapes;
        if (caster[layer].Length == 0 || face["main"].Length == 0) return shadows[(caster, face, warpKey)] = [];

        using var edge = PartWarp.Apply(caster[layer][0].Path, warp.Hair);
        edge.Transform(SKMatrix.CreateTranslation(2, 8));
        using var skin = PartWarp.Apply(face["main"][0].Path, warp.Face);
        var shadow = edge.Op(skin, SKPathOp.Intersect);
        return shadows[(caster, face, warpKey)] = shadow == null ? [] : [new(shadow, tints["skin-d"], .59f, 0)];
    }

    FittedShape[] Warp(PartShape[] shapes, Func<SKPoint, SKPoint> warp) =>
        [.. shapes.Select(shape => WithColour(shape, PartWarp.Apply(shape.Path, warp)))];

    FittedShape WithColour(PartShape shape, SKPath path) => new(path, tints[shape.ColourName], shape.Alpha, shape.StrokeWidth);
}
