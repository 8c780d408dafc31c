using System.Runtime.InteropServices;

namespace LanternStreet.Engine.Window;

/// <summary>How the operating system lends memory for pixels.</summary>
public static class SystemMemory
{
    const int M_MMAP_THRESHOLD = -3;
    const int Large = 1 << 18;

    /// <summary>
    /// Gives large pictures back to the system as soon as they are gone. On Linux each painting thread would otherwise keep what
    /// it once had, a hundred megabytes in an evening.
    /// </summary>
    public static void ReturnAtOnce()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = mallopt(M_MMAP_THRESHOLD, Large);
        }
        catch (Exception other) when (other is DllNotFoundException or EntryPointNotFoundException)
        {
            // Another C library has no such habit.
        }
    }

    [DllImport("libc.so.6")]
    static extern int mallopt(int setting, int value);
}
