namespace LanternStreet.Engine.Scene;

/// <summary>A full-screen fade that hides scene changes. Its children are drawn in front of it.</summary>
public sealed class Curtain : Node
{
    const float DefaultFadeSeconds = .8f;

    /// <summary>Callbacks that run once the screen is fully covered. Those requested during one fade run together.</summary>
    readonly List<Action> pendingChanges = [];
    Motion? fade;
    Motion? transition;

    /// <summary>The opacity of the cover, from 0 (clear) to 1 (fully covered).</summary>
    public float Darkness
    {
        get;
        private set
        {
            SetAndRedraw(ref field, value);
            // Fully covered layers are hidden, so that they are not drawn.
            Stage.Popups.Visible = value < 1;
            Stage.Screen.Visible = value < 1;
        }
    }

    public SKColor Color { get; set => SetAndRedraw(ref field, value); } = Colors.Rgb(0x120c2c);

    /// <summary>
    /// True from the start of <see cref="Fall"/> to the end of <see cref="Rise"/>, and while the curtain has children. Nothing
    /// behind it gets input meanwhile.
    /// </summary>
    public bool IsDown => Touchable || Children.Count > 0;

    /// <summary>Blocks input and fades the screen out.</summary>
    public Tween Fall(float seconds = DefaultFadeSeconds)
    {
        Touchable = true;
        Stage.MoveFocus(null);
        return FadeDarkness(1, seconds);
    }

    /// <summary>Fades the screen in, then allows input again.</summary>
    public Tween Rise(float seconds = DefaultFadeSeconds)
    {
        // Pending changes run now, because the screen may never become fully covered.
        RunPendingChanges();
        return FadeDarkness(0, seconds).Then(() => Touchable = false);
    }

    /// <summary>Fades out, calls <paramref name="change"/> while the screen is covered, and fades in again.</summary>
    public Motion Transition(Action change, float seconds = DefaultFadeSeconds)
    {
        pendingChanges.Add(change);
        if (pendingChanges.Count > 1) return transition!;
        transition = Run(Steps());
        return transition;

        IEnumerable<Wait> Steps()
        {
            yield return Fall(seconds);
            RunPendingChanges();
            yield return Stage.Screen.PrepareCaches();
            yield return Rise(seconds);
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (Darkness > 0) canvas.Box(0, 0, Width, Height, Color.Fade(Darkness));
    }

    /// <summary>Runs the pending changes in order, including any that they request.</summary>
    void RunPendingChanges()
    {
        while (pendingChanges.Count > 0)
        {
            var change = pendingChanges[0];
            pendingChanges.RemoveAt(0);
            change();
        }
    }

    Tween FadeDarkness(float darkness, float seconds)
    {
        fade?.Stop();
        var start = Darkness;
        var tween = Animate(seconds, progress => Darkness = float.Lerp(start, darkness, progress), Ease.InOutSine).Unscaled();
        fade = tween;
        return tween;
    }
}
