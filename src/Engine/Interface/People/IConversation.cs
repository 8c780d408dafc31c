using LanternStreet.Engine.Figures;

namespace LanternStreet.Engine.Interface;

/// <summary>
/// The player and somebody else talk, face to face or on the phone. Whoever plays a dialogue need not know which.
/// </summary>
public interface IConversation
{
    /// <summary>Called when the player has read what was said and wants to go on.</summary>
    Action? Next { get; set; }

    /// <summary>The other side says something.</summary>
    void Hear(Person who, string name, string words);

    /// <summary>The player says something.</summary>
    void Say(string words);

    /// <summary>Nobody speaks; the game tells what happens.</summary>
    void Tell(string words);

    /// <summary>Leaves the next word to the player: the answers stay until one is chosen, by its place in the list.</summary>
    void Ask(IReadOnlyList<string> answers, Action<int> chosen);

    /// <summary>Something to fill in before going on, such as an amount or a name; null takes it away.</summary>
    Element? Extra { get; set; }
}
