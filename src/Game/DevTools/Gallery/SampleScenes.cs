using System.Globalization;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.City;

namespace LanternStreet.Game.DevTools;

/// <summary>Backgrounds for pages that show a panel, and what the content has to show.</summary>
static class SampleScenes
{
    const string HomePictures = "place/home";

    /// <summary>The ids of all homes.</summary>
    public static IEnumerable<int> Homes =>
        from path in Art.List(HomePictures)
        where int.TryParse(path[HomePictures.Length..], out _)
        select int.Parse(path[HomePictures.Length..], CultureInfo.InvariantCulture);

    /// <summary>The names of the pictures in a folder of the art, without the shapes that they share.</summary>
    public static IEnumerable<string> PicturesIn(string folder) =>
        Art.List($"{folder}/").Select(path => path[(folder.Length + 1)..]).Where(name => name != "parts");

    /// <summary>The street on an autumn evening, without the HUD.</summary>
    public static TownView City(GameStage game) =>
        new(game.GameData, Light.Dusk, Season.Autumn, game.Random) { AutoScrolls = true };

    /// <summary>Lets the newspaper announce a day of rain.</summary>
    public static void AnnounceRain(GameStage game) =>
        game.PlayerData.newsIds = [0, game.GameData.AllNews.First(news => news.rainHour > 0).newsId, 0];

    /// <summary>Gives the player a job and a shift of eight hours, whose pay a game at work names.</summary>
    public static void BeginShift(GameStage game)
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
        game.DataManager.workTimes = 8;
    }

    /// <summary>An empty room on a summer evening. <paramref name="art"/> names a picture in the folder <c>place</c>.</summary>
    public static Func<GameStage, Node> Room(string art) => game => new RoomView(art, game, Light.Dusk, Season.Summer);
}
