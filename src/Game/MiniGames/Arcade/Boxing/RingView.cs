using LanternStreet.Core.MiniGames.Boxing;

namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>Draws the two boxers of a <see cref="BoxingMatch"/>, and the effects of their punches.</summary>
sealed class RingView : Node
{
    const int StarsPerHit = 9;
    const int FeathersPerHit = 3;
    const float ImpactHeight = 2;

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

    readonly BoxerAnimation player;
    readonly BoxerAnimation opponent;

    public RingView(BoxingMatch match, BoxerLook playerLook, BoxerLook opponentLook)
    {
        Width = Stage.Width;
        Height = Stage.Height;
        player = new BoxerAnimation(match.Player, playerLook);
        opponent = new BoxerAnimation(match.Opponent, opponentLook);
    }

    /// <summary>Shows the effect of an event, such as the stars of a hit.</summary>
    public void Show(BoxingEvent happened)
    {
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
                Burst(RingCamera.Project(happened.Fighter.Position), Feathers, 5 * FeathersPerHit);
                break;
        }
    }

    void Burst(SKPoint point, ParticleStyle style, int count) =>
        AddChild(new ParticleEmitter(style) { X = point.X, Y = point.Y, RemoveWhenEmpty = true }).Burst(count);

    protected override void Update(float seconds)
    {
        player.Update(seconds);
        opponent.Update(seconds);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        player.Figure.DrawShadow(canvas);
        opponent.Figure.DrawShadow(canvas);
        var (far, near) = player.Fighter.Position.Y > opponent.Fighter.Position.Y ? (player, opponent) : (opponent, player);
        far.Draw(canvas);
        near.Draw(canvas);
    }
}
