namespace LanternStreet.Game.Life.Venues;

/// <summary>A still picture of a person in one pose of an animation, on a tinted background with icons.</summary>
sealed class PosePicture : Element
{
    const float MaxPictureWidth = 466;
    const float MinPictureHeight = 120;
    const float GroundHeight = 16;
    const float MinFigureHeight = 560;
    const float RoomAboveHead = 20;
    const float IconShare = .3f;

    /// <summary>The positions of the background icons, as shares of the picture's size, and their rotation.</summary>
    static readonly (float X, float Y, float Degrees)[] IconPositions =
        [(.13f, .62f, -14), (.27f, .3f, 10), (.74f, .42f, -8), (.88f, .24f, 16)];

    readonly SKColor color;
    readonly string icon;
    readonly Figure figure;

    /// <param name="poseSeconds">The time in the animation at which the figure is frozen.</param>
    /// <param name="color">The tint of the background.</param>
    /// <param name="icon">The icon that is repeated in the background.</param>
    public PosePicture(Person person, string animation, float poseSeconds, SKColor color, string icon)
    {
        this.color = color;
        this.icon = icon;
        figure = new Figure(person);
        figure.Freeze(animation, poseSeconds);
        CanShrink = false;
    }

    protected override SKSize Measure(float width) => new(Math.Min(width, MaxPictureWidth), MinPictureHeight);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(Bounds, Corner.Picture), antialias: true);
        var topColor = Colors.Mix(color, SKColors.White, .45f);
        var bottomColor = Colors.Mix(color, SKColors.White, .75f);
        canvas.GradientBox(0, 0, Width, Height, topColor, bottomColor);
        canvas.Dot(Width / 2, Height * .5f, Height * .62f, SKColors.White.Fade(.28f));
        canvas.Dot(Width / 2, Height * .5f, Height * .44f, SKColors.White.Fade(.3f));
        canvas.Box(0, Height - GroundHeight * 1.6f, Width, GroundHeight * 1.6f, color.Fade(.3f));
        foreach (var (x, y, degrees) in IconPositions)
        {
            canvas.Save();
            canvas.Translate(Width * x, Height * y);
            canvas.RotateDegrees(degrees);
            canvas.Icon(icon, 0, 0, Height * IconShare, SKColors.White.Fade(.5f));
            canvas.Restore();
        }
        canvas.Translate(Width / 2, Height - GroundHeight);
        // Whoever is tall or jumps is drawn smaller.
        canvas.Scale((Height - GroundHeight) / Math.Max(MinFigureHeight, RoomAboveHead - figure.HeadTop));
        figure.Draw(canvas);
        canvas.Restore();
    }
}
