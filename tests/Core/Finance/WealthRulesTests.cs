namespace LanternStreet.Tests.Core.Finance;

public class WealthRulesTests
{
    [Fact]
    public void A_closed_week_keeps_what_the_player_owned_and_owed()
    {
        var player = TestLife.PlayerAfterDays(7, life =>
        {
            var owner = life.PlayerData;
            owner.hasHome = true;
            owner.myHouse.id = 2;
            owner.ListedStocks.Add(new ListedStock { id = 1, PriceRealTime = 28 });
            owner.myStocks.Add(new MyStock { id = 1, holdings = 300 });
            owner.myCompanyType = CompanyType.OnlineShop;
            owner.businessCompanyBase = new BusinessCompanyBase { funds = 5_000_000_000, payRent = true };
            owner.businessCompanyBase.shareHoldings = [new() { holding = 90 }, new() { npcId = 60, holding = 10 }];
        });

        var week = player.moneyFluList[^2];
        Assert.Equal((8400, 9000, 4_500_000_000), (week.stockSave, week.estate, week.company));
    }
}
