/*
 * Cuts the notes of one pass into phrases, voice by voice, and merges them into one list ordered
 * by start frame. The constructor does all the work; MusicStream then walks the list and begins
 * the next pass FrameCount frames after this one.
 */
namespace LanternStreet.Engine.Sound.Music;

/// <summary>The phrases of one pass through a piece, sorted by their start frame.</summary>
sealed class PhraseSchedule
{
    const double MaxLegatoGapSeconds = 0.03;
    const double MaxPhraseSeconds = 8;

    readonly List<ScheduledPhrase> scheduled = [];

    public PhraseSchedule(MusicPiece piece, int pass)
    {
        var sequence = new NoteSequence(piece, pass);
        // The lookup keeps the time order of the notes, which SplitIntoPhrases needs, and gives an
        // empty group for a silent voice.
        var byVoice = sequence.Notes.ToLookup(note => note.VoiceIndex);
        for (var i = 0; i < piece.Voices.Count; i++)
        {
            var voice = piece.Voices[i];
            var notes = byVoice[i];
            var phrases = voice.Instrument.IsLegato
                ? SplitIntoPhrases(notes)
                : notes.Select(note => new List<NoteEvent> { note });
            scheduled.AddRange(phrases.Select(phrase => new ScheduledPhrase(voice, phrase)));
        }
        // MusicStream stops at the first phrase beyond its block, so an unsorted list would delay
        // notes.
        scheduled.Sort((a, b) => a.StartFrame.CompareTo(b.StartFrame));
        // Counted from the bars, not from the last note's end, so the beat carries on across the
        // repeat.
        FrameCount = (long)Math.Round(sequence.Seconds * Mixer.SampleRate);
    }

    public IReadOnlyList<ScheduledPhrase> Phrases => scheduled;
    public long FrameCount { get; }

    /// <summary>Groups notes that follow each other without a gap into legato phrases.</summary>
    static IEnumerable<List<NoteEvent>> SplitIntoPhrases(IEnumerable<NoteEvent> notes)
    {
        var phrase = new List<NoteEvent>();
        foreach (var note in notes)
        {
            if (phrase.Count > 0 && StartsNewPhrase(note, phrase))
            {
                yield return phrase;
                // A new list, because the old one now belongs to a ScheduledPhrase.
                phrase = [];
            }
            phrase.Add(note);
        }
        if (phrase.Count > 0) yield return phrase;
    }

    /// <summary>
    /// After a note ending at 2.00 s, one at 2.02 s joins and one at 2.05 s splits; overlaps give a
    /// negative gap and join.
    /// </summary>
    static bool StartsNewPhrase(NoteEvent note, List<NoteEvent> phrase) =>
        note.Time - phrase[^1].End > MaxLegatoGapSeconds || note.Time - phrase[0].Time > MaxPhraseSeconds;
}
