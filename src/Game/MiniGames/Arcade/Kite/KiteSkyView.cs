using System.Numerics;

namespace LanternStreet.Game.MiniGames.Arcade.Kite;

/// <summary>Draws a <see cref="KiteFlight"/>: the fireworks, and the kite with its string and tail.</summary>
sealed class KiteSkyView : Node
{
    const float PixelsPerUnit = 100;
    const float KiteSize = 124;
    const float MaxTilt = 28;
    const int TailBows = 5;
    const int TrailDots = 6;
    const float BlinksPerSecond = 8;

    static readonly SKColor GoldColor = Colors.Rgb(0xffd166);
    static readonly SKColor RedColor = Colors.Rgb(0xff6b7d);
    static readonly SKColor GreenColor = Colors.Rgb(0x5cf2b0);

    static readonly ParticleStyle Bloom = ParticleStyle.Sparks with { Lifetime = (.5f, .9f), Speed = (200, 420), Gravity = 160 };

    readonly KiteFlight flight;
    readonly SKPoint stringEnd;

    /// <summary>The kite's centre in this node.</summary>
    readonly Node kite = new();
    float tilt;
    float time;

    /// <param name="flight">The flight to draw.</param>
    /// <param name="stringEnd">The point where the string is held. It may lie below the sky.</param>
    public KiteSkyView(KiteFlight flight, SKPoint stringEnd)
    {
        this.flight = flight;
        this.stringEnd = stringEnd;
        Width = KiteFlight.SkyWidth * PixelsPerUnit;
        Height = KiteFlight.SkyHeight * PixelsPerUnit;
        Add(kite);
        MoveKite();
    }

    public static Vector2 ToSky(SKPoint point) => new(point.X / PixelsPerUnit, KiteFlight.SkyHeight - point.Y / PixelsPerUnit);

    static SKPoint ToView(Vector2 point) => new(point.X * PixelsPerUnit, (KiteFlight.SkyHeight - point.Y) * PixelsPerUnit);

    public void ShowHit() => kite.Burst(Bloom, 36);

    /// <summary>Bursts the remaining fireworks. A kite that has lost sinks to the terrace.</summary>
    public void ShowEnd()
    {
        foreach (var bullet in flight.Bullets)
        {
            var center = ToView(bullet.Position);
            var style = Bloom with { Colors = [ColorOf(bullet), SKColors.White] };
            AddChild(new ParticleEmitter(style) { X = center.X, Y = center.Y, RemoveWhenEmpty = true }).Burst(16);
        }
        if (!flight.IsWon) kite.MoveTo(stringEnd.X + 3 * KiteSize, stringEnd.Y + KiteSize, 1.2f, Ease.InOutQuad);
    }

    protected override void Update(float seconds)
    {
        time += seconds;
        var lastX = kite.X;
        if (!flight.IsOver) MoveKite();
        var wantedTilt = flight.Lives == 0 ? 3 * MaxTilt : Math.Clamp((kite.X - lastX) / seconds / 20, -MaxTilt, MaxTilt);
        tilt = float.Lerp(wantedTilt, tilt, MathF.Exp(-8 * seconds));
        Redraw();
    }

    void MoveKite()
    {
        var center = ToView(flight.Kite);
        kite.X = center.X;
        kite.Y = center.Y;
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (flight.Lives > 0) DrawString(canvas);
        DrawKite(canvas);
        if (flight.IsOver) return;
        canvas.ClipRect(Bounds);
        foreach (var bullet in flight.Bullets) DrawBullet(canvas, bullet);
    }

    void DrawString(SKCanvas canvas)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(stringEnd);
        builder.QuadTo((stringEnd.X + kite.X) / 2 + 30, (stringEnd.Y + kite.Y) / 2 + 50, kite.X, kite.Y);
        using var path = builder.Detach();
        canvas.DrawPath(path, Ink.Stroke(SKColors.White.Fade(.6f), 2));
    }

    void DrawKite(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(kite.X, kite.Y);
        canvas.RotateDegrees(tilt + 3 * MathF.Sin(time * 3));
        var previous = new SKPoint(0, KiteSize / 2);
        for (var bow = 1; bow <= TailBows; bow++)
        {
            var next = new SKPoint(MathF.Sin(time * 6 - bow) * bow * 3, KiteSize / 2 + bow * 18);
            canvas.Line(previous.X, previous.Y, next.X, next.Y, SKColors.White.Fade(.7f), 2);
            var color = bow % 2 == 0 ? Theme.BrightInfo : SKColors.White;
            canvas.Polygon(color, next.X - 9, next.Y - 5, next.X + 9, next.Y + 5, next.X + 9, next.Y - 5, next.X - 9, next.Y + 5);
            previous = next;
        }
        canvas.DrawArt("kite/kite", SKRect.Create(-KiteSize / 2, -KiteSize / 2, KiteSize, KiteSize));
        var isBlinking = flight.IsProtected && !flight.IsOver && time * BlinksPerSecond % 2 < 1;
        if (isBlinking) canvas.DrawCircle(0, 0, KiteSize * .55f, Ink.Stroke(SKColors.White.Fade(.8f), 4));
        canvas.Restore();
    }

    /// <summary>Draws a trail and a head: a ball, a red star, or a green rocket with a line that shows its path.</summary>
    void DrawBullet(SKCanvas canvas, Bullet bullet)
    {
        var center = ToView(bullet.Position);
        var color = ColorOf(bullet);
        var isFast = bullet.bulletType == BulletType.Fast;
        var velocity = bullet.Velocity;
        canvas.Save();
        canvas.Translate(center);
        canvas.RotateRadians(MathF.Atan2(-velocity.Y, velocity.X));
        if (isFast) canvas.Line(0, 0, Width, 0, color.Fade(.3f), 6);
        var spacing = isFast ? 34 : 8 + 4 * velocity.Length();
        for (var dot = 1; dot <= TrailDots; dot++)
        {
            var strength = 1 - dot / (TrailDots + 1f);
            canvas.Dot(-dot * spacing, MathF.Sin(time * 14 + dot * 2) * dot * .6f, 2 + 7 * strength, color.Fade(.75f * strength));
        }
        canvas.Dot(0, 0, 27, color.Fade(.14f));
        canvas.Dot(0, 0, 19, color.Fade(.28f));
        if (isFast)
        {
            canvas.Box(-40, -11, 44, 22, color, 4);
            canvas.Polygon(SKColors.White, 2, -17, 30, 0, 2, 17);
        }
        else if (bullet.IsRed)
        {
            canvas.RotateDegrees(time * 240);
            canvas.Icon("star", 0, 0, 44, color);
            canvas.Dot(0, 0, 6, SKColors.White);
        }
        else
        {
            canvas.Dot(0, 0, 13, color);
            canvas.Dot(0, 0, 8, SKColors.White);
        }
        canvas.Restore();
    }

    static SKColor ColorOf(Bullet bullet) => bullet switch
    {
        { bulletType: BulletType.Fast } => GreenColor,
        { IsRed: true } => RedColor,
        _ => GoldColor,
    };
}
