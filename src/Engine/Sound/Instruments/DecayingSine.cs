namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>An exponentially decaying sine oscillator. It needs only two multiplications per sample.</summary>
struct DecayingSine
{
    readonly double feedback1;
    readonly double feedback2;
    double next;
    double previous;

    /// <param name="decaySeconds">Seconds until it has fallen by 60 dB.</param>
    public DecayingSine(double hertz, double amplitude, double decaySeconds)
    {
        var angle = 2 * Math.PI * hertz / Mixer.SampleRate;
        var decay = Math.Pow(10, -3 / (decaySeconds * Mixer.SampleRate));
        feedback1 = 2 * decay * Math.Cos(angle);
        feedback2 = decay * decay;
        previous = -amplitude * Math.Sin(angle) / decay;
    }

    public double Next()
    {
        var current = next;
        next = feedback1 * current - feedback2 * previous;
        previous = current;
        return current;
    }
}
