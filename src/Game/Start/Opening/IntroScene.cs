namespace LanternStreet.Game.Start.Opening;

/// <summary>
/// The introduction before a new life: two pages of text, with lanterns that light up line by line.
/// A click shows the rest of the page, and the next one turns it.
/// </summary>
public sealed class IntroScene : Scene
{
    const float LineFadeSeconds = .5f;
    const float LinePauseSeconds = .5f;
    const float PageFadeSeconds = .25f;
    const float FirstHookX = 320;
    const float HookSpacing = 320;
    static readonly TextStyle LineStyle = new(36, Bold: true, Leading: 1.55f);

    readonly Icon continueArrow = new("down", 36, Colors.Rgb(0xffd98a));
    readonly Dictionary<int, PaperLantern> lanterns = [];
    readonly List<Label> lines = [];
    Node sheet = new();
    EmptyHookView? emptyHook;
    Motion? revealing;
    int page;
    int shownLines;

    IntroStep[] Steps => IntroStep.Pages[page];

    protected override Node KeyboardField => continueArrow;

    public IntroScene(GameStage game) : base(game, PlaceId.Title)
    {
        Touchable = true;
        AllowsRapidPresses = true;
        Add(TitlePicture.EmptyStreet());
        Add(new IntroShade());
        Add(new LanternRope(Colors.Rgb(0xb59a78)));
        Add(continueArrow.Dock(Alignment.Center, Alignment.End).Margin(new Padding(0, 0, 0, 40)));
        Add(new Button(game.Text(SharedTxt.Skip), small: true) { Kind = ButtonKind.Secondary, Icon = "next", Pressed = BeginLife }
            .Dock(Alignment.End, Alignment.Start).Margin(Gap.Edge));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        continueArrow.Float();
        ShowPage();
    }

    protected override void OnClick() => Advance();

    protected override bool OnKey(KeyPress key)
    {
        if (key.Repeated || key.Key is not (Key.Enter or Key.Space or Key.Escape)) return base.OnKey(key);
        if (key.Key == Key.Escape) Game.GlobalTip.ConfirmSkip(BeginLife);
        else Advance();
        return true;
    }

    void Advance()
    {
        if (shownLines < Steps.Length) ShowRestOfPage();
        else if (page + 1 < IntroStep.Pages.Length) TurnPage();
        else BeginLife();
    }

    void ShowRestOfPage()
    {
        revealing?.Stop();
        while (shownLines < Steps.Length) ShowNextLine();
        continueArrow.Visible = true;
    }

    void TurnPage()
    {
        page++;
        var before = sheet;
        before.FadeTo(0, PageFadeSeconds).Then(before.Remove);
        ShowPage();
    }

    void BeginLife()
    {
        Game.DataManager.initPlayerData();
        Game.GoToStation(BirthStation.Wheel);
    }

    void ShowPage()
    {
        shownLines = 0;
        continueArrow.Visible = false;
        lanterns.Clear();
        lines.Clear();
        sheet = AddChild(new Node { Width = Width, Height = Height });
        var icons = Steps.SelectMany(step => step.Lamps).ToDictionary(lamp => lamp.Hook, lamp => lamp.Icon);
        for (var hook = 0; hook < IntroStep.Hooks; hook++)
        {
            var at = LanternRope.At(FirstHookX + hook * HookSpacing);
            if (icons.TryGetValue(hook, out var icon))
                lanterns[hook] = sheet.AddChild(new PaperLantern(at, Sign(icon), hook * .5f));
            else emptyHook = sheet.AddChild(new EmptyHookView(at));
        }
        var words = new Column { AlignChildren = Alignment.Center }
            .Dock(Alignment.Center, Alignment.End).Margin(new Padding(0, 0, 0, 100));
        foreach (var step in Steps)
        {
            var line = new Label(Game.Text(step.Text), LineStyle, Colors.Rgb(0xfff3d0)) { Opacity = 0 };
            lines.Add(line);
            words.Add(line);
        }
        sheet.Add(words);
        revealing = Run(RevealLines());
    }

    IEnumerable<Wait> RevealLines()
    {
        yield return PageFadeSeconds;
        while (shownLines < Steps.Length)
        {
            ShowNextLine();
            yield return LineFadeSeconds + LinePauseSeconds;
        }
        continueArrow.Visible = true;
    }

    void ShowNextLine()
    {
        var step = Steps[shownLines];
        lines[shownLines++].FadeTo(1, LineFadeSeconds);
        foreach (var (hook, _) in step.Lamps) lanterns[hook].LightUp();
        if (step.Lamps.Count == 0) emptyHook?.Highlight();
    }

    static Action<SKCanvas, Language> Sign(string icon) => (canvas, _) => canvas.Icon(icon, 0, 0, 92, Colors.Rgb(0xfff6dc));

    /// <summary>Darkens the street, so that the text can be read.</summary>
    sealed class IntroShade : Node
    {
        public IntroShade()
        {
            Width = Stage.Width;
            Height = Stage.Height;
            BitmapCacheMargin = 0;
        }

        protected override void Draw(SKCanvas canvas)
        {
            var night = Colors.Rgb(0x1a1238);
            canvas.Box(0, 0, Width, Height, night.Fade(.6f));
            // The whole lower part is one shape: two would leave a line where they meet.
            using var shade = SKShader.CreateLinearGradient(
                new(0, Height * .42f), new(0, Height * .66f), [night.Fade(0), night.Fade(.9f)], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shade };
            canvas.DrawRect(0, 0, Width, Height, paint);
        }
    }
}
