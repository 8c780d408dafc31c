/*
 * Checks how investments are added, owned and offered, without the stock market. CreateInvestor
 * supplies a life with two investments in its table; the tests change it through AddInvest and
 * then read myInvests or the two ownership checks. The same cases stand in
 * InvestmentAndStockTests, so a changed rule must be changed there too.
 */
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class InvestmentTests
{
    // Rows of the table Invest in CreateInvestor.
    const int Bakery = 5;
    const int Laundry = 6;
    const int UnknownInvestment = 7;

    [Fact]
    public void An_investment_is_owned_once_at_the_price_paid()
    {
        var life = CreateInvestor();
        var events = 0;
        life.AddInvestEvent += () => events++;

        life.AddInvest(Bakery, 3000);
        life.AddInvest(Bakery, 1);
        // Paying 0 falls back to costMoney, which gives 900.
        life.AddInvest(Laundry, 0);
        life.RemoveInvestById(UnknownInvestment);

        Assert.Equal(
            [(Bakery, 3000, 4, 7), (Laundry, 900, 0, 0)],
            life.PlayerData.myInvests.Select(invest => (invest.id, invest.cost, invest.sellDays, invest.rewardDayTemp)));
        // Two investments were really added. The repeated purchase and the removal of an unknown
        // id raise no event.
        Assert.Equal(2, events);
    }

    [Fact]
    public void An_investment_whose_sale_failed_is_owned_but_cannot_be_sold_today()
    {
        var life = CreateInvestor();
        life.AddInvest(Bakery, 0);
        life.PlayerData.myInvests[0].state = InvestState.SaleFailed;

        Assert.True(life.checkMyInvest(Bakery));
        Assert.False(life.checkMyInvest2(Bakery));
    }

    /// <summary>
    /// The suggestion is never below 500 here, even with nothing owned, and stops at 50,000 for the
    /// richest.
    /// </summary>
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
