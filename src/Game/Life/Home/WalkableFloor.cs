namespace LanternStreet.Game.Life.Home;

/// <summary>The clickable floor of the home. The player walks on a line between the furniture and the task card.</summary>
sealed class WalkableFloor : Node
{
    const float WallBottom = 764;

    /// <summary>
    /// Below the furniture, which ends at 900, so that nobody seems to stand on it. The highest task card would hide feet and paws that
    /// are any lower.
    /// </summary>
    public const float WalkY = 920;

    public const float SideMargin = 110;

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

    /// <summary>The walkable point that is nearest to an object.</summary>
    public static SKPoint InFrontOf(SKRect bounds) => Nearest(bounds.MidX);

    protected override void OnRelease(Touch touch)
    {
        if (touch.Inside) walkTo(Nearest(touch.StagePosition.X));
    }

    static SKPoint Nearest(float x) => new(Math.Clamp(x, SideMargin, Stage.Width - SideMargin), WalkY);
}
