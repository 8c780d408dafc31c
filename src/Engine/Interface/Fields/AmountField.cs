namespace LanternStreet.Engine.Interface;

/// <summary>An integer input made of a slider and a text field, which are kept in sync.</summary>
public sealed class AmountField : Row
{
    readonly TextField textField;
    readonly Slider slider;
    readonly int step;
    int min;
    int max;

    /// <summary>Called when the player changes the amount. Not called when code sets <see cref="Value"/>.</summary>
    public Action<int>? Changed { get; set; }

    /// <summary>Called when the player types more than the largest amount, which the field then shows instead.</summary>
    public Action? LimitExceeded { get; set; }

    /// <summary>Whether typed amounts are rounded down to whole steps, too. The text field shows that when the player leaves it.</summary>
    public bool HasOnlyWholeSteps { get; init; }

    public int Value
    {
        get;
        set
        {
            field = Math.Clamp(value, min, Math.Max(min, max));
            slider.Value = field;
            if (!textField.Focused) textField.Text = field.ToString();
        }
    }

    /// <param name="value">The initial amount.</param>
    /// <param name="min">The smallest allowed amount.</param>
    /// <param name="max">The largest allowed amount.</param>
    /// <param name="step">The step of the slider. See also <see cref="HasOnlyWholeSteps"/>.</param>
    public AmountField(int value, int min, int max, int step = 1) : base(Gap.Block)
    {
        this.step = step;
        slider = new Slider(value, min, max, step) { Changed = OnSliderChanged };
        textField = new TextField(room: 9, accepts: char.IsAsciiDigit)
        {
            FixedWidth = 190,
            SelectsAllOnFocus = true,
            Changed = OnTextChanged,
            EditingEnded = _ => ShowValue(Value),
        };
        // As tall as the text field, so that an arrow key from above leads to the nearer of the two.
        Add(slider.Grow().AlignSelf(Alignment.Stretch));
        Add(textField);
        SetRange(min, max);
        Value = value;
    }

    /// <summary>Changes the allowed range and clamps the amount to it.</summary>
    public void SetRange(int from, int to)
    {
        min = from;
        max = to;
        slider.Min = from;
        slider.Max = to;
        ShowValue(Value);
    }

    /// <summary>The setter clamps the amount and writes it into the slider and the text field.</summary>
    void ShowValue(int amount) => Value = amount;

    void OnSliderChanged(float to) => SetByPlayer((int)MathF.Round(to));

    void OnTextChanged(string typed)
    {
        var amount = int.TryParse(typed, out var number) ? number : 0;

        // The player has typed behind a 0.
        if (typed.Length > 1 && typed[0] == '0') textField.Text = $"{amount}";
        if (HasOnlyWholeSteps) amount -= amount % step;
        SetByPlayer(amount);
        if (amount <= Value) return;
        textField.Text = $"{Value}";
        LimitExceeded?.Invoke();
    }

    void SetByPlayer(int amount)
    {
        var before = Value;
        Value = amount;
        if (Value != before) Changed?.Invoke(Value);
    }
}
