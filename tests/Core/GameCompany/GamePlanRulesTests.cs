namespace LanternStreet.Tests.Core.GameCompany;

public class GamePlanRulesTests
{
    static readonly GameProjectPre Small = new() { nameId = GameSize.Small.Id, timePara = 1, costPara = 1, pricePara = 1 };

    readonly DataManager life = TestLife.CreateLifeWith(shell: null,
        ("GameProject", """{"id":10001,"typeId":10001,"contentId":20001,"degree":2,"stagePoint":[1,4,7],"cost":60000,"saleRange":[30,50],"basicValue":1.6}"""));

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;
    GameCompanyFundFlu Account => Company.FundFlus[life.PlayerData.month - 1];

    static GamePlan Plan => new()
    {
        Name = "Duck",
        Dimensions = new GameProjectPre(),
        Style = new GameProjectPre(),
        Size = Small,
        TypeId = 10001,
        ContentId = 20001,
        Platform = new GamingPlatform { id = 3, licenceFee = 15, popularTypeId = 10001 },
        Engine = new GameEngine { unlock = true },
    };

    public GamePlanRulesTests()
    {
        life.PlayerData.myCompanyType = CompanyType.GameCompany;
        Company.funds = 100_000;
    }

    [Fact]
    public void A_game_costs_what_its_preview_says()
    {
        var forecast = life.GamePlans.Preview(Plan)!;
        Assert.Equal((35, 55), (forecast.LowestPrice, forecast.HighestPrice));
        Assert.Equal((48, 24), (forecast.Days, life.GamePlans.Preview(Plan with { IsFast = true })!.Days));
        Assert.True(forecast.SuitsPlatform);

        life.GamePlans.BeginGame(Plan);

        Assert.Equal(75_000, forecast.TotalCost);
        Assert.Equal((25_000, 75_000), (Company.funds, Account.devCost));
        Assert.Equal((10001, 75_000), (Company.myGameProject.id, Company.myGameProject.cost));
        Assert.InRange(Company.myGameProject.price, 35, 55);
    }

    [Theory]
    [InlineData(true, 10001)]
    [InlineData(false, null)]
    public void The_popular_type_is_advised_only_if_the_company_can_make_such_a_game(bool isContentLearnt, int? type)
    {
        Company.PopProjectId = 10001;
        Company.techs = [new() { TechId = 10001, unlock = 1 }, new() { TechId = 20001, unlock = isContentLearnt ? 1 : 0 }];
        Assert.Equal(type, life.GamePlans.FindPopularType());
        Assert.Equal((35, 55), life.GamePlans.PricesWith(20001));
    }

    [Theory]
    [InlineData(2_799, 20, 6)]
    [InlineData(2_800, 20, 8)]
    [InlineData(25_000, 20, 10)]
    [InlineData(25_000, 6, 8)]
    public void Quality_and_fit_limit_the_score_of_a_game(double quality, int fit, int score) =>
        Assert.Equal(score, ScoreSheet.BestScoreWith(ScoreSheet.QualityPointsFor(quality, GameSize.Small), fit));

    [Fact]
    public void Presets_add_up_and_the_size_multiplies_them()
    {
        var forecast = life.GamePlans.Preview(Plan with
        {
            Dimensions = new GameProjectPre { timePara = .2, costPara = .4, pricePara = .3 },
            Style = new GameProjectPre { timePara = .05, costPara = .1, pricePara = .2 },
            Size = new GameProjectPre { timePara = 2, costPara = 3, pricePara = 2 },
        })!;

        Assert.Equal((270_000, 95, 155), (forecast.DevelopmentCost, forecast.LowestPrice, forecast.HighestPrice));
        Assert.Equal(120, forecast.Days);
    }

    [Theory]
    [InlineData(75_000, 0, 0)]
    [InlineData(74_999, 0, 50026)] // the licence fee counts too
    [InlineData(80_000, 20_000, 0)]
    [InlineData(79_999, 20_000, 50026)]
    public void The_funds_must_cover_the_cost_and_the_engines_price(long funds, int enginePrice, int refusal)
    {
        Company.funds = funds;

        var plan = Plan with { Engine = new GameEngine { unlock = true, cost = enginePrice } };
        Assert.Equal(TestLife.RefusalWith(refusal, Refusal.OfStudio), life.GamePlans.RefusalOfGame(plan));
    }

    [Theory]
    [InlineData("", 50004)]
    [InlineData("Duck!", 50003)]
    [InlineData("TwelveLetter", 0)]
    public void A_game_needs_a_name_that_can_be_printed(string name, int refusal) =>
        Assert.Equal(TestLife.RefusalWith(refusal, Refusal.OfStudio), life.GamePlans.RefusalOfGame(Plan with { Name = name }));

    [Fact]
    public void How_well_a_pair_fits_is_known_once_such_a_game_is_out()
    {
        Assert.Equal(0, life.GamePlans.Preview(Plan)!.KnownFit);
        Company.developedGames.Add(new DevelopedGame { gameId = 10001 });
        Assert.Equal(2, life.GamePlans.Preview(Plan)!.KnownFit);
    }

    [Fact]
    public void A_pair_without_a_project_begins_nothing()
    {
        var plan = Plan with { ContentId = 20002 };

        life.GamePlans.BeginGame(plan);

        Assert.Equal((Refusal.OfStudio(50045), 0), (life.GamePlans.RefusalOfGame(plan), Company.myGameProject.id));
    }

    [Fact]
    public void An_engine_is_bought_once()
    {
        var engine = new GameEngine { cost = 100_000 };

        life.GamePlans.BuyEngine(engine);
        life.GamePlans.BuyEngine(engine);

        Assert.True(engine.unlock);
        Assert.Equal(0, Company.funds);
    }
}
