using LanternStreet.Game.MiniGames.Arcade.Bird;

namespace LanternStreet.Tests;

/// <summary>Plays the sparrow game that is on the stage.</summary>
static class BirdDriver
{
    /// <summary>Plays until the chimneys are passed, flapping whenever the sparrow is too low for the next gap.</summary>
    public static void FlyPast(this GameStage game, int chimneys)
    {
        var flight = game.Root.All<BirdFlightView>().Single();
        var bird = flight.All<Bird>().Single();
        game.PressKey(Key.Space, thenWait: 0);
        while (flight.count < chimneys)
        {
            Assert.Equal(GameState.Playing, flight.state);
            var next = flight.All<Pipes>().FirstOrDefault(obstacle => obstacle.X + Pipes.ObstacleWidth > bird.X);
            var maxY = next == null ? 300 : next.GapBottom - 110;
            if (bird.Center.Y > maxY) game.PressKey(Key.Space, thenWait: 0);
            game.Advance(1 / 30.0);
        }
    }
}
