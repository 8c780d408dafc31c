namespace LanternStreet.Engine.Sound.Mixing;

/// <summary>Perceived loudness (ITU-R BS.1770) in LUFS: of the whole signal, and of its loudest 0.4 s.</summary>
public readonly record struct Loudness(double Integrated, double MaxMomentary)
{
    /// <summary>Measures interleaved stereo samples.</summary>
    public static Loudness Of(ReadOnlySpan<float> stereo)
    {
        // The K-weighted energy is summed in slices of 0.1 s; four slices make one window.
        const int sliceFrames = Mixer.SampleRate / 10;
        var frames = stereo.Length / 2;
        var sliceEnergies = new double[Math.Max(4, (frames + sliceFrames - 1) / sliceFrames)];
        for (var channel = 0; channel < 2; channel++)
        {
            var shelf = Biquad.HighShelf(1681.97, 3.99984, 0.70718);
            var highPass = Biquad.HighPass(38.135, 0.50033);
            for (var i = 0; i < frames; i++)
            {
                var weighted = highPass.Next(shelf.Next(stereo[2 * i + channel]));
                sliceEnergies[i / sliceFrames] += weighted * weighted;
            }
        }
        var windows = new double[sliceEnergies.Length - 3];
        for (var i = 0; i < windows.Length; i++)
        {
            var energy = sliceEnergies[i] + sliceEnergies[i + 1] + sliceEnergies[i + 2] + sliceEnergies[i + 3];
            windows[i] = energy / (4.0 * sliceFrames);
        }

        // Gating: silent windows do not count, nor do those more than 10 LU below the mean of the rest.
        var ungated = GatedMean(windows, gate: -70);
        return new Loudness(GatedMean(windows, Math.Max(-70, ungated - 10)), ToLufs(windows.Max()));
    }

    static double GatedMean(double[] windows, double gate)
    {
        var kept = windows.Where(window => ToLufs(window) > gate).ToArray();
        return kept.Length == 0 ? -99 : ToLufs(kept.Average());
    }

    static double ToLufs(double power) => -0.691 + 10 * Math.Log10(power + 1e-12);
}
