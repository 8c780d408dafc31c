/*
 * Draws a dye roller beside the cloth, reports presses through a callback and plays the movement
 * over the cloth. It dyes nothing itself: the board handles Pressed, updates the cloth and calls
 * Roll with the distance and time. The direction found in the constructor drives both the movement
 * and the rotation of the drawing, so one set of drawing coordinates serves all four sides.
 * Positions are computed from home, the resting corner, so repeated rolls don't drift.
 */
using LanternStreet.Core.MiniGames.Pattern;

namespace LanternStreet.Game.MiniGames.Puzzle.Pattern;

/// <summary>A dye roller at an edge of the cloth. It is drawn for the left edge and turned for the others.</summary>
sealed class ColorSwitcherButton : Node
{
    public const float Depth = 104;

    const float RollerWidth = 46;
    const float HandleWidth = 20;
    const float Inset = 7;
    const float ShadowDrop = 7;

    readonly float length;
    readonly SKPoint home;
    readonly SKPoint direction;
    bool isHovered;
    bool isPressed;

    public ColorSwitcher Switcher { get; }

    public Action<ColorSwitcherButton>? Pressed { get; init; }

    /// <param name="center">The centre of the roller while it waits.</param>
    /// <param name="length">The width of the rows or columns that it dyes.</param>
    public ColorSwitcherButton(ColorSwitcher switcher, SKPoint center, float length)
    {
        Switcher = switcher;
        this.length = length;
        // A unit vector from the roller's edge into the cloth, with y pointing down. A roller at
        // the right edge therefore moves by (-1, 0).
        direction = switcher.Side switch
        {
            SwitcherSide.Left => new SKPoint(1, 0),
            SwitcherSide.Right => new(-1, 0),
            SwitcherSide.Top => new(0, 1),
            _ => new(0, -1),
        };
        // The node's box is not rotated, only the drawing is. Rollers along rows are thus Depth
        // wide and length high, and the others the reverse.
        Width = switcher.IsAlongRows ? Depth : length;
        Height = switcher.IsAlongRows ? length : Depth;
        home = new SKPoint(center.X - Width / 2, center.Y - Height / 2);
        X = home.X;
        Y = home.Y;
        Touchable = true;
        Focusable = true;
        AllowsRapidPresses = true;
    }

    /// <summary>Rolls over the cloth and comes back.</summary>
    /// <param name="distance">How far the roller goes.</param>
    public void Roll(float distance, float seconds)
    {
        // A press during a roll replaces the running motion. Otherwise two motions would set X and
        // Y in the same frames.
        StopMotions(nameof(Roll));
        BringToFront();
        Animate(2 * seconds, progress =>
        {
            // Goes out and back in one linear motion: progress .25 gives half the distance, .5 the
            // full distance and 1 gives zero. The outward half takes exactly the seconds passed
            // in, which the board relies on to time the tiles.
            var way = MathF.Min(progress, 1 - progress) * 2 * distance;
            X = home.X + direction.X * way;
            Y = home.Y + direction.Y * way;
        }, Ease.Linear).Named(nameof(Roll));
    }

    protected override void OnHover(bool over) => SetAndRedraw(ref isHovered, over);

    protected override void OnPress(Touch touch)
    {
        SetAndRedraw(ref isPressed, true);
        Pressed?.Invoke(this);
    }

    protected override void OnRelease(Touch touch) => SetAndRedraw(ref isPressed, false);

    protected override void OnCancel() => SetAndRedraw(ref isPressed, false);

    // For the keyboard.
    protected override void OnClick() => Pressed?.Invoke(this);

    protected override void Draw(SKCanvas canvas)
    {
        // From here on the origin is the middle of the roller, x points towards the cloth and y
        // runs along the roller.
        canvas.Translate(Width / 2, Height / 2);
        canvas.RotateDegrees(MathF.Atan2(direction.Y, direction.X) * 180 / MathF.PI);
        if (isPressed) canvas.Scale(.94f);
        // The shadow falls downwards whichever way the roller points.
        var shadow = new SKPoint(direction.Y * ShadowDrop, direction.X * ShadowDrop);
        var color = DyeStyle.ColorOf(Switcher.Color);
        var rollerLength = length - 2 * Inset;
        // With the present sizes this is 52 - 46 - 4 = 2, so the roller covers x from 2 to 48 and
        // the handle lies on the negative side, away from the cloth.
        const float Left = Depth / 2 - RollerWidth - 4;

        // The wooden handle, and the wire that holds the roller.
        const float HandleLeft = -Depth / 2 + 2;
        const float HandleLength = Left - 14 - HandleLeft;
        const float HandleTop = -HandleWidth / 2;
        canvas.Box(HandleLeft + shadow.X, HandleTop + shadow.Y, HandleLength, HandleWidth, Theme.Shadow.Fade(.3f), 9);
        canvas.GradientBox(HandleLeft, HandleTop, HandleLength, HandleWidth, Colors.Rgb(0xd9975c), Colors.Rgb(0x9c5f38), 9);
        canvas.Line(Left - 14, 0, Left - 6, 0, Colors.Rgb(0xb9c2dc), 7);

        canvas.Box(Left + shadow.X, -rollerLength / 2 + shadow.Y, RollerWidth, rollerLength, Theme.Shadow.Fade(.35f), 12);
        canvas.Box(Left, -rollerLength / 2, RollerWidth, rollerLength, color.Darken(.2f), 12);
        canvas.Box(Left + 4, -rollerLength / 2, RollerWidth - 12, rollerLength, color, 10);
        canvas.Box(Left + 8, -rollerLength / 2 + 5, 7, rollerLength - 10, SKColors.White.Fade(.4f), 4);
        canvas.Save();
        canvas.Translate(Left + RollerWidth / 2 + 1, 0);
        // Undoes the rotation around the figure's own centre, so that the figure stands upright on
        // all four sides.
        canvas.RotateDegrees(-MathF.Atan2(direction.Y, direction.X) * 180 / MathF.PI);
        DyeStyle.DrawFigure(canvas, 0, 0, 17, Switcher.Color);
        canvas.Restore();
        if (isHovered || Focused)
            canvas.Frame(Left - 4, -rollerLength / 2 - 4, RollerWidth + 8, rollerLength + 8, Theme.Gold, 15, 5);
    }
}
