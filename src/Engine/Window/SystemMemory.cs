using System.Runtime.InteropServices;

namespace LanternStreet.Engine.Window;

/// <summary>Configures the native memory allocator.</summary>
public static class SystemMemory
{
    const int M_MMAP_THRESHOLD = -3;
    const int LargeBlockBytes = 1 << 18;

    /// <summary>
    /// Makes the allocator return large blocks, such as bitmaps, to the system when they are freed. On Linux each painting
    /// thread would otherwise keep them, about 100 MB after a few hours.
    /// </summary>
    public static void ReleaseLargeBlocksOnFree()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = mallopt(M_MMAP_THRESHOLD, LargeBlockBytes);
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            // Other C libraries neither have nor need this setting.
        }
    }

    [DllImport("libc.so.6")]
    static extern int mallopt(int setting, int value);
}
