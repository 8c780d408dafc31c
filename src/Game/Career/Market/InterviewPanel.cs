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
    readonly Column answers = new(Gap.Tight) { Grow = 1, Justify = Place.Middle };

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
        Add(new Column().On((canvas, on) => canvas.Box(0, 0, on.Width, on.Height, Role.Shade.Fade(.45f))).Docked(Place.Fill, Place.Fill));
        booth = new Booth(employer, BossSize).Wide();
        Add(new Column
        {
            booth,
            new Column(Gap.Block)
            {
                new Label(employer.Name(game), TextStyle.Title, employer.Color.Dark(.2f)).Centered(),
                answers,
            }.On(Booth.Counter(employer.Color), new Padding(Gap.Huge, 42, Gap.Huge, Gap.Wide)).Tall(CounterHeight),
        }.Broad(BoothWidth).Tall(BoothHeight).Docked(Place.Start, Place.End).Apart(new Padding(BoothX, 0, 0, Gap.Wide)));
        me = Put(new PersonView(PlayerAppearance.Of(game.PlayerData), PlayerSize).On(PlayerX, Floor));
        me.Figure.Turn = -.45f;
        Add(contract.Docked(Place.Start, Place.Middle).Apart(new Padding(PaperX, 0, 0, 0)));
    }

    public void Open() => game.Popups.Open(this);

    protected override void Entered()
    {
        booth.Boss!.Speed = 1;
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
                Kind = answers.Children.Count == 0 ? ButtonKind.Main : ButtonKind.Quiet,
                Pressed = () => Answer(text),
            });
    }

    void Answer(int text)
    {
        answers.Clear();
        answers.Add(new Label(game.Text(employer.WorkText), TextStyle.Lead, Role.Soft).Centered());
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
        if (hired) game.Shower(Spray.Confetti, 1.5f);
        answers.Clear();
        answers.Add(new Button(game.Text(hired ? 68974 : 68975)) { Large = true, Pressed = Left });
    }

    protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Role.Shade);
}
