using System.Collections.Concurrent;
using SkiaSharp;

namespace LanternStreet.Engine.Text;

/// <summary>A text as glyphs, in one line of size 1: what all its sizes and widths have in common.</summary>
sealed class Shaped
{
    const int MostKept = 3000;
    static readonly ConcurrentDictionary<(string, bool Bold, bool Serif, bool Plain, bool Traditional), Shaped> kept = new();

    readonly string text;
    readonly SKColor?[]? colors;

    public List<Glyph> Glyphs { get; } = [];

    public static Shaped From(string source, TextStyle style, Language language)
    {
        var key = (source, style.Bold, style.Serif, style.Plain, language == Language.Traditional);
        if (kept.TryGetValue(key, out var known)) return known;
        if (kept.Count > MostKept) kept.Clear();
        return kept[key] = new Shaped(source, Fonts.Get(style, language), style.Plain);
    }

    Shaped(string source, Face wanted, bool plain)
    {
        source = source.ReplaceLineEndings("\n");
        (text, colors) = plain ? (source, null) : Markup.Read(source);
        for (var start = 0; start < text.Length;)
        {
            var face = Fonts.For(wanted, RuneAt(start));
            var end = start + Length(start);
            while (end < text.Length && Fonts.For(wanted, RuneAt(end)) == face) end += Length(end);
            face.Shape(text, start, end - start, Glyphs);
            start = end;
        }
    }

    public bool EndsWithBreak => text.EndsWith('\n');
    public char SignAt(int glyph) => text[Glyphs[glyph].Start];
    public SKColor? ColorAt(int glyph) => colors?[Glyphs[glyph].Start];

    int Length(int at) => char.IsSurrogatePair(text, at) ? 2 : 1;
    int RuneAt(int at) => Length(at) == 2 ? char.ConvertToUtf32(text, at) : char.IsSurrogate(text[at]) ? 0xFFFD : text[at];
}
