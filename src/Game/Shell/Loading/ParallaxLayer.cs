namespace LanternStreet.Game.Shell.Loading;

/// <summary>A layer that scrolls sideways at its own speed. It is cached as a bitmap.</summary>
class ParallaxLayer : Node
{
    readonly float speed;

    /// <param name="speed">The factor for the scroll distance: below 1 for the background, above 1 for the foreground.</param>
    public ParallaxLayer(float speed, float top, float width, float height)
    {
        this.speed = speed;
        Y = top;
        // Its last column of pixels may be half transparent, and must stay outside the window.
        Width = width + 2;
        Height = height;
        BitmapCacheMargin = 0;
    }

    public void ScrollTo(float distance) => X = -distance * speed;
}
