namespace LanternStreet.Game.Shell.Platform;

/// <summary>The publisher's account service. All callbacks run on the game thread.</summary>
public interface IPublisher
{
    void Initialise(string clientId, string clientToken);

    /// <summary>Calls back with the id of the account that is logged in, or null.</summary>
    void GetCurrentAccount(Action<string?> found);

    /// <summary>Shows the publisher's login. Calls back with the account id, or with an error code and a message.</summary>
    void Login(Action<string> done, Action<int, string> failed);
}
