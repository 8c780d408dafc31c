namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>One sine component of a struck note: its frequency as a ratio to the note's, and its amplitude.</summary>
/// <param name="Decay">Seconds until it has fallen by 60 dB.</param>
/// <param name="HardBoost">The amplitude that a hard touch adds.</param>
readonly record struct SinePartial(double Ratio, double Amplitude, double Decay, double HardBoost = 0);

/// <summary>Synthesises bars, bells and wood blocks as a sum of decaying sine waves.</summary>
sealed record StruckBar(double Seconds, double Attack, params SinePartial[] Partials)
{
    public static readonly StruckBar MusicBox = new(2.4, 0.0008,
        new(1, 1, 1.5), new(2, 0.1, 0.8), new(3.01, 0.16, 0.5), new(6.27, 0.20, 0.10, HardBoost: 0.1), new(11.2, 0.05, 0.04));

    public static readonly StruckBar Bell = new(3.2, 0.002,
        new(0.5, 0.22, 2.6), new(1, 1, 2.0), new(1.003, 0.3, 1.8), new(1.995, 0.42, 1.2), new(2.99, 0.2, 0.7),
        new(4.1, 0.12, 0.35, HardBoost: 0.08), new(5.43, 0.06, 0.2));

    public static readonly StruckBar Marimba = new(1.1, 0.0015,
        new(1, 1, 0.55), new(3.98, 0.18, 0.11, HardBoost: 0.1), new(9.9, 0.06, 0.03, HardBoost: 0.04));

    public static readonly StruckBar Wood = new(0.16, 0.0008,
        new(1, 1, 0.07), new(1.51, 0.5, 0.045), new(2.7, 0.25, 0.02, HardBoost: 0.1));

    public static readonly StruckBar Bass = new(2.2, 0.008,
        new(1, 1, 1.5), new(2, 0.42, 0.9, HardBoost: 0.1), new(3, 0.20, 0.5, HardBoost: 0.08), new(4, 0.09, 0.3),
        new(5, 0.04, 0.2), new(7, 0.02, 0.08));

    public float[] Render(double hertz, double hardness, Random dice)
    {
        // Higher notes decay faster.
        var decayScale = Math.Pow(440 / hertz, 0.45);
        var longest = Partials.Max(partial => partial.Decay) * decayScale * 1.1 + 0.05;
        var samples = new float[(int)(Mixer.SampleRate * Math.Min(Seconds, longest))];
        foreach (var partial in Partials)
        {
            var partialHertz = hertz * partial.Ratio * (1 + (dice.NextDouble() - 0.5) * 0.0008);
            if (partialHertz > 15000) continue;
            var decaySeconds = partial.Decay * decayScale;
            var wave = new DecayingSine(partialHertz, partial.Amplitude + partial.HardBoost * hardness, decaySeconds);
            var audibleSamples = Math.Min(samples.Length, (int)(decaySeconds * 1.3 * Mixer.SampleRate));
            for (var i = 0; i < audibleSamples; i++) samples[i] += (float)wave.Next();
        }
        return NoteShaper.Normalize(samples, Attack);
    }
}
