namespace LanternStreet.Game.Shell.Platform;

/// <summary>What the age check answers. Every other code means that it could not be done.</summary>
public static class AgeCode
{
    public const int Passed = 500;
    public const int LoggedOut = 1000;
    public const int TooYoungNow = 1030;
    public const int NotConfirmed = 1050;
    public const int Interrupted = 9002;
}
