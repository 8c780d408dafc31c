using System.Runtime;

namespace LanternStreet.Game.App;

/// <summary>Puts off garbage collections until the title stands. They would delay it by a tenth.</summary>
static class StartUpCollections
{
    /// <summary>Twice what is allocated until then.</summary>
    const long AllocatedBytes = 64 << 20;

    const float SecondsUntilTitle = .3f;

    public static void PutOff() => GC.TryStartNoGCRegion(AllocatedBytes);

    public static IEnumerable<Wait> AllowAfterTitle()
    {
        yield return SecondsUntilTitle;
        if (GCSettings.LatencyMode != GCLatencyMode.NoGCRegion) yield break;
        try
        {
            GC.EndNoGCRegion();
        }
        catch (InvalidOperationException)
        {
            // Another thread has just allocated more than that, which ends it too.
        }
    }
}
