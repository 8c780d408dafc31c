namespace LanternStreet.Engine.Effects;

/// <summary>The look and movement of particles. Angles are in degrees clockwise: 0 is right, −90 is up.</summary>
public sealed record ParticleStyle(ParticleShape Shape, params SKColor[] Colors)
{
    static readonly SKColor[] PartyColors =
        [Rgb(0xff8c69), Rgb(0xffd166), Rgb(0x43b89a), Rgb(0x5aa9e6), Rgb(0xa78bda), Rgb(0xff8fb0)];

    /// <summary>How long a particle lives, in seconds.</summary>
    public FloatRange Lifetime { get; init; } = (.7f, 1.2f);
    public FloatRange Size { get; init; } = (18, 30);
    public FloatRange Speed { get; init; } = (250, 600);

    /// <summary>The initial direction in degrees.</summary>
    public FloatRange Direction { get; init; } = (0, 360);

    /// <summary>The downward acceleration in units per second squared.</summary>
    public float Gravity { get; init; } = 900;

    /// <summary>Air resistance: the rate at which the velocity decays, per second.</summary>
    public float Damping { get; init; } = .5f;

    /// <summary>The rotation speed in degrees per second.</summary>
    public FloatRange Spin { get; init; } = (-240, 240);

    /// <summary>Whether particles flip horizontally as they fly, like paper.</summary>
    public bool Flutters { get; init; }

    /// <summary>Whether particles start unrotated instead of at a random angle. Use it for letters.</summary>
    public bool StartsUpright { get; init; }

    /// <summary>Whether particles are rotated to point in their direction of travel.</summary>
    public bool FacesVelocity { get; init; }

    /// <summary>The width of particles that are thin lines in their direction of travel, or null for all others.</summary>
    public float? LineWidth { get; init; }

    /// <summary>The usual emission rate for <see cref="Snores"/>.</summary>
    public const float SnoresPerSecond = 1.1f;

    public static readonly ParticleStyle Confetti = new(ParticleShapes.Paper, PartyColors)
    {
        Lifetime = (2.4f, 3.8f),
        Size = (16, 26),
        Speed = (500, 1300),
        Direction = (-130, -50),
        Gravity = 620,
        Damping = 1.5f,
        Flutters = true,
    };
    public static readonly ParticleStyle Coins = new(ParticleShapes.Coin, Rgb(0xf5b02e))
    {
        Size = (30, 44),
        Speed = (500, 950),
        Direction = (-120, -60),
        Gravity = 1900,
        Damping = 0,
        Flutters = true,
    };
    public static readonly ParticleStyle Tossed = new(ParticleShapes.Icon("star"), PartyColors)
    {
        Lifetime = 3.5f,
        Speed = (420, 770),
        Direction = (-110, -70),
        Gravity = 1400,
        Damping = 0,
        Spin = (-24, 24),
    };
    public static readonly ParticleStyle Stars = new(ParticleShapes.Icon("star"), Rgb(0xffc94d), Rgb(0xffe08a), Rgb(0xff9d6b))
    {
        Gravity = 250,
        Damping = 1.8f,
    };
    public static readonly ParticleStyle Hearts = new(ParticleShapes.Icon("heart"), Rgb(0xff6f91), Rgb(0xff9db5))
    {
        Lifetime = (1.4f, 2.2f),
        Speed = (60, 220),
        Direction = (-120, -60),
        Gravity = -60,
        Damping = .6f,
        Spin = (-30, 30),
    };
    public static readonly ParticleStyle Sparks = new(ParticleShapes.Spark, Rgb(0xfff3d0), Rgb(0xffc94d), Rgb(0xff8c69))
    {
        Lifetime = (.25f, .6f),
        Size = (16, 34),
        Speed = (300, 900),
        Gravity = 700,
        Damping = 2,
        FacesVelocity = true,
    };
    public static readonly ParticleStyle Rain = new(ParticleShapes.Raindrop, Rgb(0xbfd4ff, .55f))
    {
        Lifetime = .8f,
        Size = (26, 44),
        Speed = (1300, 1600),
        Direction = (97, 99),
        Gravity = 0,
        Damping = 0,
        FacesVelocity = true,
        LineWidth = ParticleShapes.RaindropWidth,
    };
    public static readonly ParticleStyle Snores = new(ParticleShapes.LetterZ, Rgb(0xffffff), Rgb(0xd9d0f5))
    {
        Lifetime = 2.6f,
        Size = (16, 34),
        Speed = (34, 52),
        Direction = (-80, -50),
        Gravity = -8,
        Damping = .1f,
        Spin = (-12, 12),
        StartsUpright = true,
    };
    public static readonly ParticleStyle Leaves = new(ParticleShapes.Leaf, Rgb(0xe08a3c), Rgb(0xffbd5c), Rgb(0xd4574e))
    {
        Lifetime = 5,
        Size = (18, 30),
        Speed = (40, 160),
        Direction = (30, 150),
        Gravity = 90,
        Damping = .3f,
        Spin = (40, 90),
        Flutters = true,
    };

    static SKColor Rgb(uint color, float alpha = 1) => Drawing.Colors.Rgb(color, alpha);
}
