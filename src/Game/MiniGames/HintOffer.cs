using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Game.MiniGames;

/// <summary>Offers a sponsor's clip to a player whose hints for a puzzle are used up.</summary>
static class HintOffer
{
    /// <param name="game">The stage.</param>
    /// <param name="clipName">The name of the clip's reward, such as "AD_SudokuTip".</param>
    /// <param name="clipSlot">The advertising slot.</param>
    /// <param name="hints">The number of hints that the clip gives.</param>
    /// <param name="reward">Adds the hints.</param>
    public static void Open(GameStage game, string clipName, int clipSlot, int hints, Action reward)
    {
        var caption = string.Format(game.Text(Txt.HintsGained), hints);
        var watchButton = ClipButton.Create(game, caption, () => game.ZumoVideo.LoadRewardAd(clipName, 0, clipSlot, reward));
        var declineButton = new Button(game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        new ConfirmDialog("idea", Theme.Gold, game.Text(Txt.NoHintsLeft), "", declineButton, watchButton).Open(game);
    }

    static class Txt
    {
        public const int NoHintsLeft = 15253;
        public const int HintsGained = 775018;
    }
}
