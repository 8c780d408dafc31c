using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Finance.Mirror;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.DevTools;

/// <summary>Homes and money.</summary>
static class FinancePages
{
    public static readonly GalleryPage[] All =
    [
        new("agent-first", stage => Visit(stage, gameStatus: 1, home: 0)),
        new("agent", stage => Visit(stage, gameStatus: 0, home: 2)),
        new("radar-first", stage => Street(stage, gameStatus: 5), stage => new RadarPanel(stage)),
        new("radar", stage => Street(stage, gameStatus: 0), stage => new RadarPanel(stage, company: 2)),
    ];

    static MapScene Visit(GameStage stage, int gameStatus, int home)
    {
        var life = stage.PlayerData;
        (life.money, life.hasHome, life.rentHome, life.myHouse.id) = (gameStatus == 0 ? 260_000 : 2_000, home > 1, home == 1, home);
        var street = Street(stage, gameStatus);
        new AgentPanel(stage).Open();
        return street;
    }

    static MapScene Street(GameStage stage, int gameStatus)
    {
        var life = stage.PlayerData;
        (life.gameStatus, life.point) = (gameStatus, 60);
        (life.leader, life.social, life.foresight, life.passion, life.iq) = gameStatus == 0 ? (430, 610, 380, 520, 900) : (104, 132, 110, 118, 126);
        return new MapScene(stage);
    }
}
