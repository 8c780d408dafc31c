using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Life.Venues;

/// <summary>How a training at the gym is shown.</summary>
/// <param name="Animation">The player's animation.</param>
/// <param name="PoseSeconds">The time in the animation that the training's card shows.</param>
/// <param name="Color">The tint of the card's picture.</param>
sealed record TrainingStyle(string Animation, float PoseSeconds, SKColor Color)
{
    static readonly SKColor[] IconColors = [Colors.Rgb(0xffd98a), Colors.Rgb(0xffb0c4), Colors.Rgb(0x9fe8dc)];

    static readonly ParticleStyle RisingIcons = new(ParticleShapes.Icon("star"), IconColors)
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

    static readonly Dictionary<int, TrainingStyle> ByService = new()
    {
        [ServiceId.DanceLesson] = new("dance", 0, Colors.Rgb(0xff7a9c))
        {
            LinesByLesson = new() { [1] = Txt.FirstDanceLesson },
            Particles = RisingIcons with { Shape = ParticleShapes.Icon("music") },
        },
        [ServiceId.Burpees] = new("burpee", 1.05f, Colors.Rgb(0x43b89a))
        {
            PlayerLine = Txt.NotDancing,
        },
        [ServiceId.KungFuLesson] = new("kungfu", 2.8f, Colors.Rgb(0xf5a623))
        {
            LinesByLesson = new() { [1] = Txt.FirstKungFuLesson, [3] = Txt.ThirdKungFuLesson, [6] = Txt.SixthKungFuLesson },
            Particles = RisingIcons with { Shape = ParticleShapes.Icon("leaf") },
        },
    };

    static readonly TrainingStyle Weights = new("train", .9f, Colors.Rgb(0x7c83e8))
    {
        Particles = RisingIcons with { Shape = ParticleShapes.Icon("bolt") },
    };

    /// <summary>
    /// The ids of the coach's lines for particular lessons, by the number of the lesson. In all others the coach says a line of the
    /// training's row.
    /// </summary>
    public Dictionary<int, int> LinesByLesson { get; init; } = [];

    /// <summary>The id of the player's answer to the coach, or null.</summary>
    public int? PlayerLine { get; init; }

    public ParticleStyle? Particles { get; init; }

    /// <summary>The player's figure in a tracksuit and sneakers.</summary>
    public static Person InSportswear(PlayerData player)
    {
        var person = PlayerAppearance.Of(player);
        person.Look["clothes"] = "09-track";
        person.Look["shoes"] = "sneaker";
        return person;
    }

    /// <summary>The style of a service. One without a style of its own is shown as weight training.</summary>
    public static TrainingStyle Of(int serviceId) => ByService.GetValueOrDefault(serviceId, Weights);

    static class Txt
    {
        public const int NotDancing = 11315;
        public const int FirstDanceLesson = 15059;
        public const int FirstKungFuLesson = 15060;
        public const int ThirdKungFuLesson = 15061;
        public const int SixthKungFuLesson = 15062;
    }
}
