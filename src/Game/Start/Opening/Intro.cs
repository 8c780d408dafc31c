using LanternStreet.Game.Street.City;

namespace LanternStreet.Game.Start.Opening;

/// <summary>
/// The street explains itself to somebody who isn't born yet: two pages, and with each line lanterns are lit.
/// A touch completes the page, the next one turns it. Then a new life begins.
/// </summary>
public sealed class Intro : Scene
{
    const int Skip = 14131;
    const float LineAppears = .7f;
    const float LineStays = 1.3f;
    const float PageFades = .4f;
    const float HooksFrom = 320;
    const float HooksApart = 320;
    static readonly TextStyle Letters = new(36, Bold: true, Leading: 1.55f);

    readonly Icon goOn = new("down", 36, Colors.Rgb(0xffd98a));
    readonly Dictionary<int, PaperLantern> lanterns = [];
    readonly List<Label> lines = [];
    Node sheet = new();
    EmptyHook? emptyHook;
    Motion? telling;
    int page, told;

    IntroStep[] Steps => IntroStep.Pages[page];

    public Intro(GameStage game) : base(game, senceID: 22)
    {
        Touchable = true;
        Add(new Town(game.GameData, Light.Night, Season.Autumn, game.Random) { Strolls = true });
        Add(new Twilight());
        Add(new LanternRope(Colors.Rgb(0xb59a78)));
        Add(goOn.Dock(Alignment.Center, Alignment.End).Margin(new Padding(0, 0, 0, 40)));
        Add(new Button(game.Text(Skip), small: true) { Kind = ButtonKind.Secondary, Icon = "next", Pressed = BeginLife }
            .Dock(Alignment.End, Alignment.Start).Margin(Gap.Edge));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        goOn.Float();
        ShowPage();
    }

    protected override void OnClick() => GoOn();

    protected override bool OnKey(KeyPress key)
    {
        if (key.Repeated || key.Key is not (Key.Enter or Key.Space or Key.Escape)) return base.OnKey(key);
        if (key.Key == Key.Escape) BeginLife();
        else GoOn();
        return true;
    }

    void GoOn()
    {
        if (told < Steps.Length) Complete();
        else if (page + 1 < IntroStep.Pages.Length) TurnPage();
        else BeginLife();
    }

    void Complete()
    {
        telling?.Stop();
        while (told < Steps.Length) TellNext();
        goOn.Visible = true;
    }

    void TurnPage()
    {
        page++;
        var before = sheet;
        before.FadeTo(0, PageFades).Then(before.Remove);
        ShowPage();
    }

    void BeginLife()
    {
        Game.DataManager.initPlayerData();
        Game.PlayerData.reExam = false;
        Game.Lead(BirthStation.Wheel);
    }

    void ShowPage()
    {
        told = 0;
        goOn.Visible = false;
        lanterns.Clear();
        lines.Clear();
        sheet = AddChild(new Node { Width = Width, Height = Height });
        var icons = Steps.SelectMany(step => step.Lamps).ToDictionary(lamp => lamp.Hook, lamp => lamp.Icon);
        for (var hook = 0; hook < IntroStep.Hooks; hook++)
        {
            var at = LanternRope.At(HooksFrom + hook * HooksApart);
            if (icons.TryGetValue(hook, out var icon)) lanterns[hook] = sheet.AddChild(new PaperLantern(at, Sign(icon), hook * .5f));
            else emptyHook = sheet.AddChild(new EmptyHook(at));
        }
        var words = new Column { AlignChildren = Alignment.Center }.Dock(Alignment.Center, Alignment.End).Margin(new Padding(0, 0, 0, 100));
        foreach (var step in Steps)
        {
            var line = new Label(Game.Text(step.Text), Letters, Colors.Rgb(0xfff3d0)) { Opacity = 0 };
            lines.Add(line);
            words.Add(line);
        }
        sheet.Add(words);
        telling = Run(Tell());
    }

    IEnumerable<Wait> Tell()
    {
        yield return PageFades;
        while (told < Steps.Length)
        {
            TellNext();
            yield return LineAppears + LineStays;
        }
        goOn.Visible = true;
    }

    void TellNext()
    {
        var step = Steps[told];
        lines[told++].FadeTo(1, LineAppears);
        foreach (var (hook, _) in step.Lamps) lanterns[hook].Kindle();
        if (step.Lamps.Count == 0) emptyHook?.Show();
    }

    static Action<SKCanvas, Language> Sign(string icon) => (canvas, _) => canvas.Icon(icon, 0, 0, 92, Colors.Rgb(0xfff6dc));

    /// <summary>The street steps back behind what is told.</summary>
    sealed class Twilight : Node
    {
        public Twilight()
        {
            Width = Stage.Width;
            Height = Stage.Height;
            BitmapCacheMargin = 0;
        }

        protected override void Draw(SKCanvas canvas)
        {
            var night = Colors.Rgb(0x1a1238);
            canvas.Box(0, 0, Width, Height, night.Fade(.3f));
            canvas.GradientBox(0, Height * .42f, Width, Height * .24f, night.Fade(0), night.Fade(.9f));
            canvas.Box(0, Height * .66f, Width, Height * .34f, night.Fade(.9f));
        }
    }
}
