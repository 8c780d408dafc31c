namespace LanternStreet.Engine.Interface;

/// <summary>
/// A text that wraps to the available width. Two to four lines are balanced, so that the last is not very short.
/// </summary>
public sealed class Label(string text, TextStyle style, SKColor? color = null) : Element
{
    const float DefaultLettersPerSecond = 45;

    public string Text { get; set => SetAndRelayout(ref field, value); } = text;
    public TextStyle Style { get; set => SetAndRelayout(ref field, value); } = style;
    public SKColor Color { get; set => SetAndRedraw(ref field, value); } = color ?? Theme.Text;
    public Align TextAlign { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Shrinks the font down to 70 %, or to the smallest size, before it wraps. For buttons and headers.</summary>
    public bool ShrinksToFit { get; set => SetAndRelayout(ref field, value); }

    /// <summary>Cuts the text off with an ellipsis where it would wrap. For names that stand in full elsewhere.</summary>
    public bool StaysOnOneLine { get; set => SetAndRelayout(ref field, value); }

    /// <summary>The number of letters that are drawn. Layout always uses the whole text.</summary>
    public int VisibleLetters { get; set => SetAndRedraw(ref field, value); } = int.MaxValue;

    /// <summary>The position of the first letter that is not drawn yet. Only valid for left-aligned text.</summary>
    public SKPoint NextLetterPosition => LayOut(Width).PositionAfter(VisibleLetters);

    public Label(string text) : this(text, TextStyle.Body) { }

    public Label Centered()
    {
        TextAlign = Align.Center;
        return this;
    }

    public Label ShrinkToFit()
    {
        ShrinksToFit = true;
        return this;
    }

    /// <summary>
    /// Reveals the text letter by letter. Setting <see cref="VisibleLetters"/> meanwhile shows the whole text and ends the
    /// animation.
    /// </summary>
    public Motion Typewrite(string? newText = null, float lettersASecond = DefaultLettersPerSecond)
    {
        if (newText != null) Text = newText;
        StopMotions(nameof(Typewrite));
        VisibleLetters = 0;
        return Run(RevealLetters()).Named(nameof(Typewrite));

        IEnumerable<Wait> RevealLetters()
        {
            var revealed = 0;
            var length = Paragraph.Layout(Text, Style, Language).Length;
            // Stops early when other code has changed the number of visible letters.
            while (VisibleLetters == revealed && revealed < length)
            {
                VisibleLetters = ++revealed;
                yield return 1 / lettersASecond;
            }
            VisibleLetters = int.MaxValue;
        }
    }

    /// <summary>Why the text cannot be shown properly, or null. The audit puts it after the name of the label.</summary>
    internal string? LayoutError
    {
        get
        {
            var paragraph = LayOut(Width);
            if (paragraph.Width > Width + 1.5f || paragraph.Height > Height + 1.5f)
                return $"does not fit into {Width:0} × {Height:0}";
            if (paragraph.SplitsWord) return $"has a word that is longer than its line of {Width:0}";
            return paragraph.MissingCharacter is { } character ? $"has a character that no font can draw: {character}" : null;
        }
    }

    protected override SKSize Measure(float width)
    {
        var paragraph = LayOut(width);
        // Rounded up, so that the text still fits when it is laid out again in the measured width. If a phrase would need another line
        // there, the text keeps the whole width.
        var size = new SKSize(MathF.Ceiling(paragraph.Width), MathF.Ceiling(paragraph.Height));
        return LayOut(size.Width).Height > size.Height ? size with { Width = width } : size;
    }

    protected override void Draw(SKCanvas canvas)
    {
        var paragraph = LayOut(Width);
        var x = TextAlign switch
        {
            Align.Center => Width / 2,
            Align.Right => Width,
            _ => 0,
        };
        paragraph.Draw(canvas, x, Math.Max(0, (Height - paragraph.Height) / 2), Color, TextAlign, VisibleLetters);
    }

    float MinFontScale => Math.Clamp(TextStyle.MinSize / Style.Size, .7f, 1);

    Paragraph LayOut(float width)
    {
        var line = Paragraph.Layout(Text, Style, Language);
        if (line.Width <= width) return line;
        if (!ShrinksToFit) return Wrap(width);
        // Rounded to steps of 2 %, so that similar labels share one cached paragraph.
        var scale = Math.Max(MinFontScale, MathF.Floor(width / line.Width * 50) / 50);
        var smaller = Style with { Size = Style.Size * scale };
        line = Paragraph.Layout(Text, smaller, Language);
        if (line.Width <= width) return line;
        return StaysOnOneLine ? CutOff(smaller, width) : WrapBalanced(smaller, MathF.Floor(width));
    }

    /// <summary>Lays out as much of the text as fits into one line before an ellipsis.</summary>
    Paragraph CutOff(TextStyle style, float width)
    {
        var length = Text.Length;
        Paragraph line;
        do
        {
            // Both halves of a rare character go together.
            length -= char.IsLowSurrogate(Text[length - 1]) ? 2 : 1;
            line = Paragraph.Layout(Text[..length].TrimEnd() + "…", style, Language);
        }
        while (line.Width > width && length > 0);
        return line;
    }

    /// <summary>Wraps the text. If a word is longer than the line, the font shrinks before the word is broken.</summary>
    Paragraph Wrap(float width)
    {
        width = MathF.Floor(width);
        for (var scale = 1f; scale > MinFontScale; scale -= .1f)
        {
            var paragraph = WrapBalanced(Style with { Size = Style.Size * scale }, width);
            if (!paragraph.SplitsWord) return paragraph;
        }
        return WrapBalanced(Style with { Size = Style.Size * MinFontScale }, width);
    }

    /// <summary>Wraps each paragraph of the text by itself.</summary>
    Paragraph WrapBalanced(TextStyle style, float width)
    {
        // The lines of a paragraph have lost their colour tags.
        if (!Text.Contains('\n') || Text.Contains('<')) return WrapBalanced(Text, style, width);
        var paragraphs = Text.Split('\n').Select(paragraph => WrapBalanced(paragraph, style, width)).ToList();
        var text = paragraphs.Exists(paragraph => paragraph.SplitsWord)
            ? Text
            : string.Join('\n', paragraphs.SelectMany(paragraph => paragraph.Lines));
        return Paragraph.Layout(text, style, Language, width);
    }

    /// <summary>
    /// Wraps a text into lines of similar length, without adding a line. Breaks between clauses if possible, or else
    /// between words; a binary search finds the narrowest width.
    /// </summary>
    Paragraph WrapBalanced(string text, TextStyle style, float width)
    {
        var best = Paragraph.Layout(text, style, Language, width);
        if (best.LineCount is < 2 or > 4) return best;
        if (ClauseBreaker.Break(text, style, Language, width, best.LineCount) is { } brokenAtClauses)
            return Paragraph.Layout(brokenAtClauses, style, Language, width);
        if (TextAlign != Align.Center && best.LastLineWidth >= width * .4f) return best;
        var tooNarrow = width / best.LineCount;
        var wideEnough = width;
        while (wideEnough - tooNarrow > 6)
        {
            var middle = MathF.Floor((tooNarrow + wideEnough) / 2);
            var paragraph = Paragraph.Layout(text, style, Language, middle);
            var isWorse = paragraph.LineCount > best.LineCount || paragraph.SplitsWord && !best.SplitsWord
                || paragraph.SplitPhrases > best.SplitPhrases;
            if (isWorse) tooNarrow = middle;
            else
            {
                best = paragraph;
                wideEnough = middle;
            }
        }
        return best;
    }
}
