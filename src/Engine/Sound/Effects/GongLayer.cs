/*
 * Synthesises a struck gong as a sum of sine waves that share one buffer. Render calls AddPartial
 * for each ratio, then normalises the sum and yields it as a single sound at time 0. AddPartial
 * draws a detuning and then a phase from the dice, so adding or removing a draw changes what later
 * partials get.
 */
using LanternStreet.Engine.Sound.Instruments;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>A gong: inharmonic partials, of which the higher ones have a slower attack.</summary>
sealed record GongLayer(double Hertz, double Seconds) : IEffectLayer
{
    static readonly double[] PartialRatios = [1, 1.006, 1.48, 2.0, 2.51, 2.53, 3.12, 3.9, 4.7, 5.63, 6.9, 8.3];

    public IEnumerable<LayerSound> Render(Random dice, NoteCache cache)
    {
        var samples = new float[(int)(Seconds * Mixer.SampleRate)];
        for (var partial = 0; partial < PartialRatios.Length; partial++) AddPartial(partial, samples, dice);
        yield return new LayerSound(0, NoteShaper.Normalize(samples, 0.004));
    }

    void AddPartial(int partial, float[] samples, Random dice)
    {
        // Detunes by at most 0.2 % either way.
        var detune = 1 + (dice.NextDouble() - 0.5) * 0.004;
        var angle = 2 * Math.PI * Hertz * PartialRatios[partial] * detune / Mixer.SampleRate;
        var amplitude = 1 / Math.Pow(PartialRatios[partial], 0.9);
        var decaySeconds = Seconds / (1 + 0.28 * partial);
        // Partial 3 takes 0.13 s to reach full level, partial 11 takes 0.37 s.
        var attack = partial < 3 ? 0.006 : 0.04 + 0.03 * partial;
        var (sine, cosine) = Math.SinCos(dice.NextDouble() * 6);
        var (stepSine, stepCosine) = Math.SinCos(angle);
        for (var i = 0; i < Math.Min(samples.Length, decaySeconds * Mixer.SampleRate); i++)
        {
            // Held in a local because the cosine line still needs the old sine.
            var rotatedSine = sine * stepCosine + cosine * stepSine;
            cosine = cosine * stepCosine - sine * stepSine;
            sine = rotatedSine;
            var time = (double)i / Mixer.SampleRate;
            var remaining = 1 - time / decaySeconds;
            samples[i] += (float)(sine * amplitude * Math.Min(1, time / attack) * remaining * remaining * remaining);
        }
    }
}
