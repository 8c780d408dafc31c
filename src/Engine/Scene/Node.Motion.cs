namespace LanternStreet.Engine.Scene;

public partial class Node
{
    List<Motion>? motions;
    Motion? fadeOut;

    /// <summary>The tweens, routines and tickers that are running on this node.</summary>
    public IReadOnlyList<Motion> Motions => motions ?? [];

    /// <summary>Whether this node or an ancestor is fading to full transparency.</summary>
    internal bool IsFadingOut => fadeOut is { Ended: false } || Parent is { IsFadingOut: true };

    /// <summary>Called on every time step, before the children are updated.</summary>
    protected virtual void Update(float seconds) { }

    /// <summary>Starts a tween that passes its eased progress, from 0 to 1, to <paramref name="apply"/>.</summary>
    public Tween Animate(float seconds, Action<float> apply, Func<float, float>? ease = null) =>
        StartMotion(new Tween(seconds, apply, ease ?? Ease.OutQuad));

    /// <summary>
    /// Tweens the position. As with the other property tweens, the start value is read when the tween begins, after any delay.
    /// </summary>
    public Tween MoveTo(float x, float y, float seconds, Func<float, float>? ease = null)
    {
        SKPoint? start = null;
        return Animate(seconds, progress =>
        {
            var from = start ??= new SKPoint(X, Y);
            X = float.Lerp(from.X, x, progress);
            Y = float.Lerp(from.Y, y, progress);
        }, ease);
    }

    public Tween FadeTo(float opacity, float seconds, Func<float, float>? ease = null)
    {
        float? start = null;
        var tween = Animate(seconds, progress => Opacity = float.Lerp(start ??= Opacity, opacity, progress), ease);
        fadeOut = opacity == 0 ? tween : null;
        return tween;
    }

    public Tween ScaleTo(float scale, float seconds, Func<float, float>? ease = null)
    {
        SKPoint? start = null;
        return Animate(seconds, progress =>
        {
            var from = start ??= new SKPoint(ScaleX, ScaleY);
            ScaleX = float.Lerp(from.X, scale, progress);
            ScaleY = float.Lerp(from.Y, scale, progress);
        }, ease);
    }

    public Tween RotateTo(float degrees, float seconds, Func<float, float>? ease = null)
    {
        float? start = null;
        return Animate(seconds, progress => Rotation = float.Lerp(start ??= Rotation, degrees, progress), ease);
    }

    /// <summary>Calls back once after a delay.</summary>
    public Motion After(float seconds, Action callback) => StartMotion(new Tween(seconds, _ => { }, Ease.Linear).Then(callback));

    /// <summary>Calls back at a fixed rate, independent of the frame rate. Use it for rules that count steps.</summary>
    public Motion Tick(float timesPerSecond, Action callback) => StartMotion(new Ticker(1 / timesPerSecond, callback));

    /// <summary>Starts a routine (coroutine): an iterator that yields what it waits for between its steps.</summary>
    public Motion Run(IEnumerable<Wait> steps) => StartMotion(new Routine(steps));

    /// <summary>Stops the motions with this name in this subtree, without calling their completion callbacks.</summary>
    public void StopMotions(string name)
    {
        foreach (var motion in MotionsNamed(name)) motion.Stop();
    }

    public IEnumerable<Motion> MotionsNamed(string name) =>
        Subtree().SelectMany(node => node.motions ?? []).Where(motion => motion.Name == name).ToList();

    T StartMotion<T>(T motion) where T : Motion
    {
        (motions ??= []).Add(motion);
        motion.Begin();
        return motion;
    }

    /// <summary>Advances this subtree by one time step: motions first, then <see cref="Update"/>, then the children.</summary>
    internal void UpdateSubtree(float seconds, float unscaledSeconds)
    {
        seconds *= PausesWhenDimmed && Stage.Popups.Dims(this) ? 0 : TimeScale;
        foreach (var motion in motions?.ToArray() ?? [])
        {
            var elapsed = motion.IgnoresTimeScale ? unscaledSeconds : seconds;
            // While time is paused no motion is stepped, not even a routine that waits for one frame.
            if (elapsed > 0) motion.Step(elapsed);
        }
        motions?.RemoveAll(motion => motion.Ended);
        // A callback may have taken the node off the stage.
        if (seconds > 0 && OnStage) Update(seconds);
        foreach (var child in ChildSnapshot())
            if (child.Parent == this && OnStage) child.UpdateSubtree(seconds, unscaledSeconds);
    }

    void StopOwnMotions()
    {
        foreach (var motion in motions ?? []) motion.Stop();
        motions = null;
        VisualOffset = default;
    }
}
