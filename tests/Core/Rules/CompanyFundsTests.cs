using static LanternStreet.Tests.Core.Rules.SmallStreet;

namespace LanternStreet.Tests.Core.Rules;

public class CompanyFundsTests
{
    const int Shop = 1, Games = 2, ShopOffice = 20, GamesOffice = 21;

    [Theory]
    [InlineData(Games, GamesOffice, 1000, true)]
    [InlineData(Games, GamesOffice, 1001, false)]
    [InlineData(Games, Map, 1001, true)] // nobody has looked at the books yet
    [InlineData(Shop, ShopOffice, 999, true)]
    [InlineData(Shop, ShopOffice, 1000, false)]
    public void A_company_without_money_closes_in_its_office(int company, int place, long spent, bool goesOn)
    {
        var life = Life();
        var player = life.PlayerData;
        player.myCompanyType = company;
        player.waitingBaseEvents = [3];
        player.gameCompanyBase.funds = player.businessCompanyBase.funds = 1000;
        life.senceNow = new() { id = place };

        life.RefreshFunds(-spent);

        Assert.Equal(goesOn ? company : 0, player.myCompanyType);
        Assert.Equal(goesOn ? [3] : [], player.waitingBaseEvents);
        Assert.Equal(goesOn ? 1000 - spent : 0, company == Games ? player.gameCompanyBase.funds : player.businessCompanyBase.funds);
    }
}
