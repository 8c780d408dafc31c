/*
 * Turns one pass of a piece into timed bars, chords and notes, then tests these against four rules
 * of harmony. The constructor builds the lists once, and the rules only read them. Faults runs the
 * rules and returns their messages, while ClashShare separately measures how a single outside
 * pitch fits the chords. Times are in seconds from the start of the pass, and small tolerances in
 * the comparisons allow for notes that are not exactly on the beat.
 */
using LanternStreet.Engine.Sound.Music;
using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Tests.Sound;

/// <summary>Checks the notes of a piece against simple rules of harmony. Each fault names its section and bar.</summary>
sealed class HarmonyChecker
{
    static readonly string[] PitchNames = ["C", "C#", "D", "D#", "E", "F", "F#", "G", "G#", "A", "A#", "B"];

    readonly record struct TimedBar(double Time, MusicSection Section, int Index);

    readonly MusicPiece piece;
    readonly NoteSequence sequence;
    readonly List<TimedBar> bars = [];
    readonly List<(double Time, Chord Chord)> chords = [];
    /// <summary>
    /// Leaves out drums and notes of length 0.1 or less, so no rule sees them.
    /// </summary>
    readonly List<NoteEvent> pitched;
    readonly double secondsPerBeat;

    public HarmonyChecker(MusicPiece piece, int pass)
    {
        this.piece = piece;
        secondsPerBeat = piece.SecondsPerBeat;
        sequence = new NoteSequence(piece, pass);
        pitched =
            [.. sequence.Notes.Where(note => !piece.Voices[note.VoiceIndex].Instrument.IsDrums && note.Length > 0.1)];
        foreach (var section in piece.FormOf(pass))
            for (var i = 0; i < section.Chords.Count; i++)
            {
                // The bar's start comes from the number of bars already added, so it runs on
                // across sections while the index restarts. With four beats of .5 seconds, the
                // third bar starts at 2 * 4 * .5 = 4 seconds.
                var bar = new TimedBar(bars.Count * piece.BeatsPerBar * secondsPerBeat, section, i);
                bars.Add(bar);
                chords.AddRange(section.Chords[i].Select(timed => (bar.Time + timed.Beat * secondsPerBeat, timed.Chord)));
            }
    }

    /// <summary>
    /// Four beats give strong beats 1 and 3; otherwise every third beat is strong, which in a bar
    /// of three is only the first.
    /// </summary>
    int StrongBeatInterval => piece.BeatsPerBar == 4 ? 2 : 3;
    double BarLength => piece.BeatsPerBar * secondsPerBeat;

    /// <summary>
    /// The spreads run all four checks here, so the caller gets a finished list.
    /// </summary>
    public IEnumerable<string> Faults() => [.. Clashes(), .. UnresolvedNotes(), .. Leaps(), .. Parallels()];

    /// <summary>The share of the piece's duration in which this pitch is a semitone above a tone of the chord.</summary>
    public double ClashShare(int pitch)
    {
        double clashSeconds = 0;
        for (var i = 0; i < chords.Count; i++)
        {
            // A chord lasts until the next one starts, and the last until the end of the sequence.
            var end = i + 1 < chords.Count ? chords[i + 1].Time : sequence.Seconds;
            // Chords are relative to the key, hence the subtraction. In key 0, pitch 61 clashes
            // with a chord that contains 60.
            if (chords[i].Chord.Contains(pitch - 1 - piece.Key)) clashSeconds += end - chords[i].Time;
        }
        return clashSeconds / sequence.Seconds;
    }

    /// <summary>Finds minor seconds and minor ninths on strong beats.</summary>
    IEnumerable<string> Clashes()
    {
        for (double time = 0; time < sequence.Seconds - 0.1; time += StrongBeatInterval * secondsPerBeat)
        {
            // A note must have begun by .05 seconds after the beat and last beyond .15, so one
            // that merely trails over the beat is left out.
            var now = pitched.FindAll(note => note.Time <= time + 0.05 && note.End > time + 0.15);
            // Both orders of a pair are visited, but only a positive distance matches, so it is
            // reported once. Two octaves and a semitone count only if the lower note is above 45.
            foreach (var low in now)
                foreach (var high in now)
                    if (high.Pitch - low.Pitch is 1 or 13 || (high.Pitch - low.Pitch == 25 && low.Pitch > 45))
                        yield return $"{Name(low)} clashes with {Name(high)} in {DescribePosition(time)}";
        }
    }

    /// <summary>
    /// Finds melody notes on strong beats that are not a chord tone, not a whole tone above one, and not left by step.
    /// </summary>
    IEnumerable<string> UnresolvedNotes()
    {
        foreach (var melody in Melodies())
            for (var i = 0; i < melody.Count; i++)
            {
                // Rounds to half beats before taking the place in the bar. At .5 seconds per beat,
                // a note at 3.02 is at beat 6.04, rounds to 6 and gives 2 in a bar of four, which
                // is strong.
                var inBar = Math.Round(melody[i].Time / secondsPerBeat * 2) / 2 % piece.BeatsPerBar;
                if (inBar % StrongBeatInterval != 0) continue;
                var chord = chords.FindLast(chord => chord.Time <= melody[i].Time + 0.03).Chord;
                var note = melody[i].Pitch - piece.Key;
                // A repeated pitch also counts as a step. The last note has no successor and so
                // cannot be excused this way.
                var leavesByStep = i + 1 < melody.Count && Math.Abs(melody[i + 1].Pitch - melody[i].Pitch) <= 2;
                if (!chord.Contains(note) && !chord.Contains(note - 2) && !leavesByStep)
                    yield return $"{Name(melody[i])} is unresolved over {chord.Name} in {DescribePosition(melody[i].Time)}";
            }
    }

    /// <summary>Finds leaps of more than an octave in a melody.</summary>
    IEnumerable<string> Leaps() =>
        from melody in Melodies()
        from pair in melody.Zip(melody.Skip(1))
        where Math.Abs(pair.Second.Pitch - pair.First.Pitch) > 12 && pair.Second.Time - pair.First.Time < BarLength
        select $"{Name(pair.First)} leaps to {Name(pair.Second)} in {DescribePosition(pair.Second.Time)}";

    /// <summary>Finds parallel octaves and fifths between melody and bass from one bar to the next.</summary>
    IEnumerable<string> Parallels()
    {
        (int Melody, int Bass)? last = null;
        foreach (var bar in bars)
        {
            var sounding = pitched.FindAll(note => note.Time <= bar.Time + 0.1 && note.End > bar.Time + 0.1);
            var melody = sounding.FindAll(note => piece.Voices[note.VoiceIndex].IsLead);
            var bass = sounding.FindAll(note => piece.Voices[note.VoiceIndex].Name == "bass");
            (int Melody, int Bass)? now = null;
            if (melody.Count > 0 && bass.Count > 0) now = (melody.Max(note => note.Pitch), bass[0].Pitch);
            if (last is { } before && now is { } after && MoveInParallel(before, after))
                yield return $"melody and bass move in parallel into {DescribePosition(bar.Time)}";
            // A bar without melody or bass stores null, so the bars on either side of it are not
            // compared.
            last = now;
        }
    }

    static bool MoveInParallel((int Melody, int Bass) before, (int Melody, int Bass) after)
    {
        // The remainder treats wider intervals like their simple form: 67 over 48 and then 69 over
        // 50 are both 19 apart, which gives 7, and both voices rise, so this is a parallel fifth.
        var interval = (after.Melody - after.Bass) % 12;
        var melodyDirection = Math.Sign(after.Melody - before.Melody);
        var sameDirection = melodyDirection != 0 && melodyDirection == Math.Sign(after.Bass - before.Bass);
        return interval is 0 or 7 && (before.Melody - before.Bass) % 12 == interval && sameDirection;
    }

    /// <summary>
    /// Grouping by voice keeps steps and leaps within one voice when several lead.
    /// </summary>
    IEnumerable<List<NoteEvent>> Melodies() =>
        pitched.Where(note => piece.Voices[note.VoiceIndex].IsLead)
            .GroupBy(note => note.VoiceIndex, (_, notes) => notes.ToList());

    /// <summary>
    /// Pitch 60 becomes C4, because 60 / 12 - 1 is 4.
    /// </summary>
    string Name(NoteEvent note) => $"{piece.Voices[note.VoiceIndex].Name} {PitchNames[note.Pitch % 12]}{note.Pitch / 12 - 1}";

    string DescribePosition(double time)
    {
        var bar = bars.FindLast(bar => bar.Time <= time + 0.03);
        // Beats are counted from 1 in halves: 1.25 seconds into a bar at .5 seconds per beat is
        // beat 3.5.
        var beat = Math.Round((time - bar.Time) / secondsPerBeat * 2) / 2 + 1;
        return $"{bar.Section.Name}, bar {bar.Index + 1}, beat {beat}";
    }
}
