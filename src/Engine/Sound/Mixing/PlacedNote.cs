namespace LanternStreet.Engine.Sound.Mixing;

/// <summary>A rendered note on its way through the mixer, with its place between left and right.</summary>
sealed class PlacedNote
{
    readonly float[] samples;
    readonly int release, fade, end;
    int at;

    /// <param name="release">The sample from which on it fades out, for `fade` samples.</param>
    /// <param name="pan">-1 left to 1 right.</param>
    /// <param name="echo">The share that the room answers.</param>
    public PlacedNote(float[] samples, int release, int fade, double gain, double pan, double echo)
    {
        this.samples = samples;
        this.release = Math.Min(release, samples.Length);
        this.fade = Math.Max(1, fade);
        end = Math.Min(samples.Length, this.release + this.fade);
        double angle = (pan + 1) * Math.PI / 4;
        Left = (float)(gain * Math.Cos(angle) * 1.414);
        Right = (float)(gain * Math.Sin(angle) * 1.414);
        Echo = (float)(gain * echo);
    }

    /// <summary>Samples until it begins, counted from the next block.</summary>
    public int Delay { get; set; }
    public float Left { get; }
    public float Right { get; }
    public float Echo { get; }
    public bool IsOver => at >= end;

    /// <summary>The next samples before the release.</summary>
    public ReadOnlySpan<float> TakeSteady(int most)
    {
        int count = Math.Clamp(release - at, 0, most);
        at += count;
        return samples.AsSpan(at - count, count);
    }

    public bool TakeFading(out float sample)
    {
        sample = 0;
        if (at >= end) return false;
        float strength = 1 - (float)(at - release) / fade;
        sample = samples[at++] * strength * strength;
        return true;
    }
}
