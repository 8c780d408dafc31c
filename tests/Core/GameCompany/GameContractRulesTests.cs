namespace LanternStreet.Tests.Core.GameCompany;

public class GameContractRulesTests
{
    readonly DataManager life = TestLife.CreateLife();

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;
    GameCompanyFundFlu Account => Company.FundFlus[life.PlayerData.month - 1];

    public GameContractRulesTests()
    {
        life.PlayerData.SetDate(month: 1, day: 27);
        life.PlayerData.myCompanyType = CompanyType.GameCompany;
        life.senceNow = new Sence { id = PlaceId.GameCompany };
        Company.funds = 100_000;
    }

    [Fact]
    public void A_month_that_begins_during_several_days_brings_three_offers_of_which_one_fits_best()
    {
        life.ChangeDate(0, 0, 4, 0, 0);

        Assert.Equal(3, Company.gcContracts.Count);
        Assert.Single(Company.gcContracts, offer => offer.Id == 10001);
    }

    [Fact]
    public void A_running_contract_keeps_its_offers()
    {
        var offer = life.GameContracts.GetOffers()[0];
        life.GameContracts.Accept(offer);

        life.ChangeDate(0, 0, 4, 0, 0);

        Assert.Same(offer, life.GameContracts.GetOffers()[0]);
    }

    [Fact]
    public void Accepting_pays_in_advance_and_cancelling_costs_the_fine()
    {
        var offer = life.GameContracts.GetOffers()[0];

        life.GameContracts.Accept(offer);
        life.GameContracts.Accept(offer);

        Assert.Equal((100_000 + offer.downpayment, offer.downpayment), (Company.funds, Account.gameIncome));
        Assert.True(life.GamePlans.CreatePlan() is { IsContract: true, TypeId: 10001, Platform.id: 3 });

        Company.funds = 500_000;
        life.GameContracts.Cancel();
        Assert.Equal((500_000 - offer.fine, offer.fine), (Company.funds, Account.otherCost));
        Assert.False(life.GameContracts.IsRunning);
    }

    [Fact]
    public void A_fine_above_the_funds_closes_the_company()
    {
        life.GameContracts.Accept(life.GameContracts.GetOffers()[0]);
        Company.funds = 1000;

        life.GameContracts.Cancel();

        Assert.False(life.Studio.IsOpen);
    }

    [Fact]
    public void A_contract_for_something_unknown_is_refused()
    {
        Company.techs.Add(new GameCompanyTech { TechId = 10001 });

        Assert.Equal(Refusal.OfStudio(50034), life.GameContracts.RefusalOfContract(life.GameContracts.GetOffers()[0]));
    }
}
