namespace LanternStreet.Game.Shell.Platform;

/// <summary>The accounts of the publisher. All answers arrive on the game's own thread.</summary>
public interface IPublisher
{
    void Initialise(string clientId, string clientToken);

    /// <summary>Finds the account that is still logged in, by its id, or none.</summary>
    void GetCurrentAccount(Action<string?> found);

    /// <summary>Shows the publisher's own login. It ends with the id of an account, or with a code and a message.</summary>
    void Login(Action<string> done, Action<int, string> failed);
}
