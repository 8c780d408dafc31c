namespace LanternStreet.Game.MiniGames.Arcade.Bird;

/// <summary>
/// A chimney below, lanterns on a rope above, and between them the way through. Whoever gets past lights the lanterns.
/// </summary>
public sealed class Pipes : Node
{
    public const float Broad = 100;
    const float Lantern = .48f;
    const float LanternTall = 200 * Lantern;
    const float LanternWithTassel = 266 * Lantern;
    const float Soft = 8;
    const float Cap = 26;
    const float Brick = 26;

    static readonly SKColor Clay = Colors.Rgb(0xb5533f);
    static readonly SKColorFilter Unlit = SKColorFilter.CreateColorMatrix(
    [
        .42f, .22f, .1f, 0, .02f,
        .16f, .36f, .1f, 0, .02f,
        .2f, .25f, .34f, 0, .1f,
        0, 0, 0, 1, 0,
    ]);

    /// <summary>Between these two heights there is nothing but air.</summary>
    public (float Top, float Bottom) Way { get; }

    /// <summary>The sparrow got past.</summary>
    public bool Passed { get; set => SetAndRedraw(ref field, value); }

    /// <param name="middle">The height of the way through.</param>
    /// <param name="gap">How high the way is.</param>
    /// <param name="ground">Where the chimney stands.</param>
    public Pipes(float middle, float gap, float ground)
    {
        Way = (middle - gap / 2, middle + gap / 2);
        Width = Broad;
        Height = ground;
        BitmapCacheMargin = 40;
    }

    public bool Hits(SKPoint bird, float radius)
    {
        // Lanterns are round and give way; bricks do not.
        var above = new SKRect(X + Soft, -Height, X + Width - Soft, Way.Top - Soft);
        var below = new SKRect(X + Soft, Way.Bottom, X + Width - Soft, 2 * Height);
        return Touches(above) || Touches(below);

        bool Touches(SKRect wall)
        {
            var nearest = new SKPoint(Math.Clamp(bird.X, wall.Left, wall.Right), Math.Clamp(bird.Y, wall.Top, wall.Bottom));
            return SKPoint.Distance(bird, nearest) < radius;
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        DrawLanterns(canvas);
        DrawChimney(canvas);
    }

    void DrawLanterns(SKCanvas canvas)
    {
        var lantern = Art.Get("city/lantern", Light.Dusk);
        using var dark = new SKPaint { ColorFilter = Unlit };
        canvas.Line(Width / 2, 0, Width / 2, Way.Top - LanternTall, Colors.Rgb(0x35304f), 4);
        for (var y = Way.Top - LanternWithTassel; y > -LanternTall; y -= LanternTall)
        {
            canvas.Save();
            canvas.Translate(Width / 2, y);
            canvas.Scale(Lantern);
            if (Passed) canvas.DrawPicture(lantern.Picture);
            else canvas.DrawPicture(lantern.Picture, dark);
            canvas.Restore();
        }
    }

    void DrawChimney(SKCanvas canvas)
    {
        var top = Way.Bottom;
        var side = 10f;
        var wide = Width - 2 * side;
        canvas.GradientBox(side, top, wide, Height - top, Clay.Lighten(.12f), Clay.Darken(.22f));
        for (var row = 0; top + Cap + row * Brick < Height; row++)
        {
            var y = top + Cap + row * Brick;
            canvas.Line(side + 2, y, side + wide - 2, y, Clay.Lighten(.32f).Fade(.6f), 2.5f);
            for (var x = side + (row % 2 == 0 ? 26 : 13); x < side + wide - 6; x += 27)
                canvas.Line(x, y + 2, x, Math.Min(y + Brick - 3, Height), Clay.Lighten(.32f).Fade(.6f), 2.5f);
        }
        canvas.Box(side + wide - 20, top, 20, Height - top, Theme.Shadow.Fade(.16f));
        canvas.GradientBox(0, top, Width, Cap, Colors.Rgb(0x7d4a5a), Colors.Rgb(0x5b3550), 7);
        canvas.Box(6, top + 4, Width - 12, 5, SKColors.White.Fade(.28f), 2.5f);
    }
}
