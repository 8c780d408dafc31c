namespace LanternStreet.Engine.Scene;

/// <summary>What a routine waits for before its next step.</summary>
public readonly struct Wait
{
    internal readonly double Duration;
    internal readonly Func<bool>? Condition;

    Wait(double duration, Func<bool>? condition = null)
    {
        Duration = duration;
        Condition = condition;
    }

    public static Wait Frame => Until(() => true);

    /// <summary>Waits for a duration. Zero or less waits one frame, so that an endless routine cannot block the game.</summary>
    public static Wait Seconds(double seconds) => seconds > 0 ? new(seconds) : Frame;

    /// <summary>Waits until a condition is true. It is checked once per frame.</summary>
    public static Wait Until(Func<bool> condition) => new(0, condition);

    /// <summary>Waits until a motion has finished or was stopped.</summary>
    public static Wait For(Motion motion) => Until(() => motion.Ended);

    public static implicit operator Wait(float seconds) => Seconds(seconds);
    public static implicit operator Wait(Motion motion) => For(motion);
}

/// <summary>A coroutine. Time left over after one timed wait counts towards the next.</summary>
public sealed class Routine : Motion
{
    readonly IEnumerator<Wait> steps;
    Wait wait;
    double elapsed;
    bool finished;

    internal Routine(IEnumerable<Wait> steps) => this.steps = steps.GetEnumerator();

    // The first step runs at once, so that its effects are visible in the current frame.
    internal override void Begin() => finished = !RunNextStep();

    private protected override bool Advance(float seconds)
    {
        if (finished) return true;
        elapsed += seconds;
        var conditionChecked = false;
        while (!Ended)
        {
            if (wait.Condition is { } condition)
            {
                // Time spent waiting for a condition does not count towards the next wait.
                elapsed = 0;
                if (conditionChecked || !condition()) return false;
                conditionChecked = true;
            }
            else
            {
                if (elapsed < wait.Duration - 1e-6) return false;
                elapsed -= wait.Duration;
            }
            if (!RunNextStep()) return true;
        }
        return true;
    }

    bool RunNextStep()
    {
        if (!steps.MoveNext()) return false;
        wait = steps.Current;
        return true;
    }
}
