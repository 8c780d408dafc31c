namespace LanternStreet.Game.Shell.Platform;

/// <summary>The advertising network, to which the game reports actions such as its start.</summary>
public interface IAdvertising
{
    void Initialise(string appId, string actionSetId, string actionKey);

    /// <summary>Reports an action, such as "START_APP".</summary>
    void LogAction(string name);
}
