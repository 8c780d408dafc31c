namespace LanternStreet.Engine.Effects;

/// <summary>A number that runs to its new value, so that everybody sees it change.</summary>
/// <param name="on">Whose motion it is. While that is not on a stage, the number changes at once.</param>
/// <param name="write">Shows the number.</param>
public sealed class Tally(Node on, Action<long> write)
{
    const float Seconds = .5f;

    Tween? running;
    long shown;

    /// <summary>What it is running to, or has reached.</summary>
    public long Value { get; private set; }

    /// <summary>Shows a number at once.</summary>
    public void Set(long value)
    {
        running?.Stop();
        Value = value;
        Write(value);
    }

    /// <summary>Runs to a number, after a moment if something has to arrive first.</summary>
    public void RunTo(long value, float wait = 0)
    {
        if (value == Value) return;
        if (!on.OnStage)
        {
            Set(value);
            return;
        }
        running?.Stop();
        Value = value;
        var from = shown;
        var all = wait + Seconds;
        running = on.Animate(all, at => Write(value - (long)((value - from) * Left(at * all - wait))), Ease.Linear);
    }

    /// <summary>The share that is still missing: much at first, the last steps slowly.</summary>
    static double Left(float time) => Math.Pow(1 - Math.Clamp(time / Seconds, 0, 1), 2);

    void Write(long value) => write(shown = value);
}
