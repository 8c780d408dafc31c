using System.Collections.Concurrent;
using System.Runtime.ExceptionServices;

namespace LanternStreet.Engine.Drawing;

/// <summary>Threads that stand by for the next frame. The thread pool would wake most of its threads too late for it.</summary>
static class PaintThreads
{
    /// <summary>
    /// The number of threads that paint, including the caller's. Painting is limited by the memory, so that more threads would
    /// only wait for each other.
    /// </summary>
    static readonly int Count = Math.Max(2, Environment.ProcessorCount / 2);

    static readonly BlockingCollection<Action> Calls = Start();

    /// <summary>Does something with each item, on this thread and the others, and returns when all is done.</summary>
    public static void ForEach<T>(IReadOnlyList<T> items, Action<T> action)
    {
        var next = -1;
        var unfinished = new CountdownEvent(items.Count);
        ExceptionDispatchInfo? failure = null;
        for (var i = 1; i < Math.Min(items.Count, Count); i++) Calls.Add(Work);
        Work();
        unfinished.Wait();
        failure?.Throw();

        // A thread that comes too late finds no item left.
        void Work()
        {
            for (int i; (i = Interlocked.Increment(ref next)) < items.Count; unfinished.Signal())
            {
                try
                {
                    action(items[i]);
                }
                catch (Exception error)
                {
                    failure = ExceptionDispatchInfo.Capture(error);
                }
            }
        }
    }

    static BlockingCollection<Action> Start()
    {
        var calls = new BlockingCollection<Action>();
        for (var i = 1; i < Count; i++) new Thread(Run) { IsBackground = true, Name = "Painter" }.Start();
        return calls;

        void Run()
        {
            foreach (var call in calls.GetConsumingEnumerable()) call();
        }
    }
}
