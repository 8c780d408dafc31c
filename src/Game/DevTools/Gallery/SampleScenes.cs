using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.City;

namespace LanternStreet.Game.DevTools;

/// <summary>Backgrounds for pages that show a panel.</summary>
static class SampleScenes
{
    /// <summary>The street on an autumn evening, without the HUD.</summary>
    public static TownView City(GameStage game) =>
        new(game.GameData, Light.Dusk, Season.Autumn, game.Random) { AutoScrolls = true };

    /// <summary>An empty room on a summer evening. <paramref name="art"/> names a picture in the folder <c>place</c>.</summary>
    public static Func<GameStage, Node> Room(string art) => game => new RoomView(art, game.GameData, Light.Dusk, Season.Summer);
}
