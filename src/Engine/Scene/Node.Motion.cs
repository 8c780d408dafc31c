using SkiaSharp;

namespace LanternStreet.Engine.Scene;

public partial class Node
{
    List<Motion>? motions;

    /// <summary>What this node is doing: tweens, routines, clocks.</summary>
    public IReadOnlyList<Motion> Motions => motions ?? [];

    /// <summary>Called for every step of the clock, before the children's.</summary>
    protected virtual void Update(float seconds) { }

    /// <summary>Runs a number from 0 to 1, bent by the easing, and hands it to <paramref name="apply"/>.</summary>
    public Tween Animate(float seconds, Action<float> apply, Func<float, float>? ease = null) =>
        Start(new Tween(seconds, apply, ease ?? Ease.OutQuad));

    public Tween MoveTo(float x, float y, float seconds, Func<float, float>? ease = null)
    {
        var from = new SKPoint(X, Y);
        return Animate(seconds, at => (X, Y) = (from.X + (x - from.X) * at, from.Y + (y - from.Y) * at), ease);
    }

    public Tween FadeTo(float opacity, float seconds, Func<float, float>? ease = null)
    {
        var from = Opacity;
        return Animate(seconds, at => Opacity = from + (opacity - from) * at, ease);
    }

    public Tween ScaleTo(float scale, float seconds, Func<float, float>? ease = null)
    {
        var (x, y) = (ScaleX, ScaleY);
        return Animate(seconds, at => (ScaleX, ScaleY) = (x + (scale - x) * at, y + (scale - y) * at), ease);
    }

    public Tween TurnTo(float degrees, float seconds, Func<float, float>? ease = null)
    {
        var from = Turn;
        return Animate(seconds, at => Turn = from + (degrees - from) * at, ease);
    }

    /// <summary>Calls once, later.</summary>
    public Motion After(float seconds, Action call) => Start(new Tween(seconds, _ => { }, Ease.Linear).Then(call));

    /// <summary>Calls again and again, so many times a second, however long a frame takes: for rules that count steps.</summary>
    public Motion Tick(float timesASecond, Action call) => Start(new Ticker(1 / timesASecond, call));

    /// <summary>Starts a routine: a method that says what happens, and between the steps what it waits for.</summary>
    public Motion Run(IEnumerable<Wait> steps) => Start(new Routine(steps));

    /// <summary>Ends the motions of that name on this node and all below it, without their callbacks.</summary>
    public void StopMotions(string name)
    {
        foreach (var motion in MotionsNamed(name)) motion.Stop();
    }

    public IEnumerable<Motion> MotionsNamed(string name) =>
        Tree().SelectMany(node => node.motions ?? []).Where(motion => motion.Name == name).ToList();

    T Start<T>(T motion) where T : Motion
    {
        (motions ??= []).Add(motion);
        motion.Begin();
        return motion;
    }

    /// <summary>One step of the clock: <paramref name="seconds"/> as this branch feels them, <paramref name="real"/> as the stage does.</summary>
    internal void Live(float seconds, float real)
    {
        seconds *= Speed;
        if (motions is { Count: > 0 })
        {
            foreach (var motion in motions.ToArray()) motion.Step(motion.IgnoresSpeed ? real : seconds);
            motions.RemoveAll(motion => motion.Ended);
        }
        if (seconds > 0) Update(seconds);
        foreach (var child in Snapshot())
            if (child.Parent == this) child.Live(seconds, real);
    }

    void EndMotions()
    {
        foreach (var motion in motions ?? []) motion.Stop();
        motions = null;
    }
}
