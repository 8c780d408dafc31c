namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>
/// The quiet drum kit: k kick, g tom, b brush tap, w brush sweep, s shaker, h soft cymbal, p clap, r rim, c tick,
/// t tock, j triangle.
/// </summary>
static class DrumKit
{
    static readonly StruckBar Rim = new(0.06, 0.0005, new(1, 1, 0.05), new(1.47, 0.7, 0.03));
    static readonly StruckBar Tick = new(0.3, 0.001, new(1, 1, 0.24), new(2.41, 0.3, 0.05));
    static readonly StruckBar Tock = new(0.3, 0.001, new(1, 1, 0.24), new(2.41, 0.25, 0.05));
    static readonly StruckBar Triangle = new(1.4, 0.001, new(1, 0.5, 1.6), new(2.72, 0.4, 1.2), new(4.1, 0.2, 0.7));

    public static bool Has(char drum) => "kgbwshprctj".Contains(drum);

    public static float[] Hit(char drum, Random dice) => drum switch
    {
        'k' => Polish.Note(Skin(112, 52, 0.2), 0.002, 0.17),
        'g' => Polish.Note(Skin(190, 120, 0.26), 0.002, 0.13),
        'b' => Polish.Note(BrushTap(dice), 0.001, 0.05),
        'w' => Polish.Note(Noise.Burst(dice, 0.42, 0.13, 0.34, 1400, 5600), 0.02, 0.028),
        's' => Polish.Note(Noise.Burst(dice, 0.11, 0.022, 0.075, 3600, 8000), 0.004, 0.022),
        'h' => Polish.Note(Noise.Burst(dice, 0.22, 0.001, 0.16, 6500, 12000), 0.001, 0.018),
        'p' => Polish.Note(Noise.Burst(dice, 0.16, 0.004, 0.11, 900, 2600), 0.001, 0.05),
        'r' => Polish.Note(Rim.Strike(1650, 0, dice), 0.0005, 0.03),
        'c' => Polish.Note(Tick.Strike(1174.7, 0, dice), 0.0015, 0.034),
        't' => Polish.Note(Tock.Strike(880, 0, dice), 0.0015, 0.034),
        'j' => Polish.Note(Triangle.Strike(2349.3, 0, dice), 0.001, 0.014),
        _ => throw new FormatException($"the drum kit has no '{drum}'"),
    };

    /// <summary>A drum's skin: its pitch falls from one frequency to another.</summary>
    static float[] Skin(double from, double to, double seconds)
    {
        var sound = new float[(int)(Mixer.Rate * seconds * 1.6)];
        double phase = 0;
        for (int i = 0; i < sound.Length; i++)
        {
            double time = (double)i / Mixer.Rate;
            phase += 2 * Math.PI * (to + (from - to) * Math.Exp(-time * 38)) / Mixer.Rate;
            sound[i] = (float)(Math.Sin(phase) * Math.Exp(-time * 4.6 / seconds));
        }
        return sound;
    }

    static float[] BrushTap(Random dice)
    {
        var brush = Noise.Burst(dice, 0.16, 0.0015, 0.11, 900, 5200);
        var skin = Skin(230, 180, 0.07);
        for (int i = 0; i < skin.Length; i++) brush[i] += 0.35f * skin[i];
        return brush;
    }
}
