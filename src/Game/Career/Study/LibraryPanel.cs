using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Career.Study;

/// <summary>The library. The player selects a book in the bookcase and then reads it for an hour, or for some hours at once.</summary>
public sealed partial class LibraryPanel : VenuePanel
{
    const int HoursBetweenRemarks = 3;

    readonly BookcaseFrame bookcaseFrame = new();
    Book selected;
    ReadingView? readingView;
    int hoursRead;

    public LibraryPanel(GameStage game) : base(game, PlaceId.Library, ContactId.Librarian)
    {
        showsEditorPage = Reading.Goal == null && Life.TaskRewards.NeedsEditor;
        selected = Reading.TakeFirstChoice();
        var buttons = new Column(Gap.Block)
        {
            new FreePointsButton(game, Refresh),
            CreateWritingButton(),
            ReadingBuffPanel.CreateButton(game, ShowBuffPanel).AlignSelf(Alignment.Start),
        };
        Add(buttons.Dock(Alignment.Start, Alignment.Start).Margin(new Padding(RoomButtonX, Gap.Edge, 0, 0)));
    }

    ReadingRules Reading => Life.Reading;

    protected override string WelcomeLine() => Reading.IsLastHour
        ? Game.Text(Txt.ClosesSoon)
        : Greet(Txt.Greetings);

    protected override IEnumerable<Element?> Fill()
    {
        if (showsEditorPage) return EditorPage();
        return readingView != null ? [readingView] : BookSelection();
    }

    IEnumerable<Element?> BookSelection()
    {
        var labels = new ShelfItemFactory(Game);
        var books = Reading.LibraryBooks.Select(book => labels.Create(book, () => Select(book))).ToArray();
        var selectedWare = books.First(book => book.Id == selected.id);
        yield return bookcaseFrame.Show(new BookcaseView(books, selectedWare, book => Life.GetBookDataById(book.Id)!.Gains));
        var refusal = Reading.RefusalOf(selected, isOpen: false);
        yield return new BookCard(Game, selected, refusal, () => ClickService(selected)).Grow();
    }

    void Select(Book book)
    {
        selected = book;
        Refresh();
    }

    /// <summary>Opens the reading view and reads the first hour.</summary>
    void ClickService(Book book)
    {
        if (ShowIfRefused(book)) return;
        readingView = new ReadingView(Game, book, new ReadingNookView(Game, book))
        {
            ReadOnPressed = StartReading,
            PutBackPressed = StopReading,
        };
        Refresh();
        StartReading(1);
    }

    /// <summary>Reads for some hours and shows the result.</summary>
    void StartReading(int hours)
    {
        if (ShowIfRefused(selected)) return;
        var read = Reading.ReadInLibrary(selected);
        for (; hours > 1 && Reading.RefusalOf(selected, isOpen: true) == null; hours--) read += Reading.ReadInLibrary(selected);
        ShowClosenessChange(read.LibrarianCloseness);
        readingView!.ShowHours(read.Gains, Reading.RefusalOf(selected, isOpen: true), Reading.HoursInARow(selected, inLibrary: true));
        Room.FollowDaylight();
        hoursRead++;
        if (Reading.IsLastHour) ShowHostLine(Game.Text(Txt.ClosesSoon));
        else if (hoursRead % HoursBetweenRemarks == 0) ShowHostLine(Game.TextInTurn(Txt.Remarks));
    }

    /// <summary>Tells the player why a book cannot be read now. Returns false if it can.</summary>
    bool ShowIfRefused(Book book) => ReadingView.ShowIfRefused(
        Game, Reading.RefusalOf(book, isOpen: readingView != null), ReadingRules.EnergyToRead(book, isOpen: readingView != null));

    void ShowBuffPanel() => new ReadingBuffPanel(Game) { Closed = Refresh }.Open(Game);

    void StopReading()
    {
        readingView = null;
        Refresh();
    }

    static class Txt
    {
        public const int ClosesSoon = 69432;
        public static readonly int[] Greetings = [69430, 69431, 731592, 731593, .. new TextRange(733800, 8).Ids];
        public static readonly int[] Remarks = [.. new TextRange(69440, 4).Ids, .. new TextRange(733810, 8).Ids];
    }
}
