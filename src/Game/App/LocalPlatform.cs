using LanternStreet.Game.Shell.Platform;

namespace LanternStreet.Game.App;

/// <summary>Implements the publishing services locally: every login and age check succeeds at once.</summary>
public sealed class LocalPlatform(EventLog log) : IPublisher, IAgeCheck, IGameBox, IAdvertising
{
    public const string UserId = "player";

    Action<int, string>? onAgeChecked;

    /// <summary>Creates platforms that admit every player at once and record events only in the given log.</summary>
    public static PlatformServices CreatePlatforms(EventLog log)
    {
        var machine = new LocalPlatform(log);
        return new PlatformServices(machine, machine, machine, machine, log, UserId);
    }

    void IPublisher.Initialise(string clientId, string clientToken) { }
    void IPublisher.GetCurrentAccount(Action<string?> found) => found(UserId);
    void IPublisher.Login(Action<string> done, Action<int, string> failed) => done(UserId);

    void IAgeCheck.Initialise(string gameId, bool usesLogin, Action<int, string> result) => onAgeChecked = result;
    void IAgeCheck.Start(string user) => onAgeChecked?.Invoke(AgeCheckCode.Passed, "");

    void IGameBox.Login(string gameId, Action<string?> done, Action<int, string> failed) => done(UserId);

    void IAdvertising.Initialise(string appId, string actionSetId, string actionKey) { }
    void IAdvertising.LogAction(string name) => log.TrackEvent(name, "{}");
}
