using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.DevTools;

/// <summary>Homes and money.</summary>
static class FinancePages
{
    public static readonly GalleryPage[] All =
    [
        new("agent-first", stage => Visit(stage, firstDay: true)),
    ];

    static MapScene Visit(GameStage stage, bool firstDay)
    {
        var life = stage.PlayerData;
        (life.gameStatus, life.money) = (firstDay ? 1 : 0, 2000);
        new AgentPanel(stage).Open();
        return new MapScene(stage);
    }
}
