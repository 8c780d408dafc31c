using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Career.Study;

/// <summary>
/// Reading at home: the player's own books, or the one that is open. The sheet is at the side, so that the player's figure and
/// the light of the room stay in view.
/// </summary>
sealed class ReadingPanel : HeaderSheet
{
    const float SheetWidth = 1080;
    const float ReadingHeight = 480;
    const double RefusalSeconds = 3;

    readonly GameStage game;
    readonly Book[] books;
    readonly BookcaseFrame bookcaseFrame = new();
    Book selected;
    ReadingView? readingView;

    /// <summary>Called with the book that is opened, and with null when it is put back.</summary>
    public Action<Book?>? ReadingChanged { get; init; }

    DataManager Life => game.DataManager;

    /// <summary>Creates the panel. The player must own a book.</summary>
    public ReadingPanel(GameStage game) : base(null, game.Text(Txt.Title), "", Colors.Rgb(0x8a4a5a))
    {
        this.game = game;
        FixedWidth = SheetWidth;
        BackdropDimming = 0;
        // At the top, because the height changes when a book is opened, and the buttons of the header must stay in their places.
        Dock = (Alignment.End, Alignment.Start);
        Margin = new Padding(0, Gap.Edge, Gap.Edge, 0);
        books = [.. Life.Bookshelf.OwnedBooks];
        selected = books[^1];
        var buffButton = ReadingBuffPanel.CreateButton(game, ShowBuffPanel);
        ShowPurse(new ClockPill(game), new VitalsView(game, energyOnly: true), buffButton);
        ShowHoursRead();
        ShowBooks();
    }

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        if (game.DarkPanel.isShow) Close();
    }

    void ShowBooks()
    {
        var factory = new ShelfItemFactory(game);
        var items = books.Select(book => factory.Create(book, () => Select(book))).ToArray();
        Clear();
        var selectedItem = items[Array.IndexOf(books, selected)];
        Add(bookcaseFrame.Show(new BookcaseView(items, selectedItem, item => Life.GetBookDataById(item.Id)!.Gains)));
        Add(new BookCard(game, selected, Life.HomeReading.RefusalOf(selected), () => StartReading(1)));
    }

    void Select(Book book)
    {
        selected = book;
        ShowBooks();
    }

    /// <summary>Reads the selected book, and opens it first if it is closed.</summary>
    void StartReading(int hours)
    {
        if (ReadingView.ShowIfRefused(game, Life.HomeReading.RefusalOf(selected), ReadingRules.EnergyToRead(selected))) return;
        readingView ??= OpenBook();
        var gains = default(Attributes);
        for (; hours > 0 && Life.HomeReading.RefusalOf(selected) == null; hours--) gains += Life.HomeReading.Read(selected);
        readingView.ShowHours(gains, Life.HomeReading.RefusalOf(selected), Life.Reading.HoursInARow(selected, inLibrary: false));
        ShowHoursRead();
    }

    ReadingView OpenBook()
    {
        var view = new ReadingView(game, selected, nook: null) { ReadOnPressed = StartReading, PutBackPressed = StopReading };
        Clear();
        Add(view.FixedHeight(ReadingHeight));
        ReadingChanged?.Invoke(selected);
        return view;
    }

    void StopReading()
    {
        readingView = null;
        ShowBooks();
        ReadingChanged?.Invoke(null);
    }

    void ShowHoursRead() => ShowSubtitle(string.Format(game.Text(Txt.HoursRead), $"{game.PlayerData.libraryHour:#,0}"));

    void ShowBuffPanel()
    {
        if (Life.ReadingBuffs.RefusalAtHome() is { } refusal) game.GlobalTip.showTips(game.Text(refusal), RefusalSeconds);
        else new ReadingBuffPanel(game) { Closed = RefreshGains }.Open(game);
    }

    void RefreshGains()
    {
        if (readingView == null) ShowBooks();
    }

    internal static class Txt
    {
        public const int HoursRead = 11285;
        public const int Title = 731500;
    }
}
