using LanternStreet.Game.Finance.Newspaper;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Finance.Invest;

/// <summary>The list of the player's investments, from which they are sold.</summary>
public sealed class InvestPanel : HeaderSheet
{
    const int MaxColumns = 4;
    const int MinColumns = 2;
    const float ColumnWidth = 390;
    const float EmptyWidth = 860;
    const float ScrollHeight = 860;
    const float ScrollHeightBelowTerms = 680;
    const float FailureWidth = 160;

    internal static readonly SKColor HeaderColor = Colors.Rgb(0x3f9a78);

    readonly GameStage game;

    /// <summary>The ids of the investments that a newspaper tip names, or null if all are listed.</summary>
    readonly IReadOnlyCollection<int>? investIds;

    /// <param name="investIds">The ids that a newspaper tip names. Only these are listed, and they can be sold at once.</param>
    public InvestPanel(GameStage game, IReadOnlyCollection<int>? investIds = null)
        : base(null, game.Text(SharedTxt.Investments), "", HeaderColor)
    {
        this.game = game;
        this.investIds = investIds;
        Closed = HasTip ? game.DataManager.Newspaper.LeaveBuyer : Investments.EndGuide;
        CloseButton!.Pressed = AskToLeave;
        InitInvestData();
    }

    InvestmentRules Investments => game.DataManager.Investments;

    bool HasTip => investIds != null;

    /// <summary>Opens the list of the investments that a newspaper tip names.</summary>
    public static InvestPanel showPanel2(GameStage game, IReadOnlyCollection<int> invests)
    {
        var panel = new InvestPanel(game, invests);
        panel.Open(game);
        return panel;
    }

    /// <summary>Asks before the player leaves a buyer who wants more, because after a sale nobody comes back on the same day.</summary>
    void AskToLeave()
    {
        var endsSales = HasTip && game.PlayerData.newsInvestSell && game.DataManager.Newspaper.IsAtBuyer;
        if (endsSales) game.GlobalTip.ShowTipsAddEvent(game.Text(Txt.LeaveBuyer), Close);
        else Close();
    }

    /// <summary>What today's newspaper names a buyer for comes first. At the buyer's, it is what brings most.</summary>
    MyInvest[] Listed =>
    [
        .. Investments.Listed.Where(invest => investIds?.Contains(invest.id) ?? true)
            .OrderByDescending(invest => game.DataManager.Newspaper.HasBuyerOf(invest.id))
            .ThenByDescending(invest => HasTip ? Investments.CostOf(invest) : 0),
    ];

    void InitInvestData()
    {
        var listed = Listed;
        var columns = Math.Clamp(listed.Length, MinColumns, MaxColumns);
        var total = Investments.TotalCost == 0 ? "" : string.Format(game.Text(Txt.Invested), $"{Investments.TotalCost:#,0}");
        ShowSubtitle(HasTip ? game.Text(Txt.WantedByBuyer) : total);
        FixedWidth = listed.Length == 0 ? EmptyWidth : columns * ColumnWidth;
        Clear();
        var terms = WayToPaper() ?? SaleTerms(listed);
        Add(terms);
        Add(listed.Length == 0 ? EmptyNotice() : Cards(listed, columns, hasTerms: terms != null));
    }

    /// <summary>Leads to the newspaper while that names a buyer, or null. The paper lies at home; there, the button opens it.</summary>
    Row? WayToPaper()
    {
        if (HasTip || game.DataManager.Newspaper.SalesOnlyAtBuyer is not (> 0 and var count)) return null;
        var isAtHome = game.DataManager.IsAtHome;
        return new Row(Gap.Edge)
        {
            new Label(string.Format(game.Text(Txt.BuyerInNewspaper), count), TextStyle.Body.Strong).Grow(),
            new Column(Gap.Tiny)
            {
                new Button(game.Text(isAtHome ? ShowNewspaper.Txt.Read : SharedTxt.GoHome))
                {
                    Name = "invest.paper",
                    Icon = isAtHome ? "news" : "home",
                    IsCostly = !isAtHome,
                    Pressed = ReadPaper,
                },
                isAtHome ? null : new FareView(game, PlaceId.Home),
            },
        }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Inner));
    }

    /// <summary>What a sale can bring and cost, for all cards that have a sell button. Null if there are none, or if the price is sure.</summary>
    Row? SaleTerms(MyInvest[] listed)
    {
        var ready = listed.FirstOrDefault(invest => Investments.SaleStatusOf(invest, HasTip) == SaleStatus.Ready);
        return ready == null || new PersonalSale(game.DataManager, ready).IsTripleOfferFree ? null : SaleTerms(ready);
    }

    Row SaleTerms(MyInvest invest)
    {
        var sale = new PersonalSale(game.DataManager, invest);
        var costOfFailure = EffectCaption.ForVitals(game, energy: 0, health: 0, sale.PressureOfLeaving).Select(effect => effect.ToChip());
        return new Row(Gap.Edge)
        {
            InvestTermsView.OfSale(game, sale).Grow(),
            new Column(Gap.Tight) { new Label(game.Text(Txt.OneTryADay), TextStyle.Note) }.WithChildren(costOfFailure).FixedWidth(FailureWidth),
        }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Inner));
    }

    Element Cards(MyInvest[] listed, int columns, bool hasTerms)
    {
        var cards = listed.Select(invest => new InvestCard(game, invest, HasTip, () => Sell(invest), () => Spin(invest)));

        // The whole width would cut off its picture.
        if (listed.Length == 1) return cards.Single().FixedWidth(ColumnWidth).AlignSelf(Alignment.Center);
        var grid = new Grid(columns, Gap.Block).WithChildren(cards);
        var visibleRows = hasTerms ? 1 : 2;
        if (listed.Length <= visibleRows * columns) return grid;
        return new ScrollArea(grid).FixedHeight(hasTerms ? ScrollHeightBelowTerms : ScrollHeight);
    }

    void ReadPaper()
    {
        // The lesson goes on in the newspaper.
        Closed = null;
        Close();
        if (game.DataManager.IsAtHome) ShowNewspaper.PickUp(game);
        else MapNavigation.GoTo(game, PlaceId.Home);
    }

    /// <summary>Asks before a sale after which the newspaper's buyer no longer takes the others.</summary>
    void Sell(MyInvest invest)
    {
        var lostBuyers = HasTip ? 0 : game.DataManager.Newspaper.SalesOnlyAtBuyer;
        if (lostBuyers == 0)
        {
            StartSale(invest);
            return;
        }
        var sellButton = new Button(game.Text(SharedTxt.Sell)) { Kind = ButtonKind.Secondary, Pressed = () => StartSale(invest) };
        var question = string.Format(game.Text(Txt.LosesBuyers), lostBuyers);
        var notNowButton = new Button(game.Text(SharedTxt.NotNow));
        new ConfirmDialog("news", Theme.Gold, "", question, SaleTerms(invest), sellButton, notNowButton).Open(game);
    }

    void StartSale(MyInvest invest)
    {
        var panel = Spin(invest);
        if (panel is { HasFreeOffer: true }) panel.TakeFreeOffer();
    }

    InvestSellPanel? Spin(MyInvest invest)
    {
        if (Investments.StartSale(invest, HasTip) is not { } sale) return null;
        Visible = false;
        var panel = new InvestSellPanel(game, sale) { Closed = ShowAgain };
        panel.Open(game);
        return panel;
    }

    /// <summary>Returns to the list after an offer, or closes it with the last sale.</summary>
    void ShowAgain()
    {
        if (Listed.Length == 0)
        {
            Close();
            return;
        }
        InitInvestData();
        Visible = true;
    }

    Column EmptyNotice() => new Column(Gap.Edge)
    {
        new Picture("plant/0", 360, 258) { Light = Light.Noon, Radius = 0, CropsToFill = false }.AlignSelf(Alignment.Center),
        new Label(game.Text(Txt.NoInvestments), TextStyle.Head).Centered(),
    }.Padding(Gap.Huge);

    public static class Txt
    {
        public const int Invested = 11468;
        public const int NoInvestments = 68395;
        public const int WantedByBuyer = 750521;
        public const int LeaveBuyer = 750522;

        /// <summary>{0} is the number of investments that the buyer would take.</summary>
        public const int BuyerInNewspaper = 754222;

        public const int OneTryADay = 754947;

        /// <summary>{0} is the number of investments that the buyer would still take.</summary>
        public const int LosesBuyers = 754948;
    }
}
