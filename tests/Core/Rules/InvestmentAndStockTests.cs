/*
 * Checks the stock market and the investments a player can own. The stock tests call
 * StockFluxLogic directly, without moving the date, and watch the listed prices, the player's
 * shares and the ids of delisted companies. The investment tests use a life from CreateInvestor,
 * whose table holds two rows with different gaps, and go through AddInvest before asking what is
 * owned. The last test covers the sum suggested from cash and savings.
 */
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class InvestmentAndStockTests
{
    // Rows of the table Invest in CreateInvestor.
    const int Bakery = 5;
    const int Laundry = 6;
    /// <summary>
    /// No row has this id and nobody owns it, so removing it must do nothing.
    /// </summary>
    const int UnknownInvestment = 7;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Prices_stay_in_their_range_and_lost_shares_are_noted(int seed)
    {
        var life = CreateLife(seed);
        var player = life.PlayerData;
        // The ids must be in ascending order, because they are compared with a sorted list at the
        // end.
        int[] ids = [.. Enumerable.Range(1, 30), StockId.OwnCompany];
        foreach (var id in ids)
        {
            player.ListedStocks.Add(new ListedStock { id = id, PriceRealTime = 20, PriceFloor = 10, PriceCap = 40 });
            player.myStocks.Add(new MyStock { id = id, holdings = 100 });
        }

        for (var move = 0; move < 200; move++)
        {
            life.StockFluxLogic();
            Assert.All(player.ListedStocks, stock => Assert.InRange(stock.PriceRealTime, 10, 40));
        }

        // The history is cut to the last few moves: after 200 of them a stock holds five entries
        // at most.
        Assert.All(player.ListedStocks, stock => Assert.InRange(stock.PriceFluxs.Count, 1, 5));
        // The player's own company may never be delisted, however its price moves.
        Assert.Contains(player.ListedStocks, stock => stock.id == StockId.OwnCompany);
        Assert.Equal(player.ListedStocks.Select(stock => stock.id), player.myStocks.Select(stock => stock.id));
        Assert.NotEmpty(player.myDelistedStockIDS);
        // Shares still held and shares noted as lost make up the starting ids exactly, so none is
        // missing and none stands in both lists.
        Assert.Equal(ids, player.myStocks.Select(stock => stock.id).Concat(player.myDelistedStockIDS).Order());
    }

    [Fact]
    public void A_price_at_its_cap_falls_by_a_fifth_at_most()
    {
        var life = CreateLife();
        for (var i = 0; i < 50; i++)
        {
            var stock = new ListedStock { id = 1, PriceRealTime = 500, PriceFloor = 1, PriceCap = 500 };
            // A new list in each round makes every move start at the cap. The floor of 1 is far
            // away, so the limit of 400 comes from the largest fall, 100 of 500.
            life.PlayerData.ListedStocks = [stock];

            life.StockFluxLogic();

            Assert.InRange(stock.PriceRealTime, 400, 499);
        }
    }

    [Fact]
    public void An_investment_is_owned_once_at_the_price_paid()
    {
        var life = CreateInvestor();
        var events = 0;
        life.AddInvestEvent += () => events++;

        life.AddInvest(Bakery, 3000);
        // The bakery is owned already, so this call changes neither its cost nor the number of
        // events.
        life.AddInvest(Bakery, 1);
        // A price of 0 means the price in the table, here 900. Laundry has no sellDay or rewardDay
        // there, so both become 0.
        life.AddInvest(Laundry, 0);
        life.RemoveInvestById(UnknownInvestment);

        Assert.Equal(
            [(Bakery, 3000, 4, 7), (Laundry, 900, 0, 0)],
            life.PlayerData.myInvests.Select(invest => (invest.id, invest.cost, invest.sellDays, invest.rewardDayTemp)));
        Assert.Equal(2, events);
    }

    [Fact]
    public void An_investment_whose_sale_failed_is_owned_but_cannot_be_sold_today()
    {
        var life = CreateInvestor();
        life.AddInvest(Bakery, 0);
        life.PlayerData.myInvests[0].state = InvestState.SaleFailed;

        // Ownership ignores the state of the sale, while checkMyInvest2 also asks whether the
        // investment can be sold now.
        Assert.True(life.checkMyInvest(Bakery));
        Assert.False(life.checkMyInvest2(Bakery));
    }

    [Theory]
    [InlineData(0, 500)]
    [InlineData(1_000, 800)]
    [InlineData(1_250, 1_000)]
    [InlineData(20_000, 10_000)]
    [InlineData(100_000, 50_000)]
    [InlineData(10_000_000_000_000_000, 50_000)]
    public void The_newspaper_suggests_a_round_sum(long wealth, int suggested)
    {
        var life = CreateLife();
        life.PlayerData.money = wealth / 2;
        life.PlayerData.bankAccount = wealth - wealth / 2;

        Assert.Equal(suggested, life.GetInvestAmount());
    }

    static DataManager CreateInvestor() => CreateLifeWith(null, ("Invest", """
        {"id":5,"costMoney":800,"sellDay":4,"rewardDay":7}
        {"id":6,"costMoney":900}
        """));
}
