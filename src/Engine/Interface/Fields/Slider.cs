namespace LanternStreet.Engine.Interface;

/// <summary>A value between two ends, moved by a knob. The ends may move too.</summary>
public sealed class Slider : Element
{
    const float Knob = 14;

    /// <summary>Called when the player moves the knob, not when code does.</summary>
    public Action<float>? Changed { get; set; }

    /// <summary>Called when the player lets go of the knob, for what would take too long at every step.</summary>
    public Action<float>? Settled { get; set; }

    /// <summary>The ends; setting them moves the value between them.</summary>
    public float Least { get; set => SetRange(ref field, value); }
    public float Most { get; set => SetRange(ref field, value); } = 1;

    /// <summary>The value stands only at multiples of this, where it is not 0.</summary>
    public float Step { get; set; }

    public float Value
    {
        get;
        set => Set(ref field, Math.Clamp(Step > 0 ? MathF.Round(value / Step) * Step : value, Least, Math.Max(Least, Most)));
    }

    public Slider(float value = 0, float least = 0, float most = 1, float step = 0)
    {
        Step = step;
        Most = most;
        Least = least;
        Value = value;
        Touchable = Focusable = true;
        FixedHeight = 40;
    }

    protected override SKSize Measure(float width) => new(float.IsInfinity(width) ? 240 : width, 0);

    protected internal override bool KeepsDrag => true;
    protected internal override void OnPress(Touch touch) => OnDrag(touch);
    protected internal override void OnDrag(Touch touch) => Move(Least + (touch.X - Knob) / (Width - 2 * Knob) * (Most - Least));

    protected internal override void OnRelease(Touch touch) => Settled?.Invoke(Value);

    protected internal override bool OnKey(KeyPress key)
    {
        if (key.Key is not (Key.Left or Key.Right)) return false;
        var step = Step > 0 ? Step : (Most - Least) / 20;
        Move(Value + (key.Key == Key.Left ? -step : step));
        Settled?.Invoke(Value);
        return true;
    }

    protected override void Draw(SKCanvas canvas)
    {
        var y = Height / 2;
        var x = Knob + (Most > Least ? (Value - Least) / (Most - Least) : 0) * (Width - 2 * Knob);
        canvas.Box(0, y - 5, Width, 10, Role.Line, 5);
        canvas.Box(0, y - 5, x, 10, Role.Main, 5);
        canvas.Shadow(x - Knob, y - Knob, 2 * Knob, 2 * Knob, Knob, 4, .3f, 3);
        canvas.Dot(x, y, Knob, SKColors.White);
        canvas.Dot(x, y, 6, Role.Main);
        if (Focused) canvas.Frame(x - Knob - 3, y - Knob - 3, 2 * Knob + 6, 2 * Knob + 6, Role.Info, Knob + 3, 3);
    }

    void Move(float value)
    {
        var before = Value;
        Value = value;
        if (Value != before) Changed?.Invoke(Value);
    }

    void SetRange(ref float end, float value)
    {
        Set(ref end, value);
        Value = Math.Clamp(Value, Least, Math.Max(Least, Most));
    }
}
