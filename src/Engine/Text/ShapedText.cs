using System.Globalization;
using System.Text;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Engine.Text;

/// <summary>A text shaped into glyphs, as one line at font size 1. All sizes and wrap widths of the text share it.</summary>
sealed class ShapedText
{
    const int ZeroWidthJoiner = 0x200D;
    const int FirstSkinTone = 0x1F3FB;
    const int LastSkinTone = 0x1F3FF;
    static readonly BoundedCache<(string, bool Bold, bool Serif, bool Plain, bool Traditional), ShapedText> Cache = new(1000);

    readonly string text;
    readonly SKColor?[]? colors;
    BreakKind[]? breaks;

    public List<Glyph> Glyphs { get; } = [];

    /// <summary>The length of the text without its color tags, in UTF-16 code units.</summary>
    public int Length => text.Length;

    /// <summary>The first character that no installed font can draw, or null.</summary>
    public string? MissingCharacter { get; }

    public static ShapedText From(string source, TextStyle style, Language language)
    {
        var key = (source, style.Bold, style.Serif, style.Plain, language == Language.Traditional);
        return Cache.GetOrAdd(key, () => new ShapedText(source, Fonts.Get(style, language), style.Plain, language));
    }

    ShapedText(string source, FontFace preferred, bool plain, Language language)
    {
        source = source.ReplaceLineEndings("\n");
        (text, colors) = plain ? (source, null) : ColorMarkup.Parse(source);
        for (var start = 0; start < text.Length;)
        {
            var first = RuneAt(start);
            var face = Fonts.ForCharacter(preferred, first.Value);
            if (first.Value >= ' ' && !face.HasGlyph(first.Value)) MissingCharacter ??= first.ToString();
            var end = start + first.Utf16SequenceLength;
            while (end < text.Length && (JoinsPrevious(end) || Fonts.ForCharacter(preferred, RuneAt(end).Value) == face))
                end += RuneAt(end).Utf16SequenceLength;
            face.Shape(text, start, end - start, Glyphs);
            start = end;
        }
        PunctuationGaps.Close(Glyphs, text, isTraditional: language == Language.Traditional);
    }

    public bool EndsWithBreak => text.EndsWith('\n');
    public char CharacterAt(int glyph) => text[Glyphs[glyph].Start];
    public SKColor? ColorAt(int glyph) => colors?[Glyphs[glyph].Start];

    /// <summary>The characters of a range of glyphs.</summary>
    public string TextOf(int from, int to)
    {
        if (from == to) return "";
        var end = to < Glyphs.Count ? Glyphs[to].Start : text.Length;
        return text[Glyphs[from].Start..end];
    }

    /// <summary>What a line that ends before this glyph would separate.</summary>
    public BreakKind BreakBefore(int glyph)
    {
        var index = Glyphs[glyph].Start;
        if (index == Glyphs[glyph - 1].Start || JoinsPrevious(index)) return BreakKind.Forbidden;
        return (breaks ??= LineBreaks.Find(text))[index];
    }

    /// <summary>
    /// Whether a character is an accent or part of an emoji, which must share font and line with the one before it.
    /// </summary>
    bool JoinsPrevious(int index)
    {
        var rune = RuneAt(index);
        return rune.Value is ZeroWidthJoiner or (>= FirstSkinTone and <= LastSkinTone)
            || Rune.GetUnicodeCategory(rune) is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark
            || index > 0 && text[index - 1] == ZeroWidthJoiner;
    }

    /// <summary>The character at an index. An unpaired surrogate becomes the replacement character.</summary>
    Rune RuneAt(int index) => Rune.TryGetRuneAt(text, index, out var rune) ? rune : Rune.ReplacementChar;
}
