using LanternStreet.Game.Finance.Newspaper;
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

    /// <summary>How many rows of cards fit. With a tip, each card also says what a sale can bring.</summary>
    int VisibleRows => HasTip ? 1 : 2;

    /// <summary>Opens the list of the investments that a newspaper tip names.</summary>
    public static InvestPanel showPanel2(GameStage game, IReadOnlyCollection<int> invests)
    {
        var panel = new InvestPanel(game, invests);
        panel.Open(game);
        return panel;
    }

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape) return false;
        if (!key.Repeated) AskToLeave();
        return true;
    }

    /// <summary>Asks before the player leaves a buyer who wants more, because after a sale nobody comes back on the same day.</summary>
    void AskToLeave()
    {
        var endsSales = HasTip && game.PlayerData.newsInvestSell && game.DataManager.Newspaper.IsAtBuyer;
        if (endsSales) game.GlobalTip.ShowTipsAddEvent(game.Text(Txt.LeaveBuyer), Close);
        else Close();
    }

    /// <summary>What today's newspaper names a buyer for comes first.</summary>
    MyInvest[] Listed =>
    [
        .. Investments.Listed.Where(invest => investIds?.Contains(invest.id) ?? true)
            .OrderByDescending(invest => game.DataManager.Newspaper.HasBuyerOf(invest.id)),
    ];

    void InitInvestData()
    {
        var listed = Listed;
        var columns = Math.Clamp(listed.Length, MinColumns, MaxColumns);
        var total = Investments.TotalCost == 0 ? "" : string.Format(game.Text(Txt.Invested), $"{Investments.TotalCost:#,0}");
        ShowSubtitle(HasTip ? game.Text(Txt.WantedByBuyer) : total);
        FixedWidth = listed.Length == 0 ? EmptyWidth : columns * ColumnWidth;
        Clear();
        Add(listed.Length == 0 ? EmptyNotice() : Cards(listed, columns));
    }

    Element Cards(MyInvest[] listed, int columns)
    {
        var cards = listed.Select(invest => new InvestCard(game, invest, HasTip, () => Sell(invest), ReadPaper));

        // The whole width would cut off its picture.
        if (listed.Length == 1) return cards.Single().FixedWidth(ColumnWidth).AlignSelf(Alignment.Center);
        var grid = new Grid(columns, Gap.Block).WithChildren(cards);
        return listed.Length <= VisibleRows * columns ? grid : new ScrollArea(grid).FixedHeight(ScrollHeight);
    }

    void ReadPaper()
    {
        // The lesson goes on in the newspaper.
        Closed = null;
        Close();
        if (game.DataManager.IsAtHome) ShowNewspaper.PickUp(game);
        else MapNavigation.GoTo(game, PlaceId.Home);
    }

    void Sell(MyInvest invest)
    {
        if (Investments.StartSale(invest, HasTip) is not { } sale) return;
        Visible = false;
        new InvestSellPanel(game, sale) { Closed = ShowAgain }.Open(game);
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
    }
}
