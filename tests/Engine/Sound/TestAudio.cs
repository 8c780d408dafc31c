using LanternStreet.Engine.Sound;
using LanternStreet.Engine.Sound.Mixing;
using LanternStreet.Engine.Sound.Music;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Tests.Sound;

/// <summary>Renders the game's music without an audio device and measures interleaved stereo samples.</summary>
static class TestAudio
{
    public static string Folder { get; } = ContentFolder.PathOf("sound");

    public static MusicPiece Load(string piece) => MusicPiece.Load(Path.Combine(Folder, "music", piece + ".txt"));

    public static float[] Render(MusicPiece piece, int pass, double seconds)
    {
        var stream = new MusicStream(piece, pass);
        const int blockSamples = MusicStream.BlockFrames * 2;
        var blocks = (int)(seconds * Mixer.SampleRate / MusicStream.BlockFrames);
        var samples = new float[blocks * blockSamples];
        for (var i = 0; i < samples.Length; i += blockSamples) stream.Fill(samples.AsSpan(i, blockSamples));
        return samples;
    }

    /// <summary>The loudness of the first minute of a piece, with only these voices playing.</summary>
    public static double LoudnessOf(string piece, Predicate<MusicVoice> isIncluded)
    {
        var soloed = Load(piece);
        foreach (var voice in soloed.Voices)
            if (!isIncluded(voice)) voice.Level = -200;
        return Loudness.Of(Render(soloed, 0, seconds: 60)).Integrated;
    }

    /// <summary>The peak level in dBFS.</summary>
    public static double Peak(float[] samples)
    {
        float peak = 0;
        foreach (var sample in samples) peak = Math.Max(peak, Math.Abs(sample));
        return 20 * Math.Log10(peak);
    }

    /// <summary>The larger DC offset of the two channels.</summary>
    public static double DcOffset(float[] samples)
    {
        double left = 0;
        double right = 0;
        for (var i = 0; i < samples.Length; i += 2)
        {
            left += samples[i];
            right += samples[i + 1];
        }
        return Math.Max(Math.Abs(left), Math.Abs(right)) * 2 / samples.Length;
    }

    /// <summary>The largest difference between consecutive samples of a channel. A large one is heard as a click.</summary>
    public static double LargestStep(ReadOnlySpan<float> samples)
    {
        float largest = 0;
        for (var i = 2; i < samples.Length; i++) largest = Math.Max(largest, Math.Abs(samples[i] - samples[i - 2]));
        return largest;
    }
}
