using LanternStreet.Engine.Sound.Music;

namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>
/// Keeps rendered notes, for a piece plays the same ones again and again. When the shelf is full, what has not
/// been played for longest goes; it takes a millisecond or two to make it again.
/// </summary>
sealed class NoteShelf(long bytes = 16 << 20)
{
    sealed record Kept(float[] Sound)
    {
        public long LastPlayed { get; set; }
    }

    readonly Dictionary<(Instrument, int Pitch, int Kind), Kept> notes = [];
    long held, played;

    /// <param name="take">There are two takes of every struck note, so that repeats are not copies.</param>
    public float[] Play(Instrument instrument, Note note, int take)
    {
        // a struck note rings as long as it likes, a sung one as long as it is written
        int kind = instrument.Strike is null ? (int)(note.Length * 1000) : (note.Force > 0.72 ? 2 : 0) + (take & 1);
        var key = (instrument, note.Pitch, kind);
        if (!notes.TryGetValue(key, out var kept))
        {
            notes[key] = kept = new Kept(Make(instrument, note, kind));
            held += kept.Sound.Length * sizeof(float);
        }
        kept.LastPlayed = ++played;
        while (held > bytes && notes.Count > 1) ForgetOldest();
        return kept.Sound;
    }

    static float[] Make(Instrument instrument, Note note, int kind)
    {
        if (instrument.Strike is not { } strike) return instrument.Sing!([note]);
        double hertz = instrument.IsDrums ? note.Pitch : Notation.Pitch.Hertz(note.Pitch);
        return strike(hertz, kind / 2, new Random(note.Pitch * 31 + kind));
    }

    void ForgetOldest()
    {
        var oldest = notes.MinBy(note => note.Value.LastPlayed);
        notes.Remove(oldest.Key);
        held -= oldest.Value.Sound.Length * sizeof(float);
    }
}
