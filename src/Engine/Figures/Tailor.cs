namespace LanternStreet.Engine.Figures;

/// <summary>A shape that fits one person in one turn, ready to draw.</summary>
readonly record struct FigurePiece(SKPath Path, Tints.Swatch Swatch, float Alpha, float Stroke);

/// <summary>Cuts parts to the person who wears them. What is cut for one turn of the body is kept.</summary>
sealed class Tailor(Tints tints)
{
    const int Flat = int.MinValue;

    readonly Dictionary<(FigurePart Part, string Layer, int Fit), FigurePiece[]> cut = [];
    readonly Dictionary<(FigurePart Over, FigurePart Face, int Fit), FigurePiece[]> shadows = [];

    /// <summary>A layer of a part as it was drawn.</summary>
    public FigurePiece[] Cut(FigurePart part, string layer) =>
        cut.TryGetValue((part, layer, Flat), out var pieces)
            ? pieces
            : cut[(part, layer, Flat)] = [.. part[layer].Select(shape => Sew(shape, shape.Path))];

    /// <summary>A layer of a part, bent. `fit` is the number of the turn for which `bend` bends.</summary>
    public FigurePiece[] Cut(FigurePart part, string layer, int fit, Func<SKPoint, SKPoint> bend) =>
        cut.TryGetValue((part, layer, fit), out var pieces)
            ? pieces
            : cut[(part, layer, fit)] = [.. part[layer].Select(shape => Sew(shape, Bend.Path(shape.Path, bend)))];

    /// <summary>The shadow that the lower edge of hair or of a hat throws on a face.</summary>
    public FigurePiece[] Shadow(FigurePart over, string layer, FigurePart face, int fit, Bend bend)
    {
        if (shadows.TryGetValue((over, face, fit), out var pieces)) return pieces;
        if (over[layer].Length == 0 || face["main"].Length == 0) return shadows[(over, face, fit)] = [];

        using var edge = Bend.Path(over[layer][0].Path, bend.Hair);
        edge.Transform(SKMatrix.CreateTranslation(2, 8));
        using var skin = Bend.Path(face["main"][0].Path, bend.Face);
        var shadow = edge.Op(skin, SKPathOp.Intersect);
        return shadows[(over, face, fit)] = shadow == null ? [] : [new(shadow, tints["skin-d"], .59f, 0)];
    }

    FigurePiece Sew(Shape shape, SKPath path) => new(path, tints[shape.Tint], shape.Alpha, shape.Stroke);
}
