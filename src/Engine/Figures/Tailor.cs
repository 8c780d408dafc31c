using SkiaSharp;

namespace LanternStreet.Engine.Figures;

/// <summary>A shape that fits one person in one turn, ready to draw.</summary>
readonly record struct Piece(SKPath Path, Tints.Swatch Swatch, float Alpha, float Stroke);

/// <summary>Cuts parts to the person who wears them. What is cut for one turn of the body is kept.</summary>
sealed class Tailor(Tints tints)
{
    const int Flat = int.MinValue;

    readonly Dictionary<(Part Part, string Layer, int Fit), Piece[]> cut = [];
    readonly Dictionary<(Part Over, Part Face, int Fit), Piece[]> shadows = [];

    /// <summary>A layer of a part as it was drawn.</summary>
    public Piece[] Cut(Part part, string layer) =>
        cut.TryGetValue((part, layer, Flat), out var pieces)
            ? pieces
            : cut[(part, layer, Flat)] = [.. part[layer].Select(shape => Sew(shape, shape.Path))];

    /// <summary>A layer of a part, bent. `fit` is the number of the turn for which `bend` bends.</summary>
    public Piece[] Cut(Part part, string layer, int fit, Func<SKPoint, SKPoint> bend) =>
        cut.TryGetValue((part, layer, fit), out var pieces)
            ? pieces
            : cut[(part, layer, fit)] = [.. part[layer].Select(shape => Sew(shape, Bend.Path(shape.Path, bend)))];

    /// <summary>The shadow that the lower edge of hair or of a hat throws on a face.</summary>
    public Piece[] Shadow(Part over, string layer, Part face, int fit, Bend bend)
    {
        if (shadows.TryGetValue((over, face, fit), out var pieces)) return pieces;
        if (over[layer].Length == 0 || face["main"].Length == 0) return shadows[(over, face, fit)] = [];

        using var edge = Bend.Path(over[layer][0].Path, bend.Hair);
        edge.Transform(SKMatrix.CreateTranslation(2, 8));
        using var skin = Bend.Path(face["main"][0].Path, bend.Face);
        var shadow = edge.Op(skin, SKPathOp.Intersect);
        return shadows[(over, face, fit)] = shadow == null ? [] : [new(shadow, tints["skin-d"], .59f, 0)];
    }

    Piece Sew(Shape shape, SKPath path) => new(path, tints[shape.Tint], shape.Alpha, shape.Stroke);
}
