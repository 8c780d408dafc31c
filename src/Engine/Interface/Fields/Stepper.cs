namespace LanternStreet.Engine.Interface;

/// <summary>An integer input with a minus and a plus button, which go on counting while they are held down.</summary>
public sealed class Stepper : Row
{
    readonly Label valueLabel;
    readonly IconButton minusButton;
    readonly IconButton plusButton;

    public int Min { get; set => SetLimit(ref field, value); }
    public int Max { get; set => SetLimit(ref field, value); }

    /// <summary>Called when the player changes the number. Not called when code sets <see cref="Value"/>.</summary>
    public Action<int>? Changed { get; set; }

    public int Value
    {
        get;
        set
        {
            field = Math.Clamp(value, Min, Math.Max(Min, Max));
            valueLabel.Text = field.ToString("#,0");
            minusButton.Disabled = field <= Min;
            plusButton.Disabled = field >= Max;
            minusButton.Opacity = minusButton.Disabled ? .4f : 1;
            plusButton.Opacity = plusButton.Disabled ? .4f : 1;
        }
    }

    public Stepper(int value, int min, int max) : base(Gap.Tiny)
    {
        Padding = 5;
        MinWidth = 190;
        MinHeight = 54;
        Surface = Surfaces.Well;
        minusButton = AddChild(new IconButton("minus", () => Step(-1)) { AllowsRapidPresses = true, RepeatsWhenHeld = true });
        valueLabel = AddChild(new Label("", TextStyle.Lead).Centered().Grow());
        plusButton = AddChild(new IconButton("plus", () => Step(1)) { AllowsRapidPresses = true, RepeatsWhenHeld = true });
        Min = min;
        Max = max;
        Value = value;
    }

    void Step(int delta)
    {
        Value += delta;
        Changed?.Invoke(Value);
    }

    void SetLimit(ref int limit, int value)
    {
        limit = value;
        Value = Math.Clamp(Value, Min, Math.Max(Min, Max));
    }
}
