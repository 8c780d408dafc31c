namespace LanternStreet.Game.Shell.Platform;

/// <summary>The service that records analytics events.</summary>
public interface IAnalytics
{
    void SetUser(string id);

    /// <param name="name">The event, such as "#ReBorn".</param>
    /// <param name="properties">The event's properties, as a JSON object.</param>
    void TrackEvent(string name, string properties);
}
