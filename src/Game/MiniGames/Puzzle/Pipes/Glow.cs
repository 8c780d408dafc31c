namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>
/// How the colours shine. Each of the three also has a sign of its own, and a mixed colour bears the signs it is made of:
/// whoever can't tell the colours apart reads those.
/// </summary>
static class Glow
{
    /// <summary>How large each sign is when they stand alone, in pairs or in threes, and where.</summary>
    static readonly (float Size, SKPoint[] Places)[] Groups =
    [
        (1, [new(0, 0)]),
        (.68f, [new(-.42f, 0), new(.42f, 0)]),
        (.6f, [new(0, -.36f), new(-.4f, .34f), new(.4f, .34f)]),
    ];

    public static SKColor Of(PipeColor color) => color switch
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

    public static IReadOnlyList<PipeColor> Parts(PipeColor color) =>
        [.. new[] { PipeColor.A, PipeColor.B, PipeColor.C }.Where(part => color.HasFlag(part))];

    /// <summary>The sign of a colour around a point: a triangle, a ring, a square, or those that it is mixed from.</summary>
    public static void Sign(SKCanvas canvas, PipeColor color, float x, float y, float size, SKColor ink)
    {
        var parts = Parts(color);
        if (parts.Count == 0) return;
        var (share, places) = Groups[parts.Count - 1];
        foreach (var (part, place) in parts.Zip(places))
            Draw(canvas, part, x + place.X * size, y + place.Y * size, size * share, ink);
    }

    static void Draw(SKCanvas canvas, PipeColor part, float x, float y, float size, SKColor ink)
    {
        var r = size / 2;
        switch (part)
        {
            case PipeColor.A:
                canvas.Polygon(ink, x, y - r, x + r * 1.05f, y + r * .8f, x - r * 1.05f, y + r * .8f);
                break;
            case PipeColor.B:
                canvas.Frame(x - r * .72f, y - r * .72f, r * 1.44f, r * 1.44f, ink, r * .72f, r * .5f);
                break;
            default:
                canvas.Box(x - r * .82f, y - r * .82f, r * 1.64f, r * 1.64f, ink, r * .2f);
                break;
        }
    }
}
