using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Finance;

public class StockPriceTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Prices_stay_in_their_range_and_lost_shares_are_noted(int seed)
    {
        var life = CreateLife(seed);
        var player = life.PlayerData;
        int[] ids = [.. Enumerable.Range(1, 30), StockId.OwnCompany];
        foreach (var id in ids)
        {
            player.ListedStocks.Add(new ListedStock { id = id, PriceRealTime = 20, PriceFloor = 10, PriceCap = 40 });
            player.myStocks.Add(new MyStock { id = id, holdings = 100 });
        }

        for (var move = 0; move < 200; move++)
        {
            life.StockPrices.StockFluxLogic();
            Assert.All(player.ListedStocks, stock => Assert.InRange(stock.PriceRealTime, 10, 40));
        }

        Assert.All(player.ListedStocks, stock => Assert.InRange(stock.PriceFluxs.Count, 1, 5));
        Assert.Contains(player.ListedStocks, stock => stock.id == StockId.OwnCompany);
        Assert.Equal(player.ListedStocks.Select(stock => stock.id), player.myStocks.Select(stock => stock.id));
        Assert.NotEmpty(player.myDelistedStockIDS);
        Assert.Equal(ids, player.myStocks.Select(stock => stock.id).Concat(player.myDelistedStockIDS).Order());
    }

    [Fact]
    public void The_loss_of_shares_is_told_at_once()
    {
        var shell = new RecordingShell();
        var life = CreateLife(shell: shell);
        life.PlayerData.ListedStocks = [.. Enumerable.Range(1, 40).Select(id => new ListedStock { id = id, PriceRealTime = 11, PriceFloor = 10, PriceCap = 40 })];
        life.PlayerData.myStocks = [.. Enumerable.Range(1, 20).Select(id => new MyStock { id = id, holdings = 100 })];

        life.StockPrices.StockFluxLogic();

        Assert.NotEmpty(shell.Shown);
        Assert.Equal(life.PlayerData.myDelistedStockIDS.Count, shell.Shown.Count);
    }

    [Fact]
    public void A_price_at_its_cap_falls_by_a_fifth_at_most()
    {
        var life = CreateLife();
        for (var i = 0; i < 50; i++)
        {
            var stock = new ListedStock { id = 1, PriceRealTime = 500, PriceFloor = 1, PriceCap = 500 };
            life.PlayerData.ListedStocks = [stock];

            life.StockPrices.StockFluxLogic();

            Assert.InRange(stock.PriceRealTime, 400, 499);
        }
    }
}
