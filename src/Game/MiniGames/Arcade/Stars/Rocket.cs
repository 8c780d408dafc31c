namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>A firework that climbs through a column and takes every star on its way.</summary>
sealed class Rocket : Node
{
    const float Above = 300;

    static readonly ParticleStyle Tail = ParticleStyle.Sparks with { Direction = (60, 120), Gravity = 200, Lifetime = (.3f, .7f) };

    readonly float seconds;

    /// <param name="x">The middle of its column.</param>
    /// <param name="ground">Where it starts.</param>
    /// <param name="seconds">The time until it is above the board.</param>
    public Rocket(float x, float ground, float seconds)
    {
        this.seconds = seconds;
        Width = StarField.Cell;
        Height = StarField.Cell * 2.2f;
        X = x - Width / 2;
        Y = ground - Height / 2;
    }

    protected override void OnEnterStage()
    {
        Add(new ParticleEmitter(Tail) { X = Width / 2, Y = Height * .75f, Rate = 90 });
        MoveTo(X, -Height - Above, seconds * 1.3f, Ease.InQuad).Then(Remove);
    }

    protected override void Draw(SKCanvas canvas) => canvas.DrawArt("stars/rocket", Bounds);
}
