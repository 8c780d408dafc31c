using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Career.Study;

/// <summary>
/// The Lamp Library. One takes a book off the shelf and reads by the window, an hour a page; Paige Ji whispers, though nobody
/// else is there.
/// </summary>
public sealed class LibraryPanel : VenuePanel
{
    const int Building = 5;
    const int PaigeJi = 27;
    const int Greeting = 69430;
    const int Greetings = 2;
    const int ClosesSoon = 69432;
    const int LastHour = 21;
    const int ReadNow = 69433;
    const int Whisper = 69440;
    const int Whispers = 4;
    const int HoursOfSilence = 3;

    Book taken;
    ReadingNook? nook;
    int hours;

    public LibraryPanel(GameStage game) : base(game, Building, PaigeJi)
    {
        game.DataManager.Reading.EnterLibrary();
        taken = game.DataManager.Reading.LibraryBooks.First();
    }

    protected override string Welcome =>
        Game.Text(Game.PlayerData.hour == LastHour ? ClosesSoon : Greeting + Game.Random.Next(Greetings));

    protected override IEnumerable<Element?> Fill() => nook != null ? [nook] : Shelf();

    IEnumerable<Element?> Shelf()
    {
        var labels = new Labels(Game);
        var books = Game.DataManager.Reading.LibraryBooks.Select(book => labels.Of(book, () => Take(book))).ToArray();
        var inHand = books.First(book => book.Id == taken.id);
        yield return new Bookcase(books, inHand);
        yield return new Space();
        var card = new SelectionCard(inHand.Icon, inHand.Color, inHand.Name, inHand.About);
        card.Tell(inHand.Effects.Select(effect => effect.ToChip()));
        var refusal = Game.DataManager.Reading.RefusalOf(taken, isOpen: false);
        var isOver = refusal is not (0 or SharedTxt.TooTired);
        card.Offer(new Button(Game.Text(ReadNow))
        {
            Name = "library.read",
            Kind = isOver ? ButtonKind.Locked : ButtonKind.Main,
            Pressed = () => ClickService(taken),
        }, isOver ? Game.Text(refusal) : "");
        yield return card;
    }

    void Take(Book book)
    {
        taken = book;
        Refresh();
    }

    /// <summary>Sits down by the window with a book.</summary>
    void ClickService(Book book)
    {
        if (Refuses(book)) return;
        nook = new ReadingNook(Game, book) { ReadOn = StartReading, Leave = PutBack };
        Refresh();
        StartReading();
    }

    /// <summary>An hour passes at once; the page tells of it.</summary>
    void StartReading()
    {
        if (Refuses(taken)) return;
        var (gains, closeness) = Game.DataManager.Reading.ReadInLibrary(taken);
        ComeCloser(closeness);
        nook!.Pass(gains, Game.DataManager.Reading.RefusalOf(taken, isOpen: true));
        Room.FollowTheClock(Daylight.LightOf(Game.PlayerData));
        if (++hours % HoursOfSilence == 0) Say(Game.Text(Whisper + Game.Random.Next(Whispers)));
    }

    bool Refuses(Book book)
    {
        var refusal = Game.DataManager.Reading.RefusalOf(book, isOpen: nook != null);
        if (refusal == SharedTxt.TooTired) Game.DataManager.EnergyLogic(Game.Text(refusal));
        else if (refusal != 0) Game.GlobalTip.showTips(Game.Text(refusal), 1.2);
        return refusal != 0;
    }

    /// <summary>Puts the book back.</summary>
    void PutBack()
    {
        nook = null;
        Refresh();
    }
}
