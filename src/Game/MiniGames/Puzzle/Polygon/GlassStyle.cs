namespace LanternStreet.Game.MiniGames.Puzzle.Polygon;

/// <summary>Draws pieces of coloured glass.</summary>
static class GlassStyle
{
    /// <summary>The number of textures. All pieces of a level share one.</summary>
    public const int TextureCount = 4;

    const float LeadWidth = 7;
    const float StreakSpacing = 46;

    public static readonly SKColor LeadColor = Colors.Rgb(0x2b2145);

    /// <summary>The colours of the pieces.</summary>
    public static readonly IReadOnlyList<SKColor> texColors =
    [
        Colors.Rgb(0x2f86e8), Colors.Rgb(0x7a5cf5), Colors.Rgb(0x35d690), Colors.Rgb(0xfd8632), Colors.Rgb(0xb255f2), Colors.Rgb(0xf0d232),
        Colors.Rgb(0xa6dc3c), Colors.Rgb(0x34b9fe), Colors.Rgb(0xf062d8), Colors.Rgb(0x34e0d2), Colors.Rgb(0xf04a72),
    ];

    /// <param name="outline">The outline of the piece.</param>
    /// <param name="picturePosition">
    /// Where the piece lies in the solved picture. The texture runs on from piece to piece there.
    /// </param>
    /// <param name="brightness">0 for glass in the dark, 1 for glass with a light behind it.</param>
    public static void Draw(SKCanvas canvas, SKPath outline, SKPoint picturePosition, SKColor color, int texture, float brightness)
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
        var light = SKColors.White.Fade(.16f);
        var first = MathF.Floor((area.Left - area.Height) / StreakSpacing) * StreakSpacing;
        switch (texture)
        {
            case 0: // slanting streaks
                for (var x = first; x < area.Right + area.Height; x += StreakSpacing)
                {
                    var width = x / StreakSpacing % 3 == 0 ? 16 : 6;
                    canvas.Line(x + area.Bottom, area.Top - area.Top, x - area.Height, area.Bottom + area.Height, light, width);
                }
                break;
            case 1: // waves
                for (var y = MathF.Floor(area.Top / StreakSpacing) * StreakSpacing; y < area.Bottom + StreakSpacing; y += StreakSpacing)
                    DrawWave(canvas, area.Left, area.Right, y, light);
                break;
            case 2: // bubbles
                for (var column = (int)(area.Left / StreakSpacing) - 1; column * StreakSpacing < area.Right + StreakSpacing; column++)
                    for (var row = (int)(area.Top / StreakSpacing) - 1; row * StreakSpacing < area.Bottom + StreakSpacing; row++)
                        canvas.Dot((column + row % 2 * .5f) * StreakSpacing, row * StreakSpacing, 5 + (column * 7 + row * 5) % 4 * 2.5f, light);
                break;
            default: // broad panes
                for (var x = MathF.Floor(area.Left / StreakSpacing) * StreakSpacing; x < area.Right; x += 2 * StreakSpacing)
                    canvas.Box(x, area.Top, StreakSpacing * .8f, area.Height, light);
                break;
        }
    }

    static void DrawWave(SKCanvas canvas, float left, float right, float y, SKColor color)
    {
        const float Step = 12;
        using var builder = new SKPathBuilder();
        var start = MathF.Floor(left / Step) * Step;
        builder.MoveTo(start, HeightAt(start));
        for (var x = start + Step; x < right + Step; x += Step) builder.LineTo(x, HeightAt(x));
        using var path = builder.Detach();
        canvas.DrawPath(path, Ink.Stroke(color, 9));

        float HeightAt(float x) => y + MathF.Sin(x / 26) * 9;
    }
}
