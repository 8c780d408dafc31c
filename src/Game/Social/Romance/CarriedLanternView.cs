using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Social.Romance;

/// <summary>The lantern for two on its pole. The pole follows the people's hands, which are not at the same height.</summary>
sealed class CarriedLanternView : Node
{
    const float LanternScale = .8f;
    const float PoleThickness = 11;

    /// <summary>How far the pole reaches past a wrist, so that it lies in the fist.</summary>
    const float Overhang = 4;

    /// <summary>The length of the pole while only one person holds it.</summary>
    const float FreeLength = 190;

    const float TakeSeconds = .4f;

    static readonly SKColor PoleColor = Colors.Rgb(0x8f5646);

    readonly PersonView left;
    readonly PersonView right;
    readonly SceneryPicture lantern = new("romance/lantern-for-two", Light.Noon, Season.Summer);

    /// <summary>From 0 while the right end is free to 1 when it is in the right person's hand.</summary>
    float rightGrip;

    SKPoint LeftEnd => FromStage(left.ToStage(left.WristPoint(1))) - new SKPoint(Overhang, 0);

    SKPoint RightEnd
    {
        get
        {
            var free = LeftEnd + new SKPoint(FreeLength, 0);
            var held = FromStage(right.ToStage(right.WristPoint(-1))) + new SKPoint(Overhang, 0);
            return new SKPoint(float.Lerp(free.X, held.X, rightGrip), float.Lerp(free.Y, held.Y, rightGrip));
        }
    }

    public CarriedLanternView(PersonView left, PersonView right)
    {
        this.left = left;
        this.right = right;
        Width = Stage.Width;
        Height = Stage.Height;
        Add(lantern.StandAt(Width / 2, Height, LanternScale));
    }

    /// <summary>Moves the free end of the pole into the right person's hand.</summary>
    public void Share() => Animate(TakeSeconds, progress => rightGrip = progress);

    protected override void OnEnterStage()
    {
        Opacity = 0;
        FadeTo(1, TakeSeconds);
    }

    protected override void Update(float seconds)
    {
        // The picture has a margin for the glow; its hook is a fifth of the way down.
        lantern.X = (LeftEnd.X + RightEnd.X - lantern.Width) / 2;
        lantern.Y = (LeftEnd.Y + RightEnd.Y) / 2 - lantern.Height / 5;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas) =>
        canvas.Line(LeftEnd.X, LeftEnd.Y, RightEnd.X, RightEnd.Y, PoleColor, PoleThickness);
}
