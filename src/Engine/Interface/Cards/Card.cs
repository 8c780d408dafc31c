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
    public bool On { get; set => Set(ref field, value); }

    public Card(string title = "", float gap = Gap.Inner)
    {
        Touchable = false;
        Focusable = false;
        GivesWay = true;
        Rounding = Corner.Card;
        Padding = Gap.Block;
        Surface = DrawCard;
        // With a title the content starts at the top. Without one it is centred vertically.
        var justify = title == "" ? Place.Middle : Place.Start;
        content = new Column(gap) { Justify = justify }.Wide().At(Place.Fill);
        base.Add(content);
        if (title != "") Add(new Label(title, TextStyle.Note.Strong, Role.Soft));
    }

    public override void Add(Node? child) => content.Add(child);
    public override void Clear() => content.Clear();

    protected override void OnDisabledChanged() => Opacity = Disabled ? .5f : 1;

    void DrawCard(SKCanvas canvas, Element element)
    {
        var fill = On ? SelectedColor : Over ? Role.Paper : Role.Card;
        var borderColor = On ? Role.Main : Over ? Role.Main.Fade(.45f) : Role.Line;
        var border = On ? 3 : 1.5f;
        canvas.Box(0, 2, Width, Height, Colors.Rgb(0xe0d7ec), Rounding);
        canvas.Box(0, 0, Width, Height, fill, Rounding);
        canvas.Frame(border / 2, border / 2, Width - border, Height - border, borderColor, Rounding - border / 2, border);
    }
}
