namespace LanternStreet.Engine.Interface;

/// <summary>On or off, at once.</summary>
public sealed class Toggle : Pressable
{
    const float Knob = 14;

    float slid;

    /// <summary>Called when the player turns it, not when code does.</summary>
    public Action<bool>? Changed { get; set; }

    public bool On
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            var from = slid;
            StopMotions(nameof(On));
            if (OnStage) Animate(.22f, at => Slide(from + ((value ? 1 : 0) - from) * at), Ease.OutBack).Named(nameof(On));
            else slid = value ? 1 : 0;
        }
    }

    public Toggle(bool on = false)
    {
        On = on;
        FixedWidth = 68;
        FixedHeight = 36;
        Surface = DrawSwitch;
    }

    protected override void Press()
    {
        On = !On;
        base.Press();
        Changed?.Invoke(On);
    }

    void DrawSwitch(SKCanvas canvas, Element on)
    {
        var x = Height / 2 + slid * (Width - Height);
        canvas.Box(0, 0, Width, Height, Colors.Mix(Colors.Rgb(0xcfc8df), Role.Good, Math.Clamp(slid, 0, 1)), Height / 2);
        canvas.Shadow(x - Knob, Height / 2 - Knob, 2 * Knob, 2 * Knob, Knob, 3, .3f, 2);
        canvas.Dot(x, Height / 2, Knob, SKColors.White);
    }

    void Slide(float to)
    {
        slid = to;
        Redraw();
    }
}
