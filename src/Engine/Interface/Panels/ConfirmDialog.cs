namespace LanternStreet.Engine.Interface;

/// <summary>
/// A modal dialog with a picture, a title, a text and a row of buttons. Every button closes it. Put the main action last. In a
/// question, Tab leads to it first, and Enter alone does not press it.
/// </summary>
public sealed class ConfirmDialog : Sheet
{
    const float IconSize = 84;
    const float MinButtonWidth = 200;

    readonly Action? dismiss;

    /// <summary>
    /// Makes Escape do nothing, and Enter too until the player has chosen a button. Set it when every button has an effect, even the
    /// secondary one.
    /// </summary>
    public bool RequiresAnswer
    {
        get;
        init
        {
            field = value;
            foreach (var button in this.Subtree().OfType<Button>()) button.IsCostly |= value;
        }
    }

    public ConfirmDialog(string icon, SKColor color, string title, string text, params IReadOnlyList<Button> buttons)
        : this(icon, color, title, text, extra: null, buttons) { }

    /// <param name="icon">The name of the icon.</param>
    /// <param name="color">The colour of its tile.</param>
    /// <param name="title">The question.</param>
    /// <param name="text">Shown below it, unless it is empty.</param>
    /// <param name="extra">Shown above the buttons, such as the chips of a price.</param>
    /// <param name="buttons">The answers.</param>
    public ConfirmDialog(string icon, SKColor color, string title, string text, Element? extra, params IReadOnlyList<Button> buttons)
        : this(new IconTile(icon, IconSize, color, round: true), title, text, extra, buttons) { }

    public ConfirmDialog(Element picture, string title, string text, Element? extra, params IReadOnlyList<Button> buttons)
    {
        FixedWidth = 760;
        Body.Padding = Gap.Wide;
        Closable = false;
        AddSection(Body);
        Add(picture.AlignSelf(Alignment.Center));
        if (title != "") Add(new Label(title, TextStyle.Head).Centered());
        if (text != "") Add(new Label(text, TextStyle.Body, Theme.Soft).Centered());
        Add(extra?.AlignSelf(Alignment.Center));
        var row = new Flow(Gap.Block) { Padding = new Padding(0, Gap.Tight, 0, 0) };
        var dismissing = buttons.FirstOrDefault(button => button.Pressed == null)
            ?? buttons.FirstOrDefault(button => buttons.Count == 1 || button.Kind == ButtonKind.Secondary);
        var buttonHeight = buttons.Select(button => button.MinHeight).DefaultIfEmpty().Max();
        foreach (var button in buttons)
        {
            var answer = button.Pressed;
            button.Pressed = () => Answer(answer);
            button.MinWidth = Math.Max(button.MinWidth, MinButtonWidth);
            button.MinHeight = buttonHeight;
            button.Grow = 1;
            if (buttons.Count > 1 && button.Kind is not (ButtonKind.Secondary or ButtonKind.Danger)) button.IsCostly = button.IsDefaultFocus = true;
            row.Add(button);
        }
        dismiss = dismissing?.Pressed;
        Add(row);
    }

    /// <summary>
    /// Escape presses the button that only closes the dialog, or else the only button or the first <see cref="ButtonKind.Secondary"/> one.
    /// </summary>
    protected internal override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape) return false;
        if (!RequiresAnswer) dismiss?.Invoke();
        return true;
    }

    // Closes first, so that the callback runs with the dialog already gone.
    void Answer(Action? answer)
    {
        Close();
        answer?.Invoke();
    }
}
