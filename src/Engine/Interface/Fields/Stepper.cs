namespace LanternStreet.Engine.Interface;

/// <summary>An integer input with a minus and a plus button.</summary>
public sealed class Stepper : Row
{
    readonly Label valueLabel;
    readonly IconButton minusButton;
    readonly IconButton plusButton;

    public int Least { get; set => SetLimit(ref field, value); }
    public int Most { get; set => SetLimit(ref field, value); }

    /// <summary>Called when the player changes the number. Not called when code sets <see cref="Value"/>.</summary>
    public Action<int>? Changed { get; set; }

    public int Value
    {
        get;
        set
        {
            field = Math.Clamp(value, Least, Math.Max(Least, Most));
            valueLabel.Text = field.ToString("#,0");
            minusButton.Disabled = field <= Least;
            plusButton.Disabled = field >= Most;
            minusButton.Opacity = minusButton.Disabled ? .4f : 1;
            plusButton.Opacity = plusButton.Disabled ? .4f : 1;
        }
    }

    public Stepper(int value, int min, int max) : base(Gap.Hair)
    {
        Padding = 5;
        MinWidth = 168;
        MinHeight = 54;
        Surface = Surfaces.Well;
        minusButton = Put(new IconButton("minus", () => Step(-1)));
        valueLabel = Put(new Label("", TextStyle.Lead).Centered().Wide());
        plusButton = Put(new IconButton("plus", () => Step(1)));
        Least = min;
        Most = max;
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
        Value = Math.Clamp(Value, Least, Math.Max(Least, Most));
    }
}
