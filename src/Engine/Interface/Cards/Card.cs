namespace LanternStreet.Engine.Interface;

/// <summary>
/// Things that belong together, on white, below a title if they need one. It can be pressed as soon as somebody says what for.
/// </summary>
public class Card : Pressable
{
    static readonly SKColor Warm = Colors.Rgb(0xfff1ea);

    readonly Column inside;

    public override Action? Pressed
    {
        get => base.Pressed;
        set
        {
            base.Pressed = value;
            Touchable = Focusable = value != null;
        }
    }

    /// <summary>Marked as the chosen one.</summary>
    public bool On { get; set => Set(ref field, value); }

    public Card(string title = "", float gap = Gap.Inner)
    {
        Touchable = Focusable = false;
        GivesWay = true;
        Rounding = Corner.Card;
        Padding = Gap.Block;
        Surface = DrawCard;
        // A title belongs to the top; a few words alone stand in the middle.
        inside = new Column(gap) { Justify = title == "" ? Place.Middle : Place.Start }.Wide().At(Place.Fill);
        base.Add(inside);
        if (title != "") Add(new Label(title, TextStyle.Note.Strong, Role.Soft));
    }

    public override void Add(Node? child) => inside.Add(child);
    public override void Clear() => inside.Clear();

    protected override void OnDisabled() => Opacity = Disabled ? .5f : 1;

    void DrawCard(SKCanvas canvas, Element on)
    {
        canvas.Box(0, 2, Width, Height, Colors.Rgb(0xe0d7ec), Rounding);
        canvas.Box(0, 0, Width, Height, On ? Warm : Over ? Role.Paper : Role.Card, Rounding);
        var rim = On ? 3 : 1.5f;
        canvas.Frame(rim / 2, rim / 2, Width - rim, Height - rim, On ? Role.Main : Over ? Role.Main.Fade(.45f) : Role.Line,
            Rounding - rim / 2, rim);
    }
}
