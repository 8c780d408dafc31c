using LanternStreet.Engine.Text;
using SkiaSharp;

namespace LanternStreet.Engine.Interface;

/// <summary>A text that wraps in the width it gets, and evens its lines out so that no word stands alone.</summary>
public sealed class Label(string text, TextStyle style, SKColor? color = null) : Element
{
    const float SmallestFit = .7f;

    public string Text { get; set => Reset(ref field, value); } = text;
    public TextStyle Style { get; set => Reset(ref field, value); } = style;
    public SKColor Color { get; set => Set(ref field, value); } = color ?? Role.Text;
    public Align Side { get; set => Set(ref field, value); }

    /// <summary>For buttons, tabs and heads: shrinks to 70 % before it wraps.</summary>
    public bool Fits { get; set => Reset(ref field, value); }

    public Label(string text) : this(text, TextStyle.Body) { }

    public Label Centered()
    {
        Side = Align.Center;
        return this;
    }

    public Label Fitted()
    {
        Fits = true;
        return this;
    }

    /// <summary>Whether the text needs more room than it has: the audit complains about it.</summary>
    internal bool IsCutOff
    {
        get
        {
            var paragraph = Lay(Width);
            return paragraph.Width > Width + 1.5f || paragraph.Height > Height + 1.5f;
        }
    }

    protected override SKSize Measure(float width)
    {
        var paragraph = Lay(width);
        // Rounded up: the next layout must not find the same text a hair too wide.
        return new SKSize(MathF.Ceiling(paragraph.Width), MathF.Ceiling(paragraph.Height));
    }

    protected override void Draw(SKCanvas canvas)
    {
        var paragraph = Lay(Width);
        var x = Side switch
        {
            Align.Center => Width / 2,
            Align.Right => Width,
            _ => 0,
        };
        paragraph.Draw(canvas, x, Math.Max(0, (Height - paragraph.Height) / 2), Color, Side);
    }

    Paragraph Lay(float width)
    {
        var style = Style;
        var line = Paragraph.Lay(Text, style, Language);
        if (line.Width <= width) return line;
        if (Fits)
        {
            // Steps of 2 %, so that equal labels share one paragraph.
            var scale = MathF.Floor(Math.Max(SmallestFit, width / line.Width) * 50) / 50;
            style = style with { Size = style.Size * scale };
            line = Paragraph.Lay(Text, style, Language);
            if (line.Width <= width) return line;
        }
        return Even(style, MathF.Floor(width));
    }

    /// <summary>The same number of lines, but as narrow as they can be: none of them is then much shorter than the others.</summary>
    Paragraph Even(TextStyle style, float width)
    {
        var best = Paragraph.Lay(Text, style, Language, width);
        if (best.LineCount is < 2 or > 3 || Side != Align.Center && best.LastLineWidth >= width * .4f) return best;
        var (tooNarrow, wide) = (width / best.LineCount, width);
        while (wide - tooNarrow > 6)
        {
            var middle = MathF.Floor((tooNarrow + wide) / 2);
            var paragraph = Paragraph.Lay(Text, style, Language, middle);
            if (paragraph.LineCount > best.LineCount) tooNarrow = middle;
            else (best, wide) = (paragraph, middle);
        }
        return best;
    }
}
