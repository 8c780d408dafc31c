using LanternStreet.Game.Street.Guide;

namespace LanternStreet.Game.Street.Hud;

/// <summary>A scene that shows the HUD: the street or the home. On the first day it also shows the tutorial.</summary>
public abstract class HudScene : Scene
{
    protected MainUI MainUI { get; }

    public override Node Hud => MainUI;

    protected HudScene(GameStage game, int senceID) : base(game, senceID) => MainUI = new MainUI(game);

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        // This comes first, so that the HUD starts with current values.
        Life.Trips.RefreshOnArrival();
        // Added last, so that it is drawn above the scene.
        Add(MainUI);
        if (Game.PlayerData.gameStatus != FirstDayStep.Over) Add(new FirstDayGuide(Game));
        QuitSettlementNotice.EnqueueIfAny(Game);
        Game.Events.OnArrival();
    }
}
