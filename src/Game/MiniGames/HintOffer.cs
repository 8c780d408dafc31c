using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Game.MiniGames;

/// <summary>Offers a sponsor's clip to a player whose hints for a puzzle are used up.</summary>
static class HintOffer
{
    /// <param name="game">The stage.</param>
    /// <param name="hints">The hints of the puzzle.</param>
    /// <param name="added">Called after the clip has added some.</param>
    public static void Open(GameStage game, PuzzleHints hints, Action added)
    {
        var caption = string.Format(game.Text(Txt.HintsGained), hints.PerClip);
        var watchButton = ClipButton.Create(game, caption, WatchClip, hints.Reward);
        var declineButton = new Button(game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        new ConfirmDialog("idea", Theme.Gold, game.Text(Txt.NoHintsLeft), "", declineButton, watchButton).Open(game);

        void WatchClip() => game.ZumoVideo.LoadRewardAd(hints.Reward, AddHints);

        void AddHints()
        {
            hints.AddForClip(game.PlayerData);
            added();
        }
    }

    static class Txt
    {
        public const int NoHintsLeft = 15253;
        public const int HintsGained = 775018;
    }
}
