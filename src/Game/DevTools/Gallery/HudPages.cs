using LanternStreet.Engine.Scene;
using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.DevTools;

/// <summary>What the player sees of their own state.</summary>
static class HudPages
{
    public static IReadOnlyList<GalleryPage> All { get; } =
    [
        new("hud", Street),
        new("hud-changes", stage => Living(stage, Street(stage))),
        new("hud-venue", stage =>
        {
            new AgentPanel(stage).Open();
            return Living(stage, Street(stage));
        }),
    ];

    static Node Street(GameStage stage)
    {
        var life = stage.PlayerData;
        (life.gameStatus, life.money, life.energy, life.healthy, life.press, life.point) = (0, 1250, 72, 86, 24, 35);
        return new MapScene(stage);
    }

    static Node Living(GameStage stage, Node place)
    {
        place.After(.2f, () => Live(stage));
        return place;
    }

    /// <summary>An hour of which everything has changed.</summary>
    static void Live(GameStage stage)
    {
        stage.DataManager.ChangePlayerPro(360, -2, press: 12, leader: 4, iq: 8, energy: -20);
        stage.DataManager.changeDiamonds(3);
        stage.DataManager.ChangeDate(0, 0, 0, 3, 0);
    }
}
