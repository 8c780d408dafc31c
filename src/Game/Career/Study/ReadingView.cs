using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Career.Study;

/// <summary>The player reading at the library's window, above the open book. Each hour shows another page.</summary>
sealed class ReadingView : Column
{
    const string WindowArt = "place/nook";
    const float WindowWidth = 1032;
    const float WindowHeight = 483;
    const float ReaderScale = .8f;

    readonly GameStage game;
    readonly Book book;
    readonly Picture window = new(WindowArt, WindowWidth, WindowHeight) { Radius = Corner.Card };
    readonly PersonView reader;
    readonly OpenBookView openBook;
    readonly Button readOnButton;
    readonly Label refusalLabel = new("", TextStyle.Body, Theme.Soft) { TextAlign = Align.Right };
    int? currentPage;

    /// <summary>Called when the player wants to read for another hour.</summary>
    public required Action ReadOnPressed { get; init; }

    /// <summary>Called when the player wants to stop reading.</summary>
    public required Action PutBackPressed { get; init; }

    public ReadingView(GameStage game, Book book) : base(Gap.Block)
    {
        this.game = game;
        this.book = book;
        Grow = 1;
        reader = new PersonView(PlayerAppearance.Of(game.PlayerData), ReaderScale);
        reader.Play("read");
        openBook = new OpenBookView(ItemPicture.PathOf(game.DataManager, book), game.DataManager.GetBookName(book));
        readOnButton = new Button(game.Text(Txt.ReadOn)) { Name = "library.on", Icon = "book", Pressed = () => ReadOnPressed!() };
        var putBackButton = new Button(game.Text(Txt.PutBack))
        {
            Name = "library.leave",
            Kind = ButtonKind.Secondary,
            Pressed = () => PutBackPressed!(),
        };
        var costChips = EffectCaption.ForVitals(game, book.energy, 0, 0).Select(cost => cost.ToChip());

        Add(new ZStack { window, new ReaderAnchor(reader) });
        Add(openBook.Grow());
        Add(new Row(Gap.Block).WithChildren([putBackButton, refusalLabel.Grow(), .. costChips, readOnButton]));
        UpdateLight();
    }

    /// <summary>Whether a refusal locks the read button. Tiredness does not: the press then offers more energy.</summary>
    public static bool LocksButton(int refusal) => refusal is not (0 or SharedTxt.TooTired);

    /// <summary>Shows an hour that was read: turns the page and updates the daylight.</summary>
    /// <param name="gains">The attributes gained in that hour.</param>
    /// <param name="refusal">The id of the text that says why no further hour can be read, or 0.</param>
    public void ShowHour(Attributes gains, int refusal)
    {
        var page = PickAnotherPage();
        currentPage = page;
        var pageText = game.GameData.Pick(book.textList[page], book.textChtList[page], book.textEngList[page]);
        openBook.TurnTo(pageText, EffectCaption.ForAttributes(game, gains).Select(gain => gain.ToChip()));

        var isLocked = LocksButton(refusal);
        readOnButton.Kind = isLocked ? ButtonKind.Locked : ButtonKind.Main;
        refusalLabel.Text = isLocked ? game.Text(refusal) : "";
        UpdateLight();
    }

    /// <summary>A random page other than the current one.</summary>
    int PickAnotherPage()
    {
        var pageCount = book.textList.Length;
        if (currentPage is not { } page) return game.Random.Next(pageCount);
        var pagesToSkip = game.Random.Next(Math.Max(1, pageCount - 1));
        return (page + 1 + pagesToSkip) % pageCount;
    }

    void UpdateLight()
    {
        window.Light = Daylight.LightOf(game.PlayerData);
        window.Season = Daylight.SeasonOf(game.PlayerData);
        reader.Figure.Light = color => Art.ApplyLight(color, window.Light, room: true);
    }

    /// <summary>Places the reader behind the table in the window picture, whatever size the picture has.</summary>
    sealed class ReaderAnchor : Element
    {
        readonly PersonView reader;

        public ReaderAnchor(PersonView reader)
        {
            this.reader = reader;
            Add(reader);
        }

        protected override void Arrange()
        {
            var artwork = Art.Get(WindowArt);
            var slot = artwork.Slot("reader");
            var scale = Width / artwork.ViewBox.Width;
            reader.StandBehind(new SKRect(slot.Left * scale, slot.Top * scale, slot.Right * scale, slot.Bottom * scale));
        }
    }

    static class Txt
    {
        public const int ReadOn = 69434;
        public const int PutBack = 69435;
    }
}
