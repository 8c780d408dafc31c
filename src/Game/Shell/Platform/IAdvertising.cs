namespace LanternStreet.Game.Shell.Platform;

/// <summary>The advertising network, which likes to know when somebody comes.</summary>
public interface IAdvertising
{
    void Initialise(string appId, string actionSetId, string actionKey);

    /// <summary>Reports what the player did, such as "START_APP".</summary>
    void LogAction(string name);
}
