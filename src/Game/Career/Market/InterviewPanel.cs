using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Career.Market;

/// <summary>
/// One question at the counter, a look at what somebody brings, and a stamp. What the boss says is decided before the first
/// word: whoever leaves in the middle has the job all the same.
/// </summary>
sealed class InterviewPanel : Node
{
    const float BoothX = 690;
    const float BoothWidth = 700;
    const float BoothHeight = 900;
    const float CounterHeight = 262;
    const float PaperX = 54;
    const float BossSize = 1.2f;
    const float PlayerSize = 1.12f;
    const float PlayerX = 1610;
    const float Floor = 1040;
    const float Listening = 1.1f;
    const float Pause = .5f;
    const float EachLine = .28f;
    const float UntilTheNext = float.PositiveInfinity;

    readonly GameStage game;
    readonly Employer employer;
    readonly bool hired;
    readonly Booth booth;
    readonly PersonView me;
    readonly Contract contract;
    readonly Column answers = new(Gap.Tight) { Grow = 1, Justify = Alignment.Center };

    /// <summary>Called when the player goes.</summary>
    public required Action Left { get; init; }

    public InterviewPanel(GameStage game, Employer employer, Job job)
    {
        this.game = game;
        this.employer = employer;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        contract = new Contract(game, employer, job);
        hired = game.DataManager.Hiring.Apply(job);

        // The rest of the market does not matter now: it lies in the dark.
        var light = Daylight.LightOf(game.PlayerData);
        var season = Daylight.SeasonOf(game.PlayerData);
        Add(new RoomView("talent", game.GameData, light, season));
        Add(new Column().WithSurface((canvas, on) => canvas.Box(0, 0, on.Width, on.Height, Theme.Shadow.Fade(.45f))).Dock(Alignment.Stretch, Alignment.Stretch));
        booth = new Booth(employer, BossSize).Grow();
        Add(new Column
        {
            booth,
            new Column(Gap.Block)
            {
                new Label(employer.Name(game), TextStyle.Title, employer.Color.Darken(.2f)).Centered(),
                answers,
            }.WithSurface(Booth.Counter(employer.Color), new Padding(Gap.Huge, 42, Gap.Huge, Gap.Wide)).FixedHeight(CounterHeight),
        }.FixedWidth(BoothWidth).FixedHeight(BoothHeight).Dock(Alignment.Start, Alignment.End).Margin(new Padding(BoothX, 0, 0, Gap.Wide)));
        me = AddChild(new PersonView(PlayerAppearance.Of(game.PlayerData), PlayerSize).StandAt(PlayerX, Floor));
        me.Figure.Turn = -.45f;
        Add(contract.Dock(Alignment.Start, Alignment.Center).Margin(new Padding(PaperX, 0, 0, 0)));
    }

    public void Open() => game.Popups.Open(this);

    protected override void OnEnterStage()
    {
        booth.Boss!.TimeScale = 1;
        After(.4f, Question);
    }

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape) return false;
        Left();
        return true;
    }

    void Question()
    {
        booth.Boss!.Say(game.Text(employer.QuestionText), UntilTheNext);
        booth.Boss.Play("speak", 1);
        foreach (var text in employer.AnswerTexts)
            answers.Add(new Button(game.Text(text))
            {
                Kind = answers.Children.Count == 0 ? ButtonKind.Main : ButtonKind.Secondary,
                Pressed = () => Answer(text),
            });
    }

    void Answer(int text)
    {
        answers.Clear();
        answers.Add(new Label(game.Text(employer.WorkText), TextStyle.Lead, Theme.Soft).Centered());
        me.Say(game.Text(text), Listening + Pause);
        me.Play("speak", 1);
        Run(Judge());
    }

    IEnumerable<Wait> Judge()
    {
        yield return Listening;
        booth.Boss!.Say("…", UntilTheNext);
        booth.Boss.Play("think");
        foreach (var line in contract.Lines)
        {
            line.Weigh();
            yield return EachLine;
        }
        yield return Pause;
        contract.Decide(hired);
        booth.Boss.Say(game.Text(employer.VerdictText(hired)), UntilTheNext);
        booth.Boss.Play(hired ? "happy" : "shy", 1);
        me.Play(hired ? "cheer" : "think", 1);
        if (hired) game.Shower(ParticleStyle.Confetti, 1.5f);
        answers.Clear();
        answers.Add(new Button(game.Text(hired ? 68974 : 68975)) { Large = true, Pressed = Left });
    }

    protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Theme.Shadow);
}
