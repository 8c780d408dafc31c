using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Game.MiniGames.Arcade.Stars;

// Paying for tools, aiming them and using them.
public sealed partial class PopStarManager
{
    /// <summary>The tool that is paid for and waits for a star to be clicked.</summary>
    StarTool? activeTool;

    /// <summary>Buys one use of a tool for a diamond. Without diamonds it offers a clip that pays some.</summary>
    public void CostDiamond(StarTool tool)
    {
        if (!CheckUsable(tool)) return;
        if (Rules.PayForTool()) StartTool(tool);
        else Game.GlobalTip.OfferDiamondClip();
    }

    /// <summary>Offers one use of a tool for a diamond or a sponsor's clip.</summary>
    public void ShowVideoTip(StarTool tool)
    {
        if (!CheckUsable(tool)) return;
        var name = Game.Text(tool.NameTextId);
        var declineButton = new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var watchButton = ClipButton.Create(Game, name, WatchClip, tool.Reward);
        var payButton = new Button(name) { Kind = ButtonKind.Gem, Price = $"{PopStarRules.DiamondsPerTool}", Pressed = () => CostDiamond(tool) };
        new ConfirmDialog(tool.Icon, tool.Color, TextWithPieces(tool.OfferTextId), "", declineButton, watchButton, payButton).Open(Game);

        void WatchClip() => Game.ZumoVideo.LoadRewardAd(tool.Reward, () => StartTool(tool));
    }

    bool IsUsable(StarTool tool) => activeTool == null && !board.gameOver && (tool != StarTool.Refresh || board.isFirst);

    void RefreshTools() => toolPanel.ShowUsable(IsUsable);

    /// <summary>Whether the board allows a tool now. Shows a tip if it is too late to shuffle.</summary>
    bool CheckUsable(StarTool tool)
    {
        if (tool == StarTool.Refresh && !board.isFirst) Game.GlobalTip.showTips(Game.Text(Txt.TooLateToShuffle), TipSeconds);
        return IsUsable(tool);
    }

    void StartTool(StarTool tool)
    {
        if (tool == StarTool.Refresh)
        {
            board.RefreshBtnLogic();
            boardView.ShowShuffle();
            JudgeOver(popSeconds: 0);
            return;
        }
        activeTool = tool;
        RefreshTools();
        ShowHint(tool.AimHintTextId);
        boardView.ShowsScorePreview = tool != StarTool.Change;
        boardView.FindAffectedStars = star => StarsHitBy(tool, star);
        boardView.PreviewAt(board.StarList[0]);
    }

    IReadOnlyList<Star> StarsHitBy(StarTool tool, Star star)
    {
        if (tool == StarTool.Column) return board.FindColumnStar(star);
        if (tool == StarTool.Bomb) return board.FindAroundStar(star);
        return [star];
    }

    /// <summary>Uses the bomb or the rocket on a star.</summary>
    void FireToolAt(Star star)
    {
        var center = boardView.CenterOf(star);
        var stars = boardView.FindAffectedStars(star);
        if (activeTool == StarTool.Bomb)
        {
            Stage.Sound.Play(Sfx.Explosion);
            boardView.ShowExplosion(center);
        }
        else
        {
            Stage.Sound.Play(Sfx.Stripes);
            boardView.Add(new RocketAnimation(center.X, boardView.Height, StarBoardView.PopSeconds(stars.Count)));
        }
        PopGroup(stars);
    }

    void EndTool()
    {
        activeTool = null;
        RefreshTools();
        hintBar.Visible = false;
        if (Rules.HasReachedTarget && !board.gameOver) ShowHint(Txt.FinishBoard);
        boardView.FindAffectedStars = board.FindTheSameStar;
        boardView.ShowsScorePreview = true;
    }

    void OpenKindMenu(Star star) => StarKindMenu.Open(Game, boardView, star, answer =>
    {
        if (answer is { } kind)
        {
            board.StarChangeLogic(star, kind);
            boardView.ShowKindChange(star);
        }
        EndTool();
        JudgeOver(popSeconds: 0);
    });
}
