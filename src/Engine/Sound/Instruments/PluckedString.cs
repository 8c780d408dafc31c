namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>Synthesises a plucked string (Karplus-Strong): a short excitation circulates in a damped delay line.</summary>
/// <param name="Seconds">The maximum length of a note.</param>
/// <param name="Decay">Seconds until a note of 220 Hz has fallen by 60 dB.</param>
/// <param name="PluckPosition">A fraction of the string's length.</param>
/// <param name="HardBoost">The brightness that a hard touch adds.</param>
sealed record PluckedString(
    double Seconds, double Decay, double Brightness, double PluckPosition, double BodyGain, double HardBoost)
{
    public static readonly PluckedString Nylon =
        new(Seconds: 3.4, Decay: 4.2, Brightness: 0.36, PluckPosition: 0.17, BodyGain: 0.10, HardBoost: 0.12);
    public static readonly PluckedString Ukulele =
        new(Seconds: 1.6, Decay: 1.4, Brightness: 0.46, PluckPosition: 0.27, BodyGain: 0.07, HardBoost: 0.12);
    public static readonly PluckedString Zither =
        new(Seconds: 3.2, Decay: 3.4, Brightness: 0.55, PluckPosition: 0.11, BodyGain: 0.06, HardBoost: 0.15);
    public static readonly PluckedString Pizzicato =
        new(Seconds: 1.2, Decay: 1.1, Brightness: 0.28, PluckPosition: 0.30, BodyGain: 0.05, HardBoost: 0.1);

    const int ExcitationSamples = (int)(Mixer.SampleRate * 0.07);
    static readonly int[] DiffuserDelays = [17, 41, 73];
    static readonly (double Hertz, double Gain)[] BodyResonances = [(118, 1), (214, 0.8), (405, 0.5)];

    public float[] Render(double hertz, double hardness, Random dice)
    {
        var brightness = Brightness + HardBoost * hardness;
        var decaySeconds = Decay * Math.Pow(220 / hertz, 0.35);
        var excitation = Diffuse(Excite(hertz, brightness, dice));
        var samples = new float[(int)(Mixer.SampleRate * Math.Min(Seconds, decaySeconds * 1.15 + 0.1))];
        RunString(excitation, hertz, brightness, decaySeconds, samples);
        AddBodyResonance(excitation, samples);
        return NoteShaper.Normalize(samples, 0.0005);
    }

    /// <summary>
    /// The excitation: an impulse, its inverted reflection from the near end of the string and a little noise, all
    /// low-pass filtered.
    /// </summary>
    double[] Excite(double hertz, double brightness, Random dice)
    {
        var period = Mixer.SampleRate / hertz;
        var lowPass1 = LowPassCoefficient(hertz * (0.5 + 2 * brightness));
        var lowPass2 = LowPassCoefficient(1200 + 12000 * brightness * brightness);
        var reflectionDelay = Math.Max(2, (int)(period * (PluckPosition + dice.NextDouble() * 0.02)));
        var excitation = new double[ExcitationSamples];
        double filtered1 = 0;
        double filtered2 = 0;
        for (var i = 0; i < ExcitationSamples; i++)
        {
            var impulse = (i == 0 ? 1 : 0) - (i == reflectionDelay ? 1 : 0);
            var noise = i < period ? (dice.NextDouble() - 0.5) * 0.05 : 0;
            filtered1 += lowPass1 * (impulse + noise - filtered1);
            filtered2 += lowPass2 * (filtered1 - filtered2);
            excitation[i] = filtered2;
        }
        return excitation;
    }

    static double LowPassCoefficient(double hertz) => 1 - Math.Exp(-2 * Math.PI * hertz / Mixer.SampleRate);

    /// <summary>
    /// Spreads the excitation over a few milliseconds with three all-pass filters, so that no note starts with a spike.
    /// </summary>
    static double[] Diffuse(double[] excitation)
    {
        foreach (var delay in DiffuserDelays)
        {
            var diffused = new double[ExcitationSamples];
            for (var i = 0; i < ExcitationSamples; i++)
                diffused[i] = -0.62 * excitation[i] + (i < delay ? 0 : excitation[i - delay] + 0.62 * diffused[i - delay]);
            excitation = diffused;
        }
        return excitation;
    }

    static void RunString(double[] excitation, double hertz, double brightness, double decaySeconds, float[] samples)
    {
        var period = Mixer.SampleRate / hertz;
        var damping = (float)(0.5 * (1 - brightness) * Math.Min(1, 330 / hertz) + 0.02);
        var decay = (float)Math.Pow(10, -3 * period / Mixer.SampleRate / decaySeconds);
        // The delay line delays by whole samples; an all-pass filter adds the remaining fraction.
        var length = period - damping;
        var delayLine = new float[(int)(length - 0.3)];
        var fraction = (float)(length - delayLine.Length);
        var allPass = (1 - fraction) / (1 + fraction);
        float previous = 0;
        float allPassIn = 0;
        float allPassOut = 0;
        for (int i = 0, position = 0; i < samples.Length; i++)
        {
            var damped = decay * ((1 - damping) * delayLine[position] + damping * previous);
            previous = delayLine[position];
            allPassOut = allPass * (damped - allPassOut) + allPassIn;
            allPassIn = damped;
            delayLine[position] = allPassOut + (i < ExcitationSamples ? (float)excitation[i] : 0);
            samples[i] = delayLine[position];
            if (++position == delayLine.Length) position = 0;
        }
    }

    /// <summary>Adds three resonances of the body, which the excitation drives in parallel with the string.</summary>
    void AddBodyResonance(double[] excitation, float[] samples)
    {
        const double decay = 0.9978;
        foreach (var (hertz, gain) in BodyResonances)
        {
            var angle = 2 * Math.PI * hertz / Mixer.SampleRate;
            var feedback = 2 * decay * Math.Cos(angle);
            double current = 0;
            double previous = 0;
            for (var i = 0; i < ExcitationSamples; i++)
            {
                var input = excitation[i] * gain * BodyGain * angle * 0.35;
                var next = input + feedback * current - decay * decay * previous;
                previous = current;
                current = next;
                samples[i] += (float)(next * (1 - (double)i / ExcitationSamples));
            }
        }
    }
}
