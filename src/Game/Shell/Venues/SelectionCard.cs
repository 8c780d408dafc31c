namespace LanternStreet.Game.Shell.Venues;

/// <summary>The details of the item selected in a list: picture, name, description, effects and buttons.</summary>
public class SelectionCard : Row
{
    const float CardHeight = 208;
    const float ActionsWidth = 300;

    readonly Label purposeLabel = new("", TextStyle.Note.Strong) { Visible = false };
    readonly Flow effectChips = new(Gap.Tight);
    readonly Column actions = new Column(Gap.Tight).FixedWidth(ActionsWidth);

    /// <param name="badge">A short status beside the name, such as the stock, or empty.</param>
    /// <param name="hasWideEffects">Whether the effects get a line of their own across the whole card.</param>
    public SelectionCard(Element picture, string name, string description, string badge = "", bool hasWideEffects = false)
        : base(Gap.Edge)
    {
        Surface = Surfaces.Warm;
        Padding = (Gap.Edge, Gap.Block);
        MinHeight = CardHeight;
        var texts = new Column(Gap.Tight)
        {
            new Row(Gap.Inner)
            {
                new Label(name, TextStyle.Head).ShrinkToFit(),
                badge == "" ? null : new Badge(badge, Theme.Soft),
            },
            new Label(description, TextStyle.Body, Theme.Soft),
            purposeLabel,
        };
        var content = AddChild(new Column(Gap.Tight) { new Row(Gap.Edge) { picture, texts.Grow(), actions } }.Grow());
        (hasWideEffects ? content : texts).Add(effectChips);
    }

    /// <summary>Shows between the description and the effects what the item is for, unless the text is empty.</summary>
    public void ShowPurpose(string text)
    {
        purposeLabel.Text = text;
        purposeLabel.Visible = text != "";
    }

    /// <summary>Adds chips below the description.</summary>
    public void AddEffects(IEnumerable<Chip> effects) => effectChips.WithChildren(effects);

    /// <summary>Adds a button at the right end, with an optional note below it.</summary>
    public void AddAction(Element action, string note = "")
    {
        actions.Add(action);
        if (note != "") actions.Add(new Label(note, TextStyle.Note, Theme.Soft).Centered());
    }
}
