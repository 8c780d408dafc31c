using LanternStreet.Game.Street.Guide;

namespace LanternStreet.Game.Street.Hud;

/// <summary>
/// A place where the role is its own master: the street, the home, the café. The state of the role is on display, and on the
/// first day somebody points the way.
/// </summary>
public abstract class HudScene : Scene
{
    protected MainUI MainUI { get; }

    public override Node Hud => MainUI;

    protected HudScene(GameStage game, int senceID) : base(game, senceID) => MainUI = new MainUI(game);

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        // What weighs on the role here, and what belongs to this hour, is known before anything is on display.
        Game.DataManager.ChangePlayerPro(0, 0);
        Game.DataManager.ChangeDate(0, 0, 0, 0, 0);
        // Above whatever the place has put on the screen.
        Add(MainUI);
        if (Game.PlayerData.gameStatus != 0) Add(new FirstDayGuide(Game));
    }
}
