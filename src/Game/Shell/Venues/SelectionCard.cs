namespace LanternStreet.Game.Shell.Venues;

/// <summary>
/// What was chosen among the things that a place has: what it is, what it is good for, and what can be done with it.
/// </summary>
public class SelectionCard : Row
{
    const float ThingSize = 116;
    const float Tallness = 176;
    const float EndWidth = 280;

    readonly Flow chips = new(Gap.Tight);
    readonly Column end = new Column(Gap.Tight).FixedWidth(EndWidth);

    /// <summary>The thing itself: from here it flies to where it goes.</summary>
    public IconTile Thing { get; }

    public SelectionCard(string icon, SKColor color, string name, string about, string state = "") : base(Gap.Edge)
    {
        Surface = Surfaces.Warm;
        Padding = (Gap.Edge, Gap.Block);
        FixedHeight = Tallness;
        Thing = AddChild(new IconTile(icon, ThingSize, color));
        Add(new Column(Gap.Tight)
        {
            new Row(Gap.Inner) { new Label(name, TextStyle.Head).ShrinkToFit(), state == "" ? null : new Badge(state, Theme.Soft) },
            new Label(about, TextStyle.Body, Theme.Soft),
            chips,
        }.Grow());
        Add(end);
    }

    /// <summary>What it is good for, in a few words each.</summary>
    public void Tell(IEnumerable<Chip> effects) => chips.WithChildren(effects);

    /// <summary>What can be done with it, and below that what there is to say about it.</summary>
    public void Offer(Element action, string remark = "")
    {
        end.Add(action);
        if (remark != "") end.Add(new Label(remark, TextStyle.Note, Theme.Soft).Centered());
    }
}
