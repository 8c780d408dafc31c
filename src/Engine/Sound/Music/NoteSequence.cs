using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Music;

/// <summary>The notes of one pass through the form of a piece. The same pass number always gives the same notes.</summary>
public sealed class NoteSequence
{
    const double GraceSeconds = 0.07;
    const double BaseVelocity = 0.62;
    const double AccentVelocity = 0.16;

    readonly MusicPiece piece;
    readonly double secondsPerBeat;
    readonly Random dice;
    readonly Accompaniment[] accompaniments;
    readonly List<NoteEvent> notes = [];
    // The first bar of the current section, counted over the whole form.
    int firstBar;
    Chord nextSectionChord = null!;

    public NoteSequence(MusicPiece piece, int pass)
    {
        this.piece = piece;
        secondsPerBeat = piece.SecondsPerBeat;
        dice = new Random(pass * 7919 + piece.Number);
        accompaniments = [.. piece.Voices.Select(voice => new Accompaniment(voice, piece.Key))];

        var form = piece.FormOf(pass);
        for (var i = 0; i < form.Length; i++)
        {
            nextSectionChord = form[(i + 1) % form.Length].Chords[0][0].Chord;
            AddSection(form[i]);
            firstBar += form[i].Chords.Count;
        }
        notes.Sort((a, b) => a.Time.CompareTo(b.Time));
    }

    /// <summary>Sorted by start time.</summary>
    public IReadOnlyList<NoteEvent> Notes => notes;

    public double Seconds => firstBar * piece.BeatsPerBar * secondsPerBeat;

    void AddSection(MusicSection section)
    {
        // Lead voices come first, because the accompaniment avoids notes that clash with them.
        var leadsFirst = Enumerable.Range(0, piece.Voices.Count).OrderBy(voice => !piece.Voices[voice].IsLead);
        foreach (var voice in leadsFirst)
        {
            if (!section.Lines.TryGetValue(piece.Voices[voice].Name, out var line)) continue;
            for (var bar = 0; bar < section.Chords.Count; bar++)
                foreach (var symbol in line[bar % line.Count])
                    if (!symbol.IsRest) AddSymbol(symbol, section, bar, voice);
        }
    }

    void AddSymbol(NoteSymbol symbol, MusicSection section, int bar, int voiceIndex)
    {
        var voice = piece.Voices[voiceIndex];
        // Small random changes of velocity and timing keep the music from sounding mechanical.
        var accent = symbol.Accent ? AccentVelocity : 0;
        var velocity = BaseVelocity + section.VelocityOffset + accent + BeatStress(symbol.Beat) + dice.NextDouble() * 0.07;
        var jitter = (dice.NextDouble() - 0.4) * (voice.Instrument.IsDrums ? 0.006 : 0.012);
        var formBar = firstBar + bar;
        var time = (formBar * piece.BeatsPerBar + symbol.Beat) * secondsPerBeat + jitter;
        var note = new NoteEvent(Math.Max(0, time), symbol.Length * secondsPerBeat, symbol.Name, velocity, voiceIndex, formBar);

        if (voice.Instrument.IsDrums) notes.Add(note);
        else if (char.IsDigit(symbol.Name)) AddMelodyNote(symbol, note, voice);
        else AddChordNotes(symbol, note, voice, section, bar);
    }

    /// <summary>The velocity offset for the first beat of a bar, another full beat, or an off-beat.</summary>
    static double BeatStress(double beat)
    {
        if (beat == 0) return 0.06;
        return beat % 1 == 0 ? 0.02 : -0.03;
    }

    void AddMelodyNote(NoteSymbol symbol, NoteEvent note, MusicVoice voice)
    {
        var pitch = piece.Key + Pitch.OfDegree(symbol.Name, symbol.Accidental, symbol.Octave + voice.Octave);
        // Higher notes are played slightly louder.
        note = note with { Pitch = pitch, Velocity = note.Velocity + (pitch - piece.Key - 6) * 0.006 };
        if (symbol.Grace != 0)
        {
            var grace = Pitch.Neighbour(pitch, piece.Key, symbol.Grace, pentatonic: true);
            notes.Add(note with { Length = GraceSeconds, Pitch = grace, Velocity = note.Velocity * 0.8 });
            note = note with { Time = note.Time + GraceSeconds, Length = note.Length - GraceSeconds };
        }
        notes.Add(note);
    }

    void AddChordNotes(NoteSymbol symbol, NoteEvent note, MusicVoice voice, MusicSection section, int bar)
    {
        var chords = section.Chords[bar];
        var chordIndex = chords.FindLastIndex(chord => chord.Beat <= symbol.Beat + 1e-6);
        var current = chords[chordIndex];
        var untilChange = (current.End - symbol.Beat) * secondsPerBeat;
        if (voice.Sustains) note = note with { Length = Math.Max(note.Length, untilChange) };
        if (BassLine.CanPlay(symbol.Name))
        {
            var next = ChordAfter(section, bar, chordIndex);
            notes.Add(note with { Pitch = BassLine.PitchOf(symbol.Name, voice, piece.Key, current.Chord, next) });
            return;
        }

        // A chord note ends when the chord changes, at the latest.
        note = note with { Length = Math.Min(note.Length, untilChange) };
        var accompaniment = accompaniments[note.VoiceIndex];
        // Collected before they are added, because the clash test reads the list of notes.
        var chordNotes = accompaniment.Play(symbol, current.Chord, note, dice, pitch => ClashesWithMelody(pitch, note)).ToList();
        notes.AddRange(chordNotes);
    }

    Chord ChordAfter(MusicSection section, int bar, int chordIndex)
    {
        if (chordIndex + 1 < section.Chords[bar].Count) return section.Chords[bar][chordIndex + 1].Chord;
        return bar + 1 < section.Chords.Count ? section.Chords[bar + 1][0].Chord : nextSectionChord;
    }

    /// <summary>
    /// Whether the pitch is a minor second (plus up to two octaves) from a lead note that sounds at the same time.
    /// </summary>
    bool ClashesWithMelody(int pitch, NoteEvent note)
    {
        foreach (var melodyNote in notes)
        {
            if (!piece.Voices[melodyNote.VoiceIndex].IsLead || melodyNote.Length <= 0.1) continue;
            if (Math.Abs(melodyNote.Pitch - pitch) is not (1 or 13 or 25)) continue;
            // A short melody note only counts during the first beat of the chord note.
            var length = melodyNote.Length > 0.8 * secondsPerBeat ? note.Length : Math.Min(note.Length, secondsPerBeat);
            if (melodyNote.Time < note.Time + length && melodyNote.End > note.Time + 0.05) return true;
        }
        return false;
    }
}
