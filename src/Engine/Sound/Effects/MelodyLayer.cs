/*
 * Plays a short melody on one instrument as part of an effect. Read checks the notes while the
 * text is parsed, so a wrong one fails there and not during rendering. Render walks the symbols in
 * order and takes one of two routes, depending on whether the instrument has RenderPhrase.
 */
using LanternStreet.Engine.Sound.Instruments;
using LanternStreet.Engine.Sound.Music;
using LanternStreet.Engine.Sound.Notation;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>A few notes of one instrument, written in numbered notation.</summary>
/// <param name="Hold">Seconds until a struck note is released.</param>
sealed record MelodyLayer(Instrument Instrument, List<NoteSymbol> Symbols, int Key, double SecondsPerBeat = 0.09, double Hold = 4)
    : IEffectLayer
{
    public static MelodyLayer Read(Instrument instrument, WordReader words, int key)
    {
        var symbols = NumberedNotation.ReadMelody(words.NextUntil("every", "hold", "at", "level", "pan"));
        foreach (var symbol in symbols.Where(symbol => !symbol.IsRest))
        {
            var canPlay = instrument.IsDrums ? DrumKit.Has(symbol.Name) : char.IsDigit(symbol.Name);
            if (!canPlay) throw new FormatException($"'{instrument.Name}' cannot play '{symbol.Name}'");
            // Render does not use Grace, so such a note would lose it silently.
            if (symbol.Grace != 0) throw new FormatException("an effect cannot have grace notes");
        }
        return new MelodyLayer(instrument, symbols, key);
    }

    public IEnumerable<LayerSound> Render(Random dice, NoteCache cache)
    {
        foreach (var symbol in Symbols)
        {
            if (symbol.IsRest) continue;
            // A drum symbol's character code serves as its pitch.
            var pitch = Instrument.IsDrums ? symbol.Name : Key + Pitch.OfDegree(symbol.Name, symbol.Accidental, symbol.Octave);
            var note = new NoteEvent(Time: 0, symbol.Length * SecondsPerBeat, pitch, Velocity: 0.7, VoiceIndex: 0, Bar: 0);
            // Rests need no step of their own, as each symbol carries its beat: beat 2 at the
            // default pace starts at 0.18 s.
            var time = symbol.Beat * SecondsPerBeat;
            if (Instrument.RenderPhrase is { } renderPhrase)
            {
                yield return new LayerSound(time, renderPhrase([note]), Hold: note.Length, Release: Instrument.Release);
                continue;
            }
            // Only this route draws from the dice, which varies the velocity between 0.66 and
            // 0.76.
            var samples = cache.GetOrRender(Instrument, note with { Velocity = 0.66 + dice.NextDouble() * 0.1 }, dice.Next(4));
            yield return new LayerSound(time, samples, Hold: Hold, Release: Instrument.Release);
        }
    }
}
