namespace LanternStreet.Engine.Interface;

/// <summary>A check box with a text and an optional element, such as a badge, after the text.</summary>
public sealed class CheckBox : Pressable
{
    readonly Label label;

    /// <summary>Called when the player checks or unchecks it. Not called when code sets <see cref="Checked"/>.</summary>
    public Action<bool>? Changed { get; set; }

    public bool Checked
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Redraw();
        }
    }

    public CheckBox(string text, bool on = false, Element? mark = null) : base(Gap.Inner)
    {
        Checked = on;
        MinHeight = MinTargetSize;
        CanShrink = true;
        Justify = Alignment.Start;
        CornerRadius = Corner.Chip;
        Add(new TickBox(this));
        label = AddChild(new Label(text).Grow());
        Add(mark);
    }

    protected override void Press()
    {
        Checked = !Checked;
        base.Press();
        Changed?.Invoke(Checked);
    }

    protected override void OnDisabledChanged() => label.Color = Disabled ? Theme.Soft.Fade(.7f) : Theme.Text;

    sealed class TickBox : Element
    {
        const float Size = 34;

        readonly CheckBox box;

        public TickBox(CheckBox box)
        {
            this.box = box;
            CanShrink = false;
        }

        protected override SKSize Measure(float width) => new(Size, Size);

        protected override void Draw(SKCanvas canvas)
        {
            var color = box.Disabled ? Colors.Rgb(0xb6aecb) : Theme.Main;
            if (box.Checked) canvas.GradientBox(0, 0, Size, Size, color.Lighten(.15f), color, 9);
            else canvas.Box(0, 0, Size, Size, box.Hovered ? Theme.Card : Theme.Well, 9);
            var borderColor = box.Checked ? color.Darken(.1f) : box.Hovered ? Theme.Main : Colors.Rgb(0xcbbfdc);
            canvas.Frame(1, 1, Size - 2, Size - 2, borderColor, 8, 2);
            if (box.Checked) canvas.Icon("check", Size / 2, Size / 2, 22, SKColors.White);
        }
    }
}
