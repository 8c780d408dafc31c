using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Life.NetCafe;

/// <summary>Browses hour by hour, with a new page each hour, until the player or a rule stops it.</summary>
sealed class BrowserView : Column
{
    const float SecondsPerHour = 4;
    const float GainsHeight = 44;
    const float TipSeconds = 3;

    static readonly SKColor[] WindowButtonColors = [Theme.BrightBad, Theme.Gold, Theme.BrightGood];

    readonly GameStage game;
    readonly ComputerPlace place;
    readonly BrowsingKind kind;
    readonly Column page = new();
    readonly Meter progressBar = new(0, Theme.BrightMain, 20);
    readonly Row gains = new(Gap.Tight);
    readonly Label total;
    readonly Label warning = new("", TextStyle.Note.Strong, Theme.Bad);
    Motion? currentHour;
    int pageNumber;
    int hours;
    int coinsSpent;

    /// <summary>Called after each full hour, with the change of closeness to the café's owner.</summary>
    public Action<CloseChange?>? HourEnded { get; init; }

    /// <summary>Called when browsing ends. The owner then removes the view.</summary>
    public required Action Stopped { get; init; }

    DataManager Life => game.DataManager;

    int PostsPerPage => place == ComputerPlace.NetCafe ? 4 : 3;

    public BrowserView(GameStage game, ComputerPlace place, BrowsingKind kind) : base(Gap.Inner)
    {
        this.game = game;
        this.place = place;
        this.kind = kind;
        Grow = 1;
        pageNumber = game.Random.Next(BrowserPages.Count);
        total = new Label(game.Text(Txt.OnlyFullHours), TextStyle.Note, Theme.Soft);

        var window = new Column(Gap.Inner) { CreateTitleBar(), page.Grow() };
        var stopButton = new Button(game.Text(Txt.Stop)) { Name = "browser.stop", Pressed = Rest };
        var status = new Column(Gap.Tight) { progressBar, new Row(Gap.Inner) { gains.FixedHeight(GainsHeight).Grow(), total }, warning };
        Add(window.WithSurface(Surfaces.Well, Gap.Inner).Grow());
        Add(new Row(Gap.Edge) { status.Grow(), stopButton });
        ShowNextPage();
    }

    public static string TitleOf(GameStage game, BrowsingKind kind) => game.Text(kind == BrowsingKind.Web ? Txt.Web : Txt.Social);

    /// <summary>Stops browsing. The hour that has begun costs nothing.</summary>
    public void Rest() => Stopped();

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        StartHour();
    }

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        // The hour waits while a dialog or a talk with the host is open.
        currentHour?.Paused = Stage.Popups.Top is { } top && !IsInSubtreeOf(top);
    }

    void StartHour()
    {
        warning.Text = ShiftWarning.Of(game, Life.Work.PayLostIn(hours: 1)) ?? "";
        warning.Visible = warning.Text != "";
        currentHour = progressBar.FillOver(SecondsPerHour).Then(Turn);
    }

    void Turn()
    {
        // A talk with the host may have lasted until closing time.
        if (Life.Browsing.RefusalOf(place) != null)
        {
            Rest();
            return;
        }
        Stage.Sound.Play(Sfx.Pop);
        var result = Life.Browsing.Turn(place, kind);
        ShowResult(result.Effect);
        HourEnded?.Invoke(result.HostCloseness);
        if (!Life.Browsing.CanContinue(place))
        {
            Rest();
            return;
        }
        // The hours follow by themselves, so the first one that cuts into a shift waits for the player to begin it.
        if (warning.Text == "" && !Life.DaysOff.IsOffered && !Life.Work.PayLostIn(hours: 1).IsNone)
        {
            game.GlobalTip.showTips(game.Text(Txt.StopsBeforeWork), TipSeconds);
            After(TipSeconds, Rest); // what the hour has brought is still to be read
            return;
        }
        ShowNextPage();
        StartHour();
    }

    void ShowResult(StatChange effect)
    {
        hours++;
        coinsSpent -= effect.Money;
        total.Text = string.Format(game.Text(Txt.Total), DurationText.Hours(game, hours), coinsSpent);
        gains.Clear();
        gains.WithChildren(EffectCaption.ForAttributes(game, effect.Attributes).Select(gain => gain.ToChip()));
        if (gains.Children.Count == 0) gains.Add(new Label(game.Text(Txt.NothingLearned), TextStyle.Note, Theme.Soft));
        gains.Pop(.04f);
    }

    void ShowNextPage()
    {
        pageNumber++;
        page.Clear();
        var pages = new BrowserPages(game);
        var content = kind == BrowsingKind.Web ? pages.CreateArticle(pageNumber) : pages.CreatePosts(pageNumber, PostsPerPage);
        page.Add(content.Grow());
        if (hours == 0) return;
        content.Animate(.3f, progress => content.VisualOffset = new VisualOffset(Y: Gap.Inner * (1 - progress)), Ease.OutCubic);
    }

    Row CreateTitleBar()
    {
        var address = new Row(Gap.Tight)
        {
            new Icon(kind == BrowsingKind.Web ? "globe" : "chat", 26, Theme.Info),
            new Label(TitleOf(game, kind), TextStyle.Note.Strong, Theme.Soft),
        }.WithSurface(Surfaces.Pill(Theme.Card), (Gap.Block, Gap.Tiny));
        var dots = WindowButtonColors.Select(color => new Row().WithSurface(Surfaces.Pill(color)).FixedWidth(16).FixedHeight(16));
        return new Row(Gap.Block) { new Row(Gap.Tight).WithChildren(dots), address.Grow() };
    }

    static class Txt
    {
        public const int Web = 736500;
        public const int Social = 736501;
        public const int Stop = 736504;
        public const int OnlyFullHours = 736505;
        public const int NothingLearned = 736506;
        public const int Total = 736507;
        public const int StopsBeforeWork = 739789;
    }
}
