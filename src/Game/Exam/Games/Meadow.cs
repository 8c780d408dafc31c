/*
 * Paints a still backdrop in layers, from back to front: a green gradient, a soft light, 60
 * plants, a shadow and the cloth. The order matters, because the cloth has to cover the plants
 * that fall beneath it. The plants come from a random generator with a fixed seed, made anew for
 * each drawing, so they look the same after a redraw.
 */
namespace LanternStreet.Game.Exam.Games;

/// <summary>Grass, a few flowers, and a checked cloth to sit on.</summary>
sealed class Meadow : Node
{
    const float Check = 56;
    static readonly SKColor Red = Colors.Rgb(0xf07a6a);
    static readonly SKColor White = Colors.Rgb(0xfff7ee);

    readonly SKRect cloth;

    public Meadow(SKRect cloth)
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
        // The same meadow every day.
        var dice = new Random(3);
        for (var i = 0; i < 60; i++) Plant(canvas, dice);
        canvas.Glow(176, 588, 96, 14, 8, Theme.Shadow.Fade(.25f));
        LayCloth(canvas);
    }

    /// <summary>
    /// Takes its numbers from the shared sequence: adding or removing a draw here moves the plants
    /// that follow.
    /// </summary>
    void Plant(SKCanvas canvas, Random dice)
    {
        var x = dice.NextSingle() * Width;
        var y = dice.NextSingle() * Height;
        // Two of the three possible values give a tuft of grass, the third a flower.
        if (dice.Next(3) > 0)
        {
            canvas.Line(x, y, x - 5, y - 13, Colors.Rgb(0x4f9f78, .55f), 3);
            canvas.Line(x, y, x + 6, y - 11, Colors.Rgb(0x4f9f78, .55f), 3);
            return;
        }
        for (var petal = 0; petal < 5; petal++)
        {
            // Five petals stand 72 degrees apart. SinCos returns the sine first, hence the
            // vertical part comes first.
            var (down, across) = MathF.SinCos(petal * MathF.Tau / 5);
            canvas.Dot(x + across * 5, y + down * 5, 4, SKColors.White);
        }
        canvas.Dot(x, y, 3.4f, Theme.Gold);
    }

    void LayCloth(SKCanvas canvas)
    {
        // Drawn before the clip is set, which would cut off what lies outside the cloth.
        canvas.Shadow(cloth.Left, cloth.Top, cloth.Width, cloth.Height, 14, 9, .3f, 7);
        canvas.Save();
        // Rounds the corners and cuts off a last stripe that runs past the edge.
        canvas.ClipRoundRect(new SKRoundRect(cloth, 14), antialias: true);
        canvas.DrawRect(cloth, Ink.Fill(White));
        // Woven: where two stripes cross, the colour is full.
        for (var x = cloth.Left; x < cloth.Right; x += 2 * Check) canvas.Box(x, cloth.Top, Check, cloth.Height, Red.Fade(.34f));
        for (var y = cloth.Top; y < cloth.Bottom; y += 2 * Check) canvas.Box(cloth.Left, y, cloth.Width, Check, Red.Fade(.34f));
        canvas.Restore();
        canvas.Frame(cloth.Left + 5, cloth.Top + 5, cloth.Width - 10, cloth.Height - 10, White.Fade(.8f), 10, 4);
    }
}
