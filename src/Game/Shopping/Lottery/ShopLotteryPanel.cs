using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shell.Tips;

namespace LanternStreet.Game.Shopping.Lottery;

/// <summary>The shop's prize draw: a lamp ring of ten prizes. It allows one draw, and the shop then creates a new one.</summary>
sealed class ShopLotteryPanel : Column, ISettlesOnQuit
{
    const float RingSize = 730;
    const float NoteWidth = 290;
    const float TicketIconSize = 46;

    static readonly SKColor[] PaperColors = [Colors.Rgb(0xf0563c), Colors.Rgb(0xf5a623)];
    static readonly SKColor GoldText = Colors.Rgb(0xffd98a);

    readonly GameStage game;
    readonly LampRing ring;
    readonly Column controls = new(Gap.Tight) { AlignChildren = Alignment.Center };
    PrizeDraw? draw;

    /// <summary>Called when a draw starts.</summary>
    public Action? Started { get; init; }

    /// <summary>Called when the prize of a draw has been given.</summary>
    public Action<ShopLottery>? Ended { get; init; }

    public ShopLotteryPanel(GameStage game)
    {
        this.game = game;
        CanShrink = false;
        ring = AddChild(new LampRing(RingSize, [.. Lottery.Prizes.Select(FaceOf)]));
        ring.Center.Add(controls);
        foreach (var (cell, prize) in ring.Cells.Zip(Lottery.Prizes))
        {
            cell.Touchable = true;
            cell.TooltipText = NameOf(prize);
        }
        ShowOffer();
    }

    LotteryRules Lottery => game.DataManager.Lottery;

    public int QuitNoticeTextId => draw?.QuitNoticeTextId ?? 0;

    public void SettleOnQuit() => draw?.Collect();

    // The player may change the tab or leave the shop while the light runs.
    protected override void OnExitStage()
    {
        base.OnExitStage();
        draw?.Collect();
    }

    static string PathOf(ShopLottery prize) => ItemPicture.PathOfReward(prize.icon);

    static LampFace FaceOf(ShopLottery prize, int cell) =>
        new(PaperColors[cell % PaperColors.Length], size => PrizeView(prize, size), PrizeDraw.GivesSomething(prize));

    static ZStack PrizeView(ShopLottery prize, float size) => new()
    {
        new ItemPicture(PathOf(prize), size),
        prize.num > 1 ? new Badge($"{prize.num}", Theme.Dark).AlignSelf(Alignment.End) : null,
    };

    string NameOf(ShopLottery prize)
    {
        var name = game.GameData.Pick(prize.name, prize.name_cht, prize.name_eng);
        return prize.num > 1 ? $"{name} ×{prize.num}" : name;
    }

    void ShowOffer()
    {
        var refusal = Lottery.RefusalOfDraw();
        var held = game.PlayerData.lotteries;
        var icons = Enumerable.Range(0, LotteryRules.TicketsPerDraw)
            .Select(index => new Icon("ticket", TicketIconSize, index < held ? GoldText : SKColors.White.Fade(.22f)));
        var count = string.Format(game.Text(LotteryTxt.DrawTickets), held, LotteryRules.TicketsPerDraw);
        controls.Add(new Row(Gap.Tight).WithChildren(icons));
        controls.Add(new Label(count, TextStyle.Body.Strong, GoldText));
        controls.Add(new Button(game.Text(Txt.Draw))
        {
            Name = "lottery.draw",
            Kind = refusal == null ? ButtonKind.Main : ButtonKind.Locked,
            MinWidth = 200,
            IsCostly = true,
            Pressed = OnClickStartFun,
        });
        controls.Add(Note(refusal == null ? game.Text(Txt.EqualChances) : game.Text(refusal)));
    }

    static Label Note(string text) => new Label(text, TextStyle.Note, SKColors.White) { MaxWidth = NoteWidth }.Centered();

    void OnClickStartFun()
    {
        if (draw != null || Lottery.Draw() is not { } started) return;
        draw = started;
        controls.Clear();
        var skipButton = new Button(game.Text(SharedTxt.Skip)) { Kind = ButtonKind.Secondary, Pressed = ring.Skip };
        controls.Add(skipButton);
        // A click on a lantern now reaches the ring, and skips the run.
        foreach (var cell in ring.Cells) cell.Touchable = false;
        ring.RunTo(started.Cell, () => ShowPrize(started));
        Started?.Invoke();
    }

    void ShowPrize(PrizeDraw ended)
    {
        ended.Collect();
        var prize = ended.Prize;
        if (PrizeDraw.GivesSomething(prize)) new GetRewardPanel(game).ShowPicture(showTip: false, NameOf(prize), PathOf(prize));
        else game.Sound.Play(Sfx.Oh);
        Ended?.Invoke(prize);
    }

    static class Txt
    {
        public const int Draw = 14201;
        public const int EqualChances = 746010;
    }
}
