using LanternStreet.Tests.Core.Ecommerce;
using LanternStreet.Tests.Core.Events;
using LanternStreet.Tests.Core.GameCompany;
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
        player.waitingBaseEvents = [3, BaseEventControlId.Eviction];
        player.gameCompanyBase.funds = 1000;
        player.businessCompanyBase.funds = 1000;
        life.senceNow = new() { id = place };

        life.CompanyAccount.RefreshFunds(-spent);

        Assert.Equal(staysOpen ? company : CompanyType.None, player.myCompanyType);
        Assert.Equal(staysOpen ? [3, BaseEventControlId.Eviction] : [BaseEventControlId.Eviction], player.waitingBaseEvents);
        var funds = company == CompanyType.GameCompany ? player.gameCompanyBase.funds : player.businessCompanyBase.funds;
        Assert.Equal(staysOpen ? 1000 - spent : 0, funds);
    }

    [Theory]
    [InlineData(2, 2, 3)]
    [InlineData(3, 6, 1)]
    [InlineData(4, 5, 8)] // the first part belongs to last year
    public void A_long_time_step_books_each_days_sales_in_their_own_season(int month, int daysBefore, int daysAfter)
    {
        var life = CreateLife();
        var game = new OnSaleProject { daySales = 10_000, price = 10 };
        var company = life.PlayerData.gameCompanyBase;
        company.onSaleProjects.Add(game);
        life.PlayerData.myCompanyType = CompanyType.GameCompany;
        life.PlayerData.SetDate(month, day: 28 - daysBefore);
        life.StudioAccount.InitGameCompanyFundFlus();

        life.ChangeDate(0, 0, daysBefore + daysAfter, 0, 0);

        var oldSeason = (month == 4 ? company.agedFundFlus : company.FundFlus)[month - 1];
        var newSeason = company.FundFlus[month % 4];
        Assert.Equal(
            (game.salesList.Take(daysBefore).Sum() * 10, game.salesList.Skip(daysBefore).Sum() * 10),
            (oldSeason.gameIncome, newSeason.gameIncome));
    }

    [Theory]
    [InlineData(CompanyType.GameCompany)]
    [InlineData(CompanyType.OnlineShop)]
    public void Salaries_of_several_seasons_are_booked_one_in_each(int company)
    {
        var life = company == CompanyType.GameCompany ? TestStudio.Create() : TestShop.Create();
        life.GoTo(PlaceId.Street);

        life.ChangeDate(0, 0, 60, 0, 0); // from season 2 to season 4

        var player = life.PlayerData;
        var costs = company == CompanyType.GameCompany
            ? player.gameCompanyBase.FundFlus.Select(season => season.staffCost).ToArray()
            : [.. player.businessCompanyBase.FundFlus.Select(season => season.staffCost)];
        Assert.True(costs[2] > 0);
        Assert.Equal([0, 0, costs[2], costs[2]], costs);
    }
}
