using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Stocks;

/// <summary>The list of stocks, with a tab for the market and one for the player's shares. A row opens its stock.</summary>
public sealed class StockPanel : Column
{
    /// <summary>Shows the whole market without scrolling, with the player's own company.</summary>
    const float ListHeight = 700;

    const float TabsWidth = 520;
    const int MarketTab = 0;

    readonly GameStage game;
    readonly Tabs tabs;
    readonly Label total = new("", TextStyle.Body.Strong) { CanShrink = false };
    readonly ScrollList<int> list;

    StockRules Stocks => game.DataManager.Stocks;

    public StockPanel(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        tabs = new Tabs(game.Text(Txt.Market), game.Text(Txt.MyShares)) { Changed = _ => Refresh() };
        list = new ScrollList<int>([], CreateRow, Gap.Tight) { EmptyText = game.Text(Txt.NoShares) };
        Add(new Row(Gap.Block) { tabs.FixedWidth(TabsWidth), new Space(), total });
        Add(stockItem.CreateHeader(game));
        Add(list.FixedHeight(ListHeight));
        Add(new Label(game.Text(game.PlayerData.stockAccount ? Txt.Terms : Txt.TermsWithoutAccount), TextStyle.Note, Theme.Soft));
        Refresh();
    }

    /// <summary>Opens the list in a panel of its own, as the computer at home shows it.</summary>
    public static void OpenAsSheet(GameStage game)
    {
        var sheet = new HeaderSheet(null, game.Text(ExchangePanel.Txt.Name), "", ExchangePanel.Color) { FixedWidth = 1080 };
        sheet.ShowPurse(new WalletView(game));
        sheet.Add(new StockPanel(game));
        sheet.Open(game);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        After(0, ShowMyStockCleanTip);
    }

    void ShowMyStockCleanTip()
    {
        if (game.PlayerData.myDelistedStockIDS is not [_, ..] lost) return;
        var names = string.Join(game.Text(SharedTxt.ListSeparator), lost.Select(Stocks.GetStockNameById));
        game.GlobalTip.ShowTipsAddEventGuide(string.Format(game.Text(Txt.Delisted), names), Stocks.MyStockClean);
    }

    void Refresh()
    {
        Stocks.OpenMarket();
        var player = game.PlayerData;
        list.Items = tabs.SelectedIndex == MarketTab
            ? [.. player.ListedStocks.Select(stock => stock.id)]
            : [.. player.myStocks.Select(shares => shares.id)];
        total.Text = string.Format(game.Text(Txt.HoldingsValue), $"{Stocks.HoldingsValue:#,0}");
    }

    stockItem CreateRow(int stockId) => new(game, stockId)
    {
        Name = $"stock.{stockId}",
        Pressed = () => new StockInfoPanel(game, stockId) { Closed = Refresh }.Open(game),
    };

    static class Txt
    {
        public const int Delisted = 15214;
        public const int Terms = 15215;
        public const int TermsWithoutAccount = 747501;
        public const int Market = 752100;
        public const int MyShares = 752101;
        public const int NoShares = 752102;
        public const int HoldingsValue = 752103;
    }
}
