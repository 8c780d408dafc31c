namespace LanternStreet.Engine.Scene;

/// <summary>What a routine waits for before its next step.</summary>
public readonly struct Wait
{
    internal readonly double Time;
    internal readonly Func<bool>? Condition;

    Wait(double time, Func<bool>? condition = null)
    {
        Time = time;
        Condition = condition;
    }

    public static Wait Frame => Until(() => true);

    /// <summary>No time at all is a frame, so that a routine without an end lets the others have their turn.</summary>
    public static Wait Seconds(double seconds) => seconds > 0 ? new(seconds) : Frame;

    /// <summary>Until something holds, looked at once a frame.</summary>
    public static Wait Until(Func<bool> holds) => new(0, holds);

    /// <summary>Until a motion has ended, in whatever way: a tween, or another routine.</summary>
    public static Wait For(Motion motion) => Until(() => motion.Ended);

    public static implicit operator Wait(float seconds) => Seconds(seconds);
    public static implicit operator Wait(Motion motion) => For(motion);
}

/// <summary>A method that is played step by step; whatever its last step left over of a frame counts for the next wait.</summary>
public sealed class Routine : Motion
{
    readonly IEnumerator<Wait> steps;
    Wait wait;
    double spare;
    bool done;

    internal Routine(IEnumerable<Wait> steps) => this.steps = steps.GetEnumerator();

    // The first step happens at once, so that nothing shows half a frame too late.
    internal override void Begin() => done = !Next();

    private protected override bool Advance(float seconds)
    {
        if (done) return true;
        spare += seconds;
        for (var looked = false; !Ended;)
        {
            if (wait.Condition is { } holds)
            {
                // Time spent on a condition is gone: the wait after it starts afresh.
                spare = 0;
                if (looked || !holds()) return false;
                looked = true;
            }
            else
            {
                if (spare < wait.Time - 1e-6) return false;
                spare -= wait.Time;
            }
            if (!Next()) return true;
        }
        return true;
    }

    bool Next()
    {
        if (!steps.MoveNext()) return false;
        wait = steps.Current;
        return true;
    }
}
