using LanternStreet.Game.Career.Market;

namespace LanternStreet.Tests.Career;

public class MarketTests
{
    readonly GameStage game = TestGame.Create();

    public MarketTests()
    {
        game.PlayerData.gameStatus = FirstDayStep.FindWork;
        new TalentMarketPanel(game).Open();
        game.Advance(1);
    }

    [Fact]
    public void The_first_day_ends_with_a_job_whatever_one_says()
    {
        game.Press("market.job");
        game.Press("market.interview");
        Assert.Equal((true, FirstDayStep.LeaveMarket), (game.PlayerData.isEmployee, game.PlayerData.gameStatus)); // before the first word is said

        PressFirstButton();
        game.Advance(5);
        PressFirstButton();
        game.Press("leave");

        Assert.Null(game.Popups.Top);
        Assert.Equal((1, FirstDayStep.SeeMap), (game.PlayerData.job!.jobLevel, game.PlayerData.gameStatus));
    }

    [Fact]
    public void Whoever_is_not_taken_may_try_elsewhere_or_go()
    {
        game.PlayerData.credit = 20;
        var market = game.Popups.Top!;
        game.Press("market.job");
        PressFirstButton();
        PressFirstButton();
        game.Advance(5);
        PressFirstButton();
        Assert.Equal(market, game.Popups.Top);

        game.Press("leave");

        Assert.Null(game.Popups.Top);
        Assert.Equal((false, FirstDayStep.FindWork), (game.PlayerData.isEmployee, game.PlayerData.gameStatus));
    }

    [Fact]
    public void A_new_workplace_is_shown_on_the_street()
    {
        game.Popups.CloseAll();
        game.LoadScene("Map");
        game.PlayerData.gameStatus = 0;
        var market = new TalentMarketPanel(game);
        market.Open();
        Assert.True(game.DataManager.Hiring.Apply(game.GameData.AllJobs.Find(17)!));

        market.Close();
        game.Advance(1);

        var cinema = game.Notices.Subtree().OfType<Pointer>().Single().Target;
        Assert.Equal("map.9", cinema.Name);
        Assert.True(Stage.Width > cinema.StageBounds.Right);
    }

    void PressFirstButton() => game.Press(game.Front().All<Button>().First());
}
