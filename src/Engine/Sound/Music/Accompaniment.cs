using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Music;

/// <summary>
/// Turns the chord symbols of one voice into notes: a b c d are the chord's notes from the lowest up, x is all four, y
/// the upper three, and ? a random one or none.
/// </summary>
sealed class Accompaniment(MusicVoice voice, int key)
{
    int[]? voicing;

    public static bool CanPlay(char symbol) => symbol is >= 'a' and <= 'd' or 'x' or 'y' or '?';

    /// <summary>
    /// Returns the notes of one symbol, strummed from the lowest up. A note that clashes with the melody is dropped; if
    /// it is the only note, the nearest chord note that does not clash replaces it.
    /// </summary>
    public IEnumerable<NoteEvent> Play(NoteSymbol symbol, Chord chord, NoteEvent template, Random dice, Func<int, bool> clashes)
    {
        voicing = ChordVoicing.Of(chord, key, voice.LowestPitch, voice.HighestPitch, voicing);
        int[] pitches = [.. voicing.Select(pitch => pitch + 12 * symbol.Octave)];
        var picked = symbol.Name switch
        {
            'x' => pitches,
            'y' => pitches[1..],
            '?' => dice.Next(5) < 2 ? [] : [pitches[dice.Next(4)]],
            _ => [pitches[symbol.Name - 'a']],
        };
        for (var i = 0; i < picked.Length; i++)
        {
            var pitch = picked[i];
            if (clashes(pitch))
            {
                if (picked.Length > 1) continue;
                var alternatives = pitches.Where(other => !clashes(other)).DefaultIfEmpty(pitch);
                pitch = alternatives.MinBy(other => Math.Abs(other - pitch));
            }
            yield return template with
            {
                Time = template.Time + i * voice.StrumSeconds,
                Length = template.Length - i * voice.StrumSeconds,
                Pitch = pitch,
                Velocity = template.Velocity - 0.03 * (picked.Length - 1),
            };
        }
    }
}
