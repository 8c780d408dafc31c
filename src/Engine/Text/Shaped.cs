using System.Collections.Concurrent;
using System.Globalization;
using System.Text;

namespace LanternStreet.Engine.Text;

/// <summary>A text as glyphs, in one line of size 1: what all its sizes and widths have in common.</summary>
sealed class Shaped
{
    const int MostKept = 3000;
    const int Joiner = 0x200D;
    const int FirstSkin = 0x1F3FB;
    const int LastSkin = 0x1F3FF;
    static readonly ConcurrentDictionary<(string, bool Bold, bool Serif, bool Plain, bool Traditional), Shaped> kept = new();

    readonly string text;
    readonly SKColor?[]? colors;

    public List<Glyph> Glyphs { get; } = [];

    /// <summary>How many places its characters take in a string.</summary>
    public int Length => text.Length;

    /// <summary>The first sign that no font on this machine can draw.</summary>
    public string? Unknown { get; }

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
            var face = Fonts.For(wanted, RuneAt(start).Value);
            if (RuneAt(start).Value >= ' ' && !face.Has(RuneAt(start).Value)) Unknown ??= RuneAt(start).ToString();
            var end = start + RuneAt(start).Utf16SequenceLength;
            while (end < text.Length && (Joined(end) || Fonts.For(wanted, RuneAt(end).Value) == face))
                end += RuneAt(end).Utf16SequenceLength;
            face.Shape(text, start, end - start, Glyphs);
            start = end;
        }
    }

    public bool EndsWithBreak => text.EndsWith('\n');
    public char SignAt(int glyph) => text[Glyphs[glyph].Start];
    public SKColor? ColorAt(int glyph) => colors?[Glyphs[glyph].Start];

    /// <summary>The characters that some of its glyphs stand for.</summary>
    public string Part(int from, int to) =>
        from == to ? "" : text[Glyphs[from].Start..(to < Glyphs.Count ? Glyphs[to].Start : text.Length)];

    /// <summary>Whether a line may end before this glyph.</summary>
    public bool BreaksBefore(int glyph) =>
        Glyphs[glyph].Start != Glyphs[glyph - 1].Start
        && !Joined(Glyphs[glyph].Start)
        && LineBreaks.Allowed(SignAt(glyph - 1), SignAt(glyph));

    /// <summary>Accents, and the parts of an emoji, belong to what stands before them, in font and line.</summary>
    bool Joined(int at)
    {
        var rune = RuneAt(at);
        return rune.Value is Joiner or (>= FirstSkin and <= LastSkin)
            || Rune.GetUnicodeCategory(rune) is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark
            || at > 0 && text[at - 1] == Joiner;
    }

    /// <summary>Half a character, as careless code leaves behind, becomes the sign for an unknown one.</summary>
    Rune RuneAt(int at) => Rune.TryGetRuneAt(text, at, out var rune) ? rune : Rune.ReplacementChar;
}
