using LanternStreet.Core.MiniGames.Match3;
using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

// The boosts that are used during a level.
public sealed partial class Match3Game
{
    /// <summary>Uses a boost, or aims it until the player clicks the field. A second press puts it back.</summary>
    void PressBoost(Match3Boost boost)
    {
        if (isPlayingTurn || level is not { GameStatus: GameState.Playing }) return;
        if (boostPanel.Armed == boost.Type) Aim(null);
        else if (Rules.BoostCount(boost.Type) == 0) OfferBoostClip(boost, boostPanel.Refresh);
        else if (boost.Type == BoostType.ExtraMoves) UseExtraMoves();
        else Aim(boost.Type);
    }

    void UseExtraMoves()
    {
        if (!Rules.SpendBoost(BoostType.ExtraMoves)) return;
        level!.AddExtraMoves();
        scoreCard.ShowLimit(level.Limit);
        boostPanel.Refresh();
        Stage.Sound.Play(Sfx.Buy);
    }

    void Aim(BoostType? boost)
    {
        boostPanel.Armed = boost;
        fieldView!.AimRadius = boost switch
        {
            BoostType.Bomb => 0,
            BoostType.ExplodeArea => 1,
            _ => null,
        };
        hintBar.Visible = false;
        if (boost == BoostType.Bomb) ShowHint(Txt.AimMallet);
        else if (boost == BoostType.ExplodeArea) ShowHint(Txt.AimFirecracker);
        else if (boost == BoostType.FreeMove) ShowHint(Txt.AimFreeMove);
    }

    void HitWithBoost(Square square)
    {
        if (isPlayingTurn || boostPanel.Armed is not { } boost) return;
        if (!level!.CanHit(square))
        {
            Game.GlobalTip.showTips(Game.Text(Txt.NothingToHit), TipSeconds);
            return;
        }
        var turn = level.UseBoost(boost, square);
        SpendArmedBoost();
        Stage.Sound.Play(boost == BoostType.Bomb ? Sfx.Lollipop : Sfx.Fuse);
        PlayTurn([], turn);
    }

    void SpendArmedBoost()
    {
        Rules.SpendBoost(boostPanel.Armed!.Value);
        boostPanel.Refresh();
        Aim(null);
    }

    /// <summary>Offers a clip that gives some of a boost.</summary>
    void OfferBoostClip(Match3Boost boost, Action received)
    {
        var title = string.Format(Game.Text(Txt.NoneLeft), Game.Text(boost.Name));
        var picture = new ItemPicture(boost.PicturePath, ItemPicture.CardSize);
        var cancelButton = new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var clipButton = ClipButton.Create(Game, $"+{boost.CountPerClip}", WatchClip, ClipReward.Match3Boost);
        new ConfirmDialog(picture, title, Game.Text(boost.Use), null, cancelButton, clipButton).Open(Game);

        void WatchClip() => Game.ZumoVideo.LoadRewardAd(ClipReward.Match3Boost, () =>
        {
            Rules.AddBoost(boost.Type, boost.CountPerClip);
            received();
        });
    }
}
