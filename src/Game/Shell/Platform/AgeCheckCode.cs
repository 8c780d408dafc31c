namespace LanternStreet.Game.Shell.Platform;

/// <summary>The result codes of <see cref="IAgeCheck"/>. Any other code means that the check failed.</summary>
public static class AgeCheckCode
{
    public const int Passed = 500;
    public const int LoggedOut = 1000;
    public const int TooYoungNow = 1030;
    public const int NotConfirmed = 1050;
    public const int Interrupted = 9002;
}
