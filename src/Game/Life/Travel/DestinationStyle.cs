namespace LanternStreet.Game.Life.Travel;

/// <summary>How a thing moves in a landscape.</summary>
enum SceneryMotion
{
    /// <summary>Crosses its slot, turns round and comes back.</summary>
    Cross,

    /// <summary>Moves up and down.</summary>
    Bob,

    /// <summary>Leans left and right around its base.</summary>
    Sway,
}

/// <summary>A moving thing in a landscape. It is as high as the landscape's slot.</summary>
/// <param name="Art">A picture in art/travel. It faces left.</param>
/// <param name="Seconds">The duration of one cycle.</param>
sealed record SceneryActor(string Art, string Slot, SceneryMotion Motion, float Seconds);

/// <summary>The look of a destination: its picture, what moves in it, and the light of each day.</summary>
/// <param name="Landscape">The art path. The picture has the slots "player", "guide" and "close-up".</param>
/// <param name="Lights">The light of each day of the trip.</param>
sealed record DestinationStyle(string Landscape, Light PostcardLight, Light[] Lights, SceneryActor[] Actors)
{
    static readonly ParticleStyle RedLeaves = ParticleStyle.Leaves with { Lifetime = 9, Gravity = 30 };

    static readonly ParticleStyle GreenLeaves = RedLeaves with { Colors = [Colors.Rgb(0xb5e36a), Colors.Rgb(0x7cc45a)] };

    static readonly ParticleStyle Snow = new(ParticleShapes.Dot, SKColors.White)
    {
        Lifetime = 10,
        Size = (6, 14),
        Speed = (70, 130),
        Direction = (80, 110),
        Gravity = 0,
        Damping = 0,
    };

    static readonly DestinationStyle MirrorLake = new("travel/mirror-lake", Light.Morning, [Light.Morning, Light.Dusk],
    [
        new("rowing-boat", "boat", SceneryMotion.Cross, 90),
        new("kite", "kite", SceneryMotion.Sway, 4),
        new("ducks", "ducks", SceneryMotion.Cross, 40),
    ])
    { Falling = RedLeaves, FallingPerSecond = 2, FallsOnlyIn = Season.Autumn };

    static readonly DestinationStyle BambooSea = new("travel/bamboo-sea", Light.Noon, [Light.Noon, Light.Morning, Light.Night],
    [
        new("panda", "panda", SceneryMotion.Sway, 3),
        new("bamboo-stalk", "left-stalk", SceneryMotion.Sway, 6),
        new("bamboo-stalk", "right-stalk", SceneryMotion.Sway, 7),
    ])
    { Falling = GreenLeaves, FallingPerSecond = 3 };

    static readonly DestinationStyle MistIsland = new("travel/mist-island", Light.Noon,
        [Light.Morning, Light.Night, Light.Noon, Light.Dusk],
    [
        new("ferry", "ferry", SceneryMotion.Cross, 70),
        new("mist", "mist", SceneryMotion.Cross, 80),
        new("flying-gulls", "gulls", SceneryMotion.Cross, 36),
        new("crab", "crab", SceneryMotion.Cross, 16),
    ]);

    static readonly DestinationStyle SnowSprings = new("travel/snow-springs", Light.Dusk,
        [Light.Noon, Light.Dusk, Light.Morning, Light.Night, Light.Noon],
    [
        new("mist", "steam", SceneryMotion.Cross, 30),
        new("bathing-monkey", "far-monkey", SceneryMotion.Cross, 44),
        new("bathing-monkey", "near-monkey", SceneryMotion.Bob, 4),
    ])
    { Falling = Snow, FallingPerSecond = 9 };

    static readonly DestinationStyle CloudLine = new("travel/cloud-line", Light.Noon,
        [Light.Noon, Light.Morning, Light.Noon, Light.Night, Light.Noon, Light.Dusk],
    [
        new("cloud-train", "train", SceneryMotion.Cross, 50),
        new("mist", "mist", SceneryMotion.Cross, 90),
    ]);

    /// <summary>What falls from the sky, if anything.</summary>
    public ParticleStyle? Falling { get; init; }

    public float FallingPerSecond { get; init; }

    /// <summary>The season in which it falls; null if it does so all year.</summary>
    public Season? FallsOnlyIn { get; init; }

    /// <summary>The style of a <see cref="TravelId"/>. A destination without one of its own looks like the lake.</summary>
    public static DestinationStyle Of(int travelId) => travelId switch
    {
        TravelId.BambooSea => BambooSea,
        TravelId.MistIsland => MistIsland,
        TravelId.SnowSprings => SnowSprings,
        TravelId.CloudLine => CloudLine,
        _ => MirrorLake,
    };

    /// <param name="day">The day of the trip, from 1.</param>
    public Light LightOn(int day) => Lights[(day - 1) % Lights.Length];
}
