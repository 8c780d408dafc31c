using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Tests.Shell.Backdrops;

public class WallClockViewTests
{
    [Theory]
    [InlineData("bank", 0)]
    [InlineData("home4", 4)]   // the clock tower, seen through the window
    public void A_clock_follows_the_time_of_the_life_across_midnight(string art, int minutesSlow)
    {
        var game = TestGame.Create();
        var player = game.PlayerData;
        player.hour = 23;
        player.minute = 30;
        var clock = game.Screen.AddChild(new RoomView(art, game, Light.Night, Season.Summer)).Clock!;
        Assert.Equal(23 * 60 + 30 - minutesSlow, clock.ShownMinutes);

        player.hour = 1;
        for (var frame = 0; frame < 20; frame++) game.Advance(.1);
        Assert.Equal(90 - minutesSlow, clock.ShownMinutes, precision: 2);
    }
}
