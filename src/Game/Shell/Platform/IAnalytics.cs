namespace LanternStreet.Game.Shell.Platform;

/// <summary>Where milestones of a life are noted.</summary>
public interface IAnalytics
{
    void SetUser(string id);

    /// <param name="name">The event, such as "#ReBorn".</param>
    /// <param name="properties">What belongs to it, as a JSON object.</param>
    void TrackEvent(string name, string properties);
}
