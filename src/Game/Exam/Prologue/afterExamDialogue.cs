using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Prologue;

/// <summary>
/// The scene of the last talk with the parents. Each step of a <see cref="ParentTalkScript"/> shows a few speech bubbles, and a
/// click goes on to the next step. At the end the parents pay the start money.
/// </summary>
public sealed class afterExamDialogue : Scene
{
    // The player, who answers, stands on the right, so that most lines are read from left to right.
    const float MotherX = 430;
    const float FatherX = 960;
    const float PlayerX = 1490;
    const float FatherWithUmbrellaX = 860;
    const float PlayerUnderUmbrellaX = 1090;

    /// <summary>Under the umbrella the two stand close, so their bubbles keep to either side of this line.</summary>
    const float BubbleBorderX = 950;

    const string BiscuitTin = "biscuit-tin#e4586a";

    const float UmbrellaHeight = 112;
    const float PersonScale = .95f;
    const float MaxBubbleWidth = 430;

    /// <summary>Keeps the centred narration clear of the toolbar in the corner.</summary>
    const float MaxCaptionWidth = 1080;

    const float StartDelaySeconds = .3f;
    const float SecondsPerLine = 1f;
    const float EarlierLineOpacity = .7f;

    readonly ParentTalkScript script;
    readonly ParentTalkBackdrop backdrop;
    readonly Dictionary<ParentTalkSpeaker, PersonView> people = [];
    readonly Node captions = new() { Width = Stage.Width, Height = Stage.Height };
    readonly Queue<Action> pendingLines = [];

    /// <summary>The bubbles of the current step, in the order in which they were said.</summary>
    readonly List<SpeechBubble> bubbles = [];

    readonly bool hasUmbrella;
    int stepsStarted;
    int nextLineIndex;

    public afterExamDialogue(GameStage game) : base(game, PlaceId.ExamHall)
    {
        var isRich = game.PlayerData.mode == Mode.富人;
        script = isRich ? ParentTalkScript.Rich : ParentTalkScript.Poor;
        backdrop = isRich ? new TerraceBackdrop() : new BusStopBackdrop(game);
        var family = FamilyLook.Of(game.PlayerData.mode);
        var father = family.GetFather();
        hasUmbrella = !isRich;
        if (hasUmbrella) father.Extras.Add("umbrella-held-out");
        AddPerson(ParentTalkSpeaker.Mother, family.GetMother(), MotherX, turn: .45f);
        AddPerson(ParentTalkSpeaker.Father, father, hasUmbrella ? FatherWithUmbrellaX : FatherX, turn: .45f);
        var player = PlayerAppearance.Of(game.PlayerData);
        AddPerson(ParentTalkSpeaker.Player, player, hasUmbrella ? PlayerUnderUmbrellaX : PlayerX, turn: -.45f);
        Touchable = true;
        AllowsRapidPresses = true;
        Add(backdrop);
        Add(captions);
        var continueButton = new Button(game.Text(SharedTxt.Continue)) { AllowsRapidPresses = true, Pressed = Continue };
        Add(continueButton.Dock(Alignment.End, Alignment.End).Margin(Gap.Wide));
        Add(new StationToolbar(game, StationToolbar.CreateButton("next", game.Text(SharedTxt.Skip), EndTalk)));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.Sound.PlayMusic(MusicId.Parents);
        After(StartDelaySeconds, StartNextStep);
    }

    protected override void OnClick() => Continue();

    void AddPerson(ParentTalkSpeaker speaker, Person person, float x, float turn)
    {
        var area = new SKRect(0, 0, Stage.Width, Stage.Height);
        if (hasUmbrella) area = x < BubbleBorderX ? area with { Right = BubbleBorderX } : area with { Left = BubbleBorderX };
        var layer = backdrop.People.AddChild(new SpeakerLayer(area));
        var view = layer.AddChild(new PersonView(person, PersonScale).StandAt(x, backdrop.GroundY));
        view.Figure.Turn = turn;
        people[speaker] = view;
    }

    /// <summary>Shows the remaining lines of this step at once. If there are none, starts the next step.</summary>
    void Continue()
    {
        if (stepsStarted == 0) return;
        if (pendingLines.Count == 0)
        {
            StartNextStep();
            return;
        }
        while (pendingLines.TryDequeue(out var showLine)) showLine();
    }

    void StartNextStep()
    {
        if (stepsStarted == script.Steps.Count)
        {
            EndTalk();
            return;
        }
        var step = script.Steps[stepsStarted++];
        ClearLines();
        backdrop.OnStepStarted(stepsStarted);
        foreach (var (speaker, person) in people)
        {
            var extras = person.Figure.Person.Extras;
            extras.Remove(BiscuitTin);
            if (speaker == step.TinHolder) extras.Add(BiscuitTin);
        }
        foreach (var speaker in step.Speakers)
        {
            var text = Game.Text(script.Lines[nextLineIndex++]);
            pendingLines.Enqueue(() => ShowLine(speaker, text, step));
        }
        StopMotions(nameof(PlayLines));
        Run(PlayLines()).Named(nameof(PlayLines));
    }

    public int StepCount => script.Steps.Count;

    /// <summary>Skips to a step, counted from 1, and shows all its lines.</summary>
    internal void ShowStep(int number)
    {
        while (stepsStarted < number)
        {
            pendingLines.Clear();
            StartNextStep();
        }
        Continue();
    }

    void ClearLines()
    {
        captions.Clear();
        foreach (var bubble in bubbles) bubble.Remove();
        bubbles.Clear();
        foreach (var person in people.Values) person.Play("stand");
    }

    IEnumerable<Wait> PlayLines()
    {
        while (pendingLines.TryDequeue(out var showLine))
        {
            showLine();
            yield return SecondsPerLine;
        }
    }

    void ShowLine(ParentTalkSpeaker speaker, string text, ParentTalkStep step)
    {
        if (speaker == ParentTalkSpeaker.Narrator)
        {
            captions.Add(step.Picture == null ? Caption(text) : new NarrationOverlay(text, step.Picture));
            return;
        }

        // A text begins with the speaker's name and a colon, which a bubble does not need.
        var speech = text[(text.IndexOfAny(['：', ':']) + 1)..].Trim();
        var bubble = new SpeechBubble(new Label(speech, TextStyle.Head).Centered()) { MaxWidth = MaxBubbleWidth };
        // Only the latest line is bright, so that nobody reads an answer before its question.
        foreach (var earlier in bubbles) earlier.FadeTo(EarlierLineOpacity, .3f);
        bubble.ShowAbove(people[speaker], above: hasUmbrella && speaker == ParentTalkSpeaker.Player ? UmbrellaHeight : 0);
        bubbles.Add(bubble);
        SpeechBubble.Stagger(bubbles);
        people[speaker].Play("speak", 2);
    }

    static Element Caption(string text) => new Column
        {
            new Label(text, TextStyle.Head, SKColors.White) { MaxWidth = MaxCaptionWidth }.Centered(),
        }
        .WithSurface(Surfaces.Dark, (Gap.Wide, Gap.Inner))
        .Dock(Alignment.Center, Alignment.Start)
        .Margin(Gap.Wide);

    void EndTalk() => Game.GoToStation(new TestManager(Life).dialogueEnd());

    /// <summary>Holds one person, and keeps that person's bubbles inside an area.</summary>
    sealed class SpeakerLayer(SKRect area) : Node, ISpeechArea
    {
        public SKRect SpeechArea => area;
    }

    /// <summary>Darkens the whole screen and shows a picture with one line.</summary>
    sealed class NarrationOverlay : Column
    {
        const float PictureSize = 460;

        public NarrationOverlay(string text, string picture) : base(Gap.Wide)
        {
            Dock = (Alignment.Stretch, Alignment.Stretch);
            Padding = Gap.Huge;
            Surface = (canvas, element) => canvas.Box(0, 0, element.Width, element.Height, Theme.Shadow.Fade(.86f));
            Add(new Space());
            Add(new Picture(picture, PictureSize, PictureSize) { CropsToFill = false }.AlignSelf(Alignment.Center));
            var label = new Label(text, TextStyle.Title with { Leading = 1.5f }, SKColors.White) { MaxWidth = 1200 };
            Add(label.Centered().AlignSelf(Alignment.Center));
            Add(new Space());
        }

        protected override void OnEnterStage()
        {
            base.OnEnterStage();
            Opacity = 0;
            FadeTo(1, .4f);
        }
    }
}
