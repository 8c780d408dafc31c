namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>One of the tones in a struck note: its ratio to the note, and its strength.</summary>
/// <param name="Fade">Seconds until it has fallen by 60 dB.</param>
/// <param name="Firm">What a firm touch adds to its strength.</param>
readonly record struct Partial(double Ratio, double Strength, double Fade, double Firm = 0);

/// <summary>Bars, bells and blocks: a sum of dying sine waves.</summary>
sealed record StruckBar(double Seconds, double Attack, params Partial[] Partials)
{
    public static readonly StruckBar MusicBox = new(2.4, 0.0008,
        new(1, 1, 1.5), new(2, 0.1, 0.8), new(3.01, 0.16, 0.5), new(6.27, 0.20, 0.10, Firm: 0.1), new(11.2, 0.05, 0.04));

    public static readonly StruckBar Bell = new(3.2, 0.002,
        new(0.5, 0.22, 2.6), new(1, 1, 2.0), new(1.003, 0.3, 1.8), new(1.995, 0.42, 1.2), new(2.99, 0.2, 0.7),
        new(4.1, 0.12, 0.35, Firm: 0.08), new(5.43, 0.06, 0.2));

    public static readonly StruckBar Marimba = new(1.1, 0.0015,
        new(1, 1, 0.55), new(3.98, 0.18, 0.11, Firm: 0.1), new(9.9, 0.06, 0.03, Firm: 0.04));

    public static readonly StruckBar Wood = new(0.16, 0.0008,
        new(1, 1, 0.07), new(1.51, 0.5, 0.045), new(2.7, 0.25, 0.02, Firm: 0.1));

    public static readonly StruckBar Bass = new(2.2, 0.008,
        new(1, 1, 1.5), new(2, 0.42, 0.9, Firm: 0.1), new(3, 0.20, 0.5, Firm: 0.08), new(4, 0.09, 0.3), new(5, 0.04, 0.2),
        new(7, 0.02, 0.08));

    public float[] Strike(double hertz, double firm, Random dice)
    {
        // high bars die sooner
        double shorter = Math.Pow(440 / hertz, 0.45);
        double longest = Partials.Max(partial => partial.Fade) * shorter * 1.1 + 0.05;
        var sound = new float[(int)(Mixer.Rate * Math.Min(Seconds, longest))];
        foreach (var partial in Partials)
        {
            double tone = hertz * partial.Ratio * (1 + (dice.NextDouble() - 0.5) * 0.0008);
            if (tone > 15000) continue;
            double fade = partial.Fade * shorter;
            var wave = new DyingSine(tone, partial.Strength + partial.Firm * firm, fade);
            int heard = Math.Min(sound.Length, (int)(fade * 1.3 * Mixer.Rate));
            for (int i = 0; i < heard; i++) sound[i] += (float)wave.Next();
        }
        return Polish.Note(sound, Attack);
    }
}
