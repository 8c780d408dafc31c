namespace LanternStreet.Engine.Sound;

/// <summary>A handle to an effect that was started. It ends by the game clock, with or without an audio device.</summary>
public sealed class EffectPlayback
{
    // Shorter effects count as this long, which leaves time to render an effect before its duration is needed.
    const double MinSeconds = 0.25;

    readonly double delay;
    double elapsed;
    Action? onEnded;
    volatile bool playing = true;
    volatile bool stopped;

    internal EffectPlayback(EffectBuffer? buffer, double volume, double pitch, double delay, bool loop, Action? onEnded)
    {
        Buffer = buffer;
        Volume = volume;
        Loops = loop;
        this.delay = Math.Max(0, delay);
        this.onEnded = onEnded;
        Pitch = Math.Clamp(pitch, 0.25, 4);
    }

    public bool Playing => playing;

    internal EffectBuffer? Buffer { get; }
    internal double Volume { get; }
    internal double Pitch { get; }
    internal double Delay => delay;
    internal bool Loops { get; }
    internal bool Stopped => stopped;

    /// <summary>Stops the effect without calling its end callback.</summary>
    public void Stop()
    {
        onEnded = null;
        stopped = true;
        playing = false;
    }

    internal double SecondsLeft => delay + Duration - elapsed;

    double Duration => Loops ? double.PositiveInfinity : Math.Max(MinSeconds, (Buffer?.Seconds ?? 0) / Pitch);

    internal void Advance(double seconds)
    {
        elapsed += seconds;
        if (elapsed >= delay + MinSeconds && SecondsLeft <= 0) playing = false;
    }

    internal void NotifyEnded() => onEnded?.Invoke();
}
