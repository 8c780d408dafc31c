using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Career.Work;

/// <summary>
/// The end of a shift: an animation of the day (only after a shift without a game), then the payslip and an event card. The shift
/// is paid before anything is shown, so quitting early loses nothing.
/// </summary>
public sealed class WorkResultPanel : Node
{
    const int ClipSlot = 6;
    const float PayslipX = 70;
    const float CardX = 715;
    const float SlideInSeconds = .3f;

    readonly GameStage game;
    readonly Employer employer;
    Payslip? slip;
    WorkdayAnimation? workday;
    bool isPayslipShown;

    /// <summary>Called when the panel has closed.</summary>
    public Action? Action { get; init; }

    public WorkResultPanel(GameStage game)
    {
        this.game = game;
        employer = Employer.OfPlayer(game);
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
    }

    /// <summary>Settles the running shift and opens the panel. The arguments go to <see cref="WorkRules.SettleShift"/>.</summary>
    public void Show(int hours, int points, Attributes gameGains, int gameType)
    {
        var startLight = Daylight.LightOf(game.PlayerData);
        slip = game.DataManager.Work.SettleShift(hours, points, gameGains, gameType);
        workday = AddChild(new WorkdayAnimation(game, employer, startLight, hours));
        game.Popups.Open(this, () => Action?.Invoke(), darkness: 0);
        if (gameType == WorkRules.NoGame) Run(workday.Play()).Named(nameof(Show)).Then(ShowPayslip);
        else ShowPayslip();
    }

    protected override void OnClick() => ShowPayslip();

    protected override bool OnKey(KeyPress key)
    {
        if (key.Repeated || key.Key is not (Key.Escape or Key.Enter or Key.Space)) return false;
        if (!isPayslipShown) ShowPayslip();
        else if (key.Key == Key.Escape) Close();
        else return false;
        return true;
    }

    /// <summary>Ends or skips the animation, and shows the payslip and the event card.</summary>
    void ShowPayslip()
    {
        if (isPayslipShown) return;
        isPayslipShown = true;
        StopMotions(nameof(Show));
        workday!.Finish();
        SlideIn(new PayslipPaper(game, employer, slip!) { ClipPressed = WatchClip, ClosePressed = Close }, PayslipX);
        SlideIn(new cardBtn(game, employer), CardX);
        game.Sound.Play(Sfx.WorkDone);
        if (slip!.Won) game.Shower(ParticleStyle.Confetti, 1);
        if (game.DataManager.Career.RefusalOfPromotion() == 0)
        {
            workday.Boss.Say(game.Text(SharedTxt.PromotionIsNear), float.PositiveInfinity);
        }
    }

    /// <summary>Adds an element and slides it in from below the screen.</summary>
    void SlideIn(Element element, float x)
    {
        Add(element.Dock(Alignment.Start, Alignment.Center).Margin(new Padding(x, 0, 0, 0)));
        SetProgress(0);
        element.Animate(SlideInSeconds, SetProgress, Ease.OutCubic);

        void SetProgress(float progress) => element.VisualOffset = new VisualOffset(Y: Height * (1 - progress));
    }

    /// <summary>Plays a sponsor clip, after which the shift is paid a second time.</summary>
    void WatchClip(PayslipPaper paper) => game.ZumoVideo.LoadRewardAd("AD_WorkSettle", 0, ClipSlot, () =>
    {
        slip = game.DataManager.Work.PayShiftAgain(slip!);
        paper.ShowSecondPayment(slip);
    });

    void Close() => game.Popups.Close(this);
}
