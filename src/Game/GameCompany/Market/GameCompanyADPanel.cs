using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany.Boxes;
using LanternStreet.Game.GameCompany.Planning;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany.Market;

/// <summary>The daily sales of the games on sale, and adverts for them.</summary>
sealed class GameCompanyADPanel : OfficeSheet
{
    const float BoxHeight = 214;
    const float SmallBoxHeight = 64;
    const float ChartHeight = 150;
    const float ChartBarSpacing = 62;
    const float SliderWidth = 420;
    const int AdvertColumns = 3;
    const float OrderHeight = 72;
    const double NoticeSeconds = 3;

    static readonly SKColor HeaderColor = Colors.Rgb(0xc4472f);
    static readonly string[] KindIcons = ["mic", "pin", "balloon"];

    readonly List<AdvertCard> cards = [];
    readonly Label explanation = new("", TextStyle.Note.Strong);
    readonly Column order = new(Gap.Inner);
    OnSaleProject project;
    int kind;
    int days = 1;

    GameAdvertRules Rules => Life.GameAdverts;

    GameCompanyAD[] Chosen => [.. cards.Where(card => card.IsChosen).Select(card => card.Advert)];

    public GameCompanyADPanel(GameStage game, OnSaleProject project) : base(game, "mic", HeaderColor, game.Text(Txt.Title))
    {
        this.project = project;
        FitsContents = true;

        // Only one kind adds sales at a time, so it is the one to begin with.
        kind = Math.Max(Enumerable.Range(1, KindIcons.Length).FirstOrDefault(Rules.IsFavoured), 1);
    }

    /// <summary>Opens the panel for the latest game, or says why it cannot.</summary>
    public static void OpenForLatest(GameStage game)
    {
        var projects = game.PlayerData.gameCompanyBase.onSaleProjects;
        var latest = projects.FindLast(project => project.ADDays == 0) ?? projects.LastOrDefault();
        if (latest == null) game.GlobalTip.showTips(game.Text(Txt.NoGameOnSale), NoticeSeconds);
        else new GameCompanyADPanel(game, latest).Open(game);
    }

    protected override IEnumerable<Element?> Fill()
    {
        if (Game.PlayerData.gameCompanyBase.onSaleProjects.Count > 1) yield return GameChoice();
        yield return SalesOfGame();
        if (project.ADDays > 0)
        {
            yield return RunningAdverts();
            yield break;
        }
        yield return new Row(Gap.Inner)
        {
            new IconTile("news", 44, Theme.Gold, round: true),
            new Label(Life.IndustryNews.AdvertTrend, TextStyle.Note).Grow(),
        }.WithSurface(Surfaces.Warm, (Gap.Inner, Gap.Tight));
        yield return KindChoice();
        yield return DaysChoice();
        yield return explanation;
        cards.Clear();
        cards.AddRange(Game.GameData.AllGCAD.Where(advert => advert.type == kind).Select(advert => new AdvertCard(Game, advert, RefreshOrder)));
        yield return new Grid(AdvertColumns, Gap.Inner).WithChildren(cards);
        RefreshOrder();
        yield return order;
    }

    Options GameChoice()
    {
        var projects = Game.PlayerData.gameCompanyBase.onSaleProjects;
        var options = new Options(Math.Min(projects.Count, 4)) { Changed = index => ShowGame(projects[index]) };
        foreach (var each in projects)
        {
            options.Add(new Row(Gap.Tight)
            {
                new GameBoxPicture(GameCover.Of(Game, each), SmallBoxHeight),
                new Label(each.name, TextStyle.Note.Strong).Grow(),
            });
        }
        options.SelectedIndex = projects.IndexOf(project);
        return options;
    }

    void ShowGame(OnSaleProject other)
    {
        project = other;
        days = 1;
        Refresh();
    }

    Row SalesOfGame()
    {
        var total = GameSalesRules.GetTotalSales(project);
        var chart = new BarChart(ChartHeight, Theme.BrightGood)
        {
            BarSpacing = ChartBarSpacing,
            Format = copies => WalletView.FormatShort(Game, (long)copies),
        };
        foreach (var (day, copies) in project.salesList.Index()) chart.Add($"{day + 1}", copies);
        return new Row(Gap.Edge)
        {
            new GameBoxPicture(GameCover.Of(Game, project), BoxHeight),
            new Column(Gap.Tight)
            {
                new Flow(Gap.Tight)
                {
                    new Chip($"{project.score}", Theme.Gold, "star"),
                    new Chip($"{Game.StudioText(GameCommonTxt.TotalSales)} {total:#,0}", Theme.Info, "chart"),
                    new Chip($"{Game.StudioText(GameCommonTxt.Price)} {project.price:#,0}", Theme.Price, PlanFigure.PriceIcon),
                    project.isContract ? new Chip(Game.StudioText(GameCommonTxt.Contract), Theme.Gem, "contract") : null,
                },
                project.salesList.Count == 0
                    ? new Label(Game.Text(Txt.FirstSalesTomorrow), TextStyle.Body, Theme.Soft)
                    : chart,
            }.Grow(),
        };
    }

    Row RunningAdverts()
    {
        var adverts = Rules.AdvertsOf(project);
        var percent = Rules.SalesPercentOf(adverts);
        return new Row(Gap.Block)
        {
            new IconTile("fire", 56, percent > 0 ? Theme.BrightMain : Theme.Soft, round: true),
            new Column(Gap.Tiny)
            {
                new Label(string.Join(Game.Text(SharedTxt.ListSeparator), adverts.Select(Rules.NameOf)), TextStyle.Lead),
                new Label(string.Format(Game.Text(Txt.DaysLeft), project.ADDays), TextStyle.Note, Theme.Soft),
            }.Grow(),
            percent > 0 ? new Chip($"+{percent}%", Theme.Good, "up") : new Chip(Game.Text(Txt.AddsNothing), Theme.Bad),
        }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Inner));
    }

    Options KindChoice()
    {
        var options = new Options(KindIcons.Length) { Changed = ShowKind };
        for (var index = 0; index < KindIcons.Length; index++)
        {
            var isFavoured = Rules.IsFavoured(index + 1);
            var effect = Game.Text(isFavoured ? Txt.WorksNow : Txt.AddsNothing);
            options.Add(new Column(Gap.Tiny)
            {
                new Row(Gap.Tight)
                {
                    new Icon(KindIcons[index], 28, isFavoured ? Theme.Good : Theme.Soft),
                    new Label(Game.StudioText(GameCommonTxt.Kinds[index]), TextStyle.Body.Strong).ShrinkToFit(),
                }.AlignSelf(Alignment.Center),
                new Label(effect, TextStyle.Tiny.Strong, isFavoured ? Theme.Good : Theme.Bad).Centered(),
            });
        }
        options.SelectedIndex = kind - 1;
        return options;
    }

    void ShowKind(int index)
    {
        kind = index + 1;
        days = 1;
        Refresh();
    }

    Row DaysChoice()
    {
        var label = new Label(DaysText(), TextStyle.Lead);
        var limitText = string.Format(Game.Text(Rules.ChangesWithNextVisit ? Txt.UntilNextVisit : Txt.CertainDays), Rules.CertainDays);
        var limit = new Label(limitText, TextStyle.Note, ColorOfLimit());
        var slider = new Slider(days, 1, GameAdvertRules.MaxDays, step: 1) { Name = "advert.days", Changed = ChangeDays };
        return new Row(Gap.Block)
        {
            new Icon("clock", 32, Theme.Info),
            slider.FixedWidth(SliderWidth),
            label,
            Rules.IsFavoured(kind) ? limit.Grow() : null,
        };

        void ChangeDays(float value)
        {
            days = (int)value;
            label.Text = DaysText();
            limit.Color = ColorOfLimit();
            RefreshOrder();
        }

        SKColor ColorOfLimit() => days > Rules.CertainDays ? Theme.Bad : Theme.Soft;

        string DaysText() => string.Format(Game.Text(Txt.Days), days);
    }

    /// <summary>Shows what each advert would earn and cost, and the sum of the chosen ones.</summary>
    void RefreshOrder()
    {
        explanation.Text = string.Format(Game.Text(Txt.Explanation), days);
        foreach (var card in cards) card.Show(IncomeOf(card.Advert) - GameAdvertRules.CostOf([card.Advert], days));
        order.Clear();
        var chosen = Chosen;
        var refusal = Rules.RefusalOf(chosen, days);
        var (income, cost) = (chosen.Sum(IncomeOf), GameAdvertRules.CostOf(chosen, days));
        var sum = string.Format(Game.Text(income >= cost ? Txt.Gain : Txt.Loss), income, cost, Math.Abs(income - cost));
        order.Add(new Row(Gap.Block)
        {
            refusal == null
                ? new Label(sum, TextStyle.Body.Strong, income > cost ? Theme.Good : Theme.Bad).Grow()
                : new Label(Game.Text(refusal), TextStyle.Body.Strong, Theme.Soft).Grow(),
            new Button(Game.Text(Txt.Place))
            {
                Name = "advert.ok",
                Kind = refusal == null ? ButtonKind.Gem : ButtonKind.Locked,
                Price = refusal == null ? $"{GameAdvertRules.Diamonds}" : null,
                Pressed = PlaceIfAffordable,
            },
        }.FixedHeight(OrderHeight));

        long IncomeOf(GameCompanyAD advert) => Rules.ExpectedIncomeOf(project, advert, days);
    }

    /// <summary>Places the chosen adverts, but asks first if they would leave too little for what is due soon.</summary>
    void PlaceIfAffordable()
    {
        if (Game.PlayerData.Diamonds < GameAdvertRules.Diamonds) Game.GlobalTip.OfferDiamondClip();
        else if (DuesCheck.WarningOf(Game, GameAdvertRules.CostOf(Chosen, days)) is { } warning)
            Game.GlobalTip.ShowOffer(warning, cost: null, Place, Txt.Place);
        else Place();
    }

    void Place()
    {
        if (!Rules.Place(project, Chosen, days)) return;
        days = 1;
        Game.Sound.Play(Sfx.Buy);
        Game.GlobalTip.showTips(Game.StudioText(GameCommonTxt.Placed), NoticeSeconds);
        Refresh();
    }

    static class Txt
    {
        public const int NoGameOnSale = 14027;
        public const int Title = 765710;
        public const int FirstSalesTomorrow = 765711;
        public const int DaysLeft = 765712;
        public const int AddsNothing = 765713;
        public const int WorksNow = 765714;
        public const int Explanation = 765715;
        public const int Days = 765716;
        public const int Gain = 765717;
        public const int Place = 765718;
        public const int CertainDays = 769400;
        public const int UntilNextVisit = 769401;
        public const int Loss = 769402;
    }

    static class GameCommonTxt
    {
        public const int TotalSales = 43052;
        public const int Price = 43090;
        public const int Contract = 43069;
        public const int Placed = 43066;
        public static readonly TextRange Kinds = new(43062, 3);
    }
}
