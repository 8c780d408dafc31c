namespace LanternStreet.Engine.Interface;

/// <summary>A sum that can be typed or set with a slider: both always show the same.</summary>
public sealed class AmountField : Row
{
    readonly TextField text;
    readonly Slider slider;
    int least, most;

    /// <summary>Called when the player changes the amount, not when code does.</summary>
    public Action<int>? Changed { get; set; }

    public int Value
    {
        get;
        set
        {
            field = Math.Clamp(value, least, Math.Max(least, most));
            slider.Value = field;
            if (!text.Focused) text.Text = field.ToString();
        }
    }

    /// <param name="value">What it begins with.</param>
    /// <param name="least">The smallest amount that can be chosen.</param>
    /// <param name="most">The largest one.</param>
    /// <param name="step">The slider moves by so much; any amount can be typed.</param>
    public AmountField(int value, int least, int most, int step = 1) : base(Gap.Block)
    {
        slider = new Slider(value, least, most, step) { Changed = Slide };
        text = new TextField(room: 9, accepts: char.IsAsciiDigit)
        {
            FixedWidth = 168,
            Changed = Type,
            Finished = _ => ShowValue(Value),
        };
        Add(slider.Wide());
        Add(text);
        SetRange(least, most);
        Value = value;
    }

    /// <summary>Other ends, as when the player has earned something meanwhile.</summary>
    public void SetRange(int from, int to)
    {
        least = from;
        most = to;
        slider.Least = from;
        slider.Most = to;
        ShowValue(Value);
    }

    /// <summary>The setter clamps the amount and writes it into the slider and the text field.</summary>
    void ShowValue(int amount) => Value = amount;

    void Slide(float to) => Take((int)MathF.Round(to));

    void Type(string typed) => Take(int.TryParse(typed, out var amount) ? amount : 0);

    void Take(int amount)
    {
        var before = Value;
        Value = amount;
        if (Value != before) Changed?.Invoke(Value);
    }
}
