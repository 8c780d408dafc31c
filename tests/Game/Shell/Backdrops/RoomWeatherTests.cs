using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Tests.Shell.Backdrops;

public class RoomWeatherTests
{
    static readonly SKSizeI pictureSize = new(480, 270);

    [Theory]
    [InlineData("cafe")] // through its windows
    [InlineData("outing-lake")]
    public void A_place_shows_the_rain_that_the_newspaper_has_announced(string place)
    {
        var game = TestGame.Create();
        var player = game.PlayerData;
        var forecast = game.GameData.AllNews.First(news => news.rainHour == 12);
        player.newsIds = [0, forecast.newsId, 0];
        player.hour = 11;
        var room = game.Screen.AddChild(new RoomView(place, game, Daylight.LightOf(player), Daylight.SeasonOf(player)));
        var before = Photograph(game);

        player.hour = 12;
        room.FollowDaylight();
        Wait(game, seconds: 2);
        Assert.NotEqual(before, Photograph(game));
    }

    [Fact]
    public void After_a_cloudburst_the_sky_is_as_before()
    {
        var game = TestGame.Create();
        var player = game.PlayerData;
        var room = game.Screen.AddChild(new RoomView("stall", game, Daylight.LightOf(player), Daylight.SeasonOf(player)));
        var before = Photograph(game);

        room.StartRain();
        Wait(game, seconds: 4);
        Assert.NotEqual(before, Photograph(game));

        room.FollowDaylight();
        Wait(game, seconds: 10);
        Assert.Equal(before, Photograph(game));
    }

    static void Wait(GameStage game, int seconds)
    {
        for (var frame = 0; frame < seconds * 10; frame++) game.Advance(.1);
    }

    static byte[] Photograph(GameStage game)
    {
        using var picture = game.Screenshot(pictureSize);
        using var pixels = picture.PeekPixels();
        return pixels.GetPixelSpan().ToArray();
    }
}
