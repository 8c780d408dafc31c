using LanternStreet.Game.Exam.Games;
using LanternStreet.Game.MiniGames.Arcade.Bird;
using LanternStreet.Tests.Exam.Games;

namespace LanternStreet.Tests.MiniGames.Arcade;

public class BirdGameTests
{
    [Fact]
    public void The_exam_question_is_passed_by_a_crash_after_enough_chimneys()
    {
        var desk = new TestQuestionHost(
            QuestionType.Bird, (game, host, index) => new BirdGame(game, host, index, targetCount: 2));
        desk.Stage.Advance(5);
        desk.Stage.FlyPast(chimneys: 2);
        desk.Stage.WaitUntil(() => desk.ShowsResult);
        desk.PressContinue();
        Assert.Equal(TestQuestionHost.QuestionPoints, desk.Points);
    }

    [Fact]
    public void A_failed_exam_run_can_be_retried_without_reporting_points()
    {
        var desk = new TestQuestionHost(QuestionType.Bird, (game, host, index) => new BirdGame(game, host, index));
        desk.Stage.Click(desk.Page);
        desk.Stage.WaitUntil(() => desk.ShowsResult);
        desk.PressRetry();
        Assert.Equal((GameState.Ready, 0), (Flight(desk.Stage).state, Flight(desk.Stage).count));
        Assert.Null(desk.Points);
    }

    [Fact]
    public void The_cafe_settles_a_started_run_once_even_if_it_is_closed_early()
    {
        var game = TestGame.Create();
        var settlements = 0;
        var energy = game.PlayerData.energy;
        var cafeGame = new FBirdGame(game) { ShowsRulesAtFirstPlay = false, gameOverAction = () => settlements++ };
        cafeGame.Open();
        game.Advance(1);
        game.SaveProgress();
        Assert.Equal((0, energy), (settlements, game.PlayerData.energy));

        cafeGame = new FBirdGame(game) { ShowsRulesAtFirstPlay = false, gameOverAction = () => settlements++ };
        cafeGame.Open();
        game.Advance(1);
        game.PressButton(SharedTxt.Start, thenWait: 0);
        var money = game.PlayerData.money;
        game.FlyPast(chimneys: 1);
        game.SaveProgress();
        cafeGame.Close();
        Assert.Equal((1, money + 10, energy - 30), (settlements, game.PlayerData.money, game.PlayerData.energy));
    }

    [Fact]
    public void A_cafe_run_without_a_chimney_costs_its_time_and_energy()
    {
        var game = TestGame.Create();
        var (energy, hour) = (game.PlayerData.energy, game.PlayerData.hour);
        new FBirdGame(game) { ShowsRulesAtFirstPlay = false }.Open();
        game.Advance(1);
        game.PressButton(SharedTxt.Start, thenWait: 0);
        game.PressKey(Key.Space, thenWait: 5);
        game.PressButton(SharedTxt.Continue);

        Assert.Equal((energy - 30, hour + 3), (game.PlayerData.energy, game.PlayerData.hour));
        Assert.Null(game.Popups.Top);
    }

    static BirdFlightView Flight(GameStage game) => game.Root.All<BirdFlightView>().Single();
}
