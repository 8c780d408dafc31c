using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Street.City;

/// <summary>An animal that goes to and fro, sits down in between, and likes to be touched.</summary>
sealed class AnimalSprite : Node
{
    const float Steps = 9;
    static readonly SKRect Fur = new(-30, -46, 30, 6);

    readonly LitPicture body;
    readonly float way, pace, hop;
    float direction = 1, rest, beat;

    /// <param name="art">What it is.</param>
    /// <param name="home">Where it lives, from its left end to its right one.</param>
    /// <param name="pace">How fast it goes.</param>
    /// <param name="hop">How high it steps.</param>
    public AnimalSprite(string art, SKRect home, float pace = 0, float hop = 0)
    {
        way = home.Width;
        this.pace = pace;
        this.hop = hop;
        X = home.Left;
        Y = home.Top;
        Touchable = true;
        body = AddChild(new LitPicture((light, season) => new Scenery($"city/{art}", light, season).Standing()));
    }

    public override bool Contains(SKPoint point) => Fur.Contains(point.X - body.X, point.Y);

    protected override void OnClick()
    {
        body.Burst(ParticleStyle.Hearts, 4);
        body.Pop(.3f);
        rest = 1.5f;
        Stage.Sound.Play("pop");
    }

    protected override void Update(float seconds)
    {
        rest -= seconds;
        if (rest > 0 || pace == 0) return;
        beat += seconds;
        body.X += direction * pace * seconds;
        body.Y = -MathF.Abs(MathF.Sin(beat * Steps)) * hop;
        if (body.X > 0 && body.X < way) return;
        body.X = Math.Clamp(body.X, 0, way);
        direction = body.X == 0 ? 1 : -1;
        body.ScaleX = direction;
        rest = Stage.Random.Next(2, 9);
    }
}
