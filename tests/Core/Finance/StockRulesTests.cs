namespace LanternStreet.Tests.Core.Finance;

public class StockRulesTests
{
    static DataManager Market(int rows)
    {
        var table = Enumerable.Range(1, rows)
            .Select(id => $$"""{"id":{{id}},"PriceInit":20,"PriceFloor":5,"PriceCap":80,"Holdings":500}""");
        var life = TestLife.CreateLifeWith(null, ("Stock", string.Join('\n', table)));
        life.PlayerData.money = 20_000;
        life.Stocks.OpenMarket();
        return life;
    }

    [Theory]
    [InlineData(25, 10, 10)]
    [InlineData(10, 10, 9)]
    [InlineData(3, 3, 2)]
    public void The_market_is_refilled_but_not_with_a_stock_whose_loss_is_untold(int rows, int listed, int refilled)
    {
        var life = Market(rows);
        var market = life.PlayerData.ListedStocks;
        Assert.Equal(listed, market.DistinctBy(stock => stock.id).Count());

        life.PlayerData.myDelistedStockIDS.Add(market[0].id);
        market.RemoveAt(0);
        life.Stocks.OpenMarket();
        Assert.Equal(refilled, market.DistinctBy(stock => stock.id).Count());
    }

    [Fact]
    public void Trades_are_paid_and_booked_at_the_current_price()
    {
        var life = Market(rows: 1);
        var player = life.PlayerData;
        life.Stocks.BuyLogic(1, blocks: 3);
        player.ListedStocks[0].PriceRealTime = 40;
        life.Stocks.BuyLogic(1, blocks: 1);
        Assert.Equal((400, 30, 10_000L), (player.myStocks[0].holdings, player.myStocks[0].PriceBuy, player.money));

        life.Stocks.SellLogic(1, blocks: 4);
        Assert.Empty(player.myStocks);
        Assert.Equal((26_000L, 10_000, 16_000), (player.money, player.dayCashFlow.stockCost, player.dayCashFlow.stock));
    }

    [Theory]
    [InlineData(CompanyType.GameCompany, 200)]
    [InlineData(CompanyType.None, 0)]
    public void Shares_of_the_own_company_are_lost_when_it_has_closed_and_not_while_it_has_no_money(int company, int sharesLeft)
    {
        var life = Market(rows: 1);
        life.PlayerData.myCompanyType = company;
        life.PlayerData.ListedStocks.Add(new ListedStock { id = StockId.OwnCompany, PriceRealTime = 40 });
        life.PlayerData.myStocks.Add(new MyStock { id = StockId.OwnCompany, holdings = 200 });

        life.Stocks.OpenMarket();

        Assert.Equal(sharesLeft, life.Stocks.SharesHeld(StockId.OwnCompany));
        Assert.Equal(sharesLeft > 0, life.Stocks.GetListedStockById(StockId.OwnCompany) != null);
    }

    [Theory]
    [InlineData(1, 6, 20_000)] // above the holding limit
    [InlineData(1, 2, 3_999)]
    [InlineData(1, -1, 20_000)]
    [InlineData(2, 1, 20_000)] // not listed
    public void An_impossible_order_changes_nothing(int stockId, int blocks, int cash)
    {
        var life = Market(rows: 1);
        life.PlayerData.money = cash;
        Assert.False(life.Stocks.BuyLogic(stockId, blocks));
        Assert.False(life.Stocks.SellLogic(stockId, blocks));
        Assert.Equal(cash, life.PlayerData.money);
    }
}
