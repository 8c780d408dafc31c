/*
 * Builds one layer sound, starting at 0, by stepping a phase at the gliding frequency and shaping
 * the sine with an envelope.
 */
using LanternStreet.Engine.Sound.Instruments;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>A soft, decaying tone whose frequency glides.</summary>
sealed record SlideLayer(FrequencyGlide Hertz, double Seconds) : IEffectLayer
{
    public IEnumerable<LayerSound> Render(Random dice, NoteCache cache)
    {
        var samples = new float[(int)(Seconds * Mixer.SampleRate)];
        double phase = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var time = (double)i / Mixer.SampleRate;
            phase += 2 * Math.PI * Hertz.At(time / Seconds) / Mixer.SampleRate;
            // The 6 ms rise avoids a click at the start. The clamp to 0 matters because a negative
            // base with power 1.5 gives NaN.
            var envelope = Math.Min(1, time / 0.006) * Math.Pow(Math.Max(0, 1 - time / Seconds), 1.5);
            samples[i] = (float)(envelope * (Math.Sin(phase) + 0.15 * Math.Sin(2 * phase)) * 0.35);
        }
        yield return new LayerSound(0, samples);
    }
}
