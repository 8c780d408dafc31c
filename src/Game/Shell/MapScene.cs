using LanternStreet.Engine.Drawing;

namespace LanternStreet.Game.Shell;

/// <summary>The street, where the life takes place.</summary>
public sealed class MapScene : Scene
{
    public MapScene(GameStage game) : base(game, senceID: 17) =>
        Add(new Town(game.GameData, Light.Noon, Season.Spring, game.Dice));
}
