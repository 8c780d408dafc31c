namespace LanternStreet.Game.Social;

/// <summary>How somebody meets people: what they do with their first words and the next ones, and how fast they speak.</summary>
/// <param name="First">The animation that goes with the first words.</param>
/// <param name="Then">The one that goes with what follows.</param>
/// <param name="Pace">Letters a second.</param>
sealed record GreetingStyle(string First, string Then, float Pace)
{
    static readonly GreetingStyle Friendly = new("greet", "speak", 40);

    static readonly Dictionary<int, GreetingStyle> Known = new()
    {
        [24] = new("hips", "speak", 26), // Porter has all night
        [25] = new("point", "think", 34), // Dr Wells speaks to the chair
        [26] = new("cheer", "happy", 75), // Coach Ox counts even his words
        [27] = new("shy", "read", 20), // Paige whispers
        [28] = new("eat", "shy", 16), // Chip loads slowly
        [30] = new("greet", "speak", 48), // Penny is exactly on time
        [31] = new("think", "surprised", 36), // Reed begins three times
        [32] = new("point", "wave", 42), // Miles is on his way already
        [39] = new("think", "greet", 22), // Luna looks before she speaks
        [43] = new("surprised", "happy", 56), // Ray is on stage
    };

    public static GreetingStyle Of(int npcId) => Known.GetValueOrDefault(npcId, Friendly);
}
