namespace LanternStreet.Engine.Interface;

/// <summary>A small number with a minus and a plus.</summary>
public sealed class Stepper : Row
{
    readonly Label number;
    readonly IconButton less, more;

    public int Least { get; set => SetEnd(ref field, value); }
    public int Most { get; set => SetEnd(ref field, value); }

    /// <summary>Called when the player changes the number, not when code does.</summary>
    public Action<int>? Changed { get; set; }

    public int Value
    {
        get;
        set
        {
            field = Math.Clamp(value, Least, Math.Max(Least, Most));
            number.Text = field.ToString("#,0");
            less.Disabled = field <= Least;
            more.Disabled = field >= Most;
            less.Opacity = less.Disabled ? .4f : 1;
            more.Opacity = more.Disabled ? .4f : 1;
        }
    }

    public Stepper(int value, int least, int most) : base(Gap.Hair)
    {
        Padding = 5;
        MinWidth = 168;
        MinHeight = 54;
        Surface = Surfaces.Well;
        less = Put(new IconButton("minus", () => Step(-1)));
        number = Put(new Label("", TextStyle.Lead).Centered().Wide());
        more = Put(new IconButton("plus", () => Step(1)));
        Least = least;
        Most = most;
        Value = value;
    }

    void Step(int way)
    {
        Value += way;
        Changed?.Invoke(Value);
    }

    void SetEnd(ref int end, int value)
    {
        end = value;
        Value = Math.Clamp(Value, Least, Math.Max(Least, Most));
    }
}
