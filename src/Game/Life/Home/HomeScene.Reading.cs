using LanternStreet.Game.Career.Study;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Life.Home;

// The bookshelf, and reading the books on it.
public sealed partial class HomeScene
{
    void AddBookshelf()
    {
        hotspots.Add(room.CreateBookshelf());
        var refusal = Life.HomeReading.RefusalOfOpening();
        var note = refusal == null || refusal == Refusal.TooTired ? Game.Text(ReadingTxt.AtAnyHour) : Game.Text(refusal);
        var caption = Game.Text(ReadingPanel.Txt.Title);
        var glows = !Life.FirstDay.IsRunning && Life.HomeReading.IsHintDue;
        var shelf = AddHotspot(HomeRoomView.BookshelfSlot, "book", caption, showReadingPanel, note, "home.books", glows: glows);
        shelf?.IsDefaultFocus = IsBedtime && HasTaskHere && IsTaskToRead;
    }

    internal void showReadingPanel()
    {
        var refusal = Life.HomeReading.RefusalOfOpening();
        if (refusal != HomeReadingRules.NoBooks && !Life.FirstDay.IsRunning && Game.Events.StartIfDue(resume: showReadingPanel)) return;
        if (Game.GlobalTip.ShowIfRefused(refusal)) return;
        // The bookcase needs the whole height of the screen. The panel shows the time and the energy itself.
        MainUI.Visible = false;
        var attributes = AddChild(new AttributeBar(Game, Gap.Edge));
        ShowReader(null);
        new ReadingPanel(Game) { ReadingChanged = ShowReader, Closed = StopReading }.Open(Game);

        void StopReading()
        {
            attributes.Remove();
            MainUI.Visible = true;
            playerView.GetUp();
        }
    }

    /// <summary>Lets the player sit with an open book, or without one.</summary>
    void ShowReader(Book? book)
    {
        if (room.Slot("chair") is not { } chair) return;
        if (book == null) playerView.Sit(chair, "sit");
        else playerView.Read(chair, BookSpineView.CoverColorOf(book.Gains));
    }

    static class ReadingTxt
    {
        public const int AtAnyHour = 731501;
    }
}
