namespace LanternStreet.Game.Life.Home;

/// <summary>The clickable floor of the home. The player walks on the strip between the furniture and the dock.</summary>
sealed class WalkableFloor : Node
{
    const float WallBottom = 764;

    /// <summary>Well below the furniture, which ends at 900. Any nearer, the player seems to stand on it.</summary>
    const float MinWalkY = 932;

    /// <summary>Keeps the feet above the dock.</summary>
    const float MaxWalkY = 938;

    const float SideMargin = 110;

    readonly Action<SKPoint> walkTo;

    public WalkableFloor(Action<SKPoint> walkTo)
    {
        this.walkTo = walkTo;
        Y = WallBottom;
        Width = Stage.Width;
        Height = Stage.Height - WallBottom;
        Touchable = true;
        AllowsRapidPresses = true;
    }

    /// <summary>The walkable point that is nearest to the middle of an object's lower edge.</summary>
    public static SKPoint InFrontOf(SKRect bounds) => Nearest(bounds.MidX, bounds.Bottom);

    protected override void OnRelease(Touch touch)
    {
        if (touch.Inside) walkTo(Nearest(touch.StagePosition.X, touch.StagePosition.Y));
    }

    static SKPoint Nearest(float x, float y) =>
        new(Math.Clamp(x, SideMargin, Stage.Width - SideMargin), Math.Clamp(y, MinWalkY, MaxWalkY));
}
