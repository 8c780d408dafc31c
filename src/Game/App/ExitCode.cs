namespace LanternStreet.Game.App;

/// <summary>The exit codes of the program.</summary>
public static class ExitCode
{
    public const int Success = 0;

    /// <summary>The game could not start, or could not save when it ended.</summary>
    public const int Failure = 1;
    public const int WrongUsage = 2;
    public const int Crash = 3;
}
