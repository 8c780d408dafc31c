using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Prologue;

/// <summary>
/// The last talk at home, told like a comic: each picture holds a few bubbles, and a touch turns to the next. On the hill the
/// family sits at table; in the village it waits for the bus, in the rain.
/// </summary>
public sealed class afterExamDialogue : Scene
{
    const int Music = 4;
    const float Left = 430;
    const float Middle = 960;
    const float Right = 1490;
    const float Size = .95f;
    const float BubbleWidth = 430;
    const float SecondsToStart = .6f;
    const float SecondsALine = 1.5f;

    readonly IReadOnlyList<TalkStep> steps;
    readonly TalkPlace place;
    readonly Dictionary<Speaker, PersonView> family = [];
    readonly Node captions = new() { Width = Stage.Width, Height = Stage.Height };
    readonly Queue<Action> lines = [];
    int step;

    public afterExamDialogue(GameStage game) : base(game, senceID: 24)
    {
        var rich = game.PlayerData.mode == Mode.富人;
        steps = TalkStep.Of(game.PlayerData.mode);
        place = rich ? new Terrace() : new BusStop(game);
        var parents = Family.Of(game.PlayerData.mode).Both;
        // In the village Dad holds the umbrella, mostly over the others.
        if (!rich) parents[0].Extras = ["umbrella-open"];
        Join(Speaker.Father, parents[0], Right, -.45f);
        Join(Speaker.Mother, parents[1], Left, .45f);
        Join(Speaker.You, PlayerAppearance.Of(game.PlayerData), Middle, 0);
        Touchable = true;
        Add(place);
        Add(captions);
        Add(new Row(Gap.Block)
        {
            new Button(game.Text(14131)) { Kind = ButtonKind.Secondary, Pressed = End },
            new Button(game.Text(14040)) { Icon = "next", Pressed = GoOn },
        }.Dock(Alignment.End, Alignment.End).Margin(Gap.Wide));
        Add(new StationTools(game));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.Sound.PlayMusic(Music);
        After(SecondsToStart, NextStep);
    }

    protected override void OnClick() => GoOn();

    void Join(Speaker role, Person who, float x, float turn)
    {
        var person = place.People.AddChild(new PersonView(who, Size).StandAt(x, place.Ground));
        person.Figure.Turn = turn;
        family[role] = person;
    }

    /// <summary>Whoever reads quickly gets the rest of a picture at once, and then the next one.</summary>
    void GoOn()
    {
        if (step == 0) return;
        if (lines.Count == 0) NextStep();
        else while (lines.TryDequeue(out var line)) line();
    }

    void NextStep()
    {
        if (step == steps.Count)
        {
            End();
            return;
        }
        var now = steps[step++];
        Hush();
        place.Show(step);
        for (var i = 0; i < now.Speakers.Length; i++)
        {
            var speaker = now.Speakers[i];
            var text = Game.Text(now.First + i);
            lines.Enqueue(() => Say(speaker, text, now));
        }
        StopMotions(nameof(Talk));
        Run(Talk()).Named(nameof(Talk));
    }

    void Hush()
    {
        captions.Clear();
        foreach (var bubble in family.Values.SelectMany(person => person.Children.OfType<SpeechBubble>()).ToList()) bubble.Remove();
        foreach (var person in family.Values) person.Play("stand");
    }

    IEnumerable<Wait> Talk()
    {
        while (lines.TryDequeue(out var line))
        {
            line();
            yield return SecondsALine;
        }
    }

    void Say(Speaker speaker, string text, TalkStep now)
    {
        if (speaker == Speaker.Nobody)
        {
            captions.Add(now.IsDark ? new Darkness(text, now.Item) : Caption(text));
            return;
        }
        // The texts name who speaks, which the bubble shows.
        var words = text[(text.IndexOfAny(['：', ':']) + 1)..].Trim();
        new SpeechBubble(new Label(words, TextStyle.Head).Centered()) { MaxWidth = BubbleWidth }.ShowAbove(family[speaker]);
        family[speaker].Play("speak", 2);
    }

    static Element Caption(string text) =>
        new Column { new Label(text, TextStyle.Head, SKColors.White).Centered() }
            .WithSurface(Surfaces.Dark, (Gap.Wide, Gap.Inner)).Dock(Alignment.Center, Alignment.Start).Margin(Gap.Wide);

    /// <summary>The parents have said what they had to say, and pay.</summary>
    void End() => Game.Lead(new TestManager(Game.DataManager).dialogueEnd());

    /// <summary>A sentence that stands alone.</summary>
    sealed class Darkness : Column
    {
        public Darkness(string text, string? item) : base(Gap.Wide)
        {
            Dock = (Alignment.Stretch, Alignment.Stretch);
            Padding = Gap.Huge;
            Surface = (canvas, on) => canvas.Box(0, 0, on.Width, on.Height, Theme.Shadow.Fade(.86f));
            Add(new Space());
            if (item != null) Add(new IconTile(item, 150, Theme.Gold, round: true).AlignSelf(Alignment.Center));
            Add(new Label(text, TextStyle.Title with { Leading = 1.5f }, SKColors.White) { MaxWidth = 1200 }.Centered().AlignSelf(Alignment.Center));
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
