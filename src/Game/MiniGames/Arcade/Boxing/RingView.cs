/*
 * Shows the running match without changing it. Update advances the two animations, which wrap the
 * match's own fighters, and asks for a redraw; Draw then reads positions and states straight from
 * them. Short effects take another way: Show turns an event into child nodes that remove
 * themselves when they are done. It has to be called once for each event, as it doesn't notice
 * repeats.
 */
using System.Numerics;
using LanternStreet.Core.MiniGames.Boxing;

namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>Draws the two boxers of a <see cref="BoxingMatch"/>, and the effects of their punches.</summary>
sealed class RingView : Node
{
    const int StarsPerHit = 9;
    const int FeathersPerHit = 3;
    const float ImpactHeight = 2;

    /// <summary>Degrees a second.</summary>
    const float SocksSpin = 500;

    static readonly SKColor SockColor = Colors.Rgb(0x8a5cc4);
    static readonly SKColor MarkColor = Colors.Rgb(0x3f7fe0);
    static readonly SKColor ShieldColor = Colors.Rgb(0x5aa9e6);
    static readonly SKColor WarningColor = Colors.Rgb(0xffb52e);

    static readonly ParticleStyle Stars = ParticleStyle.Stars with { Lifetime = (.4f, .8f), Size = (20, 40), Speed = (180, 520) };

    static readonly ParticleStyle Feathers = new(ParticleShapes.Leaf, SKColors.White, Colors.Rgb(0xfff0d8))
    {
        Lifetime = (1.2f, 2),
        Size = (22, 34),
        Speed = (60, 200),
        Direction = (-150, -30),
        Gravity = 60,
        Damping = 1.2f,
        Flutters = true,
    };

    static readonly ParticleStyle Sparks = ParticleStyle.Sparks with { Colors = [SKColors.White, Colors.Rgb(0x9fd0ff)] };

    readonly BoxingMatch match;
    readonly BoxerAnimation player;
    readonly BoxerAnimation opponent;
    /// <summary>
    /// Runs on from the start and gives the phase for the spinning socks and the circling stars.
    /// </summary>
    float time;

    public RingView(BoxingMatch match, BoxerLook playerLook, BoxerLook opponentLook)
    {
        Width = Stage.Width;
        Height = Stage.Height;
        this.match = match;
        player = new BoxerAnimation(match.Player, playerLook);
        opponent = new BoxerAnimation(match.Opponent, opponentLook);
    }

    /// <summary>Shows the effect of an event, such as the stars of a hit.</summary>
    public void Show(BoxingEvent happened)
    {
        // Events carry a point on the floor. The effect is lifted by 2 units to appear at the
        // height of the punches.
        var point = RingCamera.Project(happened.Point, ImpactHeight);
        switch (happened.Kind)
        {
            case BoxingEventKind.Hit:
                Burst(point, Stars, StarsPerHit);
                Burst(point, Feathers, FeathersPerHit);
                AddChild(new ImpactFlash(SKColors.White) { X = point.X, Y = point.Y });
                break;
            case BoxingEventKind.Block:
                Burst(point, Sparks, StarsPerHit);
                AddChild(new ImpactFlash(Colors.Rgb(0x8ec5ff)) { X = point.X, Y = point.Y });
                break;
            case BoxingEventKind.KnockOut:
                // The feathers of a knock-out, 15 of them, rise from the floor where the event's
                // fighter is, not from the event's point.
                Burst(RingCamera.Project(happened.Fighter.Position), Feathers, 5 * FeathersPerHit);
                break;
        }
    }

    /// <summary>
    /// Each burst gets its own emitter, which goes away once its particles have died, so a long
    /// match doesn't pile up nodes.
    /// </summary>
    void Burst(SKPoint point, ParticleStyle style, int count) =>
        AddChild(new ParticleEmitter(style) { X = point.X, Y = point.Y, RemoveWhenEmpty = true }).Burst(count);

    protected override void Update(float seconds)
    {
        time += seconds;
        // The winner is set before the animations advance, so they can react in the same frame.
        player.HasWon = match.State == BoxingGameStates.PlayerWins;
        opponent.HasWon = match.State == BoxingGameStates.PlayerLoses;
        player.Update(seconds);
        opponent.Update(seconds);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        // The mark and both shadows lie on the floor and come first, or the shadow of one boxer
        // could fall across the other.
        DrawPlayerMark(canvas);
        player.Figure.DrawShadow(canvas);
        opponent.Figure.DrawShadow(canvas);
        // A greater y is farther from the camera and is drawn first. At the same y the player
        // comes out in front.
        var (far, near) = player.Fighter.Position.Y > opponent.Fighter.Position.Y ? (player, opponent) : (opponent, player);
        foreach (var boxer in (ReadOnlySpan<BoxerAnimation>)[far, near])
        {
            boxer.Figure.Draw(canvas);
            // Shield, stars and warning are drawn in their boxer's turn, so the nearer boxer also
            // covers the effects of the farther one.
            if (boxer.Fighter.State == CombatStates.Blocking) DrawShield(canvas, boxer.Fighter);
            if (boxer.Fighter.State is CombatStates.Groggy or CombatStates.KnockOut) DrawDizziness(canvas, boxer.Figure.HeadCenter);
            // Only the opponent's charge is announced, and only while a punching hand is known.
            if (boxer == opponent && boxer.Fighter is { IsCharging: true, PunchingHand: { } hand }) DrawWarning(canvas, boxer, hand);
        }
        // Socks in flight are drawn over both boxers, whatever their depth.
        if (match.Socks?.Position is { } socks) DrawSocks(canvas, socks);
    }

    /// <summary>Draws the flying socks: a ball of two colours that spins.</summary>
    void DrawSocks(SKCanvas canvas, Vector2 place)
    {
        var shadow = RingCamera.Project(place);
        var center = RingCamera.Project(place, ImpactHeight);
        canvas.DrawOval(shadow.X, shadow.Y, 24, 16, Ink.Fill(Theme.Shadow.Fade(.25f)));
        canvas.Save();
        // Moving to the centre before turning makes the socks spin in place, one turn in .72
        // seconds. The shadow is drawn earlier and doesn't turn.
        canvas.Translate(center);
        canvas.RotateDegrees(time * SocksSpin);
        canvas.Dot(0, 0, 30, SockColor.Darken(.25f));
        canvas.Dot(-2, -3, 27, SockColor);
        canvas.Line(-20, -8, 18, -14, SKColors.White, 8);
        canvas.Line(-23, 6, 22, 2, SKColors.White, 8);
        canvas.Box(10, 6, 34, 22, SockColor.Darken(.1f), 10);
        canvas.Restore();
    }

    /// <summary>Draws a ring on the floor around the player's boxer, who can be hard to tell from the other one.</summary>
    void DrawPlayerMark(SKCanvas canvas)
    {
        var floor = new Vector3(player.Fighter.Position, 0);
        var center = RingCamera.Project(floor);
        var size = RingCamera.Scale(floor);
        // The size is taken at the boxer's feet, so the mark shrinks as he walks away. A circle of
        // radius 1.3 seen from 54 degrees above looks 1.3 * .81 = 1.05 high.
        canvas.DrawOval(center.X, center.Y, 1.3f * size, 1.05f * size, Ink.Stroke(MarkColor.Fade(.8f), 7));
    }

    /// <summary>Draws an arc in front of a boxer who blocks.</summary>
    static void DrawShield(SKCanvas canvas, FighterController fighter)
    {
        const int corners = 12;
        const float radius = 1.85f;
        const float halfAngle = .9f;
        using var builder = new SKPathBuilder();
        builder.MoveTo(PointAt(0));
        for (var corner = 1; corner <= corners; corner++) builder.LineTo(PointAt(corner));
        using var arc = builder.Detach();
        // The broad pale stroke has to come first, so that the thin white one lies along its
        // middle.
        canvas.DrawPath(arc, Ink.Stroke(ShieldColor.Fade(.45f), 28));
        canvas.DrawPath(arc, Ink.Stroke(SKColors.White, 8));

        SKPoint PointAt(int corner)
        {
            // Corners 0 to 12 map to angles from -.9 to .9 radians. Corner 6 gives 0, which is
            // straight ahead of the fighter, so the arc turns with him.
            var (sin, cos) = MathF.SinCos(halfAngle * (2f * corner / corners - 1));
            return RingCamera.Project(fighter.Position + radius * (cos * fighter.Forward + sin * fighter.RightSide), ImpactHeight);
        }
    }

    /// <summary>Draws stars that circle above a head.</summary>
    void DrawDizziness(SKCanvas canvas, Vector3 head)
    {
        const int stars = 4;
        for (var star = 0; star < stars; star++)
        {
            // Four stars a quarter turn apart, moving 5 radians a second, or one round in about
            // 1.26 seconds.
            var (sin, cos) = MathF.SinCos(time * 5 + star * MathF.Tau / stars);
            var point = RingCamera.Project(head + new Vector3(cos, sin, 1.1f));
            canvas.Icon("star", point.X, point.Y, 38, WarningColor);
        }
    }

    /// <summary>Draws a ring that closes around the glove of the opponent until the punch comes.</summary>
    static void DrawWarning(SKCanvas canvas, BoxerAnimation boxer, Hand hand)
    {
        var glove = hand == Hand.Left ? boxer.Figure.Gloves.Left : boxer.Figure.Gloves.Right;
        var center = RingCamera.Project(glove);
        var progress = boxer.Fighter.Progress;
        // As progress goes from 0 to 1 the ring shrinks from 96 to 58 pixels and thickens from 4
        // to 12. Halfway it is 77 wide in radius and 8 thick.
        canvas.DrawCircle(center.X, center.Y, float.Lerp(96, 58, progress), Ink.Stroke(WarningColor, float.Lerp(4, 12, progress)));
    }
}
