using LanternStreet.Engine.Interface;

namespace LanternStreet.Engine.Effects;

/// <summary>One line of text that runs through its place from right to left, as news do.</summary>
public sealed class Marquee : Element
{
    readonly TextStyle style;
    readonly SKColor color;
    Motion? running;
    string text = "";
    float shift;

    /// <summary>Units a second.</summary>
    public float Pace { get; init; } = 130;

    public Marquee(TextStyle style, SKColor color)
    {
        this.style = style;
        this.color = color;
        Clips = true;
        Grow = 1;
    }

    /// <summary>Sends a text through. The motion ends when its last letter has gone.</summary>
    public Motion Show(string line, int times = 1)
    {
        text = line;
        running?.Stop();
        return running = Run(Laps());

        IEnumerable<Wait> Laps()
        {
            // A frame later the layout knows how wide the place is.
            yield return Wait.Frame;
            for (var lap = 0; lap < times; lap++)
            {
                var way = Width + Words.Width;
                yield return Animate(way / Pace, at => Shift(at * way), Ease.Linear);
            }
        }
    }

    protected override SKSize Measure(float width) => new(float.IsInfinity(width) ? 400 : width, style.Size * style.Leading);

    protected override void Draw(SKCanvas canvas) => Words.Draw(canvas, Width - shift, (Height - Words.Height) / 2, color);

    Paragraph Words => Paragraph.Lay(text, style, Language);

    void Shift(float value)
    {
        shift = value;
        Redraw();
    }
}
