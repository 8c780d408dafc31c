namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>A string: a short pluck, already coloured by the body, runs round a loop that dulls it.</summary>
/// <param name="Fade">Seconds until an A in the middle of its range has fallen by 60 dB.</param>
/// <param name="Place">Where it is plucked, as a share of its length.</param>
/// <param name="Firm">How much brighter a firm touch sounds.</param>
sealed record PluckedString(double Seconds, double Fade, double Bright, double Place, double Body, double Firm)
{
    public static readonly PluckedString Nylon = new(3.4, Fade: 4.2, Bright: 0.36, Place: 0.17, Body: 0.10, Firm: 0.12);
    public static readonly PluckedString Ukulele = new(1.6, Fade: 1.4, Bright: 0.46, Place: 0.27, Body: 0.07, Firm: 0.12);
    public static readonly PluckedString Zither = new(3.2, Fade: 3.4, Bright: 0.55, Place: 0.11, Body: 0.06, Firm: 0.15);
    public static readonly PluckedString Pizzicato = new(1.2, Fade: 1.1, Bright: 0.28, Place: 0.30, Body: 0.05, Firm: 0.1);

    // the push of the finger is over after this many samples
    const int Push = (int)(Mixer.Rate * 0.07);
    static readonly int[] SpreadBy = [17, 41, 73];
    static readonly (double Hertz, double Strength)[] WoodenTones = [(118, 1), (214, 0.8), (405, 0.5)];

    public float[] Pluck(double hertz, double firm, Random dice)
    {
        double bright = Bright + Firm * firm, fade = Fade * Math.Pow(220 / hertz, 0.35);
        var finger = Spread(Finger(hertz, bright, dice));
        var sound = Ring(finger, hertz, bright, fade, new float[(int)(Mixer.Rate * Math.Min(Seconds, fade * 1.15 + 0.1))]);
        Knock(finger, sound);
        return Polish.Note(sound, 0.0005);
    }

    /// <summary>A softened push, and the same push coming back from the near end of the string.</summary>
    double[] Finger(double hertz, double bright, Random dice)
    {
        double period = Mixer.Rate / hertz;
        double round = Softness(hertz * (0.5 + 2 * bright)), soft = Softness(1200 + 12000 * bright * bright);
        int back = Math.Max(2, (int)(period * (Place + dice.NextDouble() * 0.02)));
        var finger = new double[Push];
        double rounded = 0, softened = 0;
        for (int i = 0; i < Push; i++)
        {
            double push = (i == 0 ? 1 : 0) - (i == back ? 1 : 0) + (i < period ? (dice.NextDouble() - 0.5) * 0.05 : 0);
            rounded += round * (push - rounded);
            softened += soft * (rounded - softened);
            finger[i] = softened;
        }
        return finger;
    }

    static double Softness(double hertz) => 1 - Math.Exp(-2 * Math.PI * hertz / Mixer.Rate);

    /// <summary>Three short echoes spread the push over a few milliseconds, or every note would begin with a spike.</summary>
    static double[] Spread(double[] finger)
    {
        foreach (int apart in SpreadBy)
        {
            var spread = new double[Push];
            for (int i = 0; i < Push; i++)
                spread[i] = -0.62 * finger[i] + (i < apart ? 0 : finger[i - apart] + 0.62 * spread[i - apart]);
            finger = spread;
        }
        return finger;
    }

    static float[] Ring(double[] finger, double hertz, double bright, double fade, float[] sound)
    {
        double period = Mixer.Rate / hertz;
        float dull = (float)(0.5 * (1 - bright) * Math.Min(1, 330 / hertz) + 0.02);
        float keep = (float)Math.Pow(10, -3 * period / Mixer.Rate / fade);
        // the loop holds whole samples; an all-pass holds the fraction that remains
        double length = period - dull;
        var loop = new float[(int)(length - 0.3)];
        float fraction = (float)(length - loop.Length), allPass = (1 - fraction) / (1 + fraction);
        float last = 0, passedIn = 0, passedOut = 0;
        for (int i = 0, at = 0; i < sound.Length; i++)
        {
            float dulled = keep * ((1 - dull) * loop[at] + dull * last);
            last = loop[at];
            passedOut = allPass * (dulled - passedOut) + passedIn;
            passedIn = dulled;
            loop[at] = passedOut + (i < Push ? (float)finger[i] : 0);
            sound[i] = loop[at];
            if (++at == loop.Length) at = 0;
        }
        return sound;
    }

    /// <summary>The body answers with three wooden tones of its own, beside the string and not inside it.</summary>
    void Knock(double[] finger, float[] sound)
    {
        const double keep = 0.9978;
        foreach (var (hertz, strength) in WoodenTones)
        {
            double angle = 2 * Math.PI * hertz / Mixer.Rate, turn = 2 * keep * Math.Cos(angle), now = 0, before = 0;
            for (int i = 0; i < Push; i++)
            {
                double next = finger[i] * strength * Body * angle * 0.35 + turn * now - keep * keep * before;
                before = now;
                now = next;
                sound[i] += (float)(next * (1 - (double)i / Push));
            }
        }
    }
}
