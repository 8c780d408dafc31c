using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Street.Hud;

/// <summary>
/// The face of the role, which opens everything that can be known about it. A plaster shows an illness; it swings until somebody
/// has looked.
/// </summary>
sealed class PlayerInfoBtn : Pressable
{
    const int Title = 68256;
    const int CoverLeft = 11225;
    const int Days = 15011;
    const int Premium = 11226;
    const int Coins = 15014;
    const float Size = 92;

    readonly GameStage game;
    readonly IconTile plaster = new("bandage", 36, Theme.Bad, round: true);

    public PlayerInfoBtn(GameStage game)
    {
        this.game = game;
        CornerRadius = Size / 2;
        Add(new Portrait(PlayerAppearance.Of(game.PlayerData), Size, plaster));
        Pressed = () =>
        {
            StopBlink();
            new PlayerState(game).Open(game);
        };
        Add(new StateSubscription(game, Refresh));
    }

    void Refresh()
    {
        var life = game.PlayerData;
        plaster.Visible = life.isSick;
        TooltipText = string.Join('\n', Condition().DefaultIfEmpty(game.Text(Title)));
        if (game.DataManager.SickBlink) StartBlink();
    }

    /// <summary>What the role has, and who would pay for the cure.</summary>
    IEnumerable<string> Condition()
    {
        if (game.DataManager.Hospital.Illness is { } sick)
        {
            yield return game.DataManager.Hospital.GetSickName(sick);
            yield return game.GameData.Pick(sick.description, sick.description_cht, sick.description_eng);
        }
        if (game.PlayerData.myInsurance is not { days: > 0 } cover) yield break;
        yield return $"{game.Text(CoverLeft)}{cover.days}{game.Text(Days)}";
        yield return $"{game.Text(Premium)}{cover.amount:#,0}{game.Text(Coins)}";
    }

    void StartBlink()
    {
        if (plaster.Motions.Count == 0) plaster.Swing(18, .7f);
    }

    void StopBlink()
    {
        game.DataManager.SickBlink = false;
        plaster.ResetVisualOffset();
    }
}
