using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Street.City;

/// <summary>
/// A person who walks along the street. Once visible, the walk cycle is rendered to a sprite strip on a background thread;
/// until that is ready the figure is drawn directly.
/// </summary>
public sealed class PedestrianSprite : MovingSprite, IDaylightAware
{
    const float FigureScale = .155f;
    static readonly SKRect HitBounds = new(-24, -96, 24, 4);

    static readonly string[] UmbrellaColors = ["d8403c", "2b9e92", "f2b441", "6a5bd0", "e0688e", "4a7fc0"];

    readonly Node bubbleAnchor = new() { X = -30, Y = -92, Width = 60, Height = 90 };

    readonly string umbrella;
    Figure figure = null!;
    Light? light;
    bool? stripHasUmbrella;
    Light? stripLight;
    FigureSpriteStrip? walkStrip;
    Task<FigureSpriteStrip>? stripTask;
    float time;
    float stripPixelScale;
    float pendingPixelScale;
    bool isGreeting;

    public Person Person { get; }

    /// <summary>The click handler. Without one the pedestrian is not clickable.</summary>
    public Action? Pressed
    {
        get;
        set
        {
            field = value;
            Touchable = value != null;
            AllowsRapidPresses = true;
        }
    }

    /// <summary>Whether the person walks under an umbrella. The old sprite strip stays in use until the new one is rendered.</summary>
    public bool HasUmbrella
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (light is { } current) figure = CreateWalkingFigure(current);
        }
    }

    /// <summary>Zero while greeting.</summary>
    public override float Speed => isGreeting ? 0 : base.Speed;

    public PedestrianSprite(Person person, float speed, float phase) : base(speed)
    {
        Person = person;
        time = phase;
        umbrella = $"umbrella-open#{UmbrellaColors[(int)(phase * UmbrellaColors.Length)]}";
        Add(bubbleAnchor);
    }

    /// <summary>Stops, waves and shows a speech bubble, then walks on.</summary>
    public void Greet(string text)
    {
        if (isGreeting) return;
        isGreeting = true;
        figure.Turn = 0;
        figure.Play("wave", times: 2, whenDone: () =>
        {
            isGreeting = false;
            figure = CreateWalkingFigure(light!.Value);
        });
        new SpeechBubble(text).ShowAbove(bubbleAnchor, seconds: SpeechBubble.SecondsFor(text));
    }

    public override bool Contains(SKPoint point) => HitBounds.Contains(point);

    protected override void OnHover(bool over)
    {
        if (over) Pop(.12f);
    }

    protected override void OnClick() => Pressed?.Invoke();

    /// <summary>Changes the light. The old sprite strip stays in use until the new one is rendered.</summary>
    public void ApplyDaylight(Light light, Season season)
    {
        if (light == this.light) return;
        this.light = light;
        figure = CreateWalkingFigure(light);
    }

    void StartRenderingStrip()
    {
        stripLight = light;
        stripHasUmbrella = HasUmbrella;
        var walking = CreateWalkingFigure(light!.Value);
        DisposeWhenDone(stripTask);
        pendingPixelScale = Stage.PixelScale;
        var scale = FigureScale * pendingPixelScale;
        stripTask = Task.Run(() => new FigureSpriteStrip(walking, "walk", scale));
    }

    Figure CreateWalkingFigure(Light light)
    {
        var walking = new Figure(HasUmbrella ? WithUmbrella() : Person) { Light = color => Art.ApplyLight(color, light), Turn = base.Speed < 0 ? -1 : 0 };
        walking.Play("walk");
        return walking;
    }

    Person WithUmbrella()
    {
        var copy = Person.Copy();
        // First, because a hand holds the first thing that is meant for it.
        copy.Extras.Insert(0, umbrella);
        return copy;
    }

    protected override void Update(float seconds)
    {
        time += seconds;
        if (walkStrip == null || isGreeting) figure.Advance(seconds);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (canvas.QuickReject(new SKRect(-60, -140, 60, 20))) return;
        UpdateStrip();
        if (walkStrip != null && !isGreeting)
        {
            canvas.Scale(1 / stripPixelScale);
            walkStrip.Draw(canvas, time);
            return;
        }
        canvas.Scale(FigureScale);
        figure.Draw(canvas);
    }

    /// <summary>Starts a new strip if the light or the window has changed, and takes over a strip that is finished.</summary>
    void UpdateStrip()
    {
        if (stripLight != light || stripHasUmbrella != HasUmbrella || pendingPixelScale != Stage.PixelScale) StartRenderingStrip();
        if (stripTask?.IsReady() != true) return;
        walkStrip?.Dispose();
        walkStrip = stripTask.Result;
        stripPixelScale = pendingPixelScale;
        stripTask = null;
        Redraw();
    }

    protected override void OnExitStage()
    {
        walkStrip?.Dispose();
        DisposeWhenDone(stripTask);
        walkStrip = null;
        stripTask = null;
        stripLight = null;
    }

    static void DisposeWhenDone(Task<FigureSpriteStrip>? stripTask) =>
        stripTask?.ContinueWith(task => task.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
}
