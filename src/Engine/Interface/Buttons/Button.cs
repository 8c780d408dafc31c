namespace LanternStreet.Engine.Interface;

/// <summary>What a button means. One Main button in each group; the others are Quiet.</summary>
public enum ButtonKind
{
    Main,
    Quiet,
    Danger,
    Good,
    Gem,

    /// <summary>Cannot be pressed yet; a note beside it says what is missing.</summary>
    Off,
}

/// <summary>A button with a text, and if wanted an icon and a price.</summary>
public sealed class Button : Pressable
{
    readonly Label label;
    readonly bool small;

    public string Text
    {
        get => label.Text;
        set => label.Text = value;
    }

    public ButtonKind Kind
    {
        get;
        set
        {
            field = value;
            Disabled = value == ButtonKind.Off;
            Refill();
        }
    }

    public string? Icon { get; set => Refill(ref field, value); }

    /// <summary>What pressing it costs: in diamonds for a Gem button, in coins for all others.</summary>
    public string? Price { get; set => Refill(ref field, value); }

    /// <summary>For the one thing to do on a whole screen.</summary>
    public bool Large
    {
        init
        {
            label.Style = TextStyle.Head;
            MinWidth = 300;
            MinHeight = 78;
            Rounding = 26;
            Refill();
        }
    }

    public Button(string text, bool small = false) : base(Gap.Tight)
    {
        this.small = small;
        label = new Label(text, small ? TextStyle.Note.Strong : TextStyle.Lead with { Size = 21 }).Fitted();
        MinHeight = small ? 40 : 54;
        MinWidth = small ? 76 : 120;
        Rounding = small ? 14 : 19;
        Surface = DrawFace;
        Refill();
    }

    protected internal override bool LeadsOn => Kind == ButtonKind.Main;

    ButtonColors Face => ButtonColors.Of(Kind);

    void Refill(ref string? field, string? value)
    {
        field = value;
        Refill();
    }

    void Refill()
    {
        Clear();
        var side = small ? Gap.Block : Gap.Edge;
        // The lower edge is the button's thickness: contents stand in the middle of its face.
        Padding = new Padding(side, 0, Price == null ? side : 6, 3);
        label.Color = Face.Ink;
        var icon = Icon ?? (Kind == ButtonKind.Off ? "lock" : null);
        if (icon != null) Add(new Icon(icon, label.Style.Size + 2, Face.Ink));
        Add(label);
        if (Price != null) Add(new PriceTag(Price, Kind == ButtonKind.Gem, small));
    }

    void DrawFace(SKCanvas canvas, Element on)
    {
        var radius = Rounding;
        var face = Face;
        var (top, low) = Over ? (face.Top.Light(.2f), face.Low.Light(.1f)) : (face.Top, face.Low);
        if (Kind != ButtonKind.Off) canvas.Shadow(2, 4, Width - 4, Height - 6, radius, 5, .16f, 3);
        canvas.Box(0, 0, Width, Height, face.Edge, radius);
        canvas.Grad(0, 0, Width, Height - 4, top, low, radius);
        if (Kind == ButtonKind.Quiet) canvas.Frame(1, 1, Width - 2, Height - 5, face.Edge, radius - 1, 2);
        else if (Kind != ButtonKind.Off)
            canvas.Frame(1.5f, 1.5f, Width - 3, Height - 7, SKColors.White.WithAlpha(71), radius - 1.5f, 1.5f);
    }
}

/// <summary>The colours of a button's face from top to bottom, and of what is written on it.</summary>
readonly record struct ButtonColors(SKColor Top, SKColor Low, SKColor Ink, SKColor Edge)
{
    public static ButtonColors Of(ButtonKind kind) => kind switch
    {
        ButtonKind.Main => Strong(0xff8c69, 0xf4623f),
        ButtonKind.Danger => Strong(0xf0708a, 0xd6405c),
        ButtonKind.Good => Strong(0x55c79a, 0x23996f),
        ButtonKind.Gem => Strong(0x8b9bff, 0x5a6ff0),
        ButtonKind.Off => new(Colors.Rgb(0xe2dcec), Colors.Rgb(0xd9d2e6), Colors.Rgb(0x8d86a8), Colors.Rgb(0xccc4dc)),
        _ => new(SKColors.White, Colors.Rgb(0xfaf6fd), Role.Text, Colors.Rgb(0xd6cce4)),
    };

    static ButtonColors Strong(uint top, uint low) =>
        new(Colors.Rgb(top), Colors.Rgb(low), SKColors.White, Colors.Rgb(low).Dark(.24f));
}
