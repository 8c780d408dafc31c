using LanternStreet.Game.Shell.Platform;

namespace LanternStreet.Game.App;

/// <summary>Stands in for the platforms where there are none: whoever sits here may play.</summary>
public sealed class ThisMachine(EventLog log) : IPublisher, IAgeCheck, IGameBox, IAdvertising
{
    public const string Player = "player";

    Action<int, string>? checkedAge;

    /// <summary>Creates platforms that admit every player at once and record events only in the given log.</summary>
    public static Platforms CreatePlatforms(EventLog log)
    {
        var machine = new ThisMachine(log);
        return new Platforms(machine, machine, machine, machine, log, Player);
    }

    void IPublisher.Initialise(string clientId, string clientToken) { }
    void IPublisher.GetCurrentAccount(Action<string?> found) => found(Player);
    void IPublisher.Login(Action<string> done, Action<int, string> failed) => done(Player);

    void IAgeCheck.Initialise(string gameId, bool usesLogin, Action<int, string> result) => checkedAge = result;
    void IAgeCheck.Start(string user) => checkedAge?.Invoke(AgeCode.Passed, "");

    void IGameBox.Login(string gameId, Action<string?> done, Action<int, string> failed) => done(Player);

    void IAdvertising.Initialise(string appId, string actionSetId, string actionKey) { }
    void IAdvertising.LogAction(string name) => log.TrackEvent(name, "{}");
}
