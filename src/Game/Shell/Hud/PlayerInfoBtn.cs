/*
 * Opens the state of the player when pressed, and shows an illness as a plaster on the portrait.
 * Changes of the player or the time lead to Refresh, which sets plaster and tip and starts the
 * swinging while SickBlink is set in the data manager. Pressing clears that flag.
 */
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Shell.Hud;

/// <summary>
/// The face of the role, which opens everything that can be known about it. A plaster shows an illness; it swings until somebody
/// has looked.
/// </summary>
sealed class PlayerInfoBtn : Pressable
{
    const int Title = 68256;
    const float Size = 92;

    readonly GameStage game;
    readonly Tile plaster = new("bandage", 36, Role.Bad, round: true);

    public PlayerInfoBtn(GameStage game)
    {
        this.game = game;
        Rounding = Size / 2;
        Add(new Portrait(Player.Of(game.PlayerData), Size, plaster));
        Pressed = () =>
        {
            StopBlink();
            new PlayerState(game).Open(game);
        };
    }

    protected override void Entered()
    {
        base.Entered();
        game.DataManager.changePlayerEvent += Refresh;
        game.DataManager.changeTimeEvent += Refresh;
        Refresh();
    }

    protected override void Gone()
    {
        game.DataManager.changePlayerEvent -= Refresh;
        game.DataManager.changeTimeEvent -= Refresh;
    }

    void Refresh()
    {
        var life = game.PlayerData;
        plaster.Visible = life.isSick;
        // The illness gives the tip only if isSick is set and sick is not null; otherwise the
        // general title is used.
        Tip = life is { isSick: true, sick: { } sick } ? game.GameData.Pick(sick.name, sick.name_cht, sick.name_eng) : game.Text(Title);
        if (game.DataManager.SickBlink) StartBlink();
    }

    void StartBlink()
    {
        // Refresh comes back with every change of time, so a plaster that already moves must not
        // get a second swing.
        if (plaster.Motions.Count == 0) plaster.Swing(18, .7f);
    }

    void StopBlink()
    {
        // Without clearing the flag, the next Refresh would start the swing again.
        game.DataManager.SickBlink = false;
        plaster.Rest();
    }
}
