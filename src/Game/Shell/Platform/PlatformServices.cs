namespace LanternStreet.Game.Shell.Platform;

/// <summary>The external publishing services that the game uses.</summary>
/// <param name="DeviceId">Identifies the player to the age check when there is no account.</param>
public sealed record PlatformServices(
    IPublisher Publisher,
    IAgeCheck AgeCheck,
    IGameBox GameBox,
    IAdvertising Advertising,
    IAnalytics Analytics,
    string DeviceId);
