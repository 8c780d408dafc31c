using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Rules;

public class CompanyFundsTests
{
    const int Shop = 1;
    const int Games = 2;
    const int ShopOffice = 20;
    const int GamesOffice = 21;

    [Theory]
    [InlineData(Games, GamesOffice, 1000, true)]
    [InlineData(Games, GamesOffice, 1001, false)]
    [InlineData(Games, Map, 1001, true)] // nobody has looked at the books yet
    [InlineData(Shop, ShopOffice, 999, true)]
    [InlineData(Shop, ShopOffice, 1000, false)]
    public void A_company_without_money_closes_in_its_office(int company, int place, long spent, bool goesOn)
    {
        var life = CreateLife();
        var player = life.PlayerData;
        player.myCompanyType = company;
        player.waitingBaseEvents = [3];
        player.gameCompanyBase.funds = player.businessCompanyBase.funds = 1000;
        life.senceNow = new() { id = place };

        life.RefreshFunds(-spent);

        Assert.Equal(goesOn ? company : 0, player.myCompanyType);
        Assert.Equal(goesOn ? [3] : [], player.waitingBaseEvents);
        var funds = company == Games ? player.gameCompanyBase.funds : player.businessCompanyBase.funds;
        Assert.Equal(goesOn ? 1000 - spent : 0, funds);
    }

    [Fact]
    public void Whoever_left_the_company_comes_back_for_more_and_a_new_company_for_the_old_price()
    {
        var life = LifeWith(null, ("Staff", """
            {"id":7,"baseSalary":3001}
            {"id":8,"baseSalary":3000}
            """));

        life.StaffMarket.baseSalaryUp(7);
        life.StaffMarket.baseSalaryUp(7);

        Assert.Equal((6751, 3000), (life.StaffMarket.GetAskedSalary(7), life.StaffMarket.GetAskedSalary(8)));
        life.PlayerData.gameCompanyBase = new();
        Assert.Equal(3001, life.StaffMarket.GetAskedSalary(7));
    }
}
