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

    /// <summary>Like its kin it sets out from where the node is when its turn comes, not when it is asked for.</summary>
    public Tween MoveTo(float x, float y, float seconds, Func<float, float>? ease = null)
    {
        SKPoint? start = null;
        return Animate(seconds, at =>
        {
            var from = start ??= new SKPoint(X, Y);
            X = float.Lerp(from.X, x, at);
            Y = float.Lerp(from.Y, y, at);
        }, ease);
    }

    public Tween FadeTo(float opacity, float seconds, Func<float, float>? ease = null)
    {
        float? start = null;
        return Animate(seconds, at => Opacity = float.Lerp(start ??= Opacity, opacity, at), ease);
    }

    public Tween ScaleTo(float scale, float seconds, Func<float, float>? ease = null)
    {
        SKPoint? start = null;
        return Animate(seconds, at =>
        {
            var from = start ??= new SKPoint(ScaleX, ScaleY);
            ScaleX = float.Lerp(from.X, scale, at);
            ScaleY = float.Lerp(from.Y, scale, at);
        }, ease);
    }

    public Tween TurnTo(float degrees, float seconds, Func<float, float>? ease = null)
    {
        float? start = null;
        return Animate(seconds, at => Turn = float.Lerp(start ??= Turn, degrees, at), ease);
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

    /// <summary>One step of the clock, as long as this branch feels it and as long as it really is.</summary>
    internal void Live(float seconds, float real)
    {
        seconds *= Speed;
        foreach (var motion in motions?.ToArray() ?? [])
        {
            var felt = motion.IgnoresSpeed ? real : seconds;
            // Where time stands still, nothing waits for its next frame either.
            if (felt > 0) motion.Step(felt);
        }
        motions?.RemoveAll(motion => motion.Ended);
        // A callback may have taken the node off the stage.
        if (seconds > 0 && OnStage) Update(seconds);
        foreach (var child in Snapshot())
            if (child.Parent == this && OnStage) child.Live(seconds, real);
    }

    void EndMotions()
    {
        foreach (var motion in motions ?? []) motion.Stop();
        motions = null;
        Sway = default;
    }
}
