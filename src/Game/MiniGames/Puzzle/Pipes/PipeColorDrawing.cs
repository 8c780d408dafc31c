namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>
/// The screen colours and the symbols of <see cref="PipeColor"/>. The symbols are for colour-blind players: each primary colour
/// has one, and a mix shows those of its primaries.
/// </summary>
static class PipeColorDrawing
{
    static readonly PipeColor[] PrimaryColors = [PipeColor.A, PipeColor.B, PipeColor.C];

    /// <summary>The arrangement of one, two and three symbols, in fractions of the total size.</summary>
    static readonly (float Scale, SKPoint[] Offsets)[] SymbolLayouts =
    [
        (1, [new(0, 0)]),
        (.68f, [new(-.42f, 0), new(.42f, 0)]),
        (.6f, [new(0, -.36f), new(-.4f, .34f), new(.4f, .34f)]),
    ];

    public static SKColor ToSKColor(this PipeColor color) => color switch
    {
        PipeColor.A => Colors.Rgb(0xff6256),
        PipeColor.B => Colors.Rgb(0xffc93c),
        PipeColor.C => Colors.Rgb(0x4aa8ff),
        PipeColor.AB => Colors.Rgb(0xff953a),
        PipeColor.AC => Colors.Rgb(0xbd7bff),
        PipeColor.BC => Colors.Rgb(0x4fd08c),
        PipeColor.ABC => Colors.Rgb(0xfff0d8),
        _ => Colors.Rgb(0x4a4386),
    };

    /// <summary>The primary colours that a colour is mixed from.</summary>
    public static IReadOnlyList<PipeColor> Primaries(this PipeColor color) =>
        [.. PrimaryColors.Where(primary => color.HasFlag(primary))];

    /// <summary>Draws the symbols of a colour centred on a point: a triangle for A, a ring for B, a square for C.</summary>
    public static void DrawSymbol(SKCanvas canvas, PipeColor color, float x, float y, float size, SKColor ink)
    {
        var primaries = color.Primaries();
        if (primaries.Count == 0) return;
        var (scale, offsets) = SymbolLayouts[primaries.Count - 1];
        foreach (var (primary, offset) in primaries.Zip(offsets))
            DrawPrimarySymbol(canvas, primary, x + offset.X * size, y + offset.Y * size, size * scale, ink);
    }

    static void DrawPrimarySymbol(SKCanvas canvas, PipeColor primary, float x, float y, float size, SKColor ink)
    {
        var radius = size / 2;
        switch (primary)
        {
            case PipeColor.A:
                var baseY = y + radius * .8f;
                canvas.Polygon(ink, x, y - radius, x + radius * 1.05f, baseY, x - radius * 1.05f, baseY);
                break;
            case PipeColor.B:
                var ringRadius = radius * .72f;
                canvas.Frame(x - ringRadius, y - ringRadius, 2 * ringRadius, 2 * ringRadius, ink, ringRadius, radius * .5f);
                break;
            default:
                var halfSide = radius * .82f;
                canvas.Box(x - halfSide, y - halfSide, 2 * halfSide, 2 * halfSide, ink, radius * .2f);
                break;
        }
    }
}
