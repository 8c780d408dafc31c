namespace LanternStreet.Game.Life.Venues;

/// <summary>The picture of a drink of the café or the bar, on a tinted background.</summary>
sealed class DrinkPicture(Services drink, SKColor tint) : Element
{
    public const float CardWidth = 210;

    const float MinPictureHeight = 150;

    public static string PathOf(Services drink) => $"drink/{drink.sprite}";

    protected override SKSize Measure(float width) => new(width, MinPictureHeight);

    protected override void Draw(SKCanvas canvas)
    {
        var top = Colors.Mix(tint, SKColors.White, .68f);
        var bottom = Colors.Mix(tint, SKColors.White, .86f);
        canvas.GradientBox(0, 0, Width, Height, top, bottom, Corner.Picture);
        canvas.Dot(Width / 2, Height / 2, Height * .44f, SKColors.White.Fade(.45f));
        canvas.DrawArt(PathOf(drink), Bounds);
    }
}
