namespace LanternStreet.Engine.Interface;

/// <summary>
/// A white box that groups its children in a column, below an optional title. Setting <see cref="Pressed"/> makes it
/// clickable.
/// </summary>
public class Card : Pressable
{
    static readonly SKColor SelectedColor = Colors.Rgb(0xfff1ea);

    readonly Column content;

    public override Action? Pressed
    {
        get => base.Pressed;
        set
        {
            base.Pressed = value;
            Touchable = value != null;
            Focusable = value != null;
        }
    }

    /// <summary>Highlights the card as the selected one.</summary>
    public bool IsSelected { get; set => SetAndRedraw(ref field, value); }

    protected internal override bool IsChoice => IsSelected;

    public Card(string title = "", float gap = Gap.Inner)
    {
        Touchable = false;
        Focusable = false;
        CanShrink = true;
        CornerRadius = Corner.Card;
        Padding = Gap.Block;
        Surface = DrawCard;
        // With a title the content starts at the top. Without one it is centred vertically.
        var justify = title == "" ? Alignment.Center : Alignment.Start;
        content = new Column(gap) { Justify = justify }.Grow().AlignSelf(Alignment.Stretch);
        base.Add(content);
        if (title != "") Add(new Label(title, TextStyle.Note.Strong, Theme.Soft));
    }

    public override void Add(Node? child) => content.Add(child);
    public override void Clear() => content.Clear();

    protected override void OnDisabledChanged() => Opacity = Disabled ? .65f : 1;

    void DrawCard(SKCanvas canvas, Element element)
    {
        var fill = IsSelected ? SelectedColor : Hovered ? Theme.Paper : Theme.Card;
        var borderColor = IsSelected ? Theme.Main : Hovered ? Theme.Main.Fade(.45f) : Theme.Line;
        var border = IsSelected ? 3 : 1.5f;
        canvas.Box(0, 2, Width, Height, Colors.Rgb(0xe0d7ec), CornerRadius);
        canvas.Box(0, 0, Width, Height, fill, CornerRadius);
        canvas.Frame(border / 2, border / 2, Width - border, Height - border, borderColor, CornerRadius - border / 2, border);
    }
}
