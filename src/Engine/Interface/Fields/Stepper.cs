using LanternStreet.Engine.Text;

namespace LanternStreet.Engine.Interface;

/// <summary>A small number with a minus and a plus.</summary>
public sealed class Stepper : Row
{
    readonly Label number;
    readonly IconButton less, more;
    readonly int least, most;

    public Action<int>? Changed { get; set; }

    public int Value
    {
        get;
        set
        {
            value = Math.Clamp(value, least, most);
            var changed = value != field;
            field = value;
            number.Text = value.ToString();
            less.Disabled = value == least;
            more.Disabled = value == most;
            less.Opacity = value == least ? .4f : 1;
            more.Opacity = value == most ? .4f : 1;
            if (changed) Changed?.Invoke(value);
        }
    }

    public Stepper(int value, int least, int most) : base(Gap.Hair)
    {
        (this.least, this.most) = (least, most);
        Padding = 5;
        MinWidth = 168;
        MinHeight = 54;
        Surface = Surfaces.Well;
        less = Put(new IconButton("minus", () => Value--));
        number = Put(new Label("", TextStyle.Lead).Centered().Wide());
        more = Put(new IconButton("plus", () => Value++));
        Value = value;
    }
}
