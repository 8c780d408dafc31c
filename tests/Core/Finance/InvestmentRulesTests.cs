using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Finance;

public class InvestmentRulesTests
{
    [Theory]
    [InlineData(InvestSellType.Newspaper, InvestState.SaleFailed, 0, SaleStatus.TriedToday, true)]
    [InlineData(InvestSellType.NewspaperOnce, InvestState.Held, 0, SaleStatus.WaitsForTip, true)]
    [InlineData(InvestSellType.NewspaperOnce, InvestState.SaleFailed, 0, SaleStatus.NoBuyer, true)]
    [InlineData(InvestSellType.FromList, InvestState.Held, 2, SaleStatus.Maturing, true)]
    [InlineData(InvestSellType.FromList, InvestState.Held, 0, SaleStatus.Ready, true)]
    [InlineData(InvestSellType.FromList, InvestState.SaleGivenUp, 0, SaleStatus.TriedToday, true)]
    [InlineData(InvestSellType.FromList, InvestState.SaleFailed, 0, SaleStatus.NoBuyer, false)]
    public void The_sell_type_decides_the_status_and_the_listing(
        int sellType, int state, int daysToWait, SaleStatus status, bool isListed)
    {
        var life = CreateLifeWith(null, ("Invest", $$"""{"id":1,"sellType":{{sellType}}}"""));
        var invest = new MyInvest { id = 1, state = state, sellDays = daysToWait, cost = 500 };
        life.PlayerData.myInvests.Add(invest);

        Assert.Equal(status, life.Investments.SaleStatusOf(invest));
        Assert.Equal(status == SaleStatus.NoBuyer ? 0 : 500, life.Investments.TotalCost);
        Assert.Equal(isListed, life.Investments.Listed.Contains(invest));
    }

    [Fact]
    public void Those_that_can_be_sold_are_listed_first_and_then_those_that_pay_next()
    {
        var life = CreateLifeWith(null, ("Invest", $$"""
            {"id":1,"type":2,"sellType":{{InvestSellType.Newspaper}}}
            {"id":2,"type":1,"sellType":{{InvestSellType.Newspaper}}}
            {"id":3,"type":2,"sellType":{{InvestSellType.FromList}}}
            """));
        MyInvest waits = new() { id = 1 };
        MyInvest paysInFiveDays = new() { id = 2, rewardDayTemp = 5 };
        MyInvest paysTomorrow = new() { id = 2, rewardDayTemp = 1 };
        MyInvest maturesInThreeDays = new() { id = 3, sellDays = 3 };
        MyInvest ready = new() { id = 3 };
        life.PlayerData.myInvests = [waits, paysInFiveDays, maturesInThreeDays, paysTomorrow, ready];

        Assert.Equal([ready, paysTomorrow, maturesInThreeDays, paysInFiveDays, waits], life.Investments.Listed);
    }
}
