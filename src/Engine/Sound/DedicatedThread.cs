namespace LanternStreet.Engine.Sound;

/// <summary>Runs work on a new thread instead of the thread pool, so that a busy pool cannot delay the audio.</summary>
static class DedicatedThread
{
    public static Task<T> Run<T>(Func<T> work) =>
        Task.Factory.StartNew(work, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);
}
