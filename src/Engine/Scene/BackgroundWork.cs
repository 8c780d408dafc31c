namespace LanternStreet.Engine.Scene;

/// <summary>Takes over what another thread has made.</summary>
public static class BackgroundWork
{
    /// <summary>Whether the result is ready. If the work has failed, its exception is thrown here, where the game can report it.</summary>
    public static bool IsReady(this Task work)
    {
        if (work.IsCompleted) work.GetAwaiter().GetResult();
        return work.IsCompleted;
    }
}
