using System.Numerics;

namespace LanternStreet.Engine.Sound.Mixing;

/// <summary>
/// The reverb of a small room: a pre-delay, three all-pass diffusers and a feedback delay network of eight lines. Every
/// delay is longer than a SIMD vector, so all of it is vectorised.
/// </summary>
sealed class Reverb
{
    const double DecaySeconds = 1.25;
    const float AllPassGain = 0.62f;
    static readonly int[] DelayLengths = [1123, 1289, 1447, 1601, 1777, 1949, 2131, 2311];
    // The gain per round trip for a decay of 60 dB in DecaySeconds. The 0.25 normalises the 1-2-1 low-pass in Add.
    static readonly float[] FeedbackGains =
        [.. DelayLengths.Select(length => 0.25f * (float)Math.Pow(10, -3.0 * length / Mixer.SampleRate / DecaySeconds))];

    readonly DelayLine preDelay = new(530);
    readonly DelayLine[] allPasses = [new(113), new(241), new(397)];
    readonly DelayLine[] lines = [.. DelayLengths.Select(length => new DelayLine(length))];

    /// <summary>Adds the reverb of one input block to both channels.</summary>
    public void Add(float[] input, float[] left, float[] right)
    {
        Span<Vector<float>> outputs = stackalloc Vector<float>[DelayLengths.Length];
        preDelay.Write(input);
        for (var offset = 0; offset < NoteMixer.BlockFrames; offset += Vector<float>.Count)
        {
            // The tiny constant avoids denormal numbers, which are slow.
            var diffused = Diffuse(preDelay.ReadDelayed(offset) + new Vector<float>(1e-15f), offset);
            var sum = Vector<float>.Zero;
            for (var i = 0; i < outputs.Length; i++)
            {
                var line = lines[i];
                var lowPassed = line.ReadDelayed(offset - 1) + line.ReadDelayed(offset + 1) + line.ReadDelayed(offset) * 2;
                outputs[i] = lowPassed * FeedbackGains[i];
                sum += outputs[i];
            }
            // Subtracting a quarter of the sum from each line (a Householder matrix) mixes them and keeps the energy.
            sum *= 0.25f;
            for (var i = 0; i < outputs.Length; i++)
            {
                var lineInput = (i % 2 == 0 ? diffused : -diffused) * 0.35f;
                lines[i].Write(offset, lineInput + outputs[(i + 3) % outputs.Length] - sum);
            }
            var toLeft = diffused * 0.22f + outputs[0] - outputs[2] + outputs[4] - outputs[6];
            var toRight = allPasses[1].ReadCurrent(offset) * 0.18f + outputs[1] - outputs[3] + outputs[5] - outputs[7];
            (new Vector<float>(left, offset) + toLeft).CopyTo(left, offset);
            (new Vector<float>(right, offset) + toRight).CopyTo(right, offset);
        }
        preDelay.NextBlock();
        foreach (var allPass in allPasses) allPass.NextBlock();
        foreach (var line in lines) line.NextBlock();
    }

    Vector<float> Diffuse(Vector<float> signal, int offset)
    {
        foreach (var allPass in allPasses)
        {
            var delayed = allPass.ReadDelayed(offset);
            var fed = signal + delayed * AllPassGain;
            allPass.Write(offset, fed);
            signal = delayed - fed * AllPassGain;
        }
        return signal;
    }

    /// <summary>
    /// A delay line in a linear buffer. When the buffer is full, the samples still needed are copied to its start.
    /// </summary>
    sealed class DelayLine(int length)
    {
        readonly float[] buffer = new float[length + 2 + 32 * NoteMixer.BlockFrames];
        int blockStart = length + 2;

        public void Write(float[] block) => block.CopyTo(buffer, blockStart);

        public void Write(int offset, Vector<float> samples) => samples.CopyTo(buffer, blockStart + offset);

        public Vector<float> ReadCurrent(int offset) => new(buffer, blockStart + offset);

        /// <summary>The samples that were written <c>length</c> frames before this offset in the current block.</summary>
        public Vector<float> ReadDelayed(int offset) => new(buffer, blockStart - length + offset);

        public void NextBlock()
        {
            blockStart += NoteMixer.BlockFrames;
            if (blockStart + NoteMixer.BlockFrames <= buffer.Length) return;
            Array.Copy(buffer, blockStart - length - 2, buffer, 0, length + 2);
            blockStart = length + 2;
        }
    }
}
