using LanternStreet.Game.Life.Home;
using LanternStreet.Game.Start.Opening;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.App;

/// <summary>The places by the names that tables and rules know them by.</summary>
static class Scenes
{
    public static Scene Make(GameStage game, string name) => name switch
    {
        "Title" => new TitleScreen(game),
        "Choose" or "Exam" => BirthRoad.Station(game),
        "Map" => new MapScene(game),
        "Home" => new HomeScene(game),
        _ => throw new ArgumentException($"There is no place called \"{name}\"."),
    };
}
