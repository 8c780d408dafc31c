using static LanternStreet.Core.State.SaleOutcome;
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Finance;

public class InvestmentSaleTests
{
    const int Cost = 1_000;
    const int Cash = 5_000;

    readonly DataManager life = CreateLifeWith(null,
        ("Invest", """{"id":1,"sellType":1}"""), ("MyCompanyInvest", """{"id":1,"cost":100000}"""));

    readonly MyInvest invest = new() { id = 1, cost = Cost };

    public InvestmentSaleTests()
    {
        life.OpenCashFlow();
        Player.myInvests.Add(invest);
        Player.money = Cash;
        Player.Diamonds = 2;
        Player.press = 50;
    }

    PlayerData Player => life.PlayerData;

    /// <summary>Spins until the lights have stopped on these outcomes. All but the last are accepted.</summary>
    static InvestmentSale Spin(InvestmentSale sale, params SaleOutcome[] outcomes)
    {
        foreach (var outcome in outcomes)
        {
            sale.Accept();
            Assert.Equal(outcome, sale.Spin(CellOf(sale.Roulette, outcome), blue: 0));
        }
        return sale;
    }

    static int CellOf(SaleRoulette roulette, SaleOutcome outcome) =>
        Enumerable.Range(0, roulette.YellowCells.Count).First(yellow => roulette.OutcomeAt(yellow, blue: 0) == outcome);

    InvestmentSale PersonalSaleWith(params SaleOutcome[] outcomes) => Spin(new PersonalSale(life, invest), outcomes);

    [Fact]
    public void A_triple_offer_without_a_spin_ends_the_lesson()
    {
        Player.FirstNewsInvest = NewsLessonStep.ChooseSale;
        var sale = life.Investments.StartSale(invest)!;

        sale.OfferTriple();
        sale.Accept();

        Assert.Equal((Cash + 3 * Cost, NewsLessonStep.None), (Player.money, Player.FirstNewsInvest));
    }

    [Theory]
    [InlineData(false, new[] { 154, 30, 45, 27, 16, 16, 32 })]
    [InlineData(true, new[] { 150, 45, 45, 16, 16, 16, 32 })]
    public void Without_aiming_the_odds_are_those_of_the_cells(bool isCompany, int[] casesIn320)
    {
        var roulette = isCompany ? SaleRoulette.Company : SaleRoulette.Personal;
        foreach (var outcome in Enum.GetValues<SaleOutcome>())
            Assert.Equal(casesIn320[(int)outcome] / 320.0, roulette.ChanceOf(outcome), tolerance: 1e-9);
    }

    [Theory]
    [InlineData(false, false, new[] { 20, 34, 22, 24 })]
    [InlineData(false, true, new[] { 9, 14, 9, 68 })]
    [InlineData(true, false, new[] { 11, 33, 33, 23 })]
    public void The_ways_in_which_a_sale_ends_add_up_to_100_per_cent(bool isCompany, bool isLastSpin, int[] percents)
    {
        var endings = (isCompany ? SaleRoulette.Company : SaleRoulette.Personal).EndingsOf(isLastSpin);
        Assert.Equal([TripleOffer, DoubleOffer, OfferAtCost, Ruin], endings.Select(ending => ending.Outcome));
        Assert.Equal(percents, endings.Select(ending => ending.Percent));
    }

    [Fact]
    public void Only_the_forecast_of_the_last_spin_counts_the_investment_as_lost_without_an_offer()
    {
        var sale = PersonalSaleWith(NoBuyer);
        sale.Accept();

        Assert.Equal((0, -3_000), ForecastsOf(new PersonalSale(life, invest)));
        Assert.Equal((-Cost, -3_000 - Cost), ForecastsOf(sale));
        Assert.Equal(-772, sale.AverageGain, tolerance: 1);

        // No spin is left, and the declined offer has not failed.
        Assert.Equal((0, -3_000), ForecastsOf(Spin(sale, DoubleOffer)));

        static (long, long) ForecastsOf(InvestmentSale sale) => (sale.ForecastOf(NoBuyer), sale.ForecastOf(SmallLoss));
    }

    [Fact]
    public void A_sale_pays_once_and_teaches_by_its_multiple()
    {
        var iq = Player.iq;
        Player.credit = 60;
        var sale = PersonalSaleWith(DoubleOffer);
        var secondSale = PersonalSaleWith(TripleOffer);

        sale.Accept();
        sale.Accept();
        secondSale.Accept();
        sale.Leave();

        Assert.Empty(Player.myInvests);
        Assert.Equal((Cash + 2 * Cost, 2 * Cost), (Player.money, Player.dayCashFlow.investIncome));
        Assert.Equal((40, iq + 4, 65), (Player.press, Player.iq, Player.credit));
        Assert.True(Player.newsInvestSell);
    }

    [Theory]
    [InlineData(NoBuyer, false, InvestState.SaleFailed, Cash, 2)]
    [InlineData(SmallLoss, false, InvestState.SaleFailed, Cash - 3_000, 2)]
    [InlineData(LargeLoss, false, InvestState.SaleFailed, 0, 2)]
    [InlineData(LargeLoss, true, InvestState.SaleFailed, Cash, 0)]
    [InlineData(OfferAtCost, false, InvestState.SaleGivenUp, Cash, 2)]
    public void The_second_spin_decides_the_state_after_leaving(
        SaleOutcome last, bool paysDiamonds, int state, int cash, int diamonds)
    {
        var sale = PersonalSaleWith(NoBuyer, last);
        sale.Decline();
        if (paysDiamonds) Assert.True(sale.PayDiamonds());
        else sale.Accept();
        Assert.Null(sale.Spin(0, 0));
        sale.Leave();

        Assert.Equal((state, cash, diamonds, 60), (invest.state, Player.money, Player.Diamonds, Player.press));
        Assert.Equal(Cash - cash, Player.dayCashFlow.mishapCost);
        Assert.Null(life.Investments.StartSale(invest, hasTip: true));
    }

    [Theory]
    [InlineData(Ruin, 4, false, Cash, 4)]
    [InlineData(Ruin, 5, true, Cash, 0)]
    [InlineData(SmallLoss, 1, true, Cash - 3_000, 1)]
    [InlineData(TripleOffer, 0, false, Cash + 3 * Cost, 0)]
    public void Quitting_answers_a_pending_outcome(SaleOutcome outcome, int diamonds, bool isKept, int cash, int diamondsLeft)
    {
        Player.Diamonds = diamonds;
        PersonalSaleWith(outcome).Leave();
        Assert.Equal((isKept, cash, diamondsLeft), (life.checkMyInvest(1), Player.money, Player.Diamonds));
    }

    [Fact]
    public void A_loss_without_any_cash_costs_no_diamonds()
    {
        Player.money = 0;
        var sale = PersonalSaleWith(LargeLoss);
        Assert.False(sale.PayDiamonds());
        sale.Leave();
        Assert.Equal((true, 2), (life.checkMyInvest(1), Player.Diamonds));
    }

    [Fact]
    public void A_company_sale_pays_into_the_funds_and_its_second_failure_ends_it()
    {
        Player.myCompanyType = CompanyType.OnlineShop;
        var company = Player.businessCompanyBase;
        var held = new MyCompanyInvestData { id = 1 };
        company.MyCompanyInvests.Add(held);
        company.funds = 1;

        var failed = Spin(new CompanySale(life, held), NoBuyer, NoBuyer);
        failed.Accept();
        Assert.Equal((true, InvestState.SaleFailed), (failed.IsOver, held.status));

        Spin(new CompanySale(life, held), TripleOffer).Accept();
        const long Price = 3_000_000_000;
        Assert.Equal((Price + 1, Price), (company.funds, company.monthly.otherIncome));
        Assert.Equal(Price, company.FundFlus[Player.month - 1].investIncome);
        Assert.Empty(company.MyCompanyInvests);
        Assert.Equal((Cash, 50), (Player.money, Player.press));
    }
}
