namespace LanternStreet.Tests.Core.GameCompany;

public class GameSalesRulesTests
{
    readonly DataManager life = ReleaseLife.Create(funds: 0);

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    [Theory]
    [InlineData(false, 405_000)]
    [InlineData(true, 81_000)]
    public void The_engines_owner_and_the_publisher_take_their_part_of_the_first_day(bool isContract, long income)
    {
        var game = new OnSaleProject { daySales = 9_000, price = 50, engineCommision = 10, commision = 20 };
        game.isContract = isContract;
        Company.onSaleProjects.Add(game);

        life.ChangeDate(0, 0, 1, 0, 0);

        Assert.Equal((income, income, 9_000), (Company.funds, Company.FundFlus[1].gameIncome, game.salesList.Single()));
    }

    [Fact]
    public void Sales_beyond_the_range_of_an_int_are_counted_in_full()
    {
        Company.onSaleProjects.Add(new OnSaleProject { daySales = 3_000_000_000, price = 200 });
        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.Equal(600_000_000_000, Company.funds);
    }

    [Fact]
    public void A_game_sells_until_hardly_anybody_buys_it_and_then_reports_its_result_once()
    {
        Company.onSaleProjects.Add(new OnSaleProject { name = "Duck", daySales = 10_000, price = 10, score = 8 });
        Company.soldProjects = [.. Enumerable.Range(0, 15).Select(_ => new SoldProject { name = "old", isShow = true })];
        var days = 0;
        while (Company.onSaleProjects.Count > 0 && days < 400)
        {
            life.ChangeDate(0, 0, 1, 0, 0);
            days++;
        }

        Assert.InRange(days, 20, 120);
        Assert.Equal(15, Company.soldProjects.Count);
        var result = life.GameSales.TakeResult()!;
        Assert.Equal(Company.funds, result.Game.income);
        Assert.Equal(result.Game.totalSales * 10, result.Game.income);
        Assert.Equal(((int)result.Game.totalSales / 10, "Duck"), (Company.fans, result.Game.name));
        Assert.Null(life.GameSales.TakeResult());
    }

    [Theory]
    [InlineData(4, 2_000, -100)]
    [InlineData(8, 250_000, 1_800)]
    [InlineData(5, 1_000_000, 300)]
    public void The_score_decides_whether_fans_come_or_go(int score, int fans, int change)
    {
        Company.fans = fans;
        Company.soldProjects.Add(new SoldProject { totalSales = 30_000, score = score });
        Assert.Equal(change, life.GameSales.TakeResult()!.FansChange);
        Assert.Equal(fans + change, Company.fans);
    }

    [Fact]
    public void Only_adverts_of_the_favoured_kind_add_sales_but_all_of_them_run_out()
    {
        Company.funds = 100_000;
        Company.gcCurrentAD.bonus = 1;
        life.PlayerData.Diamonds = 2;
        var loud = new OnSaleProject { daySales = 1_000 };
        var quiet = new OnSaleProject { daySales = 1_000 };
        Company.onSaleProjects = [loud, quiet];
        var chosen = life.GameData.AllGCAD.Where(advert => advert.type == 1).ToList();

        Assert.True(life.GameAdverts.Place(loud, chosen, days: 2));
        Assert.True(life.GameAdverts.Place(quiet, [life.GameData.AllGCAD[2]], days: 1));
        Assert.Equal((79_000, 0, 21_000), (Company.funds, life.PlayerData.Diamonds, Company.FundFlus[1].adCost));
        Assert.DoesNotContain(Company.onSaleProjects, game => game.ADDays == 0);
        chosen.Clear();
        life.ChangeDate(0, 0, 1, 0, 0);

        Assert.Equal((1_450, 1_000), (loud.salesList[0], quiet.salesList[0]));
        Assert.Equal((1, 0), (loud.ADDays, quiet.ADDays));
    }

    [Theory]
    [InlineData(1, true, 0, 97_000)]
    [InlineData(0, false, 0, 100_000)]
    public void An_advert_costs_a_diamond_besides_its_price(int diamonds, bool isPlaced, int diamondsLeft, long fundsLeft)
    {
        (Company.funds, life.PlayerData.Diamonds) = (100_000, diamonds);
        var game = new OnSaleProject();

        Assert.Equal(isPlaced, life.GameAdverts.Place(game, [life.GameData.AllGCAD[0]], days: 1));

        Assert.Equal((diamondsLeft, fundsLeft, isPlaced ? 1 : 0), (life.PlayerData.Diamonds, Company.funds, game.ADDays));
    }

    [Theory]
    [InlineData(0, 1, 2, 4_500)]
    [InlineData(0, 2, 2, 8_730)]
    [InlineData(3, 1, 2, 4_230)] // sales have fallen by tomorrow
    [InlineData(0, 14, 2, 8_730)]
    [InlineData(0, 14, 0, 4_500)] // until the next visit
    public void The_forecast_of_adverts_counts_only_the_days_that_their_fashion_lasts(int soldDays, int days, int daysOfFashion, long income)
    {
        life.PlayerData.week = WeekdayId.Sunday;
        Company.gcCurrentAD = new GameCompanyCurrentAD { bonus = 1, days = daysOfFashion };
        var game = new OnSaleProject { daySales = 1_000, price = 10, soldDays = soldDays };
        var adverts = life.GameData.AllGCAD.Where(advert => advert.type == 1);
        Assert.Equal(income, adverts.Sum(advert => life.GameAdverts.ExpectedIncomeOf(game, advert, days)));
    }

    [Fact]
    public void The_news_of_the_week_appears_in_the_office_and_a_fashion_in_adverts_lasts_two_weeks()
    {
        Company.years = 3;
        life.PlayerData.SetDate(month: 2, day: 13);
        life.Studio.BeginVisit().Arrive();
        var trend = Company.gcCurrentAD;
        Assert.Equal((0, 14), (life.IndustryNews.CurrentId, trend.days));

        life.ChangeDate(0, 0, 2, 0, 0);
        Assert.Equal(10, life.IndustryNews.CurrentId);
        Assert.NotNull(life.IndustryNews.TakeHeadline());
        life.Studio.BeginVisit().Arrive();
        Assert.Null(life.IndustryNews.TakeHeadline());

        life.senceNow = new Sence { id = PlaceId.OnlineShop };
        life.ChangeDate(0, 0, 12, 0, 0);
        Assert.Equal((10, 0), (life.IndustryNews.CurrentId, trend.days));
        life.Studio.BeginVisit().Arrive();
        Assert.NotSame(trend, Company.gcCurrentAD);
    }

    [Theory]
    [InlineData(11, 12)]
    [InlineData(12, 13)]
    [InlineData(13, 12)]   // after the last year of the table
    [InlineData(40, 13)]
    public void The_news_of_the_latest_years_return_for_ever(int year, int newsId)
    {
        Company.years = year;
        life.PlayerData.SetDate(month: 2, day: 15);

        life.Studio.BeginVisit().Arrive();

        Assert.Equal(newsId, life.IndustryNews.CurrentId);
    }
}
