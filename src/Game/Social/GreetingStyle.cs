namespace LanternStreet.Game.Social;

/// <summary>The animations and the speech speed of a contact's greeting.</summary>
/// <param name="FirstAnimation">The animation for the first line.</param>
/// <param name="LaterAnimation">The animation for the later lines.</param>
/// <param name="LettersPerSecond">The speed at which the text appears.</param>
sealed record GreetingStyle(string FirstAnimation, string LaterAnimation, float LettersPerSecond)
{
    static readonly GreetingStyle Default = new("greet", "speak", 40);

    static readonly Dictionary<int, GreetingStyle> ByContact = new()
    {
        [ContactId.Barkeeper] = new("hips", "speak", 26),
        [ContactId.Doctor] = new("point", "think", 34),
        [ContactId.Coach] = new("cheer", "happy", 75),
        [ContactId.Librarian] = new("shy", "read", 20),
        [ContactId.NetCafeOwner] = new("eat", "shy", 16),
        [ContactId.Banker] = new("greet", "speak", 48),
        [ContactId.Professor] = new("think", "surprised", 36),
        [ContactId.TravelGuide] = new("point", "wave", 42),
        [ContactId.CafeOwner] = new("think", "greet", 22),
        [ContactId.Projectionist] = new("surprised", "happy", 56),
    };

    public static GreetingStyle Of(int contactId) => ByContact.GetValueOrDefault(contactId, Default);
}
