namespace LanternStreet.Game.MiniGames.Puzzle.Polygon;

/// <summary>Draws pieces of coloured glass.</summary>
static class GlassStyle
{
    /// <summary>The number of textures. All pieces of a level share one.</summary>
    public const int TextureCount = 4;

    const float LeadWidth = 7;
    const float Spacing = 46;

    public static readonly SKColor LeadColor = Colors.Rgb(0x2b2145);

    static readonly SKColor LightColor = SKColors.White.Fade(.16f);

    /// <summary>The colours of the pieces.</summary>
    public static readonly IReadOnlyList<SKColor> texColors =
    [
        Colors.Rgb(0x2f86e8), Colors.Rgb(0x7a5cf5), Colors.Rgb(0x35d690), Colors.Rgb(0xfd8632), Colors.Rgb(0xb255f2),
        Colors.Rgb(0xf0d232), Colors.Rgb(0xa6dc3c), Colors.Rgb(0x34b9fe), Colors.Rgb(0xf062d8), Colors.Rgb(0x34e0d2),
        Colors.Rgb(0xf04a72),
    ];

    /// <param name="outline">The outline of the piece.</param>
    /// <param name="picturePosition">
    /// Where the piece lies in the solved picture. The texture runs on from piece to piece there.
    /// </param>
    /// <param name="brightness">0 for glass in the dark, 1 for glass with a light behind it.</param>
    public static void Draw(
        SKCanvas canvas, SKPath outline, SKPoint picturePosition, SKColor color, int texture, float brightness)
    {
        var bounds = outline.Bounds;
        canvas.Save();
        canvas.ClipPath(outline, antialias: true);
        canvas.GradientBox(bounds.Left, bounds.Top, bounds.Width, bounds.Height,
            color.Lighten(.22f + .4f * brightness), Colors.Mix(color, color.Darken(.22f), 1 - brightness));
        canvas.Translate(-picturePosition.X, -picturePosition.Y);
        DrawTexture(canvas, SKRect.Create(picturePosition, bounds.Size), texture);
        canvas.Translate(picturePosition.X, picturePosition.Y);
        canvas.DrawPath(outline, Ink.Stroke(SKColors.White.Fade(.5f), LeadWidth + 5));
        canvas.Restore();
        canvas.DrawPath(outline, Ink.Stroke(LeadColor, LeadWidth));
    }

    static void DrawTexture(SKCanvas canvas, SKRect area, int texture)
    {
        switch (texture)
        {
            case 0:
                DrawStreaks(canvas, area);
                break;
            case 1:
                foreach (var y in Steps(area.Top, area.Bottom)) DrawWave(canvas, area.Left, area.Right, y);
                break;
            case 2:
                foreach (var x in Steps(area.Left, area.Right))
                    foreach (var y in Steps(area.Top, area.Bottom)) DrawBubble(canvas, x, y);
                break;
            default:
                foreach (var x in Steps(area.Left, area.Right).Where(x => x / Spacing % 2 == 0))
                    canvas.Box(x, area.Top, Spacing * .8f, area.Height, LightColor);
                break;
        }
    }

    /// <summary>Multiples of the spacing that cover a range.</summary>
    static IEnumerable<float> Steps(float from, float to)
    {
        for (var position = MathF.Floor(from / Spacing) * Spacing; position <= to + Spacing; position += Spacing) yield return position;
    }

    static void DrawStreaks(SKCanvas canvas, SKRect area)
    {
        // Each streak is named by the point at which it leaves the top of the picture.
        foreach (var x in Steps(area.Left + area.Top, area.Right + area.Bottom))
            canvas.Line(x - area.Top, area.Top, x - area.Bottom, area.Bottom, LightColor, x / Spacing % 3 == 0 ? 16 : 6);
    }

    static void DrawBubble(SKCanvas canvas, float x, float y)
    {
        var isOddRow = y / Spacing % 2 != 0;
        var size = 5 + MathF.Abs(x * 7 + y * 5) / Spacing % 4 * 2.5f;
        canvas.Dot(isOddRow ? x + Spacing / 2 : x, y, size, LightColor);
    }

    static void DrawWave(SKCanvas canvas, float left, float right, float y)
    {
        const float Step = 12;
        using var builder = new SKPathBuilder();
        var start = MathF.Floor(left / Step) * Step;
        builder.MoveTo(start, HeightAt(start));
        for (var x = start + Step; x < right + Step; x += Step) builder.LineTo(x, HeightAt(x));
        using var path = builder.Detach();
        canvas.DrawPath(path, Ink.Stroke(LightColor, 9));

        float HeightAt(float x) => y + MathF.Sin(x / 26) * 9;
    }
}
