namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>
/// Synthesises an electric piano by FM: a carrier, a modulator that decays quickly, and a short high tine tone.
/// </summary>
static class ElectricPiano
{
    const double MinModulation = 0.22;

    public static float[] Render(double hertz, double hardness, Random dice)
    {
        var seconds = Math.Clamp(3.6 * Math.Pow(220 / hertz, 0.4), 1.2, 3.9);
        var samples = new float[(int)(Mixer.SampleRate * seconds)];
        var phaseStep = 2 * Math.PI * hertz / Mixer.SampleRate;
        var phase = dice.NextDouble() * 0.02;
        var modulation = (0.85 + 0.5 * hardness) * Math.Pow(220 / hertz, 0.25);
        var modulationDecay = DecayPerSample(seconds * 0.55);
        double amplitude = 1;
        var amplitudeDecay = DecayPerSample(seconds * 2.1);
        // The modulator is a recursive sine oscillator, slightly detuned from the carrier.
        var modulatorStep = phaseStep * 1.0005;
        var feedback = 2 * Math.Cos(modulatorStep);
        double modulator = 0;
        var previousModulator = -Math.Sin(modulatorStep);
        for (var i = 0; i < samples.Length; i++)
        {
            var nextModulator = feedback * modulator - previousModulator;
            previousModulator = modulator;
            modulator = nextModulator;
            samples[i] = (float)amplitude * MathF.Sin((float)(phase + (modulation + MinModulation) * modulator));
            phase += phaseStep;
            if (phase > Math.PI) phase -= 2 * Math.PI;
            amplitude *= amplitudeDecay;
            modulation *= modulationDecay;
        }
        AddTine(samples, hertz, hardness);
        return NoteShaper.Normalize(samples, 0.003);
    }

    static void AddTine(float[] samples, double hertz, double hardness)
    {
        var tine = new DecayingSine(Math.Min(hertz * 7.0, 9000), 0.09 * (0.5 + hardness), decaySeconds: 0.14);
        for (var i = 0; i < Mixer.SampleRate / 6; i++) samples[i] += (float)tine.Next();
    }

    /// <summary>The factor per sample that gives a decay of 60 dB in this time.</summary>
    static double DecayPerSample(double seconds) => Math.Pow(10, -3 / (seconds * Mixer.SampleRate));
}
