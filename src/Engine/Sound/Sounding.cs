namespace LanternStreet.Engine.Sound;

/// <summary>An effect that was started. It ends by the game's clock, whether or not there is anything to hear it with.</summary>
public sealed class Sounding
{
    // shorter ones count as this long, so that there is time to render an effect before its end is asked for
    const double Shortest = 0.25;

    readonly double delay;
    double elapsed;
    Action? atEnd;
    volatile bool playing = true, stopped;

    internal Sounding(Recording? recording, double volume, double pitch, double delay, bool loop, Action? atEnd)
    {
        Recording = recording;
        Volume = volume;
        Loops = loop;
        this.delay = Math.Max(0, delay);
        this.atEnd = atEnd;
        Pitch = Math.Clamp(pitch, 0.25, 4);
    }

    public bool Playing => playing;

    internal Recording? Recording { get; }
    internal double Volume { get; }
    internal double Pitch { get; }
    internal double Delay => delay;
    internal bool Loops { get; }
    internal bool Stopped => stopped;

    /// <summary>Silences it. Nobody is told of the end, for who stops it knows.</summary>
    public void Stop()
    {
        atEnd = null;
        stopped = true;
        playing = false;
    }

    internal double SecondsLeft => delay + Length - elapsed;

    double Length => Loops ? double.PositiveInfinity : Math.Max(Shortest, (Recording?.Seconds ?? 0) / Pitch);

    internal void Advance(double seconds)
    {
        elapsed += seconds;
        if (elapsed >= delay + Shortest && SecondsLeft <= 0) playing = false;
    }

    internal void TellEnd() => atEnd?.Invoke();
}
