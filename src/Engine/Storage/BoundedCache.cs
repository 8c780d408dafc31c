using System.Collections.Concurrent;

namespace LanternStreet.Engine.Storage;

/// <summary>
/// A thread-safe cache that forgets what has not been used for a while. It keeps two generations of entries: when the new one is
/// full, the old one is dropped, and an entry that is used moves to the new one.
/// </summary>
/// <param name="generationSize">The number of entries in one generation.</param>
public sealed class BoundedCache<TKey, TValue>(int generationSize) where TKey : notnull
{
    ConcurrentDictionary<TKey, TValue> recent = new();
    ConcurrentDictionary<TKey, TValue> older = new();

    /// <summary>Returns the cached value or creates it. Two threads that miss at the same time may both create it.</summary>
    public TValue GetOrAdd(TKey key, Func<TValue> create)
    {
        if (recent.TryGetValue(key, out var value)) return value;
        if (!older.TryGetValue(key, out value)) value = create();
        if (recent.Count >= generationSize) older = Interlocked.Exchange(ref recent, new());
        return recent.GetOrAdd(key, value);
    }
}
