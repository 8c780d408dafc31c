namespace LanternStreet.Engine.Scene;

/// <summary>Something a node does over time. It can carry a name, wait, and be ended by either.</summary>
public abstract class Motion
{
    Action? then;

    public string? Name { get; private set; }
    public bool Paused { get; set; }
    public bool Ended { get; private set; }

    /// <summary>Goes on at the speed of the stage, even where the game's time stands still.</summary>
    public bool IgnoresSpeed { get; private set; }

    internal virtual void Begin() { }
    private protected abstract bool Advance(float seconds);

    internal void Step(float seconds)
    {
        if (Paused || Ended) return;
        if (!Advance(seconds) || Ended) return;
        Ended = true;
        then?.Invoke();
    }

    /// <summary>Ends it here and now, without its callback.</summary>
    public void Stop() => Ended = true;

    internal void AddThen(Action call) => then += call;
    internal void SetName(string name) => Name = name;
    internal void SetIgnoresSpeed() => IgnoresSpeed = true;
}

/// <summary>How a motion is described, in the words of a sentence.</summary>
public static class MotionWords
{
    /// <summary>Gives the motion a name by which it can be found, paused and stopped.</summary>
    public static T Named<T>(this T motion, string name) where T : Motion
    {
        motion.SetName(name);
        return motion;
    }

    /// <summary>Called at the end, in the order given. A stopped motion calls nobody.</summary>
    public static T Then<T>(this T motion, Action call) where T : Motion
    {
        motion.AddThen(call);
        return motion;
    }

    public static T Unscaled<T>(this T motion) where T : Motion
    {
        motion.SetIgnoresSpeed();
        return motion;
    }
}
