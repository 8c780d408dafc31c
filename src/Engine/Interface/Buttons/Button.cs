namespace LanternStreet.Engine.Interface;

/// <summary>
/// The purpose of a button, which sets its colours. Each group of buttons has one <see cref="Main"/> button.
/// </summary>
public enum ButtonKind
{
    /// <summary>The primary action.</summary>
    Main,

    /// <summary>A secondary action, such as Cancel.</summary>
    Secondary,

    /// <summary>An action that loses or deletes something.</summary>
    Danger,

    /// <summary>An action that gives the player something.</summary>
    Good,

    /// <summary>An action that is paid for with diamonds.</summary>
    Gem,

    /// <summary>
    /// Disabled and shown with a lock. A note beside the button should say what is missing, or the button's own
    /// <see cref="Button.RefusalText"/>.
    /// </summary>
    Locked,
}

/// <summary>A button with a text, an optional icon and an optional price.</summary>
public sealed class Button : Pressable
{
    readonly Label label;
    readonly Label refusalLabel = new("", TextStyle.Tiny, Theme.Soft);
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
            Disabled = ShownKind == ButtonKind.Locked;
            Rebuild();
        }
    }

    /// <summary>Why the action is not possible, in a line below the text. The button is locked unless this is empty.</summary>
    public string RefusalText
    {
        get => refusalLabel.Text;
        set
        {
            if (RefusalText == value) return;
            refusalLabel.Text = value;
            Disabled = ShownKind == ButtonKind.Locked;
            Rebuild();
        }
    }

    public string? Icon { get; set => SetAndRebuild(ref field, value); }

    /// <summary>
    /// The cost, or the gain with a plus sign, that is shown on the button: diamonds for <see cref="ButtonKind.Gem"/>, coins for all other kinds.
    /// </summary>
    public string? Price { get; set => SetAndRebuild(ref field, value); }

    /// <summary>Makes the button larger. Use it for the only action of a whole screen.</summary>
    public bool Large
    {
        init
        {
            label.Style = TextStyle.Head;
            MinWidth = 300;
            MinHeight = 84;
            CornerRadius = 26;
            Rebuild();
        }
    }

    public Button(string text, bool small = false) : base(Gap.Tight)
    {
        this.small = small;
        label = new Label(text, small ? TextStyle.Note.Strong : TextStyle.Body.Strong).ShrinkToFit();
        MinHeight = small ? MinTargetSize : 60;
        MinWidth = small ? 84 : 132;
        CornerRadius = small ? 14 : 19;
        Surface = DrawFace;
        Rebuild();
    }

    public override bool IsDefaultFocus => ShownKind == ButtonKind.Main || (base.IsDefaultFocus && ShownKind != ButtonKind.Locked);

    protected internal override bool HasPrice => base.HasPrice || Price is not (null or ['+', ..]) || Kind == ButtonKind.Danger;

    ButtonKind ShownKind => RefusalText == "" ? Kind : ButtonKind.Locked;

    ButtonColors FaceColors => ButtonColors.Of(ShownKind);

    void SetAndRebuild(ref string? field, string? value)
    {
        if (field == value) return;
        field = value;
        Rebuild();
    }

    void Rebuild()
    {
        Clear();
        var sidePadding = small ? Gap.Block : Gap.Edge;
        // The bottom padding includes the button's 3D edge, so that the contents are centred on its face.
        Padding = new Padding(sidePadding, Gap.Tiny, Price == null ? sidePadding : Gap.Tight, Gap.Tiny + 3);
        label.Color = FaceColors.Foreground;
        var icon = Icon ?? (ShownKind == ButtonKind.Locked ? "lock" : null);
        if (icon != null) Add(new Icon(icon, label.Style.Size + 2, FaceColors.Foreground));
        if (RefusalText == "") Add(label);
        else Add(new Column { label, refusalLabel });
        if (Price != null) Add(new PriceTag(Price, ShownKind, small));
    }

    void DrawFace(SKCanvas canvas, Element element)
    {
        var radius = CornerRadius;
        var face = FaceColors;
        var top = Hovered ? face.Top.Lighten(.08f) : face.Top;
        var bottom = Hovered ? face.Bottom.Lighten(.08f) : face.Bottom;
        if (ShownKind != ButtonKind.Locked) canvas.Shadow(2, 4, Width - 4, Height - 6, radius, 5, .16f, 3);
        canvas.Box(0, 0, Width, Height, face.Edge, radius);
        canvas.GradientBox(0, 0, Width, Height - 4, top, bottom, radius);
        if (ShownKind == ButtonKind.Secondary) canvas.Frame(1, 1, Width - 2, Height - 5, face.Edge, radius - 1, 2);
        else if (ShownKind != ButtonKind.Locked)
            canvas.Frame(1.5f, 1.5f, Width - 3, Height - 7, SKColors.White.WithAlpha(71), radius - 1.5f, 1.5f);
    }
}

/// <summary>The colours of a button: the gradient of its face, its text and icon, and its edge.</summary>
readonly record struct ButtonColors(SKColor Top, SKColor Bottom, SKColor Foreground, SKColor Edge)
{
    public static ButtonColors Of(ButtonKind kind) => kind switch
    {
        ButtonKind.Main => Filled(Theme.Main),
        ButtonKind.Danger => Filled(Theme.Bad),
        ButtonKind.Good => Filled(Theme.Good),
        ButtonKind.Gem => Filled(Theme.Gem),
        ButtonKind.Locked => new(Colors.Rgb(0xe9e4f1), Colors.Rgb(0xe2dcec), Theme.Soft, Colors.Rgb(0xccc4dc)),
        _ => new(SKColors.White, Colors.Rgb(0xfaf6fd), Theme.Text, Colors.Rgb(0xd6cce4)),
    };

    static ButtonColors Filled(SKColor color) => new(color.Lighten(.06f), color.Darken(.08f), SKColors.White, color.Darken(.32f));
}
