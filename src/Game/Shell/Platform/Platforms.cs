namespace LanternStreet.Game.Shell.Platform;

/// <summary>Everything outside of the game that a start may have to ask.</summary>
/// <param name="DeviceId">How the age check knows a machine that has no account.</param>
public sealed record Platforms(
    IPublisher Publisher, IAgeCheck AgeCheck, IGameBox GameBox, IAdvertising Advertising, IAnalytics Analytics, string DeviceId);
