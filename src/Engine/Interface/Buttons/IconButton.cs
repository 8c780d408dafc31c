namespace LanternStreet.Engine.Interface;

/// <summary>A small white button that shows only an icon.</summary>
public sealed class IconButton : Pressable
{
    const float SecondsToRepeat = .45f;
    const float SecondsBetweenRepeats = .07f;

    bool hasRepeated;

    /// <summary>Acts again and again while the pointer holds it down.</summary>
    public bool RepeatsWhenHeld { get; init; }

    public IconButton(string icon, Action? pressed = null, SKColor? color = null, float size = MinTargetSize)
    {
        Pressed = pressed;
        FixedWidth = FixedHeight = size;
        CornerRadius = size * .32f;
        Surface = (canvas, element) =>
        {
            canvas.Box(0, 2, size, size, Colors.Rgb(0xd9cfe6), size * .32f);
            canvas.Box(0, 0, size, size, Hovered ? Theme.Well : SKColors.White, size * .32f);
            canvas.Frame(.8f, .8f, size - 1.6f, size - 1.6f, Theme.Line, size * .31f, 1.5f);
        };
        Add(new Icon(icon, size * .45f, color ?? Theme.Main));
    }

    protected internal override void OnPress(Touch touch)
    {
        base.OnPress(touch);
        hasRepeated = false;
        if (RepeatsWhenHeld) RepeatAfter(SecondsToRepeat);
    }

    protected internal override void OnRelease(Touch touch)
    {
        if (hasRepeated) OnCancel();
        else base.OnRelease(touch);
    }

    protected internal override void OnCancel()
    {
        StopMotions(nameof(RepeatAfter));
        base.OnCancel();
    }

    void RepeatAfter(float seconds) => After(seconds, () =>
    {
        if (Disabled) return;
        hasRepeated = true;
        Pressed?.Invoke();
        RepeatAfter(SecondsBetweenRepeats);
    }).Unscaled().Named(nameof(RepeatAfter));
}

/// <summary>A round, translucent icon button for a coloured header: close, back, help.</summary>
public sealed class RoundButton : Pressable
{
    public RoundButton(string icon, Action? pressed = null, float size = 56)
    {
        Pressed = pressed;
        FixedWidth = FixedHeight = size;
        CornerRadius = size / 2;
        Surface = (canvas, element) => canvas.Dot(size / 2, size / 2, size / 2, SKColors.White.Fade(Hovered ? .36f : .2f));
        Add(new Icon(icon, size * .44f, SKColors.White));
    }
}
