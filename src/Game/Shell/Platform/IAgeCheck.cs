namespace LanternStreet.Game.Shell.Platform;

/// <summary>Asks whether somebody is old enough to play at this hour.</summary>
public interface IAgeCheck
{
    /// <param name="gameId">The game's id with the publisher.</param>
    /// <param name="usesLogin">Whether the publisher's account vouches for the player.</param>
    /// <param name="result">Called with a code and a message after each check.</param>
    void Initialise(string gameId, bool usesLogin, Action<int, string> result);

    void Start(string user);
}
