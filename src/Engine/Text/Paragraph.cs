using LanternStreet.Engine.Storage;

namespace LanternStreet.Engine.Text;

/// <summary>A text laid out in lines, ready to draw. Instances are immutable, cached and shared.</summary>
public sealed class Paragraph
{
    // From (inclusive) and To (exclusive) are glyph indexes.
    readonly record struct LineSpan(int From, int To, float Width);
    readonly record struct GlyphRun(SKTextBlob Blob, float X, float Y, int LineIndex, SKColor? Color, int From, int To);

    /// <summary>The distance from the top of a character to its baseline, as a fraction of the font size.</summary>
    const float BaselineRatio = .88f;

    /// <summary>The part of a line that must be filled for the next phrase to go whole to the next line.</summary>
    const float MinFilledPart = .4f;

    static readonly BoundedCache<(string, TextStyle, bool Traditional, float Width), Paragraph> Cache = new(2000);

    readonly TextStyle style;
    readonly ShapedText text;
    readonly List<LineSpan> lines = [];
    readonly Lazy<List<GlyphRun>> runs;

    public TextStyle Style => style;
    public float Width { get; }
    public float Height => lines.Count * LineHeight;
    public float LineHeight => style.Size * style.Leading;
    public int LineCount => lines.Count;
    public float LastLineWidth => lines[^1].Width;

    /// <summary>The length of the text without its color tags.</summary>
    public int Length => text.Length;

    /// <summary>The text of each line.</summary>
    public IEnumerable<string> Lines => lines.Select(line => text.TextOf(line.From, line.To));

    /// <summary>Whether a word was longer than a line and had to be split.</summary>
    public bool SplitsWord { get; private set; }

    /// <summary>How many lines end between a number and its unit, or inside a short title.</summary>
    public int SplitPhrases { get; private set; }

    /// <summary>The first character that no installed font can draw, or null.</summary>
    public string? MissingCharacter => text.MissingCharacter;

    /// <summary>Lays out a text, wrapping it at <paramref name="width"/> and at its own line breaks.</summary>
    public static Paragraph Layout(string text, TextStyle style, Language language, float width = float.PositiveInfinity)
    {
        var key = (text, style, language == Language.Traditional, width);
        return Cache.GetOrAdd(key, () => new Paragraph(ShapedText.From(text, style, language), style, width));
    }

    Paragraph(ShapedText text, TextStyle style, float width)
    {
        this.text = text;
        this.style = style;
        // Half a pixel of tolerance for rounding: a text measured as 80 wide must fit into 80.
        BreakLines(width / style.Size + .5f / style.Size);
        Width = lines.Max(line => line.Width);
        runs = new Lazy<List<GlyphRun>>(BuildRuns);
    }

    /// <summary>
    /// Draws the text with its top-left, top-center or top-right at a point. Only the first <paramref name="letters"/>
    /// characters are drawn, for a typewriter effect.
    /// </summary>
    public void Draw(SKCanvas canvas, float x, float y, SKColor color, Align align = Align.Left, int letters = int.MaxValue)
    {
        if (TextCapture.Current is { Owner: { } owner } capture && capture.Canvas == canvas)
        {
            var matrix = canvas.TotalMatrix.PreConcat(SKMatrix.CreateTranslation(x, y));
            capture.Texts.Add(new DrawnText(owner, this, color, matrix, canvas.DeviceClipBounds,
                mask => DrawRuns(mask, 0, 0, SKColors.Black, align, letters)));
            if (capture.HidesText) return;
        }
        DrawRuns(canvas, x, y, color, align, letters);
    }

    public override string ToString() => string.Join(' ', Lines);

    void DrawRuns(SKCanvas canvas, float x, float y, SKColor color, Align align, int letters)
    {
        foreach (var run in runs.Value)
        {
            var alignOffset = align switch
            {
                Align.Center => -lines[run.LineIndex].Width / 2,
                Align.Right => -lines[run.LineIndex].Width,
                _ => 0,
            };
            if (text.Glyphs[run.From].Start >= letters) return;
            var fullyShown = text.Glyphs[run.To - 1].Start < letters;
            if (!fullyShown)
            {
                canvas.Save();
                var top = y + run.LineIndex * LineHeight;
                var left = x + run.X + alignOffset;
                var visibleWidth = WidthOf(run.From, run.To, letters);
                // The margin of one line height keeps overhanging glyphs whole.
                canvas.ClipRect(SKRect.Create(left - LineHeight, top - LineHeight, LineHeight + visibleWidth, 3 * LineHeight));
            }
            canvas.DrawText(run.Blob, x + run.X + alignOffset, y + run.Y, Ink.Fill(run.Color ?? color));
            if (!fullyShown) canvas.Restore();
        }
    }

    /// <summary>The x position of the caret before the character at an index, in a single-line text.</summary>
    public float CaretAt(int index)
    {
        var x = 0f;
        for (var i = 0; i < text.Glyphs.Count && text.Glyphs[i].Start < index; i++)
        {
            var end = i + 1 < text.Glyphs.Count ? text.Glyphs[i + 1].Start : text.Length;
            // In a ligature such as "fi", the caret is placed inside the glyph.
            var start = text.Glyphs[i].Start;
            var fraction = end > index ? (float)(index - start) / (end - start) : 1;
            x += text.Glyphs[i].Advance * fraction;
        }
        return x * style.Size;
    }

    /// <summary>
    /// The position after the first <paramref name="letters"/> characters, at the bottom of their line, relative to the
    /// top-left corner.
    /// </summary>
    public SKPoint PositionAfter(int letters)
    {
        var row = lines.FindLastIndex(line => line.From < text.Glyphs.Count && text.Glyphs[line.From].Start < letters);
        if (row < 0) return new SKPoint(0, LineHeight);
        return new SKPoint(WidthOf(lines[row].From, lines[row].To, letters), (row + 1) * LineHeight);
    }

    /// <summary>The width of those glyphs of a range that belong to the first <paramref name="letters"/> characters.</summary>
    float WidthOf(int from, int to, int letters)
    {
        var width = 0f;
        for (var i = from; i < to && text.Glyphs[i].Start < letters; i++) width += text.Glyphs[i].Advance;
        return width * style.Size;
    }

    void BreakLines(float maxWidth)
    {
        var glyphs = text.Glyphs;
        // The distance of each glyph from the first one.
        var positions = new float[glyphs.Count + 1];
        for (var i = 0; i < glyphs.Count; i++) positions[i + 1] = positions[i] + glyphs[i].Advance;
        var start = 0;
        var firstOfParagraph = 0;
        for (var i = 0; i < glyphs.Count; i++)
        {
            var character = text.CharacterAt(i);
            if (character == '\n')
            {
                AddLastLine(i);
                start = i + 1;
                firstOfParagraph = lines.Count;
                continue;
            }
            // Spaces may extend past the edge, because they are invisible.
            if (character == ' ' || i == start || positions[i + 1] - positions[start] <= maxWidth) continue;
            var end = FindBreak(start, i);
            AddLine(start, end);
            start = end;
        }
        if (start < glyphs.Count || lines.Count == 0 || text.EndsWithBreak) AddLastLine(glyphs.Count);

        // The best place for a line to end, at or before a glyph.
        int FindBreak(int from, int to)
        {
            int insidePhrase = 0, insideWord = 0;
            for (var i = to; i > from; i--)
            {
                var kind = text.BreakBefore(i);
                if (kind == BreakKind.InsideWord && insideWord == 0) insideWord = i;
                if (kind == BreakKind.InsidePhrase && insidePhrase == 0) insidePhrase = i;
                if (kind != BreakKind.BetweenWords) continue;
                // A phrase is split rather than most of a line left empty.
                if (insidePhrase == 0 || positions[i] - positions[from] >= maxWidth * MinFilledPart) return i;
                break;
            }
            if (insidePhrase > 0)
            {
                SplitPhrases++;
                return insidePhrase;
            }
            SplitsWord = true;
            return insideWord > 0 ? insideWord : to;
        }

        // A single character is not left alone on the last line: the word before it goes along.
        void AddLastLine(int end)
        {
            if (lines.Count > firstOfParagraph && LettersIn(start, end) == 1)
            {
                var previous = lines[^1].From;
                var wordStart = start - 1;
                while (wordStart > previous && text.BreakBefore(wordStart) != BreakKind.BetweenWords) wordStart--;
                if (positions[wordStart] - positions[previous] >= maxWidth * MinFilledPart && positions[end] - positions[wordStart] <= maxWidth)
                {
                    lines.RemoveAt(lines.Count - 1);
                    AddLine(previous, wordStart);
                    start = wordStart;
                }
            }
            AddLine(start, end);
        }

        int LettersIn(int from, int to)
        {
            var count = 0;
            for (var i = from; i < to; i++)
                if (char.IsLetterOrDigit(text.CharacterAt(i))) count++;
            return count;
        }

        void AddLine(int from, int to)
        {
            var visibleEnd = to;
            while (visibleEnd > from && text.CharacterAt(visibleEnd - 1) == ' ') visibleEnd--;
            lines.Add(new LineSpan(from, to, (positions[visibleEnd] - positions[from]) * style.Size));
        }
    }

    /// <summary>Builds one text blob for each run of glyphs with the same line, font and color.</summary>
    List<GlyphRun> BuildRuns()
    {
        var result = new List<GlyphRun>();
        var ids = new List<ushort>();
        var positions = new List<SKPoint>();
        for (var lineIndex = 0; lineIndex < lines.Count; lineIndex++)
        {
            var line = lines[lineIndex];
            var x = 0f;
            var y = lineIndex * LineHeight + (LineHeight - style.Size) / 2 + style.Size * BaselineRatio;
            for (var i = line.From; i < line.To;)
            {
                var from = i;
                var face = text.Glyphs[i].Face;
                var color = text.ColorAt(i);
                var left = x;
                ids.Clear();
                positions.Clear();
                for (; i < line.To && text.Glyphs[i].Face == face && text.ColorAt(i) == color; i++)
                {
                    var glyph = text.Glyphs[i];
                    ids.Add(glyph.Id);
                    var glyphX = x - left + glyph.Offset.X * style.Size;
                    positions.Add(new SKPoint(glyphX, glyph.Offset.Y * style.Size));
                    x += glyph.Advance * style.Size;
                }
                using var builder = new SKTextBlobBuilder();
                builder.AddPositionedRun([.. ids], face.AtSize(style.Size), [.. positions]);
                if (builder.Build() is { } blob) result.Add(new GlyphRun(blob, left, y, lineIndex, color, from, i));
            }
        }
        return result;
    }
}
