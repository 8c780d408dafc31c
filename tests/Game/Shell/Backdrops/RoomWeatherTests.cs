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
        for (var frame = 0; frame < 20; frame++) game.Advance(.1);
        Assert.NotEqual(before, Photograph(game));
    }

    static byte[] Photograph(GameStage game)
    {
        using var picture = game.Screenshot(pictureSize);
        using var pixels = picture.PeekPixels();
        return pixels.GetPixelSpan().ToArray();
    }
}
