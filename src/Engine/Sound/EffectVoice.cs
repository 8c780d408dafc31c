namespace LanternStreet.Engine.Sound;

/// <summary>The audio thread's state of one playing effect: read position, gain and fade.</summary>
sealed class EffectVoice
{
    const double FadeSeconds = 0.03;

    readonly EffectPlayback playback;
    readonly EffectBuffer buffer;
    readonly float gain;
    GainRamp fade;
    int delayFrames;
    double position;

    public EffectVoice(EffectPlayback playback, EffectBuffer buffer)
    {
        this.playback = playback;
        this.buffer = buffer;
        gain = VolumeCurve.ToGain(playback.Volume);
        delayFrames = (int)(playback.Delay * Mixer.SampleRate);
        // A loop's samples do not begin with silence, so it fades in.
        fade = new GainRamp(buffer.Effect.LoopSeconds > 0 ? 0 : 1);
        fade.MoveTo(1, FadeSeconds);
    }

    public bool Loops => playback.Loops;
    public bool IsFadingOut { get; private set; }
    public bool IsFinished { get; private set; }

    /// <summary>Starts a fade that is just long enough to avoid a click.</summary>
    public void FadeOut()
    {
        IsFadingOut = true;
        fade.MoveTo(0, FadeSeconds);
    }

    /// <summary>Adds the next frames to the mix.</summary>
    public void Add(Span<float> stereo)
    {
        if (playback.Stopped) FadeOut();
        var skippedFrames = Math.Min(delayFrames, stereo.Length / 2);
        delayFrames -= skippedFrames;
        if (delayFrames == 0 && buffer.Samples is { } samples) Add(stereo[(skippedFrames * 2)..], samples);
        else IsFinished = IsFadingOut;
    }

    /// <summary>Resamples to the playback's pitch with linear interpolation.</summary>
    void Add(Span<float> stereo, short[] samples)
    {
        var frameCount = samples.Length / 2;
        // A loop that is played only once fades out over its last fifth.
        var endFadeFrames = buffer.Effect.LoopSeconds > 0 && !Loops ? frameCount / 5.0 : 1;
        for (var i = 0; i < stereo.Length; i += 2)
        {
            var frame = (int)position;
            var nextFrame = frame + 1;
            if (nextFrame >= frameCount) nextFrame = Loops ? 0 : frame;
            var fraction = (float)(position - frame);
            var endFade = (float)Math.Min(1, (frameCount - position) / endFadeFrames);
            var level = gain * fade.Next() * endFade / short.MaxValue;
            stereo[i] += level * Interpolate(samples[2 * frame], samples[2 * nextFrame], fraction);
            stereo[i + 1] += level * Interpolate(samples[2 * frame + 1], samples[2 * nextFrame + 1], fraction);

            position += playback.Pitch;
            if (position >= frameCount && Loops) position -= frameCount;
            IsFinished = position >= frameCount || fade.Value == 0;
            if (IsFinished) return;
        }
    }

    static float Interpolate(short from, short to, float fraction) => from + fraction * (to - from);
}
