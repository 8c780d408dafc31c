/*
 * Maps a drum letter to a recipe: a falling sine, filtered noise, a mix of both, or a struck bar.
 * Each result passes through NoteShaper, which fades its ends and sets its level, so the raw
 * loudness of a recipe does not matter.
 */
namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>
/// Synthesises the drums, each named by a letter: k kick, g tom, b brush tap, w brush sweep, s shaker, h soft cymbal, p
/// clap, r rim, c tick, t tock, j triangle.
/// </summary>
static class DrumKit
{
    static readonly StruckBar Rim = new(0.06, 0.0005, new(1, 1, 0.05), new(1.47, 0.7, 0.03));
    static readonly StruckBar Tick = new(0.3, 0.001, new(1, 1, 0.24), new(2.41, 0.3, 0.05));
    static readonly StruckBar Tock = new(0.3, 0.001, new(1, 1, 0.24), new(2.41, 0.25, 0.05));
    static readonly StruckBar Triangle = new(1.4, 0.001, new(1, 0.5, 1.6), new(2.72, 0.4, 1.2), new(4.1, 0.2, 0.7));

    /// <summary>
    /// These letters must match the cases of Render, which throws a FormatException for any other.
    /// </summary>
    public static bool Has(char drum) => "kgbwshprctj".Contains(drum);

    /// <summary>
    /// The last two arguments of Normalize are the attack in seconds and the target RMS, so the
    /// kick at 0.17 is far stronger than the triangle at 0.014. Kick and tom draw nothing from the
    /// dice and come out the same each time.
    /// </summary>
    public static float[] Render(char drum, Random dice) => drum switch
    {
        'k' => NoteShaper.Normalize(Membrane(112, 52, 0.2), 0.002, 0.17),
        'g' => NoteShaper.Normalize(Membrane(190, 120, 0.26), 0.002, 0.13),
        'b' => NoteShaper.Normalize(BrushTap(dice), 0.001, 0.05),
        'w' => NoteShaper.Normalize(FilteredNoise.Burst(dice, 0.42, 0.13, 0.34, 1400, 5600), 0.02, 0.028),
        's' => NoteShaper.Normalize(FilteredNoise.Burst(dice, 0.11, 0.022, 0.075, 3600, 8000), 0.004, 0.022),
        'h' => NoteShaper.Normalize(FilteredNoise.Burst(dice, 0.22, 0.001, 0.16, 6500, 12000), 0.001, 0.018),
        'p' => NoteShaper.Normalize(FilteredNoise.Burst(dice, 0.16, 0.004, 0.11, 900, 2600), 0.001, 0.05),
        'r' => NoteShaper.Normalize(Rim.Render(1650, 0, dice), 0.0005, 0.03),
        'c' => NoteShaper.Normalize(Tick.Render(1174.7, 0, dice), 0.0015, 0.034),
        't' => NoteShaper.Normalize(Tock.Render(880, 0, dice), 0.0015, 0.034),
        'j' => NoteShaper.Normalize(Triangle.Render(2349.3, 0, dice), 0.001, 0.014),
        _ => throw new FormatException($"unknown drum '{drum}'"),
    };

    /// <summary>A decaying sine wave whose frequency falls quickly, like a drumhead.</summary>
    static float[] Membrane(double startHertz, double endHertz, double seconds)
    {
        var samples = new float[(int)(Mixer.SampleRate * seconds * 1.6)];
        double phase = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var time = (double)i / Mixer.SampleRate;
            // The extra frequency shrinks by a factor e every 26 ms or so: a kick starts at 112 Hz
            // and is near 74 Hz by then.
            phase += 2 * Math.PI * (endHertz + (startHertz - endHertz) * Math.Exp(-time * 38)) / Mixer.SampleRate;
            // The level is about 1% after the given seconds; the buffer runs 1.6 times as long to
            // hold the rest.
            samples[i] = (float)(Math.Sin(phase) * Math.Exp(-time * 4.6 / seconds));
        }
        return samples;
    }

    static float[] BrushTap(Random dice)
    {
        var brush = FilteredNoise.Burst(dice, 0.16, 0.0015, 0.11, 900, 5200);
        var membrane = Membrane(230, 180, 0.07);
        // The membrane lasts 0.112 s and the brush 0.21 s, so the index stays in range only while
        // the membrane is the shorter.
        for (var i = 0; i < membrane.Length; i++) brush[i] += 0.35f * membrane[i];
        return brush;
    }
}
