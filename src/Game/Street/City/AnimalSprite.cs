using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Street.City;

/// <summary>An animal that walks back and forth, rests at each end, and shows hearts when clicked.</summary>
sealed class AnimalSprite : Node
{
    const float HopFrequency = 9;
    static readonly SKRect HitBounds = new(-30, -46, 30, 6);

    readonly LitPicture body;
    readonly float walkWidth;
    readonly float speed;
    readonly float hopHeight;
    float direction = 1;
    float restSeconds;
    float walkSeconds;

    /// <param name="art">The name of its picture in art/city.</param>
    /// <param name="area">The area in which it walks.</param>
    /// <param name="speed">Pixels per second; 0 for an animal that sits.</param>
    /// <param name="hopHeight">The height of its steps, in pixels.</param>
    public AnimalSprite(string art, SKRect area, float speed = 0, float hopHeight = 0)
    {
        walkWidth = area.Width;
        this.speed = speed;
        this.hopHeight = hopHeight;
        X = area.Left;
        Y = area.Top;
        Touchable = true;
        AllowsRapidPresses = true;
        body = AddChild(new LitPicture((light, season) => new SceneryPicture($"city/{art}", light, season).StandAtOrigin()));
    }

    public override bool Contains(SKPoint point) => HitBounds.Contains(point.X - body.X, point.Y);

    protected override void OnClick()
    {
        body.Burst(ParticleStyle.Hearts, 4);
        body.Pop(.3f);
        restSeconds = 1.5f;
        Stage.Sound.Play(Sfx.Pop);
    }

    protected override void Update(float seconds)
    {
        restSeconds -= seconds;
        if (restSeconds > 0 || speed == 0) return;
        walkSeconds += seconds;
        body.X += direction * speed * seconds;
        body.Y = -MathF.Abs(MathF.Sin(walkSeconds * HopFrequency)) * hopHeight;
        if (body.X > 0 && body.X < walkWidth) return;
        body.X = Math.Clamp(body.X, 0, walkWidth);
        direction = body.X == 0 ? 1 : -1;
        body.ScaleX = direction;
        restSeconds = Stage.Random.Next(2, 9);
    }
}
