namespace LanternStreet.Engine.Scene;

/// <summary>A clock of its own that never loses a step: three slow frames are followed by all the steps they held.</summary>
public sealed class Ticker : Motion
{
    readonly double interval;
    readonly Action call;
    double time;

    internal Ticker(double interval, Action call)
    {
        this.interval = interval;
        this.call = call;
    }

    private protected override bool Advance(float seconds)
    {
        for (time += seconds; time >= interval - 1e-6 && !Ended && !Paused; time -= interval) call();
        return false;
    }
}
