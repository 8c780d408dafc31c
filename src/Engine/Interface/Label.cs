namespace LanternStreet.Engine.Interface;

/// <summary>A text that wraps in the width it gets, and evens its lines out so that no word stands alone.</summary>
public sealed class Label(string text, TextStyle style, SKColor? color = null) : Element
{
    const float SmallestFit = .7f;
    const float LettersASecond = 45;

    public string Text { get; set => Reset(ref field, value); } = text;
    public TextStyle Style { get; set => Reset(ref field, value); } = style;
    public SKColor Color { get; set => Set(ref field, value); } = color ?? Role.Text;
    public Align Side { get; set => Set(ref field, value); }

    /// <summary>For buttons, tabs and heads: shrinks to 70 % before it wraps.</summary>
    public bool Fits { get; set => Reset(ref field, value); }

    /// <summary>How many letters are there already while the text is being written; it has its full size all the time.</summary>
    public int Written { get; set => Set(ref field, value); } = int.MaxValue;

    /// <summary>Where the next letter will be written, in a text that begins at the left.</summary>
    public SKPoint Pen => Lay(Width).PenAfter(Written);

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

    /// <summary>
    /// Writes the text letter by letter. Setting <see cref="Written"/> ends it early; the motion then ends too.
    /// </summary>
    public Motion Write(string? words = null, float lettersASecond = LettersASecond)
    {
        if (words != null) Text = words;
        StopMotions(nameof(Write));
        Written = 0;
        return Run(Letters()).Named(nameof(Write));

        IEnumerable<Wait> Letters()
        {
            var written = 0;
            var length = Paragraph.Lay(Text, Style, Language).Length;
            // Somebody who sets it from outside wants to read on.
            while (Written == written && written < length)
            {
                Written = ++written;
                yield return 1 / lettersASecond;
            }
            Written = int.MaxValue;
        }
    }

    /// <summary>What is wrong with the text in the room it has, as the end of a sentence.</summary>
    internal string? Trouble
    {
        get
        {
            var paragraph = Lay(Width);
            if (paragraph.Width > Width + 1.5f || paragraph.Height > Height + 1.5f)
                return $"does not fit into {Width:0} × {Height:0}";
            if (paragraph.CutsWord) return $"has a word that is longer than its line of {Width:0}";
            return paragraph.Unknown is { } sign ? $"has a sign that no font can draw: {sign}" : null;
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
        paragraph.Draw(canvas, x, Math.Max(0, (Height - paragraph.Height) / 2), Color, Side, Written);
    }

    Paragraph Lay(float width)
    {
        var line = Paragraph.Lay(Text, Style, Language);
        if (line.Width <= width) return line;
        if (!Fits) return Wrap(width);
        // Steps of 2 %, so that equal labels share one paragraph.
        var scale = MathF.Floor(Math.Max(SmallestFit, width / line.Width) * 50) / 50;
        var smaller = Style with { Size = Style.Size * scale };
        line = Paragraph.Lay(Text, smaller, Language);
        return line.Width <= width ? line : Even(smaller, MathF.Floor(width));
    }

    /// <summary>A word that is longer than the line makes the letters smaller before it is cut.</summary>
    Paragraph Wrap(float width)
    {
        width = MathF.Floor(width);
        for (var scale = 1f; scale > SmallestFit; scale -= .1f)
            if (Even(Style with { Size = Style.Size * scale }, width) is { CutsWord: false } whole) return whole;
        return Even(Style with { Size = Style.Size * SmallestFit }, width);
    }

    /// <summary>
    /// The same number of lines, but ended between clauses or, if that can't be, as narrow as they can be: none of them
    /// is then much shorter than the others.
    /// </summary>
    Paragraph Even(TextStyle style, float width)
    {
        var best = Paragraph.Lay(Text, style, Language, width);
        if (best.LineCount is < 2 or > 3) return best;
        if (Clauses.Break(Text, style, Language, width, best.LineCount) is { } spoken)
            return Paragraph.Lay(spoken, style, Language, width);
        if (Side != Align.Center && best.LastLineWidth >= width * .4f) return best;
        var tooNarrow = width / best.LineCount;
        var wide = width;
        while (wide - tooNarrow > 6)
        {
            var middle = MathF.Floor((tooNarrow + wide) / 2);
            var paragraph = Paragraph.Lay(Text, style, Language, middle);
            if (paragraph.LineCount > best.LineCount || paragraph.CutsWord && !best.CutsWord) tooNarrow = middle;
            else
            {
                best = paragraph;
                wide = middle;
            }
        }
        return best;
    }
}
