using System.Runtime.InteropServices;

namespace LanternStreet.Engine.Window;

/// <summary>Ends the process safely while background threads are still painting or loading fonts.</summary>
public static class SystemExit
{
    /// <summary>
    /// Ends the process without running the destructors of native libraries, which would crash a thread that is still inside
    /// one. Close all files first. Windows stops the other threads by itself.
    /// </summary>
    public static void Now(int exitCode)
    {
        if (OperatingSystem.IsWindows()) Environment.Exit(exitCode);
        else ExitWithoutCleanup(exitCode);
    }

    [DllImport("libc", EntryPoint = "_exit")]
    static extern void ExitWithoutCleanup(int exitCode);
}
