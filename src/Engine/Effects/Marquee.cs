using LanternStreet.Engine.Interface;

namespace LanternStreet.Engine.Effects;

/// <summary>One line of text that scrolls from right to left, like a news ticker.</summary>
public sealed class Marquee : Element
{
    readonly TextStyle style;
    readonly SKColor color;
    Motion? scrolling;
    string text = "";
    float offset;

    /// <summary>The scroll speed in units per second.</summary>
    public float ScrollSpeed { get; init; } = 130;

    public Marquee(TextStyle style, SKColor color)
    {
        this.style = style;
        this.color = color;
        ClipsChildren = true;
        Grow = 1;
    }

    /// <summary>Scrolls a text through. The motion ends when its last character has left the element.</summary>
    public Motion Show(string line, int times = 1)
    {
        text = line;
        scrolling?.Stop();
        scrolling = Run(Scroll());
        return scrolling;

        IEnumerable<Wait> Scroll()
        {
            // The width is known after one frame of layout.
            yield return Wait.Frame;
            for (var loop = 0; loop < times; loop++)
            {
                var distance = Width + TextLayout.Width;
                yield return Animate(distance / ScrollSpeed, progress => SetOffset(progress * distance), Ease.Linear);
            }
        }
    }

    protected override SKSize Measure(float width) =>
        new(float.IsInfinity(width) ? 400 : width, style.Size * style.Leading);

    protected override void Draw(SKCanvas canvas) =>
        TextLayout.Draw(canvas, Width - offset, (Height - TextLayout.Height) / 2, color);

    Paragraph TextLayout => Paragraph.Layout(text, style, Language);

    void SetOffset(float value)
    {
        offset = value;
        Redraw();
    }
}
