using LanternStreet.Game.Exam.Games;
using LanternStreet.Game.MiniGames.Arcade.Bird;
using LanternStreet.Tests.Exam.Games;

namespace LanternStreet.Tests.MiniGames.Arcade;

public class BirdGameTests
{
    [Fact]
    public void Past_enough_chimneys_any_crash_is_a_pass()
    {
        var desk = new TestDesk(8, (stage, host, index) => new BirdGame(stage, host, index, targetCount: 2));
        desk.Stage.Advance(5);
        Fly(desk.Stage, chimneys: 2);
        desk.Stage.WaitUntil(() => desk.ShowsResult);
        desk.GoOn();
        Assert.Equal(TestDesk.Worth, desk.Points);
    }

    [Fact]
    public void A_failed_run_is_flown_again_for_nothing()
    {
        var desk = new TestDesk(8, (stage, host, index) => new BirdGame(stage, host, index));
        desk.Stage.Click(desk.Page);
        desk.Stage.WaitUntil(() => desk.ShowsResult);
        desk.TryAgain();
        Assert.Equal((GameState.Ready, 0), (Flight(desk.Stage).state, Flight(desk.Stage).count));
        Assert.Null(desk.Points);
    }

    [Fact]
    public void The_café_settles_a_run_once_even_if_the_player_walks_out()
    {
        var stage = TestGame.Create();
        var settled = 0;
        var energy = stage.PlayerData.energy;
        var game = new FBirdGame(stage) { gameOverAction = () => settled++ };
        game.Open(stage);
        stage.Advance(1);
        stage.Popups.CloseAll();
        Assert.Equal((0, energy), (settled, stage.PlayerData.energy));

        game = new FBirdGame(stage) { gameOverAction = () => settled++ };
        game.Open(stage);
        stage.Advance(1);
        stage.Click(game.Subtree().OfType<Button>().Single());
        var money = stage.PlayerData.money;
        Fly(stage, chimneys: 1);
        stage.Popups.CloseAll();
        game.Close();
        Assert.Equal((1, money + 10, energy - 30), (settled, stage.PlayerData.money, stage.PlayerData.energy));
    }

    static BirdFlight Flight(Stage stage) => stage.Root.Subtree().OfType<BirdFlight>().Single();

    /// <summary>Flaps whenever the sparrow is too low for the next way through.</summary>
    static void Fly(Stage stage, int chimneys)
    {
        var flight = Flight(stage);
        var bird = flight.Subtree().OfType<Bird>().Single();
        stage.KeyPressed(new KeyPress(Key.Space));
        while (flight.count < chimneys)
        {
            Assert.Equal(GameState.Playing, flight.state);
            var next = flight.Subtree().OfType<Pipes>().FirstOrDefault(pipes => pipes.X + Pipes.Broad > bird.X);
            if (bird.Middle.Y > (next == null ? 300 : next.Way.Bottom - 110)) stage.KeyPressed(new KeyPress(Key.Space));
            stage.Advance(1 / 30.0);
        }
    }
}
