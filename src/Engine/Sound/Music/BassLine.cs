using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Music;

/// <summary>The notes of a bass: r the root, t the third, f the fifth, o the octave, n a step into the next root.</summary>
static class BassLine
{
    public static bool Plays(char sign) => sign is 'r' or 't' or 'f' or 'o' or 'n';

    public static int Note(char sign, Voice voice, int key, Chord chord, Chord next)
    {
        int middle = voice.Low + 5;
        int root = Near(voice, key, chord.Bass, middle);
        switch (sign)
        {
            case 't': return Near(voice, key, ToneAbove(chord, 3, 4, 5), root + 3);
            case 'f': return Near(voice, key, ToneAbove(chord, 6, 7), root + 5);
            case 'o': return Near(voice, key, chord.Bass, root + 12);
            case 'n':
                int goal = Near(voice, key, next.Bass, middle);
                // from the side we stand on
                return Pitch.Neighbour(goal, key, goal > root ? -1 : 1);
            default: return root;
        }
    }

    /// <summary>The first tone of the chord that lies so many semitones above its root, or the root.</summary>
    static int ToneAbove(Chord chord, params ReadOnlySpan<int> steps)
    {
        foreach (int tone in chord.Tones)
            if (steps.Contains((tone - chord.Root + 12) % 12)) return tone;
        return chord.Root;
    }

    static int Near(Voice voice, int key, int semitone, int goal) =>
        Enumerable.Range(voice.Low, Math.Max(12, voice.High - voice.Low + 1))
            .Where(pitch => (pitch - key - semitone) % 12 == 0)
            .MinBy(pitch => Math.Abs(pitch - goal));
}
