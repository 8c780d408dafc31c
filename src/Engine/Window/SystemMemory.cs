using System.Runtime.InteropServices;

namespace LanternStreet.Engine.Window;

/// <summary>Limits the native memory that the process keeps for reuse.</summary>
public static class SystemMemory
{
    const int M_TRIM_THRESHOLD = -1;
    const int M_MMAP_THRESHOLD = -3;
    const int M_ARENA_MAX = -8;
    const int MaxArenas = 4;

    /// <summary>Larger than the layer for fading one band of a frame, which must be quick to allocate.</summary>
    const int LargeBlockBytes = 1 << 20;
    const int KeptFreeBytes = 4 << 20;

    /// <summary>The graphics library caches blurred shadows in this much memory. Its default is 32 MB.</summary>
    const int BlurCacheBytes = 10 << 20;

    /// <summary>Call once, before other threads start.</summary>
    public static void Limit()
    {
        LimitAllocator();
        SKGraphics.SetResourceCacheTotalByteLimit(BlurCacheBytes);
    }

    /// <summary>
    /// Makes the allocator return large blocks, such as bitmaps, to the system when they are freed. On Linux each painting
    /// thread would otherwise keep them, about 100 MB after a few hours.
    /// </summary>
    static void LimitAllocator()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = mallopt(M_MMAP_THRESHOLD, LargeBlockBytes);
            _ = mallopt(M_TRIM_THRESHOLD, KeptFreeBytes);
            _ = mallopt(M_ARENA_MAX, MaxArenas);
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            // Other C libraries neither have nor need this setting.
        }
    }

    [DllImport("libc.so.6")]
    static extern int mallopt(int setting, int value);
}
