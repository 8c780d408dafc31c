using LanternStreet.Engine.Drawing;

namespace LanternStreet.Game.Shell;

/// <summary>The street, where the life takes place.</summary>
public sealed class MapScene : HudScene
{
    public MapScene(GameStage game) : base(game, senceID: 17)
    {
        var town = new Town(game.GameData, Daylight.LightOf(game.PlayerData), Daylight.SeasonOf(game.PlayerData), game.Dice);
        foreach (var building in town.Buildings) building.Pressed = () => Venues.Enter(game, building.Spot.SenceId);
        Add(town);
    }
}
