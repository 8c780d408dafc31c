using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Career.Study;

/// <summary>The book that is being read, with the buttons to go on or stop. Each hour shows the next page.</summary>
sealed class ReadingView : Column
{
    /// <summary>Fixed, so that a second click at the same place does not press the other offer.</summary>
    const float OfferWidth = 310;

    readonly GameStage game;
    readonly Book book;
    readonly ReadingNookView? nook;
    readonly OpenBookView openBook;
    readonly Button readOnButton;
    readonly Button readHoursButton;
    readonly Flow readOnCosts = new(Gap.Tight);
    readonly Flow readHoursCosts = new(Gap.Tight);
    readonly Column hoursOffer;
    readonly Label refusalLabel = new("", TextStyle.Body, Theme.Soft) { TextAlign = Align.Right };
    int hoursInARow;

    /// <summary>Called with the number of hours that the player wants to read on.</summary>
    public required Action<int> ReadOnPressed { get; init; }

    /// <summary>Called when the player wants to stop reading.</summary>
    public required Action PutBackPressed { get; init; }

    /// <param name="nook">The picture of the reader above the book, or null where the player is seen in the room.</param>
    public ReadingView(GameStage game, Book book, ReadingNookView? nook) : base(Gap.Block)
    {
        this.game = game;
        this.book = book;
        this.nook = nook;
        Grow = 1;
        openBook = new OpenBookView(
            ItemPicture.PathOf(game.DataManager, book), game.DataManager.GetBookName(book), BookSpineView.CoverColorOf(book.Gains));
        readOnButton = new Button(game.Text(Txt.ReadOn))
        {
            Name = "reading.on",
            Icon = "book",
            IsCostly = true,
            Pressed = () => ReadOnPressed!(1),
        };
        readHoursButton = new Button("")
        {
            Name = "reading.hours",
            Kind = ButtonKind.Secondary,
            IsCostly = true,
            Pressed = () => ReadOnPressed!(hoursInARow),
        };
        var putBackButton = new Button(game.Text(Txt.PutBack))
        {
            Name = "reading.leave",
            Kind = ButtonKind.Secondary,
            Pressed = () => PutBackPressed!(),
        };
        hoursOffer = CreateOffer(readHoursCosts, readHoursButton);

        Add(nook);
        Add(openBook.Grow());
        Add(new Row(Gap.Block)
        {
            putBackButton,
            refusalLabel.Grow(),
            hoursOffer,
            CreateOffer(readOnCosts, readOnButton),
        }.AlignChildren(Alignment.End));
    }

    /// <summary>Says why no hour can be read now, and how much energy it takes. Returns false if there is no reason.</summary>
    public static bool ShowIfRefused(GameStage game, Refusal? refusal, int energyNeeded)
    {
        if (refusal != Refusal.TooTired) return game.GlobalTip.ShowIfRefused(refusal);
        game.DataManager.EnergyLogic(string.Format(game.Text(Txt.NeedsEnergy), energyNeeded, game.PlayerData.energy), energyNeeded: energyNeeded);
        return true;
    }

    /// <summary>Shows what was read: turns the page and updates the daylight.</summary>
    /// <param name="gains">The attributes gained.</param>
    /// <param name="refusal">The reason why no further hour can be read, or null.</param>
    /// <param name="nextHours">How many hours can be read in a row.</param>
    public void ShowHours(Attributes gains, Refusal? refusal, int nextHours)
    {
        hoursInARow = nextHours;
        readHoursButton.Text = string.Format(game.Text(Txt.ReadHours), nextHours);
        hoursOffer.Visible = refusal == null && nextHours > 1;
        ShowCosts(readHoursCosts, nextHours);
        ShowCosts(readOnCosts, hours: 1);

        // From the hours read, so that a book that is opened again goes on where it was left.
        var page = game.PlayerData.libraryHour % book.textList.Length;
        var pageText = game.GameData.Pick(book.textList[page], book.textChtList[page], book.textEngList[page]);
        openBook.TurnTo(pageText, EffectCaption.ForAttributes(game, gains).Select(gain => gain.ToChip()));

        var isLocked = refusal is { IsFinal: true };
        readOnButton.Kind = isLocked ? ButtonKind.Locked : ButtonKind.Main;
        readOnCosts.Visible = !isLocked;
        refusalLabel.Text = isLocked ? game.Text(refusal) : "";
        nook?.UpdateLight();
        MakeRoomForCosts();
        Stage.LeadTabTo(readOnButton);
    }

    static Column CreateOffer(Flow costs, Button button) =>
        new Column(Gap.Tight) { CanShrink = false }.WithChildren([costs, button]).FixedWidth(OfferWidth);

    /// <summary>Lets the picture, and not the book, give up the height that further lines of costs take.</summary>
    void MakeRoomForCosts()
    {
        if (nook == null) return;
        Stage.UpdateLayout();
        var height = Math.Max(hoursOffer.Visible ? readHoursCosts.Height : 0, readOnCosts.Visible ? readOnCosts.Height : 0);
        nook.FixedHeight = ReadingNookView.WindowHeight - Math.Max(0, height - readOnCosts.Children[0].Height);
    }

    /// <summary>Shows what some hours of reading would cost from now on.</summary>
    void ShowCosts(Flow costs, int hours)
    {
        costs.Clear();
        costs.WithChildren(JobText.CostChips(game, hours, hours * book.energy));
    }

    static class Txt
    {
        public const int ReadOn = 69434;
        public const int PutBack = 69435;
        public const int ReadHours = 731598;

        /// <summary>{0} is the energy that the player needs and {1} what is left.</summary>
        public const int NeedsEnergy = 731599;
    }
}
