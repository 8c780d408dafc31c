/*
 * Turns a short tune into hits of one instrument. Read parses the tune up to the first setting
 * word and rejects signs that the instrument cannot play; Play then converts beats to seconds and
 * makes one hit per sounding sign.
 */
using LanternStreet.Engine.Sound.Instruments;
using LanternStreet.Engine.Sound.Music;
using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>A few notes of an instrument, in numbered notation.</summary>
/// <param name="Every">Seconds a beat.</param>
/// <param name="Hold">Seconds until a struck note is let go.</param>
sealed record Melody(Instrument Instrument, List<Sign> Tune, int Key, double Every = 0.09, double Hold = 4) : ILayer
{
    public static Melody Read(Instrument instrument, Words words, int key)
    {
        var tune = NumberedNotation.ReadTune(words.Until("every", "hold", "at", "level", "pan"));
        foreach (var sign in tune)
            if (!sign.IsRest && !(instrument.IsDrums ? DrumKit.Has(sign.Name) : char.IsDigit(sign.Name)))
                throw new FormatException($"'{instrument.Name}' cannot play '{sign.Name}'");
        return new Melody(instrument, tune, key);
    }

    public IEnumerable<Hit> Play(Random dice, NoteShelf shelf)
    {
        foreach (var sign in Tune)
        {
            if (sign.IsRest) continue;
            // A drum's pitch is the character code of its sign; otherwise the degree is added to
            // the key.
            int pitch = Instrument.IsDrums ? sign.Name : Key + Pitch.OfDegree(sign.Name, sign.Sharp, sign.Octave);
            var note = new Note(0, sign.Length * Every, pitch, 0.7, 0, 0);
            // Sung notes are let go after their written length, struck ones after Hold.
            if (Instrument.Sing is { } sing)
            {
                yield return new Hit(sign.Beat * Every, sing([note]), Hold: note.Length, Release: Instrument.Release);
                continue;
            }
            // The force, from 0.66 to 0.76, is drawn before the whole number from 0 to 3.
            var struck = shelf.Play(Instrument, note with { Force = 0.66 + dice.NextDouble() * 0.1 }, dice.Next(4));
            yield return new Hit(sign.Beat * Every, struck, Hold: Hold, Release: Instrument.Release);
        }
    }
}
