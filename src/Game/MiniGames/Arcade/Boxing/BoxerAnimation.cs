/*
 * Translates the state of a fighter in the rules into the pose of a figure, without changing the
 * fighter. Each Update reads state, position and progress, advances its own clocks for swaying,
 * walking and falling, and then sets body, face, head and gloves. It has to run after the rules
 * have moved, and before the figure is drawn. The gloves' places on the floor come from the rules,
 * so a drawn punch reaches as far as the real one, except when the boxer is down or cheering.
 */
using System.Numerics;
using LanternStreet.Core.MiniGames.Boxing;

namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>Poses a <see cref="BoxerFigure"/> as its boxer in the rules moves.</summary>
sealed class BoxerAnimation
{
    // Heights of the gloves.
    const float GuardHeight = 1.75f;
    const float CockedHeight = 1.45f;
    const float PunchHeight = 2;
    const float BlockHeight = 2.25f;
    const float DroppedHeight = .8f;

    const float CockedGloveScale = 1.45f;
    const float PunchGloveScale = 1.25f;
    const float FallSeconds = .45f;
    /// <summary>
    /// One full swing of the legs takes about 3 units of way, which is a full turn divided by 2.1.
    /// </summary>
    const float StepsPerUnit = 2.1f;

    Vector2 lastPosition;
    float walked;
    float time;
    /// <summary>
    /// Runs from 0, standing, to 1, lying.
    /// </summary>
    float fall;

    /// <summary>Whether the boxer holds up both gloves.</summary>
    public bool HasWon { get; set; }

    public FighterController Fighter { get; }
    public BoxerFigure Figure { get; }

    public BoxerAnimation(FighterController fighter, BoxerLook look)
    {
        Fighter = fighter;
        Figure = new BoxerFigure(look);
        // Set before the first Update, so that the way to the starting place does not count as
        // walked.
        lastPosition = fighter.Position;
        Update(0);
    }

    public void Update(float seconds)
    {
        time += seconds;
        walked += Vector2.Distance(Fighter.Position, lastPosition);
        lastPosition = Fighter.Position;
        var isDown = Fighter.State is CombatStates.Falling or CombatStates.KnockOut;
        // Returns to 0 at once when the boxer is no longer down, so getting up is not animated.
        fall = isDown ? Math.Min(fall + seconds / FallSeconds, 1) : 0;

        // Place and FallAngle come before the gloves, because GloveOf converts points with them.
        Figure.Place(Fighter.Position, Fighter.Forward);
        // The square lets the fall gather speed: halfway through its time the angle is about .36
        // of the final 1.45 radians, which is roughly 83 degrees.
        Figure.FallAngle = fall * fall * 1.45f;
        Figure.Stride = .34f * MathF.Sin(walked * StepsPerUnit);
        // The first match wins, so a hit shows pain even on a boxer who is charging.
        Figure.Expression = Fighter switch
        {
            { IsHurt: true } => BoxerExpression.Hurt,
            { State: CombatStates.Groggy } or { State: CombatStates.Falling } or { State: CombatStates.KnockOut } => BoxerExpression.Dizzy,
            { IsCharging: true } or { IsThrowing: true } => BoxerExpression.Fierce,
            _ => BoxerExpression.Calm,
        };
        Figure.HeadShift = ShiftHead();
        Figure.Gloves = (GloveOf(Hand.Left), GloveOf(Hand.Right));
        Figure.GloveScale = (ScaleOf(Hand.Left), ScaleOf(Hand.Right));
    }

    Vector3 ShiftHead()
    {
        var progress = Fighter.Progress;
        // Serves as a sign across the body. Without a punching hand it is 0 and the head stays in
        // the middle.
        var side = (int)(Fighter.PunchingHand ?? 0);
        // The throw ends .45 to the front and the return begins there, so the head does not jump
        // forwards or back between them.
        return Fighter switch
        {
            { IsCharging: true } => new Vector3(side * .16f, -.22f, 0) * progress,
            { IsThrowing: true } => new Vector3(-side * .12f, .45f * progress, -.1f),
            { IsReturning: true } => new Vector3(0, .45f * (1 - progress), 0),
            { State: CombatStates.GettingHurtLeft } => new Vector3(.42f, -.5f, -.1f) * (1 - progress),
            { State: CombatStates.GettingHurtRight } => new Vector3(-.42f, -.5f, -.1f) * (1 - progress),
            { State: CombatStates.Groggy } => new Vector3(.3f * MathF.Sin(time * 9), .3f * MathF.Cos(time * 9), -.15f),
            { State: CombatStates.Blocking } => new Vector3(0, -.2f, -.25f),
            _ => new Vector3(0, 0, .05f * MathF.Sin(time * 6)),
        };
    }

    Vector3 GloveOf(Hand hand)
    {
        var floor = Fighter.GloveAt(hand);
        // A fallen boxer's gloves are tied to the body and tilt with it; the places from the rules
        // no longer matter. This comes before the cheering, so falling wins over it.
        if (fall > 0) return Figure.PointOf(new Vector3((int)hand * 1.2f, .25f, 1.5f));
        if (HasWon) return Figure.PointOf(new Vector3((int)hand * 1.15f, .1f, 3 + .3f * MathF.Abs(MathF.Sin(time * 8))));
        // The first case takes the resting hand, so the others concern the punching one. It sinks
        // from 1.75 to 1.45, rises to 2, and on the way back follows the extension down to 1.75.
        var height = Fighter switch
        {
            _ when Fighter.PunchingHand != hand => RestingHeight(),
            { IsCharging: true } => float.Lerp(GuardHeight, CockedHeight, Fighter.Progress),
            { IsThrowing: true } => float.Lerp(CockedHeight, PunchHeight, Fighter.PunchExtension),
            _ => float.Lerp(GuardHeight, PunchHeight, Fighter.PunchExtension),
        };
        return new Vector3(floor, height);
    }

    float RestingHeight() => Fighter.State switch
    {
        CombatStates.Blocking => BlockHeight,
        CombatStates.Groggy => DroppedHeight,
        _ when Fighter.IsHurt => 1.2f,
        _ => GuardHeight + .06f * MathF.Sin(time * 6),
    };

    float ScaleOf(Hand hand)
    {
        if (Fighter.PunchingHand != hand) return Fighter.State == CombatStates.Blocking ? 1.15f : 1;
        // Grows to 1.45 as the punch is drawn back, is 1.25 during the throw, then shrinks to 1
        // with the extension.
        if (Fighter.IsCharging) return float.Lerp(1, CockedGloveScale, Fighter.Progress);
        return Fighter.IsThrowing ? PunchGloveScale : float.Lerp(1, PunchGloveScale, Fighter.PunchExtension);
    }
}
