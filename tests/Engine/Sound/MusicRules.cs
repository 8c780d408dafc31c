/*
 * Lays out one turn of a piece in seconds, as bars, chords and sounding notes, and looks for
 * places that break simple rules of composition. The constructor must fill the lists before a rule
 * can run, and nothing changes them afterwards. Faults joins the findings of the four rules, and
 * ShareThatRubs answers a separate question about one pitch from outside. Name and Place turn
 * notes and times into the words of a message.
 */
using LanternStreet.Engine.Sound.Music;
using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Tests.Sound;

/// <summary>What can be said against a piece without hearing it. Each fault names its part and bar.</summary>
sealed class MusicRules
{
    readonly record struct Bar(double Time, Part Part, int Index);

    readonly Piece piece;
    readonly Performance performance;
    readonly List<Bar> bars = [];
    readonly List<(double Time, Chord Chord)> chords = [];
    readonly List<Note> pitched;
    readonly double beat;

    public MusicRules(Piece piece, int turn)
    {
        this.piece = piece;
        beat = piece.SecondsPerBeat;
        performance = new Performance(piece, turn);
        // Drums and notes of length 0.1 or less are dropped here, so they can neither rub nor
        // count as part of a tune.
        pitched = [.. performance.Notes.Where(note => !piece.Voices[note.Voice].Instrument.IsDrums && note.Length > 0.1)];
        foreach (var part in piece.FormOf(turn))
            for (int i = 0; i < part.Chords.Count; i++)
            {
                // Counting the bars so far gives a time that runs through all parts, while i
                // starts again in each. With three beats of .6 seconds, the fifth bar starts at 4
                // * 3 * .6 = 7.2.
                var bar = new Bar(bars.Count * piece.Beats * beat, part, i);
                bars.Add(bar);
                chords.AddRange(part.Chords[i].Select(harmony => (bar.Time + harmony.Beat * beat, harmony.Chord)));
            }
    }

    /// <summary>
    /// In a bar of six, strong beats are the first and the fourth; in a bar of four, the first and
    /// the third.
    /// </summary>
    int StrongBeats => piece.Beats == 4 ? 2 : 3;
    double BarLength => piece.Beats * beat;

    public IEnumerable<string> Faults() => [.. Rubs(), .. LooseNotes(), .. Leaps(), .. Parallels()];

    /// <summary>The share of the time in which a note, heard from outside, lies a semitone above a note of the chord.</summary>
    public double ShareThatRubs(int pitch)
    {
        double rubs = 0;
        for (int i = 0; i < chords.Count; i++)
        {
            double end = i + 1 < chords.Count ? chords[i + 1].Time : performance.Seconds;
            // Has expects a note counted from the key. With key 2, pitch 65 rubs if the chord has
            // 62, the note a semitone below less the key.
            if (chords[i].Chord.Has(pitch - 1 - piece.Key)) rubs += end - chords[i].Time;
        }
        return rubs / performance.Seconds;
    }

    /// <summary>On strong beats no two notes stand a semitone, or a ninth short of one, apart.</summary>
    IEnumerable<string> Rubs()
    {
        // Stops short of the end by 0.1, so rounding cannot add a beat after the last one.
        for (double time = 0; time < performance.Seconds - 0.1; time += StrongBeats * beat)
        {
            // The two margins accept a note that enters slightly late and pass over one that is
            // just fading out of the previous beat.
            var now = pitched.FindAll(note => note.Time <= time + 0.05 && note.End > time + 0.15);
            foreach (var low in now)
                foreach (var high in now)
                    if (high.Pitch - low.Pitch is 1 or 13 || (high.Pitch - low.Pitch == 25 && low.Pitch > 45))
                        yield return $"{Name(low)} rubs against {Name(high)} in {Place(time)}";
        }
    }

    /// <summary>On strong beats the tune stands on the chord, colours it from a tone above, or leaves by step.</summary>
    IEnumerable<string> LooseNotes()
    {
        foreach (var tune in Tunes())
            for (int i = 0; i < tune.Count; i++)
            {
                // The nearest half beat decides. A note at beat 4.9 of the piece rounds to 5,
                // which is 1 in a bar of four and not strong, so it is skipped.
                double inBar = Math.Round(tune[i].Time / beat * 2) / 2 % piece.Beats;
                if (inBar % StrongBeats != 0) continue;
                // The small allowance gives a note that starts just before a chord change the new
                // chord.
                var chord = chords.FindLast(chord => chord.Time <= tune[i].Time + 0.03).Chord;
                int note = tune[i].Pitch - piece.Key;
                bool leavesByStep = i + 1 < tune.Count && Math.Abs(tune[i + 1].Pitch - tune[i].Pitch) <= 2;
                // Any one of three excuses is enough: the note is in the chord, lies two semitones
                // above a chord note, or is followed by one at most two semitones away.
                if (!chord.Has(note) && !chord.Has(note - 2) && !leavesByStep)
                    yield return $"{Name(tune[i])} hangs loose over {chord.Name} in {Place(tune[i].Time)}";
            }
    }

    /// <summary>Nobody sings a leap of more than an octave.</summary>
    IEnumerable<string> Leaps() =>
        from tune in Tunes()
        from pair in tune.Zip(tune.Skip(1))
        where Math.Abs(pair.Second.Pitch - pair.First.Pitch) > 12 && pair.Second.Time - pair.First.Time < BarLength
        select $"{Name(pair.First)} leaps to {Name(pair.Second)} in {Place(pair.Second.Time)}";

    /// <summary>Tune and bass do not walk in octaves or fifths from one first beat to the next.</summary>
    IEnumerable<string> Parallels()
    {
        (int Tune, int Bass)? last = null;
        foreach (var bar in bars)
        {
            var sounding = pitched.FindAll(note => note.Time <= bar.Time + 0.1 && note.End > bar.Time + 0.1);
            // If several leading notes sound, the highest is taken as the tune.
            var tune = sounding.FindAll(note => piece.Voices[note.Voice].Leads);
            var bass = sounding.FindAll(note => piece.Voices[note.Voice].Name == "bass");
            (int Tune, int Bass)? now = tune.Count > 0 && bass.Count > 0 ? (tune.Max(note => note.Pitch), bass[0].Pitch) : null;
            if (last is { } before && now is { } after && WalkTogether(before, after))
                yield return $"tune and bass walk in parallel into {Place(bar.Time)}";
            // Null is kept as well, so a bar in which either is silent breaks the chain.
            last = now;
        }
    }

    static bool WalkTogether((int Tune, int Bass) before, (int Tune, int Bass) after)
    {
        int apart = (after.Tune - after.Bass) % 12;
        // Two notes that both stay put have equal signs too, so the tune has to move. From 72 over
        // 48 to 74 over 50 the remainder stays 0 and both rise: parallel octaves.
        bool sameWay = after.Tune != before.Tune && Math.Sign(after.Tune - before.Tune) == Math.Sign(after.Bass - before.Bass);
        return apart is 0 or 7 && (before.Tune - before.Bass) % 12 == apart && sameWay;
    }

    /// <summary>
    /// One list per leading voice, in the order of the performance, so neighbours in a list are
    /// successive notes of the same voice.
    /// </summary>
    IEnumerable<List<Note>> Tunes() =>
        pitched.Where(note => piece.Voices[note.Voice].Leads).GroupBy(note => note.Voice, (_, notes) => notes.ToList());

    string Name(Note note) => $"{piece.Voices[note.Voice].Name} {Pitch.Name(note.Pitch)}";

    string Place(double time)
    {
        // The allowance assigns a time just before a bar line to the new bar, where rounding then
        // makes it beat 1.
        var bar = bars.FindLast(bar => bar.Time <= time + 0.03);
        return $"{bar.Part.Name}, bar {bar.Index + 1}, beat {Math.Round((time - bar.Time) / beat * 2) / 2 + 1}";
    }
}
