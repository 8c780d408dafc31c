namespace LanternStreet.Engine.Interface;

/// <summary>A progress bar for a value from 0 to 1. It animates to each new value.</summary>
public sealed class Meter : Element
{
    readonly SKColor color;
    float targetValue;
    float shownValue;

    public float Value
    {
        get => targetValue;
        set
        {
            targetValue = Math.Clamp(value, 0, 1);
            StopMotions(nameof(Value));
            var from = shownValue;
            if (!OnStage) Show(targetValue);
            else Animate(.35f, progress => Show(float.Lerp(from, targetValue, progress)), Ease.OutCubic).Named(nameof(Value));
        }
    }

    /// <summary>How much of the value will be spent. That end of the bar is drawn faded.</summary>
    public float Cost { get; init; }

    public Meter(float value, SKColor color, float height = 18)
    {
        this.color = color;
        FixedHeight = height;
        Value = value;
    }

    /// <summary>Fills the bar from 0 to 1 in the given time. The returned tween can be paused, stopped or awaited.</summary>
    public Tween FillOver(float seconds)
    {
        StopMotions(nameof(Value));
        return Animate(seconds, progress =>
        {
            targetValue = progress;
            Show(progress);
        }, Ease.Linear).Named(nameof(Value));
    }

    protected override SKSize Measure(float width) => new(float.IsInfinity(width) ? 240 : width, 0);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Box(0, 0, Width, Height, Colors.Rgb(0xe6deef), Height / 2);
        if (shownValue <= 0) return;
        if (Cost > 0) canvas.Box(0, 0, Math.Max(Height, Width * shownValue), Height, color.Fade(.4f), Height / 2);
        if (shownValue <= Cost) return;
        var fillWidth = Math.Max(Height, Width * (shownValue - Cost));
        canvas.GradientBox(0, 0, fillWidth, Height, color.Lighten(.28f), color, Height / 2);
        var highlight = SKColors.White.Fade(.45f);
        canvas.Box(Height * .4f, Height * .2f, fillWidth - Height * .8f, Height * .22f, highlight, Height * .11f);
    }

    void Show(float value)
    {
        shownValue = value;
        Redraw();
    }
}

/// <summary>One stat of the player: an icon, a name, a <see cref="Meter"/>, the amount and an optional recent gain.</summary>
public sealed class StatBar : Row
{
    public StatBar(string name, string icon, SKColor color, float value, string text, string? gained = null) : base(Gap.Inner)
    {
        var amountLabel = new Label(text, TextStyle.Note.Strong, Theme.Soft);
        var gainLabel = new Label(gained ?? "", TextStyle.Note.Strong, Theme.Good) { Visible = gained != null };
        Add(new IconTile(icon, 44, color, round: true));
        Add(new Column(Gap.Tiny)
        {
            new Row(Gap.Tight) { new Label(name, TextStyle.Note.Strong).ShrinkToFit().Grow(), gainLabel, amountLabel },
            new Meter(value, color, 14),
        }.Grow());
    }
}
