using LanternStreet.Game.App;

namespace LanternStreet.Game.Shell.Platform;

/// <summary>Everything outside of the game that a start may have to ask.</summary>
/// <param name="DeviceId">How the age check knows a machine that has no account.</param>
public sealed record Platforms(
    IPublisher Publisher, IAgeCheck AgeCheck, IGameBox GameBox, IAdvertising Advertising, IAnalytics Analytics, string DeviceId)
{
    /// <summary>No platform but this machine: everybody is let in at once, and what happens is noted nowhere but here.</summary>
    public static Platforms Local(EventLog log)
    {
        var machine = new ThisMachine(log);
        return new Platforms(machine, machine, machine, machine, log, ThisMachine.Player);
    }
}
