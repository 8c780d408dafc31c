using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Life.Venues;

/// <summary>How a training looks, and what the coach shouts across it.</summary>
/// <param name="Movement">What the role does.</param>
/// <param name="At">The moment of it that tells most, in seconds: for a picture.</param>
/// <param name="Color">The colour of its picture.</param>
/// <param name="Remarks">The coach, on any day.</param>
sealed record Training(string Movement, float At, SKColor Color, params int[] Remarks)
{
    static readonly ParticleStyle Rising = new(ParticleShapes.Icon("star"), Colors.Rgb(0xffd98a), Colors.Rgb(0xffb0c4), Colors.Rgb(0x9fe8dc))
    {
        Lifetime = (1.4f, 2),
        Size = (26, 44),
        Speed = (90, 210),
        Direction = (-150, -30),
        Gravity = -40,
        Damping = .8f,
        Spin = (-20, 20),
        StartsUpright = true,
    };

    static readonly Dictionary<int, Training> known = new()
    {
        [ServiceId.DanceLesson] = new("dance", 0, Colors.Rgb(0xff7a9c), 69260, 69261)
        {
            First = new() { [1] = 15059 },
            Air = Rising with { Shape = ParticleShapes.Icon("music") },
        },
        [ServiceId.Burpees] = new("burpee", 1.05f, Colors.Rgb(0x43b89a), 11317, 69264)
        {
            Answer = 11315,
        },
        [ServiceId.KungFuLesson] = new("kungfu", 2.8f, Colors.Rgb(0xf5a623), 69266, 69267)
        {
            First = new() { [1] = 15060, [3] = 15061, [6] = 15062 },
            Air = Rising with { Shape = ParticleShapes.Icon("leaf") },
        },
    };

    static readonly Training weights = new("train", .9f, Colors.Rgb(0x7c83e8), 69262, 69263)
    {
        Air = Rising with { Shape = ParticleShapes.Icon("bolt") },
    };

    /// <summary>What the coach says before a certain lesson, by its number.</summary>
    public Dictionary<int, int> First { get; init; } = [];

    /// <summary>What the role has to say to that, 0 for nothing.</summary>
    public int Answer { get; init; }

    /// <summary>What is in the air.</summary>
    public ParticleStyle? Air { get; init; }

    /// <summary>The role in what one wears here, in its own colours.</summary>
    public static Person Dress(PlayerData life)
    {
        var role = PlayerAppearance.Of(life);
        role.Look["clothes"] = "09-track";
        role.Look["shoes"] = "sneaker";
        return role;
    }

    public static Training Of(int service) => known.GetValueOrDefault(service, weights);
}
