namespace LanternStreet.Engine.Scene;

/// <summary>Calls back at a fixed interval. After a slow frame it catches up on every missed call.</summary>
public sealed class Ticker : Motion
{
    readonly double interval;
    readonly Action callback;
    double elapsed;

    internal Ticker(double interval, Action callback)
    {
        this.interval = interval;
        this.callback = callback;
    }

    private protected override bool Advance(float seconds)
    {
        elapsed += seconds;
        while (elapsed >= interval - 1e-6 && !Ended && !Paused)
        {
            callback();
            elapsed -= interval;
        }
        return false;
    }
}
