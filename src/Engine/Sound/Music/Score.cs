namespace LanternStreet.Engine.Sound.Music;

/// <summary>One time through a piece, in the order in which its sounds begin. Places are counted in samples.</summary>
sealed class Score
{
    // seconds: notes closer than this touch, and nobody blows longer than that
    const double Touching = 0.03;
    const double LongestBreath = 8;

    readonly List<Cue> cues = [];

    public Score(Piece piece, int turn)
    {
        var performance = new Performance(piece, turn);
        var byVoice = performance.Notes.ToLookup(note => note.Voice);
        for (int i = 0; i < piece.Voices.Count; i++)
        {
            var voice = piece.Voices[i];
            var phrases = voice.Instrument.Slurs ? Phrases(byVoice[i]) : byVoice[i].Select(note => new List<Note> { note });
            cues.AddRange(phrases.Select(phrase => new Cue(voice, phrase)));
        }
        cues.Sort((a, b) => a.At.CompareTo(b.At));
        Length = (long)Math.Round(performance.Seconds * Mixer.Rate);
    }

    public IReadOnlyList<Cue> Cues => cues;
    public long Length { get; }

    /// <summary>Notes that touch belong to one breath.</summary>
    static IEnumerable<List<Note>> Phrases(IEnumerable<Note> notes)
    {
        var phrase = new List<Note>();
        foreach (var note in notes)
        {
            if (phrase.Count > 0 && (note.Time - phrase[^1].End > Touching || note.Time - phrase[0].Time > LongestBreath))
            {
                yield return phrase;
                phrase = [];
            }
            phrase.Add(note);
        }
        if (phrase.Count > 0) yield return phrase;
    }
}
