/*
 * Draws a meadow with a striped cloth whose rectangle the caller chooses. Draw works from back to
 * front: gradient, light, plants, a shadow, then the cloth, which hides plants beneath it.
 * DrawPlant is called 60 times with one seeded generator, and its positions depend on the order of
 * the calls. Nothing changes after construction apart from what the base node allows.
 */
namespace LanternStreet.Game.Exam.Games;

/// <summary>The background of the memory game: grass, flowers and a checked picnic cloth.</summary>
sealed class PicnicBackdrop : Node
{
    const float StripeWidth = 56;
    static readonly SKColor StripeColor = Colors.Rgb(0xf07a6a);
    static readonly SKColor ClothColor = Colors.Rgb(0xfff7ee);

    readonly SKRect cloth;

    public PicnicBackdrop(SKRect cloth)
    {
        this.cloth = cloth;
        Width = GamePage.FieldWidth;
        Height = GamePage.FieldHeight;
        BitmapCacheMargin = 0;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0xb9e3a0), Colors.Rgb(0x6fbf8c));
        canvas.Glow(120, 40, 260, 150, 50, Colors.Rgb(0xfff3b8, .5f));
        // A fixed seed, so that the plants are always in the same places.
        var random = new Random(3);
        for (var i = 0; i < 60; i++) DrawPlant(canvas, random);
        canvas.Glow(176, 588, 96, 14, 8, Theme.Shadow.Fade(.25f));
        DrawCloth(canvas);
    }

    /// <summary>
    /// Uses two numbers for the position and one for the kind. Another draw from the generator
    /// would shift the plants after this one.
    /// </summary>
    void DrawPlant(SKCanvas canvas, Random random)
    {
        var x = random.NextSingle() * Width;
        var y = random.NextSingle() * Height;
        // Next(3) gives 0, 1 or 2, so on average two plants in three are grass and one is a
        // flower.
        if (random.Next(3) > 0)
        {
            canvas.Line(x, y, x - 5, y - 13, Colors.Rgb(0x4f9f78, .55f), 3);
            canvas.Line(x, y, x + 6, y - 11, Colors.Rgb(0x4f9f78, .55f), 3);
            return;
        }
        for (var petal = 0; petal < 5; petal++)
        {
            // A fifth of a full turn per petal, on a circle of radius 5 around the middle.
            var (sin, cos) = MathF.SinCos(petal * MathF.Tau / 5);
            canvas.Dot(x + cos * 5, y + sin * 5, 4, SKColors.White);
        }
        canvas.Dot(x, y, 3.4f, Theme.Gold);
    }

    void DrawCloth(SKCanvas canvas)
    {
        // Comes before the clip, because the shadow reaches beyond the cloth and would be cut off.
        canvas.Shadow(cloth.Left, cloth.Top, cloth.Width, cloth.Height, 14, 9, .3f, 7);
        canvas.Save();
        // The stripes are plain boxes and may pass the right or lower edge; the clip trims them
        // and rounds the corners.
        canvas.ClipRoundRect(new SKRoundRect(cloth, 14), antialias: true);
        canvas.DrawRect(cloth, Ink.Fill(ClothColor));
        // The stripes are translucent, so the colour is stronger where two cross.
        var stripe = StripeColor.Fade(.34f);
        // Steps by two widths, leaving a gap as wide as each stripe: they begin at 0, 112, 224 and
        // so on from the left edge.
        for (var x = cloth.Left; x < cloth.Right; x += 2 * StripeWidth)
            canvas.Box(x, cloth.Top, StripeWidth, cloth.Height, stripe);
        for (var y = cloth.Top; y < cloth.Bottom; y += 2 * StripeWidth)
            canvas.Box(cloth.Left, y, cloth.Width, StripeWidth, stripe);
        // Ends the clip, so that the frame is drawn without it.
        canvas.Restore();
        canvas.Frame(cloth.Left + 5, cloth.Top + 5, cloth.Width - 10, cloth.Height - 10, ClothColor.Fade(.8f), 10, 4);
    }
}
