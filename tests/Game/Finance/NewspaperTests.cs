using LanternStreet.Engine.Audit;
using LanternStreet.Game.Finance.Invest;
using LanternStreet.Game.Finance.Newspaper;

namespace LanternStreet.Tests.Finance;

public class NewspaperTests
{
    readonly GameStage game = TestGame.Create();

    DataManager Life => game.DataManager;
    PlayerData Player => game.PlayerData;

    [Fact]
    public void The_two_lessons_go_on_where_the_tip_has_led_if_the_game_is_closed_there()
    {
        Player.money = 3000;
        Player.gameStatus = FirstDayStep.Over;
        Life.Homes.dealRent(game.GameData.AllHouses[0]);
        Life.ShopErrand.BuyNewsPaper();
        Life.InitMyWeekTask();
        game.LoadScene(SceneName.Home);
        Life.Sleep.SleepAtHome();
        var cash = Player.money;
        var price = Life.GetInvestAmount();
        var hour = Player.hour;

        FollowTip("news.buy");
        CloseAndLoad();
        Assert.Equal(hour, Player.hour);
        game.PressKey(Key.Escape);
        game.Press("scene.skip");
        Assert.Contains(game.Front().Texts(), text => text.Contains($"+{3 * price:#,0}"));
        game.Press("news.invest");
        game.PressKey(Key.Escape);
        Assert.Equal((cash - price, price), (Player.money, Assert.Single(Player.myInvests).cost));
        Assert.Equal(hour + NewspaperRules.HoursOfDeal, Player.hour);
        Assert.True(Life.CheckMyWeekTaskFinished(TaskId.Week.InvestFromNewspaper));

        Life.Sleep.SleepAtHome();
        cash = Player.money;
        Assert.Equal(3 * price, Life.Newspaper.SureOffer);
        FollowTip("news.sell");
        CloseAndLoad();
        game.PressKey(Key.Escape);
        foreach (var name in (string[])["invest.sell", "sale.done"]) game.Press(name);
        Assert.Equal(cash + 3 * price, Player.money);
        Assert.True(Life.CheckMyWeekTaskFinished(TaskId.Week.SellInvestment));
    }

    [Fact]
    public void The_buyer_of_what_pays_weekly_takes_every_investment_that_does()
    {
        const int tipForWeeklyPayers = 3117;
        var paysWeekly = game.GameData.AllInvests.Where(row => row.rewardDay == DataManager.DaysPerWeek).Select(row => row.id);
        Assert.Equal(paysWeekly, Life.GetNewsById(tipForWeeklyPayers)!.InvestIdArray);
    }

    [Theory]
    [InlineData(19, true)]
    [InlineData(20, false)] // the newspaper is gone
    public void The_list_of_investments_leads_to_the_newspaper_that_names_a_buyer(int hour, bool leads)
    {
        var tip = game.GameData.AllNews.First(row => row.newsType == NewsType.SellingTip);
        var row = game.GameData.AllInvests.First(row => tip.InvestIdArray.Contains(row.id) && row.sellType == InvestSellType.Newspaper);
        Player.gameStatus = FirstDayStep.Over;
        game.LoadScene(SceneName.Home);
        Player.hour = hour;
        Player.newsIds = [tip.newsId];
        Player.myInvests = [new MyInvest { id = row.id, cost = row.costMoney }];

        new InvestPanel(game).Open(game);

        Assert.Equal(leads, game.Front().Find("invest.paper") != null);
        if (!leads) return;
        game.Press("invest.paper");
        Assert.IsType<ShowNewspaper>(game.Front());
    }

    [Theory]
    [InlineData(19, false, true)]
    [InlineData(20, false, false)] // the newspaper is gone
    [InlineData(19, true, false)]
    public void The_ticker_advertises_only_an_offer_that_can_be_read_and_is_not_bought_yet(int hour, bool isBought, bool advertises)
    {
        var offer = game.GameData.AllNews.First(row => row.newsType == NewsType.InvestOffer);
        Player.gameStatus = FirstDayStep.Over;
        Player.hour = hour;
        Player.newsIds = [offer.newsId, offer.newsId, offer.newsId];
        if (isBought) Player.myInvests = [new MyInvest { id = offer.InvestIdArray[0] }];

        Assert.Equal(advertises, Life.Newspaper.TickerText != "");
    }

    /// <summary>Tells writers which tip is too long, on the morning of a working day with all that can stand below it.</summary>
    [Theory]
    [InlineData(Language.Simplified)]
    [InlineData(Language.Traditional)]
    [InlineData(Language.English)]
    public void Every_tip_fits_the_page(Language language)
    {
        game.SetLanguage(language);
        Player.gameStatus = FirstDayStep.Over;
        Player.hour = 8;
        Life.Hiring.Employ(game.GameData.AllJobs.Last(job => job.jobType == JobLine.Bank));
        var problems = new List<string>();
        foreach (var tip in game.GameData.AllNews.Where(row => row.newsType is NewsType.SellingTip or NewsType.InvestOffer))
        {
            Player.money = 42_000;
            Player.newsIds = tip.newsType == NewsType.SellingTip ? [tip.newsId, 0, 0] : [0, 0, tip.newsId];
            Player.myInvests.Clear();
            if (tip.newsType == NewsType.SellingTip) foreach (var id in tip.InvestIdArray) Life.AddInvest(id, 100);
            var paper = new ShowNewspaper(game);
            paper.Open(game);
            game.Advance(1);
            problems.AddRange(StageAudit.FindProblems(game).Select(problem => $"{tip.newsId}: {problem}"));
            paper.Close();
            game.Advance(1);
        }
        if (problems.Count > 0) Assert.Fail(string.Join('\n', problems));
    }

    void CloseAndLoad()
    {
        game.SaveProgress();
        game.LoadScene(SceneName.Home);
        game.Advance(1);
    }

    void FollowTip(string button)
    {
        game.Press("home.news", thenWait: 5);
        game.Press(button);
    }
}
