namespace LanternStreet.Engine.Sound;

/// <summary>Where the audio thread has come to in an effect.</summary>
sealed class EffectVoice
{
    const double FadeSeconds = 0.03;

    readonly Sounding sounding;
    readonly Recording recording;
    readonly float gain;
    Ramp fade;
    int delay;
    double at;

    public EffectVoice(Sounding sounding, Recording recording)
    {
        this.sounding = sounding;
        this.recording = recording;
        gain = VolumeCurve.ToGain(sounding.Volume);
        delay = (int)(sounding.Delay * Mixer.Rate);
        // a loop has neither beginning nor end of its own
        fade = new Ramp(recording.Effect.Loop > 0 ? 0 : 1);
        fade.To(1, FadeSeconds);
    }

    public bool Loops => sounding.Loops;
    public bool IsLeaving { get; private set; }
    public bool IsOver { get; private set; }

    /// <summary>Fades out at once, without a click.</summary>
    public void Leave()
    {
        IsLeaving = true;
        fade.To(0, FadeSeconds);
    }

    public void Add(Span<float> stereo)
    {
        if (sounding.Stopped) Leave();
        int skipped = Math.Min(delay, stereo.Length / 2);
        delay -= skipped;
        if (delay == 0 && recording.Samples is { } samples) Add(stereo[(skipped * 2)..], samples);
        else IsOver = IsLeaving;
    }

    void Add(Span<float> stereo, short[] samples)
    {
        int frames = samples.Length / 2;
        // played once, a loop takes its last fifth to fade out
        double ending = recording.Effect.Loop > 0 && !Loops ? frames / 5.0 : 1;
        for (int i = 0; i < stereo.Length; i += 2)
        {
            int now = (int)at, next = now + 1 < frames ? now + 1 : Loops ? 0 : now;
            float between = (float)(at - now);
            float level = gain * fade.Next() * (float)Math.Min(1, (frames - at) / ending) / short.MaxValue;
            stereo[i] += level * (samples[2 * now] + between * (samples[2 * next] - samples[2 * now]));
            stereo[i + 1] += level * (samples[2 * now + 1] + between * (samples[2 * next + 1] - samples[2 * now + 1]));
            at += sounding.Pitch;
            if (at >= frames && Loops) at -= frames;
            IsOver = at >= frames || fade.Value == 0;
            if (IsOver) return;
        }
    }
}
