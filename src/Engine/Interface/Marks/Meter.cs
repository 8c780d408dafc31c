namespace LanternStreet.Engine.Interface;

/// <summary>A bar that is full at 1. A new value is reached smoothly.</summary>
public sealed class Meter : Element
{
    readonly SKColor color;
    float full, shown;

    public float Value
    {
        get => full;
        set
        {
            full = Math.Clamp(value, 0, 1);
            StopMotions(nameof(Value));
            var from = shown;
            if (OnStage) Animate(.35f, at => Show(float.Lerp(from, full, at)), Ease.OutCubic).Named(nameof(Value));
            else Show(full);
        }
    }

    public Meter(float value, SKColor color, float height = 18)
    {
        this.color = color;
        FixedHeight = height;
        Value = value;
    }

    /// <summary>Fills by itself in so many seconds. The motion can be paused and stopped, and tells its end.</summary>
    public Tween Fill(float seconds)
    {
        StopMotions(nameof(Value));
        return Animate(seconds, at => Show(full = at), Ease.Linear).Named(nameof(Value));
    }

    protected override SKSize Measure(float width) => new(float.IsInfinity(width) ? 240 : width, 0);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Box(0, 0, Width, Height, Colors.Rgb(0xe6deef), Height / 2);
        if (shown <= 0) return;
        var full = Math.Max(Height, Width * shown);
        canvas.Grad(0, 0, full, Height, color.Light(.28f), color, Height / 2);
        canvas.Box(Height * .4f, Height * .2f, full - Height * .8f, Height * .22f, SKColors.White.Fade(.45f), Height * .11f);
    }

    void Show(float value)
    {
        shown = value;
        Redraw();
    }
}

/// <summary>A state of the player: what it is, how much of it there is, and what has just come to it.</summary>
public sealed class StatBar : Row
{
    readonly Label amount, change;
    readonly Meter meter;

    public StatBar(string name, string icon, SKColor color, float value, string text, string? gained = null) : base(Gap.Inner)
    {
        amount = new Label(text, TextStyle.Note.Strong, Role.Soft);
        change = new Label(gained ?? "", TextStyle.Note.Strong, Role.Good) { Visible = gained != null };
        meter = new Meter(value, color, 14);
        Add(new Tile(icon, 38, color, round: true));
        Add(new Column(Gap.Hair)
        {
            new Row(Gap.Tight) { new Label(name, TextStyle.Note.Strong).Fitted().Wide(), change, amount },
            meter,
        }.Wide());
    }

    public void Show(float value, string text)
    {
        meter.Value = value;
        amount.Text = text;
    }
}
