namespace LanternStreet.Engine.Scene;

/// <summary>The base of everything that a node runs over time: tweens, routines and tickers.</summary>
public abstract class Motion
{
    Action? completed;

    public string? Name { get; private set; }
    public bool Paused { get; set; }
    public bool Ended { get; private set; }

    /// <summary>Whether it ignores the <see cref="Node.TimeScale"/> of its node and of all ancestors.</summary>
    public bool IgnoresTimeScale { get; private set; }

    internal virtual void Begin() { }

    /// <summary>Advances the motion. Returns true when it has finished.</summary>
    private protected abstract bool Advance(float seconds);

    internal void Step(float seconds)
    {
        if (Paused || Ended) return;
        if (!Advance(seconds) || Ended) return;
        Ended = true;
        completed?.Invoke();
    }

    /// <summary>Ends the motion at once, without calling its completion callbacks.</summary>
    public void Stop() => Ended = true;

    internal void AddCompletionCallback(Action callback) => completed += callback;
    internal void SetName(string name) => Name = name;
    internal void IgnoreTimeScale() => IgnoresTimeScale = true;
}

/// <summary>Fluent methods that configure a motion.</summary>
public static class MotionExtensions
{
    /// <summary>Gives the motion a name by which it can be found, paused and stopped.</summary>
    public static T Named<T>(this T motion, string name) where T : Motion
    {
        motion.SetName(name);
        return motion;
    }

    /// <summary>Adds a completion callback. Callbacks run in the order added, and not at all if the motion is stopped.</summary>
    public static T Then<T>(this T motion, Action callback) where T : Motion
    {
        motion.AddCompletionCallback(callback);
        return motion;
    }

    /// <summary>Makes the motion ignore <see cref="Node.TimeScale"/>, so that it also runs while the game is paused.</summary>
    public static T Unscaled<T>(this T motion) where T : Motion
    {
        motion.IgnoreTimeScale();
        return motion;
    }
}
