using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Street.Hud;

/// <summary>
/// The portrait button that opens <see cref="PlayerState"/>. A badge shows an illness, and swings until the button is pressed.
/// </summary>
sealed class PlayerInfoBtn : Pressable
{
    const float Size = 84;

    readonly GameStage game;
    readonly IconTile illnessBadge = new("bandage", 36, Theme.Bad, round: true);

    public PlayerInfoBtn(GameStage game)
    {
        this.game = game;
        var caption = new Label(game.Text(StreetTxt.PlayerStateTitle), TextStyle.Tiny.Strong, SKColors.White);
        Add(new Column
        {
            new Portrait(PlayerAppearance.Of(game.PlayerData), Size, illnessBadge),
            new Row { caption }.WithSurface(Surfaces.Pill(Theme.Dark), (Gap.Inner, 0)),
        }.AlignChildren(Alignment.Center));
        Pressed = () =>
        {
            StopBlink();
            new PlayerState(game).Open(game);
        };
        Add(new StateSubscription(game, Refresh));
    }

    void Refresh()
    {
        illnessBadge.Visible = game.PlayerData.isSick;
        TooltipText = string.Join('\n', TooltipLines());
        if (game.DataManager.SickBlink) StartBlink();
    }

    /// <summary>Describes the illness and the insurance, if the player has them.</summary>
    IEnumerable<string> TooltipLines()
    {
        if (game.DataManager.Hospital.Illness is { } sick)
        {
            yield return game.DataManager.Hospital.GetSickName(sick);
            yield return game.GameData.Pick(sick.description, sick.description_cht, sick.description_eng);
        }
        if (game.PlayerData.myInsurance is not { days: > 0 } insurance) yield break;
        yield return string.Format(game.Text(Txt.InsuranceLeft), insurance.days);
        yield return string.Format(game.Text(Txt.PremiumPaid), insurance.amount);
    }

    void StartBlink()
    {
        if (illnessBadge.Motions.Count == 0) illnessBadge.Swing(18, .7f);
    }

    void StopBlink()
    {
        game.DataManager.SickBlink = false;
        illnessBadge.ResetVisualOffset();
    }

    static class Txt
    {
        public const int InsuranceLeft = 11225;
        public const int PremiumPaid = 11226;
    }
}
