using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Companies;

public class CompanyAccountTests
{
    [Theory]
    [InlineData(CompanyType.GameCompany, PlaceId.GameCompany, 1000, true)]
    [InlineData(CompanyType.GameCompany, PlaceId.GameCompany, 1001, false)]
    [InlineData(CompanyType.GameCompany, PlaceId.Street, 1001, true)] // the player is not in the office
    [InlineData(CompanyType.OnlineShop, PlaceId.OnlineShop, 999, true)]
    [InlineData(CompanyType.OnlineShop, PlaceId.OnlineShop, 1000, false)]
    public void A_company_without_money_closes_in_its_office(int company, int place, long spent, bool staysOpen)
    {
        var life = CreateLife();
        var player = life.PlayerData;
        player.myCompanyType = company;
        player.waitingBaseEvents = [3];
        player.gameCompanyBase.funds = 1000;
        player.businessCompanyBase.funds = 1000;
        life.senceNow = new() { id = place };

        life.CompanyAccount.RefreshFunds(-spent);

        Assert.Equal(staysOpen ? company : CompanyType.None, player.myCompanyType);
        Assert.Equal(staysOpen ? [3] : [], player.waitingBaseEvents);
        var funds = company == CompanyType.GameCompany ? player.gameCompanyBase.funds : player.businessCompanyBase.funds;
        Assert.Equal(staysOpen ? 1000 - spent : 0, funds);
    }
}
