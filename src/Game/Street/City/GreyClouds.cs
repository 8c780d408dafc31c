using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Street.City;

/// <summary>The sky of a grey hour. It hides the sun and the stars, and fades in and out with the weather.</summary>
sealed class GreyClouds : Node, IDaylightAware
{
    const float SolidHeight = 250;
    const float FadeHeight = 300;

    static readonly SKColor Grey = Colors.Rgb(0x93a0b8);

    SKColor color;

    public GreyClouds(float width)
    {
        Width = width;
        Height = SolidHeight + FadeHeight;
        Opacity = 0;
        BitmapCacheMargin = 0;
    }

    public void ApplyDaylight(Light light, Season season)
    {
        color = Art.ApplyLight(Grey, light);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Box(0, 0, Width, SolidHeight, color);
        canvas.GradientBox(0, SolidHeight, Width, FadeHeight, color, color.Fade(0));
    }
}
