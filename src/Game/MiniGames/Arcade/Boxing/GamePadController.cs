/*
 * Turns the pointer's place on the pad into a FighterInput. Touch events write Input, which stays
 * as it is until the next event, while Draw reads only ShownInput, which is set from outside. So a
 * press lights nothing by itself: whoever reads Input must also pass the held state back through
 * ShownInput.
 */
using LanternStreet.Core.MiniGames.Boxing;

namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>
/// The game pad on the screen: a cross to walk, and a button for each glove. A press holds whatever is under the pointer, also
/// when it slides from one button to the next. The pad shows held keys too.
/// </summary>
sealed class GamePadController : Element
{
    const float CrossRadius = 100;
    const float ArmHalfWidth = 34;
    const float ButtonRadius = 50;
    const float PadHeight = 216;

    static readonly SKColor PadColor = Colors.Rgb(0x3b3170);
    static readonly SKColor HeldColor = Colors.Rgb(0xffc94d);

    /// <summary>What the pointer holds.</summary>
    public FighterInput Input { get; private set; }

    /// <summary>What the pad shows as held.</summary>
    public FighterInput ShownInput { get; set => SetAndRedraw(ref field, value); }

    /// <summary>
    /// The dark disc behind the cross has a radius of 104, so a centre at x 106 and half the pad's
    /// height leaves 2 pixels at the left and 4 above and below.
    /// </summary>
    static SKPoint CrossCenter => new(CrossRadius + 6, PadHeight / 2);
    /// <summary>
    /// The centres of the two buttons are 84 pixels apart across and 88 down, about 122 in all.
    /// Each button reacts within 56, together 112, so a touch can't fall on both.
    /// </summary>
    SKPoint LeftButton => new(Width - 136, PadHeight / 2 + 46);
    SKPoint RightButton => new(Width - ButtonRadius - 2, PadHeight / 2 - 42);

    public GamePadController()
    {
        Touchable = true;
        FixedHeight = PadHeight;
    }

    protected override bool CapturesDrag => true;
    protected override void OnPress(Touch touch) => Input = InputAt(touch.Position);
    protected override void OnDrag(Touch touch) => Input = InputAt(touch.Position);
    /// <summary>
    /// Release and cancel must both clear the input, or the last direction or punch would stay held
    /// after the pointer has gone.
    /// </summary>
    protected override void OnRelease(Touch touch) => Input = default;
    protected override void OnCancel() => Input = default;

    protected override SKSize Measure(float width) => new(width, PadHeight);

    protected override void Draw(SKCanvas canvas)
    {
        DrawCross(canvas);
        DrawGlove(canvas, LeftButton, ShownInput.PunchesLeft, isLeft: true);
        DrawGlove(canvas, RightButton, ShownInput.PunchesRight, isLeft: false);
    }

    FighterInput InputAt(SKPoint point)
    {
        // The buttons come first and react 6 pixels beyond their drawn edge. Every other point
        // counts for the cross, however far away it is, so one touch gives either a punch or a
        // direction.
        if (SKPoint.Distance(point, LeftButton) < ButtonRadius + 6) return new FighterInput(PunchesLeft: true);
        if (SKPoint.Distance(point, RightButton) < ButtonRadius + 6) return new FighterInput(PunchesRight: true);
        var offset = point - CrossCenter;
        // Screen y grows downwards but AxisV is positive for up, hence the minus. An offset of
        // (50, -20) gives (1, 0), which is right only; (50, -50) gives (1, 1), right and up; less
        // than 34 both ways gives no direction.
        return new FighterInput(SideOf(offset.X), -SideOf(offset.Y));

        // Between two arms of the cross, both are held.
        static int SideOf(float distance) => Math.Abs(distance) < ArmHalfWidth ? 0 : Math.Sign(distance);
    }

    void DrawCross(SKCanvas canvas)
    {
        var center = CrossCenter;
        canvas.Dot(center.X, center.Y, CrossRadius + 4, PadColor.Darken(.35f));
        canvas.Box(center.X - CrossRadius + 8, center.Y - ArmHalfWidth, 2 * CrossRadius - 16, 2 * ArmHalfWidth, PadColor.Lighten(.16f), 14);
        canvas.Box(center.X - ArmHalfWidth, center.Y - CrossRadius + 8, 2 * ArmHalfWidth, 2 * CrossRadius - 16, PadColor.Lighten(.16f), 14);
        DrawArrow("left", -1, 0, ShownInput.AxisH < 0);
        DrawArrow("right", 1, 0, ShownInput.AxisH > 0);
        DrawArrow("up", 0, -1, ShownInput.AxisV > 0);
        DrawArrow("down", 0, 1, ShownInput.AxisV < 0);

        void DrawArrow(string icon, int x, int y, bool isHeld) => canvas.Icon(
            icon, center.X + x * CrossRadius * .66f, center.Y + y * CrossRadius * .66f, 46, isHeld ? HeldColor : SKColors.White);
    }

    static void DrawGlove(SKCanvas canvas, SKPoint center, bool isHeld, bool isLeft)
    {
        var color = isHeld ? HeldColor : Theme.Main;
        // A held button sinks 4 pixels towards its dark base, which stays 6 pixels down, so a thin
        // rim still shows.
        var depth = isHeld ? 4 : 0;
        canvas.Dot(center.X, center.Y + 6, ButtonRadius, color.Darken(.4f));
        canvas.Dot(center.X, center.Y + depth, ButtonRadius, color);
        canvas.Save();
        canvas.Translate(center.X, center.Y + depth);
        // The mirroring comes after the translation, so the icon flips about the button's own
        // centre.
        if (isLeft) canvas.Scale(-1, 1);
        canvas.Icon("glove", 0, 0, 62, isHeld ? Theme.Text : SKColors.White);
        canvas.Restore();
    }
}
