namespace LanternStreet.Engine.Interface;

/// <summary>A check box with a text and an optional element, such as a badge, after the text.</summary>
public sealed class CheckBox : Pressable
{
    readonly Label label;

    /// <summary>Called when the player checks or unchecks it. Not called when code sets <see cref="On"/>.</summary>
    public Action<bool>? Changed { get; set; }

    public bool On
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Redraw();
        }
    }

    public string Text
    {
        get => label.Text;
        set => label.Text = value;
    }

    public CheckBox(string text, bool on = false, Element? mark = null) : base(Gap.Inner)
    {
        On = on;
        MinHeight = 40;
        GivesWay = true;
        Justify = Place.Start;
        Rounding = Corner.Chip;
        Add(new TickBox(this));
        label = Put(new Label(text).Wide());
        Add(mark);
    }

    protected override void Press()
    {
        On = !On;
        base.Press();
        Changed?.Invoke(On);
    }

    protected override void OnDisabledChanged() => label.Color = Disabled ? Role.Soft.Fade(.7f) : Role.Text;

    sealed class TickBox : Element
    {
        const float Size = 30;

        readonly CheckBox box;

        public TickBox(CheckBox box)
        {
            this.box = box;
            GivesWay = false;
        }

        protected override SKSize Measure(float width) => new(Size, Size);

        protected override void Draw(SKCanvas canvas)
        {
            var color = box.Disabled ? Colors.Rgb(0xb6aecb) : Role.Main;
            if (box.On) canvas.Grad(0, 0, Size, Size, color.Light(.15f), color, 9);
            else canvas.Box(0, 0, Size, Size, box.Over ? Role.Card : Role.Well, 9);
            var borderColor = box.On ? color.Dark(.1f) : box.Over ? Role.Main : Colors.Rgb(0xcbbfdc);
            canvas.Frame(1, 1, Size - 2, Size - 2, borderColor, 8, 2);
            if (box.On) canvas.Icon("check", Size / 2, Size / 2, 19, SKColors.White);
        }
    }
}
