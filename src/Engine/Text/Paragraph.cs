using System.Collections.Concurrent;

namespace LanternStreet.Engine.Text;

/// <summary>
/// A text set in lines: measured once, drawn as often as wanted. Immutable, and shared by whoever writes the same.
/// </summary>
public sealed class Paragraph
{
    readonly record struct Line(int From, int To, float Width);
    readonly record struct Stroke(SKTextBlob Blob, float X, float Y, int Line, SKColor? Color, int From, int To);

    const int MostKept = 6000;
    static readonly ConcurrentDictionary<(string, TextStyle, bool Traditional, float Width), Paragraph> kept = new();

    readonly TextStyle style;
    readonly Shaped text;
    readonly List<Line> lines = [];
    readonly Lazy<List<Stroke>> strokes;

    public float Width { get; }
    public float Height => lines.Count * LineHeight;
    public float LineHeight => style.Size * style.Leading;
    public int LineCount => lines.Count;
    public float LastLineWidth => lines[^1].Width;

    /// <summary>How many characters it has, without what only colours them.</summary>
    public int Length => text.Length;

    /// <summary>What stands in each line.</summary>
    public IEnumerable<string> Lines => lines.Select(line => text.Part(line.From, line.To));

    /// <summary>A word was longer than the line and had to be cut.</summary>
    public bool CutsWord { get; private set; }

    /// <summary>The first sign that no font on this machine can draw.</summary>
    public string? Unknown => text.Unknown;

    /// <summary>Sets a text in lines no wider than <paramref name="width"/>, or in as many as it has breaks.</summary>
    public static Paragraph Lay(string text, TextStyle style, Language language, float width = float.PositiveInfinity)
    {
        var key = (text, style, language == Language.Traditional, width);
        if (kept.TryGetValue(key, out var known)) return known;
        if (kept.Count > MostKept) kept.Clear();
        return kept[key] = new Paragraph(Shaped.From(text, style, language), style, width);
    }

    Paragraph(Shaped text, TextStyle style, float width)
    {
        this.text = text;
        this.style = style;
        // Half a pixel of grace: a text measured as 80 wide must fit into 80.
        BreakLines(width / style.Size + .5f / style.Size);
        Width = lines.Max(line => line.Width);
        strokes = new Lazy<List<Stroke>>(Build);
    }

    /// <summary>
    /// Draws it with its upper left, upper middle or upper right corner at a point: all of it, or only the first
    /// <paramref name="letters"/>, as if somebody were writing it.
    /// </summary>
    public void Draw(SKCanvas canvas, float x, float y, SKColor color, Align align = Align.Left, int letters = int.MaxValue)
    {
        foreach (var stroke in strokes.Value)
        {
            var shift = align switch
            {
                Align.Center => -lines[stroke.Line].Width / 2,
                Align.Right => -lines[stroke.Line].Width,
                _ => 0,
            };
            if (text.Glyphs[stroke.From].Start >= letters) return;
            var whole = text.Glyphs[stroke.To - 1].Start < letters;
            if (!whole)
            {
                canvas.Save();
                var top = y + stroke.Line * LineHeight;
                canvas.ClipRect(SKRect.Create(x + stroke.X + shift - LineHeight, top - LineHeight,
                    LineHeight + WidthOf(stroke, letters), 3 * LineHeight));
            }
            canvas.DrawText(stroke.Blob, x + stroke.X + shift, y + stroke.Y, Ink.Fill(stroke.Color ?? color));
            if (!whole) canvas.Restore();
        }
    }

    /// <summary>How far right the caret stands before the character of that index, in a text of one line.</summary>
    public float CaretAt(int index)
    {
        var x = 0f;
        for (var i = 0; i < text.Glyphs.Count && text.Glyphs[i].Start < index; i++)
        {
            var end = i + 1 < text.Glyphs.Count ? text.Glyphs[i + 1].Start : text.Length;
            // Between letters that share a glyph, as f and i do, the caret stands inside of it.
            var start = text.Glyphs[i].Start;
            x += text.Glyphs[i].Advance * (end > index ? (float)(index - start) / (end - start) : 1);
        }
        return x * style.Size;
    }

    /// <summary>Where the next letter begins when so many are written: on the foot of its line, seen from the upper left corner.</summary>
    public SKPoint PenAfter(int letters)
    {
        var row = lines.FindLastIndex(line => line.From < text.Glyphs.Count && text.Glyphs[line.From].Start < letters);
        if (row < 0) return new SKPoint(0, LineHeight);
        var width = 0f;
        for (var i = lines[row].From; i < lines[row].To && text.Glyphs[i].Start < letters; i++) width += text.Glyphs[i].Advance;
        return new SKPoint(width * style.Size, (row + 1) * LineHeight);
    }

    float WidthOf(Stroke stroke, int letters)
    {
        var width = 0f;
        for (var i = stroke.From; i < stroke.To && text.Glyphs[i].Start < letters; i++) width += text.Glyphs[i].Advance;
        return width * style.Size;
    }

    void BreakLines(float most)
    {
        int start = 0, breakAt = -1;
        float width = 0, widthAtBreak = 0;
        var glyphs = text.Glyphs;
        for (var i = 0; i < glyphs.Count; i++)
        {
            var sign = text.SignAt(i);
            if (sign == '\n')
            {
                Add(start, i, width);
                start = i + 1;
                width = 0;
                breakAt = -1;
                continue;
            }
            // Spaces may hang over the edge: nobody sees them.
            if (width + glyphs[i].Advance > most && i > start && sign != ' ')
            {
                // A word longer than the line is cut where it must be.
                if (breakAt <= start)
                {
                    breakAt = i;
                    widthAtBreak = width;
                    CutsWord |= !LineBreaks.IsWide(sign);
                }
                Add(start, breakAt, widthAtBreak);
                start = breakAt;
                breakAt = -1;
                width = 0;
                for (var k = start; k < i; k++) width += glyphs[k].Advance;
            }
            width += glyphs[i].Advance;
            if (i + 1 < glyphs.Count && text.BreaksBefore(i + 1))
            {
                breakAt = i + 1;
                widthAtBreak = width;
            }
        }
        if (start < glyphs.Count || lines.Count == 0 || text.EndsWithBreak) Add(start, glyphs.Count, width);

        void Add(int from, int to, float lineWidth)
        {
            for (var i = to - 1; i >= from && text.SignAt(i) == ' '; i--) lineWidth -= glyphs[i].Advance;
            lines.Add(new Line(from, to, lineWidth * style.Size));
        }
    }

    /// <summary>One stroke for each run of the same font and colour.</summary>
    List<Stroke> Build()
    {
        var result = new List<Stroke>();
        var ids = new List<ushort>();
        var places = new List<SKPoint>();
        for (var number = 0; number < lines.Count; number++)
        {
            var line = lines[number];
            var x = 0f;
            var y = number * LineHeight + (LineHeight - style.Size) / 2 + style.Size * .88f;
            for (var i = line.From; i < line.To;)
            {
                var from = i;
                var face = text.Glyphs[i].Face;
                var color = text.ColorAt(i);
                var left = x;
                ids.Clear();
                places.Clear();
                for (; i < line.To && text.Glyphs[i].Face == face && text.ColorAt(i) == color; i++)
                {
                    var glyph = text.Glyphs[i];
                    ids.Add(glyph.Id);
                    places.Add(new SKPoint(x - left + glyph.Shift.X * style.Size, glyph.Shift.Y * style.Size));
                    x += glyph.Advance * style.Size;
                }
                using var builder = new SKTextBlobBuilder();
                builder.AddPositionedRun([.. ids], face.At(style.Size), [.. places]);
                if (builder.Build() is { } blob) result.Add(new Stroke(blob, left, y, number, color, from, i));
            }
        }
        return result;
    }
}
