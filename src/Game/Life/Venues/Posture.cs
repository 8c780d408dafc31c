namespace LanternStreet.Game.Life.Venues;

/// <summary>A picture of the role doing something, on a soft ground.</summary>
sealed class Posture : Element
{
    const float Widest = 466;
    const float Smallest = 120;
    const float Ground = 16;
    const float FigureHeight = 560;
    const float SignSize = .3f;

    /// <summary>Where signs float in the air, as shares of the picture, and how far they are turned.</summary>
    static readonly (float X, float Y, float Turn)[] Signs =
        [(.13f, .62f, -14), (.27f, .3f, 10), (.74f, .42f, -8), (.88f, .24f, 16)];

    readonly SKColor color;
    readonly string sign;
    readonly Figure figure;

    /// <param name="who">Who does it.</param>
    /// <param name="animation">What they do.</param>
    /// <param name="at">The moment that tells most, in seconds.</param>
    /// <param name="color">The colour of the ground.</param>
    /// <param name="sign">The icon that is in the air.</param>
    public Posture(Person who, string animation, float at, SKColor color, string sign)
    {
        this.color = color;
        this.sign = sign;
        figure = new Figure(who);
        figure.Freeze(animation, at);
        Grow = 1;
    }

    protected override SKSize Measure(float width) => new(Math.Min(width, Widest), Smallest);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(Bounds, Corner.Picture), antialias: true);
        canvas.GradientBox(0, 0, Width, Height, Colors.Mix(color, SKColors.White, .45f), Colors.Mix(color, SKColors.White, .75f));
        canvas.Dot(Width / 2, Height * .5f, Height * .62f, SKColors.White.Fade(.28f));
        canvas.Dot(Width / 2, Height * .5f, Height * .44f, SKColors.White.Fade(.3f));
        canvas.Box(0, Height - Ground * 1.6f, Width, Ground * 1.6f, color.Fade(.3f));
        foreach (var (x, y, turn) in Signs)
        {
            canvas.Save();
            canvas.Translate(Width * x, Height * y);
            canvas.RotateDegrees(turn);
            canvas.Icon(sign, 0, 0, Height * SignSize, SKColors.White.Fade(.5f));
            canvas.Restore();
        }
        canvas.Translate(Width / 2, Height - Ground);
        canvas.Scale((Height - Ground) / FigureHeight);
        figure.Draw(canvas);
        canvas.Restore();
    }
}
