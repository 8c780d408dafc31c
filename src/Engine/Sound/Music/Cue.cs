using LanternStreet.Engine.Sound.Instruments;
using LanternStreet.Engine.Sound.Mixing;

namespace LanternStreet.Engine.Sound.Music;

/// <summary>The moment at which a voice begins a note, or a phrase in one breath.</summary>
sealed record Cue(Voice Voice, List<Note> Phrase)
{
    public long At { get; } = (long)(Phrase[0].Time * Mixer.Rate);

    public PlacedNote Play(NoteShelf shelf)
    {
        var instrument = Voice.Instrument;
        var note = Phrase[0];
        double level = Math.Pow(10, Voice.Level / 20);
        if (instrument.Slurs)
        {
            var line = instrument.Sing!(Phrase);
            return new PlacedNote(line, line.Length, 1, level, Voice.Pan, Voice.Echo);
        }
        var sound = shelf.Play(instrument, note, take: (int)(note.Time * 977) ^ note.Bar);
        // drums and sung notes end by themselves
        bool whole = instrument.IsDrums || instrument.Strike is null;
        int release = whole ? sound.Length : (int)(note.Length * Mixer.Rate), fade = (int)(instrument.Release * Mixer.Rate);
        return new PlacedNote(sound, release, fade, level * Math.Pow(note.Force, 1.4) * 1.4, Voice.Pan, Voice.Echo);
    }
}
