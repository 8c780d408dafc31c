namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>Post-processing of rendered notes.</summary>
static class NoteShaper
{
    /// <summary>
    /// Removes the DC offset, fades both ends and scales the first quarter second to the target RMS, all in place.
    /// </summary>
    public static float[] Normalize(float[] samples, double attack, double targetRms = 0.16)
    {
        RemoveDcOffset(samples);
        FadeEnds(samples, (int)(attack * Mixer.SampleRate));
        double energy = 0;
        var measured = Math.Min(samples.Length, Mixer.SampleRate / 4);
        for (var i = 0; i < measured; i++) energy += samples[i] * samples[i];
        var gain = (float)(targetRms / Math.Sqrt(energy / measured + 1e-12));
        for (var i = 0; i < samples.Length; i++) samples[i] *= gain;
        return samples;
    }

    /// <summary>Fades the last samples out linearly.</summary>
    public static void FadeOut(float[] samples, int length)
    {
        var fadeLength = Math.Min(length, samples.Length);
        for (var i = 0; i < fadeLength; i++) samples[^(i + 1)] *= (float)i / fadeLength;
    }

    static void RemoveDcOffset(float[] samples)
    {
        float output = 0;
        float previousInput = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            output = samples[i] - previousInput + 0.9985f * output;
            previousInput = samples[i];
            samples[i] = output;
        }
    }

    static void FadeEnds(float[] samples, int attackSamples)
    {
        for (var i = 0; i < attackSamples; i++) samples[i] *= (float)(0.5 - 0.5 * Math.Cos(Math.PI * i / attackSamples));
        FadeOut(samples, Math.Min(samples.Length / 4, Mixer.SampleRate / 20));
    }
}
