using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Career.Work;

/// <summary>
/// The end of every shift: the day as it went by, if it was a quiet one, then its payslip and a card with what else happened.
/// All is paid before the first picture, so whoever leaves in the middle has lost nothing.
/// </summary>
public sealed class WorkResultPanel : Node
{
    const int Paid = 45;
    const int NearPromotion = 15322;
    const int ClipSlot = 6;
    const float PaperX = 70;
    const float CardX = 715;
    const float TimeToSettle = .3f;

    readonly GameStage game;
    readonly Employer employer;
    Payslip? slip;
    Workday? day;
    bool isRead;

    /// <summary>Called when the payslip has been read.</summary>
    public Action? Action { get; init; }

    public WorkResultPanel(GameStage game)
    {
        this.game = game;
        employer = Employer.Of(game.PlayerData.job!.jobType);
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
    }

    /// <summary>Ends the shift that <see cref="WorkRules.BeginShift"/> has begun, pays for it, and shows it.</summary>
    /// <param name="workTime">Its hours.</param>
    /// <param name="value">The points that its game has brought.</param>
    /// <param name="gameGains">The gains of that game.</param>
    /// <param name="gameType">0 for a quiet shift, 1 for a game with gains of its own, more for other games.</param>
    public void Show(int workTime, int value, Attributes gameGains, int gameType)
    {
        var morning = Daylight.LightOf(game.PlayerData);
        slip = game.DataManager.Work.SettleShift(workTime, value, gameGains, gameType);
        day = AddChild(new Workday(game, employer, morning, workTime));
        game.Popups.Open(this, () => Action?.Invoke(), darkness: 0);
        if (gameType == 0) Run(day.Pass()).Named(nameof(Show)).Then(Settle);
        else Settle();
    }

    /// <summary>Shows the papers. Whoever has seen enough of the day comes here at once.</summary>
    void Settle()
    {
        if (isRead) return;
        isRead = true;
        StopMotions(nameof(Show));
        day!.Finish();
        var paper = AddChild(new PayslipPaper(game, employer, slip!) { Twice = WatchClip, Close = Close }
            .Dock(Alignment.Start, Alignment.Center).Margin(new Padding(PaperX, 0, 0, 0)));
        var card = AddChild(new cardBtn(game, employer).Dock(Alignment.Start, Alignment.Center).Margin(new Padding(CardX, 0, 0, 0)));
        foreach (var part in (Node[])[paper, card])
        {
            part.VisualOffset = new VisualOffset(Y: Height);
            part.Animate(TimeToSettle, at => part.VisualOffset = new VisualOffset(Y: Height * (1 - at)), Ease.OutCubic);
        }
        game.Sound.Play(Paid);
        if (slip!.Won) game.Shower(ParticleStyle.Confetti, 1);
        if (game.DataManager.Career.RefusalOfPromotion() == 0) day.Boss.Say(game.Text(NearPromotion), float.PositiveInfinity);
    }

    /// <summary>A sponsor pays the same again.</summary>
    void WatchClip(PayslipPaper paper) => game.ZumoVideo.LoadRewardAd("AD_WorkSettle", 0, ClipSlot, () =>
    {
        slip = game.DataManager.Work.PayShiftAgain(slip!);
        paper.Multiply(slip);
    });

    void Close() => game.Popups.Close(this);

    protected override void OnClick() => Settle();

    protected override bool OnKey(KeyPress key)
    {
        if (key.Repeated || key.Key is not (Key.Escape or Key.Enter or Key.Space)) return false;
        if (!isRead) Settle();
        else if (key.Key == Key.Escape) Close();
        else return false;
        return true;
    }
}
