namespace LanternStreet.Engine.Interface;

/// <summary>An on/off switch.</summary>
public sealed class Toggle : Pressable
{
    const float KnobRadius = 19;

    /// <summary>0 is off and 1 is on. The animation overshoots a little.</summary>
    float knobPosition;

    /// <summary>Called when the player switches it. Not called when code sets <see cref="IsOn"/>.</summary>
    public Action<bool>? Changed { get; set; }

    public bool IsOn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            var from = knobPosition;
            var to = value ? 1 : 0;
            StopMotions(nameof(IsOn));
            if (OnStage) Animate(.22f, progress => MoveKnob(from + (to - from) * progress), Ease.OutBack).Named(nameof(IsOn));
            else knobPosition = to;
        }
    }

    public Toggle(bool on = false)
    {
        IsOn = on;
        FixedWidth = 86;
        FixedHeight = MinTargetSize;
        Surface = DrawSwitch;
    }

    protected override void Press()
    {
        IsOn = !IsOn;
        base.Press();
        Changed?.Invoke(IsOn);
    }

    void DrawSwitch(SKCanvas canvas, Element element)
    {
        var x = Height / 2 + knobPosition * (Width - Height);
        var trackColor = Colors.Mix(Colors.Rgb(0xcfc8df), Theme.BrightGood, Math.Clamp(knobPosition, 0, 1));
        canvas.Box(0, 0, Width, Height, trackColor, Height / 2);
        canvas.Shadow(x - KnobRadius, Height / 2 - KnobRadius, 2 * KnobRadius, 2 * KnobRadius, KnobRadius, 3, .3f, 2);
        canvas.Dot(x, Height / 2, KnobRadius, SKColors.White);
    }

    void MoveKnob(float to)
    {
        knobPosition = to;
        Redraw();
    }
}
