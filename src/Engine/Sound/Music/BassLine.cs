using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Music;

/// <summary>
/// Turns bass symbols into pitches: r is the root, t the third, f the fifth, o the octave, and n an approach note to
/// the next chord's root.
/// </summary>
static class BassLine
{
    public static bool CanPlay(char symbol) => symbol is 'r' or 't' or 'f' or 'o' or 'n';

    public static int PitchOf(char symbol, MusicVoice voice, int key, Chord chord, Chord next)
    {
        var middle = voice.LowestPitch + 5;
        var root = NearestPitch(voice, key, chord.Bass, middle);
        switch (symbol)
        {
            case 't': return NearestPitch(voice, key, ToneAtInterval(chord, 3, 4, 5), root + 3);
            case 'f': return NearestPitch(voice, key, ToneAtInterval(chord, 6, 7), root + 5);
            case 'o': return NearestPitch(voice, key, chord.Bass, root + 12);
            case 'n':
                var target = NearestPitch(voice, key, next.Bass, middle);
                // Approaches the next root from the side of the current root.
                return Pitch.Neighbour(target, key, target > root ? -1 : 1);
            default: return root;
        }
    }

    /// <summary>The first chord tone at one of these intervals (in semitones) above the root, or else the root.</summary>
    static int ToneAtInterval(Chord chord, params ReadOnlySpan<int> intervals)
    {
        foreach (var tone in chord.Tones)
            if (intervals.Contains((tone - chord.Root + 12) % 12)) return tone;
        return chord.Root;
    }

    /// <summary>The pitch in the voice's range that is this semitone of the key and closest to the target.</summary>
    static int NearestPitch(MusicVoice voice, int key, int semitone, int target) =>
        Enumerable.Range(voice.LowestPitch, Math.Max(12, voice.HighestPitch - voice.LowestPitch + 1))
            .Where(pitch => (pitch - key - semitone) % 12 == 0)
            .MinBy(pitch => Math.Abs(pitch - target));
}
