using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Life.Venues;

/// <summary>The card of a service: its picture, duration, effects and button, and why it is refused, if it is.</summary>
sealed class ServiceCard : Card
{
    const int Columns = 2;
    const float PicturePadding = 10;
    const float ChipGap = 6;
    const float TwoChipRowsHeight = 66;

    readonly bool hasRefusal;

    /// <param name="refusal">Why the service is not available now, or empty.</param>
    /// <param name="badge">Shown in the upper right corner of the picture.</param>
    public ServiceCard(GameStage game, Element picture, string title, int hours, Button action,
        IEnumerable<EffectCaption> effects,
        string refusal = "", Badge? badge = null) : base(gap: Gap.Tight)
    {
        Padding = Gap.Inner;
        var duration = new Chip($"{hours}{game.Text(SharedTxt.Hours)}".TrimEnd(), Theme.Info, "clock");
        Add(new ZStack
        {
            picture.AlignSelf(Alignment.Stretch),
            new Column { duration }.Padding(PicturePadding).AlignSelf(Alignment.Start),
            badge == null ? null : new Column { badge }.Padding(PicturePadding).AlignSelf(Alignment.End),
        }.Grow());
        Add(new Row(Gap.Tight) { new Label(title, TextStyle.Lead).ShrinkToFit().Grow(), action });
        var chips = effects.Select(effect => effect.ToChip()).ToArray();
        // The chips always get two rows, so that neighbouring cards have pictures of the same height.
        if (chips.Length > 0) Add(new Flow(ChipGap) { MinHeight = TwoChipRowsHeight }.WithChildren(chips));
        hasRefusal = refusal != "";
        if (hasRefusal) AddRefusalLine(refusal);
    }

    /// <summary>
    /// Arranges cards in two columns. If any card shows a refusal, the others get an empty line, so that all pictures have
    /// the same height.
    /// </summary>
    public static Grid InGrid(params IEnumerable<ServiceCard> all)
    {
        ServiceCard[] cards = [.. all];
        if (cards.Any(card => card.hasRefusal))
        {
            foreach (var card in cards.Where(card => !card.hasRefusal)) card.AddRefusalLine(" ");
        }
        return new Grid(Columns, Gap.Block).WithChildren(cards);
    }

    void AddRefusalLine(string text) => Add(new Label(text, TextStyle.Note.Strong, Theme.Bad));
}
