namespace LanternStreet.Game.Life.Home;

/// <summary>Where one can walk: before the furniture, and above the dock.</summary>
sealed class Floor : Node
{
    const float Wall = 764;
    const float Back = 905;
    const float Front = 955;
    const float Aside = 110;

    readonly Action<SKPoint> walk;

    public Floor(Action<SKPoint> walk)
    {
        this.walk = walk;
        Y = Wall;
        Width = Stage.Width;
        Height = Stage.Height - Wall;
        Touchable = true;
    }

    /// <summary>The nearest point to stand on, for whoever wants to get to something.</summary>
    public static SKPoint Before(SKRect place) => Nearest(place.MidX, place.Bottom);

    protected override void OnRelease(Touch touch)
    {
        if (touch.Inside) walk(Nearest(touch.StagePosition.X, touch.StagePosition.Y));
    }

    static SKPoint Nearest(float x, float y) => new(Math.Clamp(x, Aside, Stage.Width - Aside), Math.Clamp(y, Back, Front));
}
