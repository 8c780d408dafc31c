using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.Hud;

namespace LanternStreet.Game.Career.Market;

/// <summary>
/// The job interview: the boss asks one question, checks the requirements and gives the verdict. The constructor already applies
/// for the job, so leaving early does not change the result.
/// </summary>
sealed class InterviewPanel : Node
{
    const float StallX = 690;
    const float StallWidth = 700;
    const float StallHeight = 900;
    const float CounterHeight = 280;
    const float ContractX = 40;
    const float BossScale = 1.2f;
    const float PlayerScale = 1.12f;
    const float PlayerX = 1610;
    const float FloorY = 1040;

    const float QuestionDelaySeconds = .2f;
    const float AnswerSeconds = .9f;
    const float PauseSeconds = .4f;
    const float SecondsPerRequirement = .18f;
    const float UntilReplaced = float.PositiveInfinity;

    readonly GameStage game;
    readonly Employer employer;
    readonly bool hired;
    readonly BoothView booth;
    readonly PersonView playerView;
    readonly ContractPaper contract;
    readonly Column answers = new(Gap.Tight) { Grow = 1, Justify = Alignment.Center };

    /// <summary>Called when the player leaves the interview. It must close this panel.</summary>
    public required Action LeaveRequested { get; init; }

    PersonView Boss => booth.Boss!;

    public InterviewPanel(GameStage game, Employer employer, Job job)
    {
        this.game = game;
        this.employer = employer;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        CoversStage = true;
        contract = new ContractPaper(game, employer, job);
        hired = game.DataManager.Hiring.Apply(job);

        var player = game.PlayerData;
        Add(new RoomView("talent", game, Daylight.LightOf(player), Daylight.SeasonOf(player)));
        Add(new Column().WithSurface(DrawDimming).Dock(Alignment.Stretch, Alignment.Stretch));

        booth = new BoothView(employer, BossScale).Grow();
        var stall = new Column { booth, CreateCounter() }.FixedWidth(StallWidth).FixedHeight(StallHeight);
        Add(stall.Dock(Alignment.Start, Alignment.End).Margin(new Padding(StallX, 0, 0, Gap.Wide)));

        playerView = AddChild(new PersonView(PlayerAppearance.Of(player), PlayerScale).StandAt(PlayerX, FloorY));
        playerView.Figure.Turn = -.45f;
        Add(contract.Dock(Alignment.Start, Alignment.Center).Margin(new Padding(ContractX, 0, 0, 0)));
    }

    public void Open() => game.Popups.Open(this);

    protected override void OnEnterStage()
    {
        Boss.TimeScale = 1;
        After(QuestionDelaySeconds, AskQuestion);
    }

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape) return false;
        LeaveRequested();
        return true;
    }

    protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Theme.Shadow);

    static void DrawDimming(SKCanvas canvas, Element element) =>
        canvas.Box(0, 0, element.Width, element.Height, Theme.Shadow.Fade(.45f));

    Column CreateCounter()
    {
        var name = new Label(employer.Name(game), TextStyle.Title, employer.Color.ForText()).Centered();
        return new Column(Gap.Block) { name, answers }
            .WithSurface(BoothView.CounterSurface(employer.Color), new Padding(Gap.Huge, 42, Gap.Huge, Gap.Wide))
            .FixedHeight(CounterHeight);
    }

    void AskQuestion()
    {
        Boss.Say(game.Text(employer.QuestionText), UntilReplaced);
        Boss.Play("speak", 1);
        foreach (var textId in employer.AnswerTexts)
        {
            answers.Add(new Button(game.Text(textId))
            {
                Kind = answers.Children.Count == 0 ? ButtonKind.Main : ButtonKind.Secondary,
                Pressed = () => Answer(textId),
            });
        }
    }

    void Answer(int textId)
    {
        answers.Clear();
        answers.Add(new Label(game.Text(employer.WorkText), TextStyle.Lead, Theme.Soft).Centered());
        playerView.Say(game.Text(textId), AnswerSeconds + PauseSeconds);
        playerView.Play("speak", 1);
        Run(CheckRequirements());
    }

    IEnumerable<Wait> CheckRequirements()
    {
        yield return AnswerSeconds;
        Boss.Say("…", UntilReplaced);
        Boss.Play("think");
        foreach (var row in contract.Rows)
        {
            row.Reveal();
            yield return SecondsPerRequirement;
        }
        yield return PauseSeconds;
        ShowVerdict();
    }

    internal void ShowVerdict()
    {
        contract.ShowVerdict(hired);
        Boss.Say(game.Text(employer.VerdictText(hired)), UntilReplaced);
        Boss.Play(hired ? "happy" : "shy", 1);
        playerView.Play(hired ? "cheer" : "think", 1);
        if (hired) game.Shower(ParticleStyle.Confetti, 1.5f);
        answers.Clear();
        var leaveButton = new Button(game.Text(hired ? Txt.ThankYou : Txt.WillBeBack)) { Large = true, Pressed = LeaveRequested };
        var canGoToWork = hired && !game.DataManager.FirstDay.IsRunning
            && game.DataManager.WayToWork.ToJob is { Step: WorkStep.Shift, Refusal: null };
        answers.Add(canGoToWork ? new Row(Gap.Block) { leaveButton.Grow(), WayToWork() } : leaveButton);
    }

    Column WayToWork() => new(Gap.Tiny)
    {
        new Button(game.Text(Txt.GoToWork)) { Name = "interview.work", Kind = ButtonKind.Secondary, Icon = "bike", Pressed = GoToWork },
        new FareView(game, () => ToWork.CostOf(game.DataManager.WayToWork.ToJob)),
    };

    void GoToWork()
    {
        LeaveRequested();
        ToWork.GoToJob(game);
    }

    static class Txt
    {
        public const int ThankYou = 68974;
        public const int WillBeBack = 68975;
        public const int GoToWork = 730064;
    }
}
