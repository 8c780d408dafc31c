namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>Band-limited noise with an attack and a decay, for brushes, shakers, cymbals and claps.</summary>
static class FilteredNoise
{
    public static float[] Burst(Random dice, double seconds, double attack, double decay, double lowHertz, double highHertz)
    {
        var samples = new float[(int)(Mixer.SampleRate * (seconds + 0.05))];
        var lowCoefficient = 1 - Math.Exp(-2 * Math.PI * lowHertz / Mixer.SampleRate);
        var highCoefficient = 1 - Math.Exp(-2 * Math.PI * highHertz / Mixer.SampleRate);
        double lowPass1 = 0;
        double lowPass2 = 0;
        double lowBand1 = 0;
        double lowBand2 = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var time = (double)i / Mixer.SampleRate;
            // Two one-pole low-passes cut above the band. Two more isolate what is below it, which is subtracted.
            lowPass1 += highCoefficient * (dice.NextDouble() * 2 - 1 - lowPass1);
            lowPass2 += highCoefficient * (lowPass1 - lowPass2);
            lowBand1 += lowCoefficient * (lowPass2 - lowBand1);
            lowBand2 += lowCoefficient * (lowPass2 - lowBand1 - lowBand2);
            var envelope = time < attack ? time / attack : Math.Exp(-(time - attack) * 4.6 / decay);
            samples[i] = (float)((lowPass2 - lowBand1 - lowBand2) * envelope);
        }
        return samples;
    }
}
