using SkiaSharp;

namespace LanternStreet.Engine.Figures;

/// <summary>A shape that fits one person in one turn, ready to draw.</summary>
readonly record struct Piece(SKPath Path, Palette.Swatch Swatch, float Alpha, float Stroke);

/// <summary>Cuts parts to the person who wears them. What is cut for one turn of the body is kept.</summary>
sealed class Tailor(Palette palette)
{
    const int Flat = int.MinValue;

    readonly Dictionary<(Part Part, string Group, int Fit), Piece[]> cut = [];
    readonly Dictionary<(Part Over, Part Face, int Fit), Piece[]> shadows = [];

    /// <summary>A group of a part as it was drawn.</summary>
    public Piece[] Cut(Part part, string group) =>
        cut.TryGetValue((part, group, Flat), out var pieces)
            ? pieces
            : cut[(part, group, Flat)] = [.. part[group].Select(shape => Sew(shape, shape.Path))];

    /// <summary>A group of a part, bent. `fit` is the number of the turn for which `bend` bends.</summary>
    public Piece[] Cut(Part part, string group, int fit, Func<SKPoint, SKPoint> bend) =>
        cut.TryGetValue((part, group, fit), out var pieces)
            ? pieces
            : cut[(part, group, fit)] = [.. part[group].Select(shape => Sew(shape, Bend.Path(shape.Path, bend)))];

    /// <summary>The shadow that the lower edge of hair or of a hat throws on a face.</summary>
    public Piece[] Shadow(Part over, string group, Part face, int fit, Bend bend)
    {
        if (shadows.TryGetValue((over, face, fit), out var pieces)) return pieces;
        if (over[group].Length == 0 || face["main"].Length == 0) return shadows[(over, face, fit)] = [];

        using var edge = Bend.Path(over[group][0].Path, bend.Hair);
        edge.Transform(SKMatrix.CreateTranslation(2, 8));
        using var skin = Bend.Path(face["main"][0].Path, bend.Face);
        return shadows[(over, face, fit)] = edge.Op(skin, SKPathOp.Intersect) is { } shadow ? [new(shadow, palette["skin-d"], .59f, 0)] : [];
    }

    Piece Sew(Shape shape, SKPath path) => new(path, palette[shape.Tint], shape.Alpha, shape.Stroke);
}
