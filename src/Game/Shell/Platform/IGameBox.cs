namespace LanternStreet.Game.Shell.Platform;

/// <summary>The login of the game box, a distribution channel that checks the player's age itself.</summary>
public interface IGameBox
{
    /// <summary>Logs in. Calls back with the user (null if there is none), or with an error code and a message.</summary>
    void Login(string gameId, Action<string?> done, Action<int, string> failed);
}
