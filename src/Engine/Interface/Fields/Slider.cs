namespace LanternStreet.Engine.Interface;

/// <summary>A horizontal slider for a value in a range.</summary>
public sealed class Slider : Element
{
    const float KnobRadius = 17;

    /// <summary>Called when the player moves the knob. Not called when code sets <see cref="Value"/>.</summary>
    public Action<float>? Changed { get; set; }

    /// <summary>
    /// Called when the player releases the knob, and after an arrow key. Use it for work that is too slow for
    /// <see cref="Changed"/>.
    /// </summary>
    public Action<float>? Released { get; set; }

    /// <summary>The smallest value. Setting it clamps <see cref="Value"/>.</summary>
    public float Min { get; set => SetLimit(ref field, value); }

    /// <summary>The largest value. Setting it clamps <see cref="Value"/>.</summary>
    public float Max { get; set => SetLimit(ref field, value); } = 1;

    /// <summary>The value is rounded to a multiple of this. 0 means no rounding.</summary>
    public float Step { get; set; }

    public float Value
    {
        get;
        set
        {
            var rounded = Step > 0 ? MathF.Round(value / Step) * Step : value;
            SetAndRedraw(ref field, Math.Clamp(rounded, Min, Math.Max(Min, Max)));
        }
    }

    public Slider(float value = 0, float min = 0, float max = 1, float step = 0)
    {
        Step = step;
        Max = max;
        Min = min;
        Value = value;
        Touchable = true;
        Focusable = true;
        FixedHeight = Pressable.MinTargetSize;
    }

    protected override SKSize Measure(float width) => new(float.IsInfinity(width) ? 240 : width, 0);

    protected internal override bool CapturesDrag => true;
    protected internal override void OnPress(Touch touch) => OnDrag(touch);

    protected internal override void OnDrag(Touch touch)
    {
        var share = (touch.X - KnobRadius) / (Width - 2 * KnobRadius);
        SetByPlayer(Min + share * (Max - Min));
    }

    protected internal override void OnRelease(Touch touch) => Released?.Invoke(Value);

    protected internal override bool OnKey(KeyPress key)
    {
        if (key.Key is not (Key.Left or Key.Right)) return false;
        var step = Step > 0 ? Step : (Max - Min) / 20;
        SetByPlayer(Value + (key.Key == Key.Left ? -step : step));
        Released?.Invoke(Value);
        return true;
    }

    protected override void Draw(SKCanvas canvas)
    {
        var y = Height / 2;
        var share = Max > Min ? (Value - Min) / (Max - Min) : 0;
        var x = KnobRadius + share * (Width - 2 * KnobRadius);
        canvas.Box(0, y - 5, Width, 10, Theme.Line, 5);
        canvas.Box(0, y - 5, x, 10, Theme.BrightMain, 5);
        canvas.Shadow(x - KnobRadius, y - KnobRadius, 2 * KnobRadius, 2 * KnobRadius, KnobRadius, 4, .3f, 3);
        canvas.Dot(x, y, KnobRadius, SKColors.White);
        canvas.Dot(x, y, 6, Theme.Main);
        if (Focused) canvas.DrawFocusRing(new SKRect(x - KnobRadius, y - KnobRadius, x + KnobRadius, y + KnobRadius), KnobRadius);
    }

    void SetByPlayer(float value)
    {
        var before = Value;
        Value = value;
        if (Value != before) Changed?.Invoke(Value);
    }

    void SetLimit(ref float limit, float value)
    {
        SetAndRedraw(ref limit, value);
        Value = Math.Clamp(Value, Min, Math.Max(Min, Max));
    }
}
