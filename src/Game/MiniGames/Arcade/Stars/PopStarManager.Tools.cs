namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>The tools: how they are paid for, aimed and used.</summary>
public sealed partial class PopStarManager
{
    const int TooLate = 15287;
    const int NoDiamonds = 14196;
    const int Watch = 67110;
    const int NoThanks = 67111;
    const int ClipSlot = 8;
    const int Whistle = 22;
    const int Bang = 29;

    /// <summary>The tool in the player's hand.</summary>
    StarTool? tool;

    /// <summary>Uses a tool for a diamond.</summary>
    public void CostDiamond(StarTool chosen)
    {
        if (!CanUse(chosen)) return;
        if (!game.DataManager.PopStar.PayForTool())
        {
            game.GlobalTip.ShowTipsAddEvent(game.Text(NoDiamonds), game.DataManager.videoLogic);
            return;
        }
        StartTool(chosen);
    }

    /// <summary>Offers a tool for a sponsor's clip.</summary>
    public void ShowVideoTip(StarTool chosen)
    {
        if (!CanUse(chosen)) return;
        var watch = new Button(game.Text(Watch)) { Icon = "film" };
        watch.Pressed = () => game.ZumoVideo.LoadRewardAd(chosen.Reason, 0, ClipSlot, () => StartTool(chosen));
        var no = new Button(game.Text(NoThanks)) { Kind = ButtonKind.Secondary };
        new ConfirmDialog(chosen.Icon, chosen.Color, game.Text(chosen.Offer), "", no, watch).Open(game);
    }

    /// <summary>Asked before anything is paid.</summary>
    bool CanUse(StarTool chosen)
    {
        if (tool != null || board.gameOver) return false;
        if (chosen != StarTool.Refresh || board.isFirst) return true;
        game.GlobalTip.showTips(game.Text(TooLate), 1.2);
        return false;
    }

    void StartTool(StarTool chosen)
    {
        if (chosen == StarTool.Refresh)
        {
            board.RefreshBtnLogic();
            field.ShowDeal();
            JudgeOver(0);
            return;
        }
        tool = chosen;
        shelf.IsClosed = hint.Visible = true;
        hint.Children.OfType<Label>().First().Text = game.Text(chosen.Hint);
        field.ShowsWorth = chosen != StarTool.Change;
        field.Aim = chosen == StarTool.Column ? board.FindColumnStar
            : chosen == StarTool.Bomb ? board.FindAroundStar
            : star => [star];
        field.AimAt(board.StarList[0]);
    }

    /// <summary>Lets off the firework that the player has aimed.</summary>
    void Fire(Star star)
    {
        var place = field.MiddleOf(star);
        var clicked = field.Aim(star);
        if (tool == StarTool.Bomb)
        {
            Stage.Sound.Play(Bang);
            field.Flash(place);
        }
        else
        {
            Stage.Sound.Play(Whistle);
            field.Add(new Rocket(place.X, field.Height, StarField.TimeFor(clicked.Count)));
        }
        Pop(clicked);
    }

    void EndTool()
    {
        tool = null;
        shelf.IsClosed = hint.Visible = false;
        field.Aim = board.FindTheSameStar;
        field.ShowsWorth = true;
    }

    void OfferKinds(Star star) => KindMenu.Open(field, star, kind =>
    {
        if (kind is { } chosen)
        {
            board.StarChangeLogic(star, chosen);
            field.ShowChange(star);
        }
        EndTool();
        JudgeOver(0);
    });
}
