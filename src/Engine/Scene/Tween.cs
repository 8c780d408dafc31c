namespace LanternStreet.Engine.Scene;

/// <summary>A number that runs from 0 to 1 in a given time.</summary>
public sealed class Tween : Motion
{
    public const int Forever = int.MaxValue;

    readonly double length;
    readonly Action<float> apply;
    readonly Func<float, float> ease;
    // An endless motion runs for hours: a float would lose its frames by then.
    double time, delay;
    int runs = 1;
    bool swings;

    internal Tween(float seconds, Action<float> apply, Func<float, float> ease)
    {
        length = Math.Max(seconds, 1e-4f);
        this.apply = apply;
        this.ease = ease;
    }

    /// <summary>Runs it several times.</summary>
    public Tween Repeat(int times = Forever)
    {
        runs = times;
        return this;
    }

    /// <summary>Every second run goes back again.</summary>
    public Tween Swing()
    {
        swings = true;
        return this;
    }

    public Tween Later(float seconds)
    {
        delay = seconds;
        return this;
    }

    private protected override bool Advance(float seconds)
    {
        time += seconds;
        if (time < delay) return false;
        var run = (time - delay) / length;
        // The last run ends exactly at its end, however long the frame was.
        if (run >= runs)
        {
            apply(ease(swings && runs % 2 == 0 ? 0 : 1));
            return true;
        }
        var done = (int)run;
        var at = (float)(run - done);
        apply(ease(swings && done % 2 == 1 ? 1 - at : at));
        return false;
    }
}
