namespace LanternStreet.Engine.Effects;

/// <summary>The look and movement of particles. Angles are in degrees clockwise: 0 is right, −90 is up.</summary>
public sealed record Spray(Piece Piece, params SKColor[] Colors)
{
    static readonly SKColor[] PartyColors =
        [Rgb(0xff8c69), Rgb(0xffd166), Rgb(0x43b89a), Rgb(0x5aa9e6), Rgb(0xa78bda), Rgb(0xff8fb0)];

    /// <summary>How long a particle lives, in seconds.</summary>
    public FloatRange Seconds { get; init; } = (.7f, 1.2f);
    public FloatRange Size { get; init; } = (18, 30);
    public FloatRange Speed { get; init; } = (250, 600);

    /// <summary>The initial direction in degrees.</summary>
    public FloatRange Way { get; init; } = (0, 360);

    /// <summary>The downward acceleration in units per second squared.</summary>
    public float Gravity { get; init; } = 900;

    /// <summary>Air resistance: the rate at which the velocity decays, per second.</summary>
    public float Air { get; init; } = .5f;

    /// <summary>The rotation speed in degrees per second.</summary>
    public FloatRange Spin { get; init; } = (-240, 240);

    /// <summary>Whether particles flip horizontally as they fly, like paper.</summary>
    public bool Flutters { get; init; }

    /// <summary>Whether particles start unrotated instead of at a random angle. Use it for letters.</summary>
    public bool Upright { get; init; }

    /// <summary>Whether particles are rotated to point in their direction of travel.</summary>
    public bool FacesVelocity { get; init; }

    /// <summary>The usual emission rate for <see cref="Snores"/>.</summary>
    public const float SnoresASecond = 1.1f;

    public static readonly Spray Confetti = new(Pieces.Paper, PartyColors)
    {
        Seconds = (2.4f, 3.8f),
        Size = (16, 26),
        Speed = (500, 1300),
        Way = (-130, -50),
        Gravity = 620,
        Air = 1.5f,
        Flutters = true,
    };
    public static readonly Spray Coins = new(Pieces.Coin, Rgb(0xf5b02e))
    {
        Size = (30, 44),
        Speed = (500, 950),
        Way = (-120, -60),
        Gravity = 1900,
        Air = 0,
        Flutters = true,
    };
    public static readonly Spray Tossed = new(Pieces.Icon("star"), PartyColors)
    {
        Seconds = 3.5f,
        Speed = (420, 770),
        Way = (-110, -70),
        Gravity = 1400,
        Air = 0,
        Spin = (-24, 24),
    };
    public static readonly Spray Stars = new(Pieces.Icon("star"), Rgb(0xffc94d), Rgb(0xffe08a), Rgb(0xff9d6b))
    {
        Gravity = 250,
        Air = 1.8f,
    };
    public static readonly Spray Hearts = new(Pieces.Icon("heart"), Rgb(0xff6f91), Rgb(0xff9db5))
    {
        Seconds = (1.4f, 2.2f),
        Speed = (60, 220),
        Way = (-120, -60),
        Gravity = -60,
        Air = .6f,
        Spin = (-30, 30),
    };
    public static readonly Spray Sparks = new(Pieces.Spark, Rgb(0xfff3d0), Rgb(0xffc94d), Rgb(0xff8c69))
    {
        Seconds = (.25f, .6f),
        Size = (16, 34),
        Speed = (300, 900),
        Gravity = 700,
        Air = 2,
        FacesVelocity = true,
    };
    public static readonly Spray Rain = new(Pieces.Raindrop, Rgb(0xbfd4ff, .55f))
    {
        Seconds = 1,
        Size = (26, 44),
        Speed = (1300, 1600),
        Way = (97, 99),
        Gravity = 0,
        Air = 0,
        FacesVelocity = true,
    };
    public static readonly Spray Snores = new(Pieces.LetterZ, Rgb(0xffffff), Rgb(0xd9d0f5))
    {
        Seconds = 2.6f,
        Size = (16, 34),
        Speed = (34, 52),
        Way = (-80, -50),
        Gravity = -8,
        Air = .1f,
        Spin = (-12, 12),
        Upright = true,
    };
    public static readonly Spray Leaves = new(Pieces.Leaf, Rgb(0xe08a3c), Rgb(0xffbd5c), Rgb(0xd4574e))
    {
        Seconds = 5,
        Size = (18, 30),
        Speed = (40, 160),
        Way = (30, 150),
        Gravity = 90,
        Air = .3f,
        Spin = (40, 90),
        Flutters = true,
    };

    static SKColor Rgb(uint color, float alpha = 1) => Drawing.Colors.Rgb(color, alpha);
}
