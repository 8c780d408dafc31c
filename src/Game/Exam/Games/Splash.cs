namespace LanternStreet.Game.Exam.Games;

/// <summary>A water balloon has burst: drops hang on the picture and run down, and are gone after a while.</summary>
sealed class Splash : Node
{
    const int Count = 26;
    const float Seconds = 2.4f;

    public static readonly ParticleStyle Water = new(ParticleShapes.Dot, Colors.Rgb(0x7cc4f4), Colors.Rgb(0xbfe4ff), Colors.Rgb(0x4f9fe0))
    {
        Lifetime = (.5f, 1.1f),
        Size = (8, 26),
        Speed = (300, 1100),
        Gravity = 1500,
        Damping = .8f,
    };

    readonly List<(float X, float Y, float Size, float Pace)> drops = [];
    float age;

    protected override void OnEnterStage()
    {
        for (var i = 0; i < Count; i++)
            drops.Add((Any(Width), Any(Height * .8f), 9 + Any(20), 20 + Any(110)));
        Animate(Seconds, at =>
        {
            age = at;
            Redraw();
        }, Ease.Linear).Then(Remove);

        float Any(float most) => Stage.Random.NextSingle() * most;
    }

    protected override void Draw(SKCanvas canvas)
    {
        var left = Math.Min(1, (1 - age) * 3);
        foreach (var (x, start, size, pace) in drops)
        {
            var y = start + pace * age * Seconds;
            canvas.Line(x, start, x, y, Colors.Rgb(0xd9f0ff, .28f * left), size * .7f);
            canvas.Dot(x, y, size, Colors.Rgb(0x8fcdf5, .72f * left));
            canvas.Dot(x - size * .3f, y - size * .35f, size * .28f, SKColors.White.Fade(.85f * left));
        }
    }
}
