namespace LanternStreet.Game.Shell.Platform;

/// <summary>The game box: its login knows the player's age already.</summary>
public interface IGameBox
{
    /// <summary>Ends with the user, who may be nobody, or with a code and a message.</summary>
    void Login(string gameId, Action<string?> done, Action<int, string> failed);
}
