using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Music;

/// <summary>
/// The hand of one voice on the chords: a b c d are the chord's notes from below, x all of them, y the upper
/// three, ? one by dice or none.
/// </summary>
sealed class Accompaniment(Voice voice, int key)
{
    int[]? hand;

    public static bool Plays(char sign) => sign is >= 'a' and <= 'd' or 'x' or 'y' or '?';

    /// <summary>The notes of one sign, strummed from below. One that would rub is left out, or moves if it is alone.</summary>
    public IEnumerable<Note> Play(Sign sign, Chord chord, Note model, Random dice, Func<int, bool> rubs)
    {
        hand = Voicing.Of(chord, key, voice.Low, voice.High, hand);
        int[] notes = [.. hand.Select(pitch => pitch + 12 * sign.Octave)];
        int[] picked = sign.Name switch
        {
            'x' => notes,
            'y' => notes[1..],
            '?' => dice.Next(5) < 2 ? [] : [notes[dice.Next(4)]],
            _ => [notes[sign.Name - 'a']],
        };
        for (int i = 0; i < picked.Length; i++)
        {
            int pitch = picked[i];
            if (rubs(pitch))
            {
                if (picked.Length > 1) continue;
                pitch = notes.Where(other => !rubs(other)).DefaultIfEmpty(pitch).MinBy(other => Math.Abs(other - pitch));
            }
            yield return model with
            {
                Time = model.Time + i * voice.Strum,
                Length = model.Length - i * voice.Strum,
                Pitch = pitch,
                Force = model.Force - 0.03 * (picked.Length - 1),
            };
        }
    }
}
