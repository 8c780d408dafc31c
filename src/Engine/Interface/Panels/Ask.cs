namespace LanternStreet.Engine.Interface;

/// <summary>A small question: a picture or an icon, one title, one sentence, two buttons; the action stands right.</summary>
public sealed class Ask : Sheet
{
    const float DiscSize = 72;

    readonly Action? dismiss;

    /// <summary>Every answer changes something, even the quiet ones: the Escape key gives none.</summary>
    public bool Waits { get; init; }

    public Ask(string icon, SKColor color, string title, string text, params IReadOnlyList<Button> buttons)
        : this(new Tile(icon, DiscSize, color, round: true), title, text, null, buttons) { }

    public Ask(Element top, string title, string text, Element? more, params IReadOnlyList<Button> buttons)
    {
        FixedWidth = 600;
        Body.Padding = Gap.Wide;
        Closable = false;
        AddPart(Body);
        Add(top.At(Place.Middle));
        if (title != "") Add(new Label(title, TextStyle.Head).Centered());
        if (text != "") Add(new Label(text, TextStyle.Body, Role.Soft).Centered());
        Add(more?.At(Place.Middle));
        var row = new Grid(buttons.Count, Gap.Block) { Padding = new Padding(0, Gap.Tight, 0, 0) };
        foreach (var button in buttons)
        {
            var answer = button.Pressed;
            button.Pressed = () => Answer(answer);
            row.Add(button);
            if (buttons.Count == 1 || button.Kind == ButtonKind.Quiet) dismiss ??= button.Pressed;
        }
        Add(row);
    }

    /// <summary>
    /// The Escape key says no, or that a message was read; where every answer changes something, it says nothing.
    /// </summary>
    protected internal override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape) return false;
        if (!Waits) dismiss?.Invoke();
        return true;
    }

    // Answered is answered: the panel goes first, then things happen.
    void Answer(Action? answer)
    {
        Close();
        answer?.Invoke();
    }
}
