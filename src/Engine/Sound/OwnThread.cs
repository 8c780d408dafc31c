namespace LanternStreet.Engine.Sound;

/// <summary>Runs work on a thread of its own, so that sound never waits for whatever else the game is busy with.</summary>
static class OwnThread
{
    public static Task<T> Run<T>(Func<T> work) =>
        Task.Factory.StartNew(work, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);
}
