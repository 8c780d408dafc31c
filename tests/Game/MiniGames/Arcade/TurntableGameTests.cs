using LanternStreet.Game.MiniGames.Arcade.Wheels;

namespace LanternStreet.Tests.MiniGames.Arcade;

public class TurntableGameTests
{
    [Fact]
    public void Spinning_again_neither_changes_the_result_nor_reports_it_twice()
    {
        var game = TestGame.Create();
        var results = new List<int>();
        var turntable = new TurntableGame(game, rate: 50) { endAction = results.Add };
        turntable.Open(game);
        game.Advance(1);

        turntable.Spin();
        var firstResult = turntable.gamerResult;
        for (var i = 0; i < 10; i++)
        {
            turntable.Spin();
            Assert.Equal(firstResult, turntable.gamerResult);
        }
        game.Advance(10);

        Assert.Equal([firstResult], results);
    }
}
