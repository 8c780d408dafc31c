using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Study;

/// <summary>
/// The place by the window: the role reads, the light outside moves on, and of each hour one page is left that was worth it.
/// </summary>
sealed class ReadingNook : Column
{
    const int OneMore = 69434;
    const int PutBack = 69435;
    const float Breadth = 1012;
    const float Tallness = 474;
    const float ReaderSize = .8f;
    const float Breath = .45f;

    readonly GameStage game;
    readonly Book book;
    readonly Picture window = new("place/nook", Breadth, Tallness) { Radius = Corner.Card };
    readonly PersonView reader;
    readonly OpenBook pages;
    readonly Button readOn;
    readonly Label remark = new("", TextStyle.Body, Theme.Soft) { TextAlign = Engine.Text.Align.Right };

    int page = -1;

    /// <summary>Reads for another hour.</summary>
    public required Action ReadOn { get; init; }

    /// <summary>Puts the book back.</summary>
    public required Action Leave { get; init; }

    public ReadingNook(GameStage game, Book book) : base(Gap.Block)
    {
        this.game = game;
        this.book = book;
        Grow = 1;
        reader = new PersonView(PlayerAppearance.Of(game.PlayerData), ReaderSize);
        reader.Play("read");
        pages = new OpenBook(book.icon, game.DataManager.GetBookName(book));
        readOn = new Button(game.Text(OneMore)) { Name = "library.on", Icon = "book", Pressed = () => ReadOn!() };
        Add(new ZStack { window, new Seat(reader) });
        Add(pages.Grow());
        Add(new Row(Gap.Block)
        {
            new Button(game.Text(PutBack)) { Name = "library.leave", Kind = ButtonKind.Secondary, Pressed = () => Leave!() },
            remark.Grow(),
        }.WithChildren(Outcome.OnVitals(game, book.energy, 0, 0).Select(cost => cost.ToChip())).WithChildren(readOn));
        SeeTheLight();
    }

    /// <summary>An hour has passed: a page is turned, and the light is another one.</summary>
    /// <param name="gains">What it has taught.</param>
    /// <param name="refusal">Why there can't be another hour, as the id of a text; 0 if there can.</param>
    public void Pass(Attributes gains, int refusal)
    {
        // Any page but the one that is open.
        var all = book.textList.Length;
        page = page < 0 ? game.Random.Next(all) : (page + 1 + game.Random.Next(Math.Max(1, all - 1))) % all;
        pages.TurnTo(game.GameData.Pick(book.textList[page], book.textChtList[page], book.textEngList[page]),
            Outcome.OnTalents(game, gains).Select(gain => gain.ToChip()));
        var isOver = refusal is not (0 or SharedTxt.TooTired);
        readOn.Kind = isOver ? ButtonKind.Locked : ButtonKind.Main;
        remark.Text = isOver ? game.Text(refusal) : "";
        SeeTheLight();
        if (isOver || !OnStage) return;
        // Who clicks twice by habit has not read two hours.
        readOn.Disabled = true;
        After(Breath, () => readOn.Disabled = false);
    }

    void SeeTheLight()
    {
        var life = game.PlayerData;
        window.Light = Daylight.LightOf(life);
        window.Season = Daylight.SeasonOf(life);
        reader.Figure.Light = color => Art.ApplyLight(color, window.Light, room: true);
    }

    /// <summary>Keeps the reader behind the table of the picture.</summary>
    sealed class Seat : Element
    {
        readonly PersonView reader;

        public Seat(PersonView reader) => Add(this.reader = reader);

        protected override void Arrange()
        {
            var artwork = Art.Get("place/nook");
            var place = artwork.Slot("reader");
            var size = Width / artwork.ViewBox.Width;
            reader.StandBehind(new SKRect(place.Left * size, place.Top * size, place.Right * size, place.Bottom * size));
        }
    }
}
