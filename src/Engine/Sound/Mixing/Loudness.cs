namespace LanternStreet.Engine.Sound.Mixing;

/// <summary>Loudness as ears weigh it (ITU-R BS.1770), in LUFS: of the whole, and of the loudest 0.4 s.</summary>
public readonly record struct Loudness(double Whole, double Loudest)
{
    /// <summary>Measures stereo samples, left and right in turn.</summary>
    public static Loudness Of(ReadOnlySpan<float> stereo)
    {
        const int tenth = Mixer.Rate / 10;
        int frames = stereo.Length / 2;
        var tenths = new double[Math.Max(4, (frames + tenth - 1) / tenth)];
        for (int side = 0; side < 2; side++)
        {
            var head = Biquad.HighShelf(1681.97, 3.99984, 0.70718);
            var rumble = Biquad.HighPass(38.135, 0.50033);
            for (int i = 0; i < frames; i++)
            {
                double heard = rumble.Next(head.Next(stereo[2 * i + side]));
                tenths[i / tenth] += heard * heard;
            }
        }
        var windows = new double[tenths.Length - 3];
        for (int i = 0; i < windows.Length; i++)
            windows[i] = (tenths[i] + tenths[i + 1] + tenths[i + 2] + tenths[i + 3]) / (4.0 * tenth);

        // silence does not count, and neither does what is much softer than the rest
        double rough = Mean(windows, over: -70);
        return new Loudness(Mean(windows, Math.Max(-70, rough - 10)), Decibels(windows.Max()));
    }

    static double Mean(double[] windows, double over)
    {
        var kept = windows.Where(window => Decibels(window) > over).ToArray();
        return kept.Length == 0 ? -99 : Decibels(kept.Average());
    }

    static double Decibels(double power) => -0.691 + 10 * Math.Log10(power + 1e-12);
}
