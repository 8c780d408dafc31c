namespace LanternStreet.Tests.Core.GameCompany;

public class GameReviewRulesTests
{
    readonly DataManager life = ReleaseLife.Create();

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    [Theory]
    [InlineData(new[] { 1, 2, 3 }, 100_000, true, 1f)]
    [InlineData(new[] { 1, 3 }, 90_000, false, .8f)]
    [InlineData(new[] { 1 }, 0, false, .3f)]
    [InlineData(new int[0], 0, false, 0f)]
    public void Languages_cost_money_and_five_days_once(int[] ids, long cost, bool isComplete, float fansFactor)
    {
        var game = life.AddFinishedGame();
        game.hasLanguages = false;
        GameCompanyLanguage[] languages = [.. ids.Select(id => life.GameData.AllGCLanguages[id - 1])];

        life.Translations.Translate(languages);
        life.Translations.Translate(languages);

        Assert.Equal((1_000_000 - cost, cost > 0 ? 6 : 1), (Company.funds, life.PlayerData.day));
        Assert.Equal((isComplete, fansFactor), (game.allLan, game.lanBuff));
        Assert.Equal(StudioStep.Review, new StudioVisit(life).Next);
    }

    [Theory]
    [InlineData(25_000, 6, 1, 10)]
    [InlineData(24_999, 6, 1, 8)]
    [InlineData(2_799, 6, 1, 6)]
    [InlineData(2_800, 2, 0, 5)]
    public void The_first_reviewers_give_the_score_of_the_score_sheet(double quality, int people, int focus, int score)
    {
        var game = life.AddFinishedGame();
        game.quality = [quality, 0, 0, 0, 0, 0];
        game.step_job = [people, people, people];
        game.step_unlock = [focus, focus, focus];

        life.GameReviews.Publish();

        Assert.Equal(score, life.GameReviews.CreateScoreSheet().Score);
        Assert.Equal([score, score], life.GameReviews.Review!.scores[..2]);
        Assert.All(life.GameReviews.Review.scores, each => Assert.InRange(each, score - 1, Math.Min(score + 1, 10)));
        Assert.Equal(5, life.GameReviews.Review.comments.Distinct().Count());
    }

    [Fact]
    public void No_comment_comes_back_in_the_next_games()
    {
        var comments = new List<int>();
        for (var made = 0; made < 3; made++)
        {
            life.AddFinishedGame().quality = [2_800, 0, 0, 0, 0, 0];
            life.GameReviews.Publish();
            comments.AddRange(life.GameReviews.Review!.comments);
            life.GameReviews.GiveUp();
        }

        Assert.Equal(comments.Distinct(), comments);
    }

    [Fact]
    public void One_bug_ruins_the_score()
    {
        life.AddFinishedGame().bugs = 1;
        life.GameReviews.Publish();
        Assert.InRange(life.GameReviews.Score, 0, 2);
    }

    [Fact]
    public void A_review_is_drawn_and_fined_only_once()
    {
        var game = life.AddFinishedGame();
        game.isContract = true;
        game.bugs = 1;
        game.gameEngine = new GameEngine { qualityList = [50, 10, 0, 0, 0] };
        Company.CurrentContract = new GameCompanyContract { Id = 1, score = 7, fine = 30_000 };

        life.GameReviews.Publish();
        var scores = life.GameReviews.Review!.scores;
        life.GameReviews.Publish();
        life.GameReviews.AddClipBonus();
        var score = life.GameReviews.Score;
        life.GameReviews.AddClipBonus();

        Assert.Same(scores, life.GameReviews.Review.scores);
        Assert.Equal(score, life.GameReviews.Score);
        Assert.Equal((970_000, 5_500, 4), (Company.funds, (int)Math.Round(game.quality[1]), life.PlayerData.day));
    }

    [Fact]
    public void The_fine_falls_due_when_the_review_is_out()
    {
        life.AddFinishedGame().isContract = true;
        life.PlayerData.SetDate(month: 1, day: 27, hour: 10);
        Company.CurrentContract = new GameCompanyContract { Id = 1, score = 11, fine = 30_000 };

        life.GameReviews.Publish();

        Assert.Equal([0, 30_000], Company.FundFlus[..2].Select(month => month.otherCost));
    }

    [Fact]
    public void A_company_that_closes_before_the_review_has_none()
    {
        life.AddFinishedGame();
        life.changeTimeEvent += () => life.StudioAccount.Pay(2_000_000, month => ref month.staffCost);

        life.GameReviews.Publish();

        Assert.Null(life.GameReviews.Review);
    }

    [Fact]
    public void The_reviewers_words_follow_a_score_that_a_clip_has_raised()
    {
        const int fairReviews = 41001;
        const int goodReviews = 42001;
        life.AddFinishedGame();
        life.GameReviews.Publish();
        var review = life.GameReviews.Review!;
        (review.scores, review.comments) = ([4, 4, 6, 6, 6], [fairReviews, fairReviews + 1, fairReviews + 2, fairReviews + 3, fairReviews + 4]);

        life.GameReviews.AddClipBonus();

        Assert.Equal([fairReviews, fairReviews + 1], review.comments[..2]);
        Assert.All(review.comments[2..], comment => Assert.InRange(comment, goodReviews, goodReviews + 15));
    }

    [Fact]
    public void A_guided_task_asks_for_the_score_as_it_was_announced()
    {
        var task = new MyTaskFollow { id = 1 };
        life.PlayerData.myTaskFollows = [task];
        life.AddFinishedGame().quality = [2_799, 0, 0, 0, 0, 0];
        life.GameReviews.Publish();
        life.GameReviews.Review!.scores = [6, 6, 6, 6, 6];

        life.GameReviews.AddClipBonus();
        Assert.Equal(GameReviewRules.GoodScore, life.GameReviews.Score);
        Assert.NotEqual(GuidedTaskStatus.Done, task.status);

        life.AddFinishedGame();
        life.GameReviews.Publish();
        Assert.Equal(GuidedTaskStatus.Done, task.status);
    }

    [Theory]
    [InlineData(7, 2, false, 0, 1_959)]
    [InlineData(9, 1, true, 0, 6_856)]
    [InlineData(7, 2, false, 12, 23_508)]
    [InlineData(5, 2, false, 0, 979)]
    public void Score_fashion_platform_and_contract_decide_the_first_days_sales(
        int score, int platform, bool isPopular, int contractBonus, long sales)
    {
        var game = life.AddFinishedGame();
        game.quality = [10_000, 0, 0, 0, 0, 0];
        game.lanBuff = .5f;
        game.platformId = platform;
        game.isContract = contractBonus > 0;
        game.review = new GameReview { scores = [score, score, score, score, score] };
        Company.fans = 1000;
        Company.PopProjectId = isPopular ? game.id : 0;
        Company.CurrentContract.salesBonus = contractBonus;

        Assert.Equal(sales, life.GameReviews.FirstDaySales);
        Assert.Equal(sales, life.GameReviews.Sell()!.Game!.daySales);
    }

    [Theory]
    [InlineData(1, false, 0)]
    [InlineData(2, true, 0)]
    [InlineData(2, false, 12)]
    [InlineData(1, false, 0, 1, 2)] // a single bug
    public void The_forecast_for_languages_is_what_their_fans_add_to_the_whole_sale(
        int platform, bool isPopular, int contractBonus, int bugs = 0, int score = 7)
    {
        var game = life.AddFinishedGame();
        game.bugs = bugs;
        game.price = 50;
        game.platformId = platform;
        game.isContract = contractBonus > 0;
        game.review = new GameReview { scores = [score, score, score, score, score] };
        Company.fans = 100_000;
        Company.PopProjectId = isPopular ? game.id : 0;
        Company.CurrentContract = new GameCompanyContract { salesBonus = contractBonus, commision = 20 };

        var forecast = life.GameReviews.ExpectedIncomeFromFans(languages: .5f);
        game.lanBuff = 0;
        var incomeWithoutFans = life.GameReviews.ExpectedIncome;
        game.lanBuff = .5f;

        Assert.True(forecast > 0);
        Assert.Equal(forecast, life.GameReviews.ExpectedIncome - incomeWithoutFans, tolerance: forecast * .01);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_game_that_ends_teaches_the_company_and_frees_it_for_the_next_one(bool isSold)
    {
        var game = life.AddFinishedGame();
        game.step_unlock = [4, 0, 7];
        game.quality = [420, 9_600, 0, 0, 0, 0];
        game.review = new GameReview { scores = [8, 8, 8, 8, 8] };
        life.PlayerData.myCompanyTasks = [new MyCompanyTask { id = 5 }, new MyCompanyTask { id = 6 }];
        Company.developedGames.Add(new DevelopedGame { gameId = game.id, step_unlock = [1, 5, 0] });
        Company.techParas[5] = 9;

        var release = isSold ? life.GameReviews.Sell() : life.GameReviews.GiveUp();

        Assert.Equal(isSold ? 1 : 0, Company.onSaleProjects.Count);
        Assert.Equal(isSold ? [1, 0] : [0, 0], life.PlayerData.myCompanyTasks.Select(task => task.status));
        Assert.Equal([4, 5, 7], Company.developedGames.Single().step_unlock);
        Assert.Equal([1, 2, 1, 1, 1, 9], Company.techParas);
        Assert.Equal([9, 0, 5, 5, 5, 0], Company.techProcess);
        Assert.Equal([9, 101, 5, 5, 5, 0], release!.Qualities.Select(gain => gain.Points));
        Assert.Equal((1, StudioWork.None), (Company.developedGameNums, life.Studio.Work));
        Assert.Null(life.GameReviews.Sell());
    }

    [Fact]
    public void The_seventh_game_of_a_kind_disappoints_the_fans()
    {
        life.AddFinishedGame().review = new GameReview { scores = [7, 7, 7, 7, 7] };
        Company.fans = 1000;
        var usualSales = life.GameReviews.FirstDaySales;
        Company.developedProjectIdList = [.. Enumerable.Repeat(ReleaseLife.PuzzleOfDucks, 6)];

        var release = life.GameReviews.Sell()!;

        Assert.Equal((850, 150), (Company.fans, release.LostFans));
        Assert.Equal(usualSales / 2, release.Game!.daySales);
    }
}
