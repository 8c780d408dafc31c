using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Music;

/// <summary>Turns the text of a piece into notes: one time through its form. The same turn always gives the same notes.</summary>
public sealed class Performance
{
    const double GraceLength = 0.07;

    readonly Piece piece;
    readonly double beat;
    readonly Random dice;
    readonly Accompaniment[] hands;
    readonly List<Note> notes = [];
    // of the part being played: its first bar, counted over the form, and the chord that follows it
    int firstBar;
    Chord following = null!;

    public Performance(Piece piece, int turn)
    {
        this.piece = piece;
        beat = piece.SecondsPerBeat;
        dice = new Random(turn * 7919 + piece.Number);
        hands = [.. piece.Voices.Select(voice => new Accompaniment(voice, piece.Key))];

        var form = piece.FormOf(turn);
        for (int i = 0; i < form.Length; i++)
        {
            following = form[(i + 1) % form.Length].Chords[0][0].Chord;
            Play(form[i]);
            firstBar += form[i].Chords.Count;
        }
        notes.Sort((a, b) => a.Time.CompareTo(b.Time));
    }

    /// <summary>In the order of time.</summary>
    public IReadOnlyList<Note> Notes => notes;

    public double Seconds => firstBar * piece.Beats * beat;

    void Play(Part part)
    {
        // the tune first, for the accompaniment listens to it
        foreach (int voice in Enumerable.Range(0, piece.Voices.Count).OrderBy(voice => !piece.Voices[voice].Leads))
        {
            if (!part.Lines.TryGetValue(piece.Voices[voice].Name, out var line)) continue;
            for (int bar = 0; bar < part.Chords.Count; bar++)
                foreach (var sign in line[bar % line.Count])
                    if (!sign.IsRest) Play(sign, part, bar, voice);
        }
    }

    void Play(Sign sign, Part part, int bar, int voiceIndex)
    {
        var voice = piece.Voices[voiceIndex];
        double force = 0.62 + part.Force + (sign.Accent ? 0.16 : 0) + Stress(sign.Beat) + dice.NextDouble() * 0.07;
        double late = (dice.NextDouble() - 0.4) * (voice.Instrument.IsDrums ? 0.006 : 0.012);
        double time = ((firstBar + bar) * piece.Beats + sign.Beat) * beat + late;
        var note = new Note(Math.Max(0, time), sign.Length * beat, sign.Name, force, voiceIndex, firstBar + bar);

        if (voice.Instrument.IsDrums) notes.Add(note);
        else if (char.IsDigit(sign.Name)) PlayTune(sign, note, voice);
        else PlayChord(sign, note, voice, part, bar);
    }

    static double Stress(double beat) => beat == 0 ? 0.06 : beat % 1 == 0 ? 0.02 : -0.03;

    void PlayTune(Sign sign, Note note, Voice voice)
    {
        int pitch = piece.Key + Pitch.OfDegree(sign.Name, sign.Sharp, sign.Octave + voice.Octave);
        // a line swells as it climbs
        note = note with { Pitch = pitch, Force = note.Force + (pitch - piece.Key - 6) * 0.006 };
        if (sign.Grace != 0)
        {
            int grace = Pitch.Neighbour(pitch, piece.Key, sign.Grace, core: true);
            notes.Add(note with { Length = GraceLength, Pitch = grace, Force = note.Force * 0.8 });
            note = note with { Time = note.Time + GraceLength, Length = note.Length - GraceLength };
        }
        notes.Add(note);
    }

    void PlayChord(Sign sign, Note note, Voice voice, Part part, int bar)
    {
        var chords = part.Chords[bar];
        int at = chords.FindLastIndex(chord => chord.Beat <= sign.Beat + 1e-6);
        double untilChange = (chords[at].End - sign.Beat) * beat;
        if (voice.Rings) note = note with { Length = Math.Max(note.Length, untilChange) };
        if (BassLine.Plays(sign.Name))
        {
            var next = at + 1 < chords.Count ? chords[at + 1].Chord
                : bar + 1 < part.Chords.Count ? part.Chords[bar + 1][0].Chord
                : following;
            notes.Add(note with { Pitch = BassLine.Note(sign.Name, voice, piece.Key, chords[at].Chord, next) });
            return;
        }
        // nobody holds on to yesterday's chord
        note = note with { Length = Math.Min(note.Length, untilChange) };
        notes.AddRange([.. hands[note.Voice].Play(sign, chords[at].Chord, note, dice, pitch => Rubs(pitch, note))]);
    }

    /// <summary>A semitone, or a ninth short of one, against a tune that sounds at the same time.</summary>
    bool Rubs(int pitch, Note note)
    {
        foreach (var tune in notes)
        {
            if (!piece.Voices[tune.Voice].Leads || tune.Length <= 0.1) continue;
            if (Math.Abs(tune.Pitch - pitch) is not (1 or 13 or 25)) continue;
            // a short note of the tune is forgiven after a beat
            double length = tune.Length > 0.8 * beat ? note.Length : Math.Min(note.Length, beat);
            if (tune.Time < note.Time + length && tune.End > note.Time + 0.05) return true;
        }
        return false;
    }
}
