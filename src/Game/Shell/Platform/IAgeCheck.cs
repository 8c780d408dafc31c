namespace LanternStreet.Game.Shell.Platform;

/// <summary>The service that checks whether the player is old enough to play at the current time.</summary>
public interface IAgeCheck
{
    /// <param name="gameId">The game's id with the publisher.</param>
    /// <param name="usesLogin">Whether the player is identified by a publisher's account.</param>
    /// <param name="result">Called with an <see cref="AgeCheckCode"/> and a message after each check.</param>
    void Initialise(string gameId, bool usesLogin, Action<int, string> result);

    /// <summary>Starts a check for an account id or a device id.</summary>
    void Start(string user);
}
