using LanternStreet.Game.Career.Market;
using LanternStreet.Game.MiniGames;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Career.Work;

/// <summary>
/// The end of a shift: an animation of the day (only after a shift without a game), then the payslip and an event card. The shift
/// is paid before anything is shown, so quitting early loses nothing. The card turns over by itself, or at once when it is
/// pressed; the panel closes only when it is finished.
/// </summary>
public sealed class WorkResultPanel : Node, ISettlesOnQuit, IToastArea
{
    const float PayslipX = 40;
    const float CardX = 712;
    const float SlideInSeconds = .3f;

    /// <summary>The time from the payslip's appearance until its card turns over by itself.</summary>
    const float CardDelaySeconds = .9f;

    /// <summary>The opacity of the ways to leave, until the card can have been read.</summary>
    const float OpacityWhileReading = .6f;

    readonly GameStage game;
    readonly Employer employer;
    readonly Button promotionButton;
    readonly Button mainButton;
    readonly Button stayButton;
    readonly Column wayHome;
    readonly Column buttons;
    Payslip? slip;
    cardBtn? card;
    WorkdayAnimation? workday;
    bool staysAtWork;

    /// <summary>Called when the player leaves work, or the panel was closed for another reason.</summary>
    public Action? Action { get; init; }

    /// <summary>What the shift was played as, or null if it was a quiet one.</summary>
    public ShiftTask? Task { get; init; }

    /// <summary>Above the boss, beside the payslip and the card.</summary>
    public SKRect? ToastArea => new(CardX + cardBtn.CardWidth + Gap.Edge, Gap.Edge, Width - Gap.Edge, Height);

    public WorkResultPanel(GameStage game)
    {
        this.game = game;
        employer = Employer.OfPlayer(game);
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        CoversStage = true;
        mainButton = new Button(game.Text(Txt.LeaveWork)) { Name = "payslip.next", Pressed = GoOn };
        promotionButton = new Button("")
        {
            Name = "payslip.up",
            Icon = "rise",
            IsCostly = true,
            Visible = false,
            Pressed = () => StayAtWork().AskForPromotion(),
        };
        stayButton = new Button(game.Text(Txt.StayHere))
        {
            Name = "payslip.stay",
            Kind = ButtonKind.Secondary,
            Visible = false,
            Pressed = () => StayAtWork(),
        };
        var homeButton = new Button(game.Text(SharedTxt.GoHome))
        {
            Name = "payslip.home",
            Kind = ButtonKind.Secondary,
            IsCostly = true,
            Pressed = GoHome,
        };
        wayHome = new Column(2) { homeButton, new FareView(game, PlaceId.Home) };
        wayHome.Visible = false;
        buttons = new Column(Gap.Inner)
        {
            promotionButton,
            new Row(Gap.Inner) { stayButton, wayHome, mainButton.Grow() }.AlignChildren(Alignment.Start),
        };
    }

    /// <summary>Settles the running shift and opens the panel. The arguments go to <see cref="WorkRules.SettleShift"/>.</summary>
    public void Show(int hours, int points, Attributes gameGains, int gameType)
    {
        var startLight = Daylight.LightOf(game.PlayerData);
        slip = game.DataManager.Work.SettleShift(hours, points, gameGains, gameType);
        workday = AddChild(new WorkdayAnimation(game, employer, startLight, hours));
        game.Popups.Open(this, () =>
        {
            if (!staysAtWork) Action?.Invoke();
        });
        // The panel appears once its rooms have been painted on a background thread.
        Opacity = 0;
        PrepareCaches().Then(() => Opacity = 1);
        if (gameType == WorkRules.NoGame) Run(workday.Play()).Named(nameof(Show)).Then(ShowPayslip);
        else ShowPayslip();
    }

    /// <summary>Answers a waiting card, so that quitting cannot keep the pay and avoid the card.</summary>
    public void SettleOnQuit()
    {
        ShowPayslip();
        card!.AnswerWithFirstOptions();
    }

    protected override void OnClick() => ShowPayslip();

    protected override bool OnKey(KeyPress key)
    {
        if (key.Repeated || key.Key is not (Key.Escape or Key.Enter or Key.Space)) return false;
        if (card == null) ShowPayslip();
        else if (key.Key == Key.Escape) GoOn();
        else return false;
        return true;
    }

    /// <summary>Ends or skips the animation, and shows the payslip and the event card.</summary>
    void ShowPayslip()
    {
        if (card != null) return;
        card = new cardBtn(game, employer, slip!.Card) { Turned = UpdateButtons };
        StopMotions(nameof(Show));
        workday!.Finish();
        Add(new LeavesSpwan(Width, Height));
        SlideIn(new PayslipPaper(game, employer, slip, buttons, slip.Won ? Task : null) { ClipPressed = WatchClip }, PayslipX);
        SlideIn(card, CardX);
        game.Sound.Play(Sfx.WorkDone);
        if (slip.Won) game.Shower(ParticleStyle.Confetti, 1);
        After(CardDelaySeconds, card.BackToFront);
    }

    /// <summary>Turns the card over, or closes the panel if the card is finished.</summary>
    void GoOn()
    {
        if (card!.IsFinished) game.Popups.Close(this);
        else card.BackToFront();
    }

    /// <summary>Returns to the workplace, from where the way back in would have to be paid.</summary>
    WorkplacePanel StayAtWork()
    {
        staysAtWork = true;
        game.Popups.Close(this);
        var workplace = new WorkplacePanel(game);
        workplace.Open();
        return workplace;
    }

    void GoHome()
    {
        game.Popups.Close(this);

        // At once, so that no message in the street suggests the way home.
        new SenceBtn(game, PlaceId.Home, _ => { }).ShowFunction();
    }

    void UpdateButtons()
    {
        mainButton.Text = game.Text(card!.AwaitsAnswer ? Txt.AnswerFirst : Txt.LeaveWork);
        var life = game.DataManager;
        var canBePromoted = life.Career.RefusalOfPromotion() == null;
        mainButton.Kind = card.AwaitsAnswer ? ButtonKind.Locked : canBePromoted ? ButtonKind.Secondary : ButtonKind.Main;
        promotionButton.Visible = canBePromoted && !card.AwaitsAnswer;
        if (canBePromoted) promotionButton.Text = ToWork.PromotionCaption(game);
        stayButton.Visible = !card.AwaitsAnswer && !canBePromoted;

        // The first evening leads to the shop first.
        wayHome.Visible = !card.AwaitsAnswer && !life.FirstEvening.IsTonight && life.Trips.WouldGetIn(PlaceId.Home);
        foreach (var button in buttons.Subtree().OfType<Button>())
        {
            button.Disabled = !card.IsFinished;
            button.Opacity = card.IsFinished || card.AwaitsAnswer ? 1 : OpacityWhileReading;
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
    void WatchClip(PayslipPaper paper) => game.ZumoVideo.LoadRewardAd(ClipReward.Shift, () =>
    {
        slip = game.DataManager.Work.PayShiftAgain(slip!);
        paper.ShowSecondPayment(slip);
    });

    static class Txt
    {
        public const int LeaveWork = 69042;
        public const int AnswerFirst = 730035;
        public const int StayHere = 734539;
    }
}
