/*
 * Shapes random noise with a two-integrator filter, whose state carries over from sample to
 * sample, and yields the faded result as one sound.
 */
using LanternStreet.Engine.Sound.Instruments;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>White noise through a band-pass filter whose centre frequency glides.</summary>
sealed record HissLayer(FrequencyGlide Hertz, double Seconds) : IEffectLayer
{
    public IEnumerable<LayerSound> Render(Random dice, NoteCache cache)
    {
        var samples = new float[(int)(Seconds * Mixer.SampleRate)];
        double lowPass = 0;
        double bandPass = 0;
        double coefficient = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var progress = i / (Seconds * Mixer.SampleRate);
            // Recomputed every 32 samples to save a power and a sine; above 9000 Hz the glide has
            // no further effect.
            if (i % 32 == 0) coefficient = 2 * Math.Sin(Math.PI * Math.Min(Hertz.At(progress), 9000) / Mixer.SampleRate);
            lowPass += coefficient * bandPass;
            bandPass += coefficient * (dice.NextDouble() * 2 - 1 - lowPass - 1.1 * bandPass);
            // The exponent 0.4 puts the peak early, where progress is 0.5 to the power 2.5, about
            // 0.18.
            samples[i] = (float)(bandPass * Math.Sin(Math.PI * Math.Pow(progress, 0.4)) * 0.4);
        }
        yield return new LayerSound(0, samples);
    }
}
