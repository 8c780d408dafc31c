namespace LanternStreet.Engine.Scene;

/// <summary>Animates a progress value from 0 to 1 over a duration.</summary>
public sealed class Tween : Motion
{
    public const int Forever = int.MaxValue;

    readonly double duration;
    readonly Action<float> apply;
    readonly Func<float, float> ease;
    // Double, because an endless tween runs for hours and a float would become too coarse for single frames.
    double elapsed;
    double delay;
    int runs = 1;
    bool yoyo;

    internal Tween(float seconds, Action<float> apply, Func<float, float> ease)
    {
        duration = Math.Max(seconds, 1e-4f);
        this.apply = apply;
        this.ease = ease;
    }

    /// <summary>Sets the total number of runs.</summary>
    public Tween Repeat(int times = Forever)
    {
        runs = times;
        return this;
    }

    /// <summary>Plays every second run backwards.</summary>
    public Tween Yoyo()
    {
        yoyo = true;
        return this;
    }

    /// <summary>Delays the start.</summary>
    public Tween Delay(float seconds)
    {
        delay = seconds;
        return this;
    }

    private protected override bool Advance(float seconds)
    {
        elapsed += seconds;
        if (elapsed < delay) return false;
        var position = (elapsed - delay) / duration;
        // The last run ends exactly on its final value, however long the frame was.
        if (position >= runs)
        {
            apply(ease(yoyo && runs % 2 == 0 ? 0 : 1));
            return true;
        }
        var completedRuns = (int)position;
        var progress = (float)(position - completedRuns);
        apply(ease(yoyo && completedRuns % 2 == 1 ? 1 - progress : progress));
        return false;
    }
}
