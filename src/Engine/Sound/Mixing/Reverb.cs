using System.Numerics;

namespace LanternStreet.Engine.Sound.Mixing;

/// <summary>
/// A small wooden room: three short mirrors blur the sound, then eight delays feed each other and darken with
/// every turn. Every delay is longer than a vector (the eight longer than a block), so all of it runs in vectors.
/// </summary>
sealed class Reverb
{
    const double Seconds = 1.25;
    const float MirrorStrength = 0.62f;
    static readonly int[] Lengths = [1123, 1289, 1447, 1601, 1777, 1949, 2131, 2311];
    // a delay is read at three places, which darkens it; together they keep this much of a turn
    static readonly float[] Keep =
        [.. Lengths.Select(length => 0.25f * (float)Math.Pow(10, -3.0 * length / Mixer.Rate / Seconds))];

    readonly Delay firstWall = new(530);
    readonly Delay[] mirrors = [new(113), new(241), new(397)];
    readonly Delay[] lines = [.. Lengths.Select(length => new Delay(length))];

    /// <summary>Adds the echo of one block to both sides.</summary>
    public void Add(float[] input, float[] left, float[] right)
    {
        Span<Vector<float>> echo = stackalloc Vector<float>[Lengths.Length];
        firstWall.Write(input);
        for (int n = 0; n < NoteMixer.Block; n += Vector<float>.Count)
        {
            // never quite silent: vanishing numbers are slow
            var blurred = Blur(firstWall.Past(n) + new Vector<float>(1e-15f), n);
            var sum = Vector<float>.Zero;
            for (int i = 0; i < echo.Length; i++)
            {
                var line = lines[i];
                echo[i] = (line.Past(n - 1) + line.Past(n + 1) + line.Past(n) * 2) * Keep[i];
                sum += echo[i];
            }
            // taking a quarter of the sum from each loses nothing and mixes all
            sum *= 0.25f;
            for (int i = 0; i < echo.Length; i++)
                lines[i].Write(n, (i % 2 == 0 ? blurred : -blurred) * 0.35f + echo[(i + 3) % echo.Length] - sum);
            var toLeft = blurred * 0.22f + echo[0] - echo[2] + echo[4] - echo[6];
            var toRight = mirrors[1].Written(n) * 0.18f + echo[1] - echo[3] + echo[5] - echo[7];
            (new Vector<float>(left, n) + toLeft).CopyTo(left, n);
            (new Vector<float>(right, n) + toRight).CopyTo(right, n);
        }
        firstWall.Next();
        foreach (var mirror in mirrors) mirror.Next();
        foreach (var line in lines) line.Next();
    }

    Vector<float> Blur(Vector<float> sound, int n)
    {
        foreach (var mirror in mirrors)
        {
            var past = mirror.Past(n);
            var fed = sound + past * MirrorStrength;
            mirror.Write(n, fed);
            sound = past - fed * MirrorStrength;
        }
        return sound;
    }

    /// <summary>A strip written from left to right; once in a while what is still needed moves back to its start.</summary>
    sealed class Delay(int length)
    {
        readonly float[] strip = new float[length + 2 + 32 * NoteMixer.Block];
        int at = length + 2;

        public void Write(float[] block) => block.CopyTo(strip, at);

        public void Write(int n, Vector<float> samples) => samples.CopyTo(strip, at + n);

        public Vector<float> Written(int n) => new(strip, at + n);

        /// <summary>What went in `length` samples before place n of this block.</summary>
        public Vector<float> Past(int n) => new(strip, at - length + n);

        public void Next()
        {
            at += NoteMixer.Block;
            if (at + NoteMixer.Block <= strip.Length) return;
            Array.Copy(strip, at - length - 2, strip, 0, length + 2);
            at = length + 2;
        }
    }
}
