using LanternStreet.Engine.Scene;
using SkiaSharp;

namespace LanternStreet.Game.Life.Home;

/// <summary>Where one can walk: before the furniture, and above the dock.</summary>
sealed class Floor : Node
{
    const float Wall = 764, Back = 905, Front = 955, Aside = 110;

    readonly Action<SKPoint> walk;

    public Floor(Action<SKPoint> walk)
    {
        this.walk = walk;
        (Y, Width, Height) = (Wall, Stage.Width, Stage.Height - Wall);
        Touchable = true;
    }

    /// <summary>The nearest point to stand on, for whoever wants to get to something.</summary>
    public static SKPoint Before(SKRect place) => Nearest(place.MidX, place.Bottom);

    protected override void OnRelease(Touch touch)
    {
        if (touch.Inside) walk(Nearest(touch.OnStage.X, touch.OnStage.Y));
    }

    static SKPoint Nearest(float x, float y) => new(Math.Clamp(x, Aside, Stage.Width - Aside), Math.Clamp(y, Back, Front));
}
