using LanternStreet.Engine.Sound.Music;

namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>
/// A least-recently-used cache of rendered notes. A piece repeats the same notes often, and rendering one takes a
/// millisecond or two.
/// </summary>
sealed class NoteCache(long capacityBytes = 16 << 20)
{
    sealed record CachedNote(float[] Samples)
    {
        public long LastUsed { get; set; }
    }

    readonly Dictionary<(Instrument, int Pitch, int Variant), CachedNote> entries = [];
    long usedBytes;
    long useCounter;

    /// <param name="variation">Its lowest bit selects one of two renderings of a struck note, so that repeats differ.</param>
    public float[] GetOrRender(Instrument instrument, NoteEvent note, int variation)
    {
        // A sustained note is cached per length in milliseconds, a struck note per hardness and variation.
        var hardness = note.Velocity > 0.72 ? 1 : 0;
        var variant = instrument.RenderStrike is null ? (int)(note.Length * 1000) : 2 * hardness + (variation & 1);
        var key = (instrument, note.Pitch, variant);
        if (!entries.TryGetValue(key, out var entry))
        {
            entry = new CachedNote(Render(instrument, note, variant));
            entries[key] = entry;
            usedBytes += entry.Samples.Length * sizeof(float);
        }
        entry.LastUsed = ++useCounter;
        while (usedBytes > capacityBytes && entries.Count > 1) EvictOldest();
        return entry.Samples;
    }

    static float[] Render(Instrument instrument, NoteEvent note, int variant)
    {
        if (instrument.RenderStrike is not { } strike) return instrument.RenderPhrase!([note]);
        var hertz = instrument.IsDrums ? note.Pitch : Notation.Pitch.Hertz(note.Pitch);
        return strike(hertz, hardness: variant / 2, new Random(note.Pitch * 31 + variant));
    }

    void EvictOldest()
    {
        var oldest = entries.MinBy(entry => entry.Value.LastUsed);
        entries.Remove(oldest.Key);
        usedBytes -= oldest.Value.Samples.Length * sizeof(float);
    }
}
