using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Street.City;

/// <summary>
/// Somebody who walks by. Once they are seen, their steps are painted beside the game; until then they are drawn as they go.
/// </summary>
sealed class PedestrianSprite : MovingSprite, ILit
{
    const float Size = .17f;
    static readonly SKRect Body = new(-24, -96, 24, 4);

    readonly Node head = new() { X = -30, Y = -92, Width = 60, Height = 90 };

    Figure figure = null!;
    Light? light, painted;
    FigureSpriteStrip? steps;
    Task<FigureSpriteStrip>? painting;
    float time;
    bool greets, seen;

    public Person Person { get; }

    /// <summary>Set it for people who can be greeted.</summary>
    public Action? Pressed
    {
        get;
        set
        {
            field = value;
            Touchable = value != null;
        }
    }

    /// <summary>Whoever is spoken to stands still.</summary>
    public override float Speed => greets ? 0 : base.Speed;

    public PedestrianSprite(Person who, float pace, float phase) : base(pace)
    {
        Person = who;
        time = phase;
        Add(head);
    }

    /// <summary>Stops, waves, says something, and goes on.</summary>
    public void Greet(string words)
    {
        if (greets) return;
        greets = true;
        figure.Turn = 0;
        figure.Play("wave", times: 2, whenDone: () =>
        {
            greets = false;
            figure = Walking(light!.Value);
        });
        new SpeechBubble(words).ShowAbove(head, seconds: 2.5f);
    }

    public override bool Contains(SKPoint point) => Body.Contains(point);

    protected override void OnHover(bool over)
    {
        if (over) Pop(.12f);
    }

    protected override void OnClick() => Pressed?.Invoke();

    /// <summary>They keep the light they came in until their steps are painted in the new one.</summary>
    public void Dress(Light light, Season season)
    {
        if (light == this.light) return;
        this.light = light;
        figure = Walking(light);
    }

    void PaintSteps()
    {
        painted = light;
        var walking = Walking(light!.Value);
        Drop(painting);
        painting = Task.Run(() => new FigureSpriteStrip(walking, "walk", Size));
    }

    Figure Walking(Light light)
    {
        var walking = new Figure(Person) { Light = color => Art.ApplyLight(color, light), Turn = base.Speed < 0 ? -1 : 0 };
        walking.Play("walk");
        return walking;
    }

    protected override void Update(float seconds)
    {
        time += seconds;
        if (seen && painted != light) PaintSteps();
        if (painting is { IsCompletedSuccessfully: true })
        {
            steps?.Dispose();
            steps = painting.Result;
            painting = null;
        }
        if (steps == null || greets) figure.Advance(seconds);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (canvas.QuickReject(new SKRect(-60, -140, 60, 20))) return;
        seen = true;
        if (steps != null && !greets)
        {
            steps.Draw(canvas, 0, 0, time);
            return;
        }
        canvas.Scale(Size);
        figure.Draw(canvas);
    }

    protected override void OnExitStage()
    {
        steps?.Dispose();
        Drop(painting);
        steps = null;
        painting = null;
        painted = null;
    }

    static void Drop(Task<FigureSpriteStrip>? painting) =>
        painting?.ContinueWith(painted => painted.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
}
