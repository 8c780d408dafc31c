using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Career.Study;

/// <summary>The selected book: what an hour of reading it gives and costs, and the button to read it.</summary>
sealed class BookCard : SelectionCard
{
    const float PictureSize = 150;

    /// <param name="refusal">The reason why the book cannot be read now, or null.</param>
    /// <param name="read">Called when the button is pressed.</param>
    public BookCard(GameStage game, Book book, Refusal? refusal, Action read)
        : base(new ItemPicture(ItemPicture.PathOf(game.DataManager, book), PictureSize),
            game.DataManager.GetBookName(book), new ShelfItemFactory(game).DescriptionOf(book), hasWideEffects: true)
    {
        // For an ill reader with a shift today, the costs have three lines.
        Padding = (Gap.Edge, Gap.Tight);
        var isLocked = refusal is { IsFinal: true };
        var readButton = new Button(game.Text(Txt.ReadOneHour))
        {
            Name = "reading.read",
            Kind = isLocked ? ButtonKind.Locked : ButtonKind.Main,
            IsCostly = true,
            Pressed = read,
        };
        AddEffects(EffectCaption.ForAttributes(game, game.DataManager.Reading.GainsOf(book)).Select(gain => gain.ToChip()));
        var costs = new Flow(Gap.Tiny).WithChildren(JobText.CostChips(game, hours: 1, book.energy));
        if (!isLocked) AddAction(costs.AlignSelf(Alignment.Center));
        AddAction(readButton, isLocked ? game.Text(refusal) : "");
    }

    static class Txt
    {
        public const int ReadOneHour = 69433;
    }
}
