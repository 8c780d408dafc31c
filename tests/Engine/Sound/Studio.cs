using LanternStreet.Engine.Sound;
using LanternStreet.Engine.Sound.Mixing;
using LanternStreet.Engine.Sound.Music;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Tests.Sound;

/// <summary>Records the game's own pieces as fast as it can and measures them.</summary>
static class Studio
{
    public static string Folder { get; } = ContentFolder.PathOf("sound");

    public static Piece Load(string piece) => Piece.Load(Path.Combine(Folder, "music", piece + ".txt"));

    public static float[] Record(Piece piece, int turn, double seconds)
    {
        var stream = new MusicStream(piece, turn);
        int blocks = (int)(seconds * Mixer.Rate / MusicStream.Block);
        var sound = new float[blocks * MusicStream.Block * 2];
        for (int i = 0; i < sound.Length; i += MusicStream.Block * 2) stream.Fill(sound.AsSpan(i, MusicStream.Block * 2));
        return sound;
    }

    /// <summary>How loud these voices are in the first minute without the others.</summary>
    public static double LoudnessOf(string piece, Predicate<Voice> heard)
    {
        var alone = Load(piece);
        foreach (var voice in alone.Voices)
            if (!heard(voice)) voice.Level = -200;
        return Loudness.Of(Record(alone, 0, seconds: 60)).Whole;
    }

    public static double Peak(float[] sound)
    {
        float peak = 0;
        foreach (float sample in sound) peak = Math.Max(peak, Math.Abs(sample));
        return 20 * Math.Log10(peak);
    }

    /// <summary>How far the middle of the wave lies from silence, on the side where it is further.</summary>
    public static double Offset(float[] sound)
    {
        double left = 0, right = 0;
        for (int i = 0; i < sound.Length; i += 2)
        {
            left += sound[i];
            right += sound[i + 1];
        }
        return Math.Max(Math.Abs(left), Math.Abs(right)) * 2 / sound.Length;
    }

    /// <summary>The largest step from one sample to the next, which is what a click is made of.</summary>
    public static double SteepestStep(ReadOnlySpan<float> sound)
    {
        float steepest = 0;
        for (int i = 2; i < sound.Length; i++) steepest = Math.Max(steepest, Math.Abs(sound[i] - sound[i - 2]));
        return steepest;
    }
}
