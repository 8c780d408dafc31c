namespace LanternStreet.Game.Exam.Games;

/// <summary>Water drops that run down the playing field and fade after a balloon has burst.</summary>
sealed class WaterSplashAnimation : Node
{
    const int DropCount = 26;
    const float Seconds = 2.4f;

    public static readonly ParticleStyle Water = new(
        ParticleShapes.Dot, Colors.Rgb(0x7cc4f4), Colors.Rgb(0xbfe4ff), Colors.Rgb(0x4f9fe0))
    {
        Lifetime = (.5f, 1.1f),
        Size = (8, 26),
        Speed = (300, 1100),
        Gravity = 1500,
        Damping = .8f,
    };

    readonly List<(float X, float Y, float Size, float Speed)> drops = [];
    float progress;

    protected override void OnEnterStage()
    {
        for (var i = 0; i < DropCount; i++)
            drops.Add((RandomUpTo(Width), RandomUpTo(Height * .8f), 9 + RandomUpTo(20), 20 + RandomUpTo(110)));
        Animate(Seconds, value =>
        {
            progress = value;
            Redraw();
        }, Ease.Linear).Then(Remove);

        float RandomUpTo(float max) => Stage.Random.NextSingle() * max;
    }

    protected override void Draw(SKCanvas canvas)
    {
        var opacity = Math.Min(1, (1 - progress) * 3);
        foreach (var (x, startY, size, speed) in drops)
        {
            var y = startY + speed * progress * Seconds;
            canvas.Line(x, startY, x, y, Colors.Rgb(0xd9f0ff, .28f * opacity), size * .7f);
            canvas.Dot(x, y, size, Colors.Rgb(0x8fcdf5, .72f * opacity));
            canvas.Dot(x - size * .3f, y - size * .35f, size * .28f, SKColors.White.Fade(.85f * opacity));
        }
    }
}
