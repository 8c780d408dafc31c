using System.Runtime.InteropServices;

namespace LanternStreet.Engine.Text;

/// <summary>
/// Closes the gap between two full-width punctuation marks. Each mark fills half of its square, so two in a row would leave a hole in
/// the line, as after a quotation that ends a sentence.
/// </summary>
static class PunctuationGaps
{
    const float Gap = .5f;
    const float FullWidth = .9f;

    const string Closing = "”’）》〉」』】〕";
    const string Opening = "“‘（《〈「『【〔";

    /// <summary>These stand at the left of their squares in simplified Chinese, and in the middle in traditional Chinese.</summary>
    const string Stops = "，。、；：！？";

    public static void Close(List<Glyph> glyphs, string text, bool isTraditional)
    {
        var line = CollectionsMarshal.AsSpan(glyphs);
        for (var i = 1; i < line.Length; i++)
        {
            ref var glyph = ref line[i - 1];
            if (glyph.Advance > FullWidth && HasGap(text[glyph.Start], text[line[i].Start], isTraditional))
                glyph = glyph with { Advance = glyph.Advance - Gap };
        }
    }

    static bool HasGap(char left, char right, bool isTraditional)
    {
        var isStop = Stops.Contains(left);
        if (Opening.Contains(right)) return isStop || Closing.Contains(left) || Opening.Contains(left);
        return (Closing.Contains(left) || (isStop && !isTraditional)) && (Closing.Contains(right) || Stops.Contains(right));
    }
}
