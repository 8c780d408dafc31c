using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Life.Venues;

/// <summary>The card of a service: its picture, the time and what that costs, its effects and button, and a note in red.</summary>
sealed class ServiceCard : Card
{
    const float ChipGap = 6;

    /// <param name="picture">Shown at the left, as tall as the card. It needs a fixed width.</param>
    /// <param name="note">Why the service is not available now, or a warning, or empty.</param>
    /// <param name="badges">Shown beside the title, without those that are null.</param>
    /// <param name="description">Shown below the title, unless it is empty.</param>
    public ServiceCard(GameStage game, Element picture, string title, int hours, Button action,
        IEnumerable<EffectCaption> effects, string note = "", IEnumerable<Badge?>? badges = null, string description = "")
    {
        Padding = Gap.Inner;
        Grow = 1;
        var texts = new Column(ChipGap)
        {
            new Row(Gap.Inner).WithChildren([new Label(title, TextStyle.Lead), .. badges ?? []]),
            description == "" ? null : new Label(description, TextStyle.Body, Theme.Soft),
        };
        var timeChips = DurationText.FreeTimeChips(game, hours);
        Element?[] details =
        [
            new Flow(ChipGap).WithChildren([.. timeChips, .. effects.Select(effect => effect.ToChip())]),
            note == "" ? null : new Label(note, TextStyle.Note.Strong, Theme.Bad),
        ];
        var content = AddChild(new Row(Gap.Block) { picture.AlignSelf(Alignment.Stretch) }.Grow());
        // Below a description, there is room for what the time costs, or for a note, only if they also use the width below the button.
        if (description != "" && (timeChips.Length > 1 || note != ""))
            content.Add(new Column(ChipGap) { new Row(Gap.Block) { texts.Grow(), action } }.WithChildren(details).Grow());
        else
            content.WithChildren(texts.WithChildren(details).Grow(), action);
    }
}
