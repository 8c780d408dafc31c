namespace LanternStreet.Engine.Effects;

/// <summary>A displayed number that counts up or down to each new value.</summary>
/// <param name="owner">The node that runs the tween. While it is not on a stage, the number changes at once.</param>
/// <param name="display">Called with each number to display.</param>
public sealed class AnimatedNumber(Node owner, Action<long> display)
{
    const float CountSeconds = .5f;

    Tween? tween;
    long displayed;

    /// <summary>The target value.</summary>
    public long Value { get; private set; }

    /// <summary>Shows a number at once.</summary>
    public void Set(long value)
    {
        tween?.Stop();
        Value = value;
        Display(value);
    }

    /// <summary>Counts to a new value, after an optional delay.</summary>
    public void CountTo(long value, float wait = 0)
    {
        if (value == Value) return;
        if (!owner.OnStage)
        {
            Set(value);
            return;
        }
        tween?.Stop();
        Value = value;
        var from = displayed;
        var duration = wait + CountSeconds;
        tween = owner.Animate(duration, progress =>
        {
            var remaining = (value - from) * RemainingFraction(progress * duration - wait);
            Display(value - (long)remaining);
        }, Ease.Linear);
    }

    /// <summary>The fraction of the difference that is left after some time. It falls fast at first, then slowly.</summary>
    static double RemainingFraction(float time) => Math.Pow(1 - Math.Clamp(time / CountSeconds, 0, 1), 2);

    void Display(long value)
    {
        displayed = value;
        display(value);
    }
}
