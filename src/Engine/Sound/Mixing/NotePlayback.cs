namespace LanternStreet.Engine.Sound.Mixing;

/// <summary>A rendered mono note that is being mixed: its read position, release and channel gains.</summary>
sealed class NotePlayback
{
    readonly float[] samples;
    readonly int releaseStart;
    readonly int releaseFrames;
    readonly int end;
    int position;

    /// <param name="releaseStart">The index of the sample at which the note starts to fade out.</param>
    /// <param name="pan">-1 left to 1 right.</param>
    /// <param name="reverbSend">The share of the signal that is sent to the reverb, 0 to 1.</param>
    public NotePlayback(float[] samples, int releaseStart, int releaseFrames, double gain, double pan, double reverbSend)
    {
        this.samples = samples;
        this.releaseStart = Math.Min(releaseStart, samples.Length);
        this.releaseFrames = Math.Max(1, releaseFrames);
        end = Math.Min(samples.Length, this.releaseStart + this.releaseFrames);
        // Constant-power panning, scaled so that the centre has a gain of 1.
        var angle = (pan + 1) * Math.PI / 4;
        LeftGain = (float)(gain * Math.Cos(angle) * 1.414);
        RightGain = (float)(gain * Math.Sin(angle) * 1.414);
        ReverbGain = (float)(gain * reverbSend);
    }

    /// <summary>Frames until it starts, counted from the start of the next block.</summary>
    public int DelayFrames { get; set; }
    public float LeftGain { get; }
    public float RightGain { get; }
    public float ReverbGain { get; }
    public bool IsFinished => position >= end;

    /// <summary>Reads the next samples, up to the start of the release.</summary>
    public ReadOnlySpan<float> ReadSustain(int maxCount)
    {
        var count = Math.Clamp(releaseStart - position, 0, maxCount);
        position += count;
        return samples.AsSpan(position - count, count);
    }

    /// <summary>Reads the next sample of the release, faded. False when the note has ended.</summary>
    public bool TryReadRelease(out float sample)
    {
        sample = 0;
        if (position >= end) return false;
        var envelope = 1 - (float)(position - releaseStart) / releaseFrames;
        sample = samples[position++] * envelope * envelope;
        return true;
    }
}
