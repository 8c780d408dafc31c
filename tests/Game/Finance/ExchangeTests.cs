using LanternStreet.Game.Finance.Office;
using LanternStreet.Game.Finance.Stocks;
using LanternStreet.Game.Shell.Tips;

namespace LanternStreet.Tests.Finance;

public class ExchangeTests
{
    const int Cash = 50_000;

    readonly GameStage game = TestGame.Create();

    public ExchangeTests()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.money = Cash;
    }

    StockRules Stocks => game.DataManager.Stocks;
    PlayerData Player => game.PlayerData;

    /// <summary>Enters the exchange with an account, and returns the id of the stock in the first row.</summary>
    int EnterWithAccount()
    {
        Player.stockAccount = true;
        new ExchangePanel(game).Open();
        return Player.ListedStocks[0].id;
    }

    void DoubleClick(string name)
    {
        var target = game.Get(name);
        game.Press(target, thenWait: .1);
        game.Click(target);
        game.Advance(1);
    }

    [Theory]
    [InlineData(StockRules.AccountPrice - 1, false)]
    [InlineData(StockRules.AccountPrice, true)]
    public void The_lobby_leads_to_the_exchange_which_sells_an_account(int money, bool opens)
    {
        Player.money = money;
        game.Doors.Enter(PlaceId.OfficeTower);
        game.Press("tower.exchange");
        game.Press("exchange.account");

        Assert.Equal((opens, opens ? 0 : money), (Player.stockAccount, Player.money));
        Assert.Equal(opens, game.Front().All<StockPanel>().Any());
        game.Press("leave");
        Assert.IsType<CompanyPanel>(game.Front());
    }

    [Fact]
    public void An_order_moves_the_sum_on_its_button_once()
    {
        var stockId = EnterWithAccount();
        game.Press($"stock.{stockId}");
        game.Press("stock.buy.blocks");
        var shownCost = ((Button)game.Get("stock.buy")).Price;
        DoubleClick("stock.buy");

        var cost = Cash - Player.money;
        var blocks = Stocks.BlocksHeld(stockId);
        Assert.True(blocks > 1);
        Assert.Equal((shownCost, cost), ($"{Stocks.PriceOf(stockId, blocks):#,0}", Stocks.PriceOf(stockId, blocks)));
        Assert.Equal(cost, Player.dayCashFlow.stockCost);

        game.WaitUntil(() => game.Front() is ExchangePanel);
        Stocks.GetListedStockById(stockId)!.PriceRealTime++;
        game.Press($"stock.{stockId}");
        DoubleClick("stock.sell");
        Assert.Equal(blocks - 1, Stocks.BlocksHeld(stockId));
        Assert.Equal(Cash - cost + Stocks.PriceOf(stockId, blocks: 1), Player.money);
    }

    [Fact]
    public void Shares_bought_at_home_need_no_account()
    {
        StockPanel.OpenAsSheet(game);
        game.Press($"stock.{Player.ListedStocks[0].id}");
        game.Press("stock.buy");

        Assert.Single(Player.myStocks);
    }

    [Fact]
    public void A_player_without_cash_or_shares_gets_no_order_button()
    {
        var stockId = EnterWithAccount();
        Player.money = Stocks.PriceOf(stockId, blocks: 1) - 1;
        game.Press($"stock.{stockId}");

        Assert.IsType<StockInfoPanel>(game.Front());
        Assert.Null(game.Root.Find("stock.buy") ?? game.Root.Find("stock.sell"));
    }

    [Fact]
    public void Lost_shares_are_named_until_the_player_confirms()
    {
        int[] lostIds = [1, 2];
        Player.myDelistedStockIDS.AddRange(lostIds);
        EnterWithAccount();
        game.Advance(1);

        var message = string.Concat(game.Front().Texts());
        Assert.All(lostIds, id => Assert.Contains(Stocks.GetStockNameById(id), message));
        Assert.Equal(lostIds, Player.myDelistedStockIDS);
        game.PressButton(GlobalTip.Txt.Ok);
        Assert.Empty(Player.myDelistedStockIDS);
    }
}
