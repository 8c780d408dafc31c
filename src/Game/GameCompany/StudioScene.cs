using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany.Market;
using LanternStreet.Game.GameCompany.Team;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.GameCompany;

/// <summary>
/// The office of the player's game company. The main button leads to the company's next <see cref="StudioStep"/>; a step that comes
/// up during a visit opens by itself.
/// </summary>
public sealed partial class StudioScene : OfficeScene
{
    const float SecondsBeforeNextStep = 1.2f;
    const float SecondsBeforeStory = 2;
    const double SecondsOfWarning = 5;
    const float SecondsToHear = 6;

    static readonly SKColor FansColor = Colors.Rgb(0xff8fb0);
    static readonly SKColor BugsColor = Colors.Rgb(0xffab5e);
    static readonly SKColor HomeColor = Colors.Rgb(0xe0688e);

    readonly StudioVisit visit;
    readonly int officeLevel;
    readonly StudioTeamView team;
    readonly BossGauge bossGauge;
    readonly DockButton homeButton;
    StudioStep shownStep;

    /// <summary>The call of the game show that was due when the office opened. It comes as soon as the player is free.</summary>
    EventStart? showCall;

    /// <summary>The time until the story that finished work leads to, or 0. It stands still while something covers the office.</summary>
    float secondsUntilStory;

    protected override WorkSchedule Schedule => Life.Studio.Schedule;
    protected override bool CanWork => visit.Next == StudioStep.Work;
    protected override bool IsDone => visit.IsOver;
    protected override string? ChangeUntilReturn => Company.staffs.Count > 0 ? Game.Text(Txt.TeamStartsAfresh) : null;

    /// <summary>Below the company's sign, between the games on sale and the whiteboard.</summary>
    protected override SKRect ToastWall => SKRect.Create(620, Room.SignBottom + Gap.Block, 660, 300);

    GameCompanyBase Company => Game.PlayerData.gameCompanyBase;

    public StudioScene(GameStage game) : base(game, PlaceId.GameCompany)
    {
        visit = Life.Studio.Visit;
        officeLevel = Company.officeLevel;
        shownStep = visit.Next;
        Room.Add(new FridgeDoorView(game, Room.Slot("icebox")) { Pressed = OpenFridge });
        team = Room.AddChild(new StudioTeamView(game, Room) { PersonPressed = VisitDesk, BubblePressed = TalkTo });
        bossGauge = Room.AddChild(new BossGauge(game, Boss) { Pressed = VisitBoss });
        Plate.AddReadout("bank", Colors.Rgb(0xffc94d), game.Text(SharedTxt.Funds), () => Company.funds);
        Plate.AddReadout("heart", FansColor, game.Text(SharedTxt.Fans), () => Company.fans);
        Plate.AddReadout("bug", BugsColor, game.Text(Txt.Bugs), () => Life.Studio.Bugs, lowerIsBetter: true);
        Plate.ReadoutOf("heart").TooltipText = string.Format(game.Text(Txt.AboutFans),
            GameSalesRules.LowestScoreForFans, StudioVisit.FansLostByAbsence, GameReviewRules.GoodScore);
        Plate.ReadoutOf("bug").TooltipText = game.Text(Txt.AboutBugs);
        if (Life.Studio.IsNewToPlayer) MainButton.Pulse(.04f);
        homeButton = new DockButton(game, "home", HomeColor, SharedTxt.GoHome) { Name = "studio.home", IsCostly = true, Pressed = GoHome };
        AddDockButtons();
        AddMarketViews();
        AddMainButton("studio.next", PressMainButton);
        ShowNextStep();
    }

    public override void Refresh()
    {
        team.Refresh();
        ShowNextStep();
    }

    void ShowNextStep()
    {
        ShowNextStep(DescribeNextStep());

        // Nobody can leave during the week, and after it the main button leads home.
        homeButton.Visible = !CanWork && !IsDone;
        homeButton.TooltipText = $"{TripCostChips.TextOf(Game, PlaceId.Home)}\n{NoteBeforeLeaving}".Trim();
    }

    /// <summary>Opens the panel of the company's next step.</summary>
    public void OpenNextStep()
    {
        if (visit.IsOver)
        {
            GoHome();
            return;
        }
        if (StartEventIfDue(OpenNextStep)) return;
        if (visit.Next == StudioStep.ChooseWork && LowFundsDialog.ShowIfNeeded(Game)) return;
        var refusal = visit.Next switch
        {
            StudioStep.ChooseWork => Life.Studio.RefusalOfDevelopment(),
            StudioStep.ChooseSchedule => Life.Studio.RefusalOfStaff(),
            _ => null,
        };
        if (refusal == null)
        {
            CreatePanelOfNextStep()?.Open(Game);
            return;
        }
        Game.GlobalTip.showTips(Game.Text(refusal), RefusalSeconds);

        // The list of the people says which jobs are missing, and leads to the market.
        if (Life.Studio.RefusalOfStaff() != null) OpenPanel(new StaffManagePanel(Game));
    }

    void PressMainButton()
    {
        Life.Studio.PressMainButton();
        MainButton.ResetVisualOffset();

        // The search for bugs and what follows it take days, after which nobody would wait for a word any more.
        if (!NeedsPlayer(visit.Next) || !HearFirst(OpenNextStep)) OpenNextStep();
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (visit.Arrive() is { } arrival) ShowArrival(arrival);
        showCall = FindShowCall();
        Refresh();
    }

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        bossGauge.Visible = Game.Popups.Top == null;
        if (IsBusy) return;
        MentionUnderpaid();
        if (visit.Next == StudioStep.Closed) ShowClosure();
        else if (Company.officeLevel != officeLevel) MoveOffice(SceneName.GameCompany);
        else if (showCall is { } call) StartShowCall(call);
        else if (visit.Next != shownStep && Life.GameShow.IsToday && FindShowCall() is { } show) StartShowCall(show);
        else if (Life.GameSales.TakeResult() is { } result) new SaleResultPanel(Game, result).Open(Game);
        else if (visit.Next != shownStep) ShowStep(visit.Next);
        // A click that is meant for somebody's bubble must not choose an answer of the story.
        else if (secondsUntilStory > 0 && FindSpeaker() == null && (secondsUntilStory -= seconds) <= 0) StartStoryOrNotify();
    }

    protected override void WorkDay()
    {
        var (wasResigning, hadSpeaker) = (FindResigning(), FindSpeaker() != null);
        if (visit.WorkDay() is not { } day) return;
        team.ShowDay(day, Plate);
        if (day.LearntTech != "") Notify(string.Format(Game.StudioText(GameCommonTxt.Learnt), day.LearntTech));
        if (day.IsFinished) Game.Sound.Play(Sfx.TaskDone);
        else if (CanWork && FindResigning() != wasResigning && WarnOfResignation()) Driver.Wait(SecondsToHear);
        else if (!hadSpeaker && NotifyOfSuggestion()) Driver.Wait(SecondsToHear);
    }

    void ShowStep(StudioStep step)
    {
        var isPaidWeek = shownStep == StudioStep.OfferNextWeek && step == StudioStep.ChooseSchedule;
        shownStep = step;
        Refresh();
        if (step == StudioStep.WeekOver) NotifyOfWeekend();
        else if (step == StudioStep.ChooseWork) WarnOfResignation();
        secondsUntilStory = step == StudioStep.ChooseWork ? SecondsBeforeStory : 0;

        // The player sees the result of the day first. What needs the player then comes by itself.
        if (NeedsPlayer(step) || isPaidWeek) After(SecondsBeforeNextStep, OpenIfStillNext);

        void OpenIfStillNext()
        {
            if (visit.Next != step || Game.Popups.Top != null) return;
            if (WarnOfResignation()) return;
            if (step is StudioStep.PrepareStage or StudioStep.FixBugs && NotifyOfSuggestion()) return;
            OpenNextStep();
        }
    }

    /// <summary>Whether a step is part of work that is under way, and holds it up until the player has taken it.</summary>
    static bool NeedsPlayer(StudioStep step) =>
        step is not (StudioStep.ChooseWork or StudioStep.ChooseSchedule or StudioStep.Work or StudioStep.WeekOver);

    /// <summary>Says that the week is over, or that somebody should be heard first.</summary>
    void NotifyOfWeekend()
    {
        if (!WarnOfResignation() && !NotifyOfSuggestion()) Notify(Game.StudioText(GameCommonTxt.WeekIsOver));
    }

    /// <summary>Says who wants to resign and should be heard before days pass. Returns false if nobody does.</summary>
    bool WarnOfResignation()
    {
        if (FindResigning() is not { } resigning) return false;
        Notify(string.Format(Game.Text(Txt.HearResignation), Life.Staff.getStaffName(resigning.Id)), SecondsOfWarning);
        return true;
    }

    /// <summary>The employee who wants to resign, or null.</summary>
    GameCompanyStaff? FindResigning() =>
        Company.staffs.Find(staff => StaffTalkRules.BubbleOf(staff) == StaffTalkKind.Resignation);

    /// <summary>The employee who has an idea, or null.</summary>
    GameCompanyStaff? FindSpeaker() =>
        Company.staffs.Find(staff => staff.onWork && StaffTalkRules.BubbleOf(staff) == StaffTalkKind.Suggestion);

    /// <summary>Says who has an idea. Returns false if nobody has one.</summary>
    bool NotifyOfSuggestion()
    {
        if (FindSpeaker() is not { } speaker) return false;
        Notify(string.Format(Game.Text(Txt.HearSuggestion), Life.Staff.getStaffName(speaker.Id)), SecondsOfWarning);
        return true;
    }

    /// <summary>Starts the story that finished work leads to. Without one, says why nothing new can begin now.</summary>
    void StartStoryOrNotify()
    {
        Game.Events.OnArrival();

        // The notice would cover a story that begins now.
        if (visit.IsOver && !Game.Interruptions.IsBusy) Notify(Game.Text(Life.Studio.RefusalOfDevelopment()));
    }

    void ShowClosure()
    {
        IsClosing = true;
        Game.DarkPanel.ShowCompanyClosed();
    }

    void ShowArrival(StudioArrival arrival)
    {
        if (arrival.FansOfNovels > 0)
            Notify($"{Game.Text(arrival.IsFirstVisit ? Txt.FirstNovelFansArrive : Txt.NovelFansArrive)} +{arrival.FansOfNovels:#,0}");
        if (arrival.LostFansWithoutGame > 0) Notify(Game.StudioText(GameCommonTxt.NoGameForAYear));
        if (arrival.LostFansWithoutHit > 0) Notify(Game.StudioText(GameCommonTxt.NoHitForThreeYears));
    }

    (string Text, bool IsEnabled) DescribeNextStep() => visit.Next switch
    {
        _ when visit.IsOver => (Game.Text(SharedTxt.GoHome), true),
        StudioStep.ChooseWork => (Game.StudioText(GameCommonTxt.Develop), true),
        StudioStep.ChooseSchedule => (Game.StudioText(GameCommonTxt.BeginWeek), true),
        StudioStep.Work => (Game.StudioText(GameCommonTxt.Working), false),
        _ => (Game.Text(Txt.GoOn), true),
    };

    static class Txt
    {
        public const int FirstNovelFansArrive = 15272;
        public const int NovelFansArrive = 15292;
        public const int Bugs = 765002;
        public const int GoOn = 765003;
        public const int AboutFans = 765005;
        public const int HearResignation = 769707;
        public const int AboutBugs = 769724;
        public const int HearSuggestion = 769737;
        public const int TeamStartsAfresh = 769750;
    }

    static class GameCommonTxt
    {
        public const int Develop = 43059;
        public const int BeginWeek = 43095;
        public const int Working = 43096;
        public const int Learnt = 43263;
        public const int WeekIsOver = 50008;
        public const int NoGameForAYear = 50061;
        public const int NoHitForThreeYears = 50062;
    }
}
