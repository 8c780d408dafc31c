namespace LanternStreet.Game.Shell.Platform;

/// <summary>What the age check answers. Every other code means that it could not be done.</summary>
public static class AgeCode
{
    public const int Passed = 500, LoggedOut = 1000, TooYoungNow = 1030, NotConfirmed = 1050, Interrupted = 9002;
}
