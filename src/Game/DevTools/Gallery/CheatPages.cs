using LanternStreet.Game.DevTools.Cheats;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The developer panel.</summary>
sealed class CheatPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages => [new("developer-panel", Street, game => new test1(game))];

    static MapScene Street(GameStage game)
    {
        game.PlayerData.gameStatus = FirstDayStep.Over;
        return new MapScene(game);
    }
}
