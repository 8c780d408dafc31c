namespace LanternStreet.Engine.Text;

/// <summary>What a line break at a place would separate. A later kind is a better place.</summary>
enum BreakKind : byte
{
    /// <summary>No line may end here.</summary>
    Forbidden,
    InsideWord,

    /// <summary>A number and its unit, a value and its change, a word and its particle, or the words of a short title.</summary>
    InsidePhrase,
    BetweenWords,
}

/// <summary>
/// Where a line may end: after a space or hyphen, and between Chinese words unless punctuation forbids it.
/// </summary>
static class LineBreaks
{
    const string NotAtLineStart = "，。、！？；：）》〉」』】〕”’…—·～,.!?;:)]}%％°℃";
    const string NotAtLineEnd = "（《〈「『【〔“‘([{￥$¥#";
    const string Numerals = "〇零一二三四五六七八九十百千万萬亿億两兩半几幾";
    const string Particles = "的了着著吗嗎呢吧啊嘛呀";
    const int LongestWholeTitle = 8;

    /// <summary>Whether a line may break between two characters.</summary>
    public static bool IsAllowed(char before, char after)
    {
        if (after == ' ') return false;
        if (before == ' ') return true;
        // A hyphen or slash allows a break only before a letter, so that "-20" and "3/4" stay whole.
        if (before is '-' or '/') return char.IsLetter(after);
        if (!IsWide(before) && !IsWide(after)) return false;
        return !NotAtLineStart.Contains(after) && !NotAtLineEnd.Contains(before);
    }

    /// <summary>For each character, what a line break before it would separate.</summary>
    public static BreakKind[] Find(string text)
    {
        var breaks = new BreakKind[text.Length];
        for (var i = 1; i < text.Length; i++)
        {
            if (!IsAllowed(text[i - 1], text[i])) continue;
            breaks[i] = IsInsidePhrase(text, i) ? BreakKind.InsidePhrase : BreakKind.BetweenWords;
        }
        ChineseWords.MarkInsides(text, breaks);
        MarkShortTitles(text, breaks);
        return breaks;
    }

    /// <summary>Whether a character is full-width (Chinese or similar), so that lines may break around it.</summary>
    public static bool IsWide(char character) => character >= 0x2E80 || character is '—' or '…' or '“' or '”';

    static bool IsInsidePhrase(string text, int index)
    {
        var (before, after) = (text[index - 1], text[index]);
        if (before == ' ') return after is '+' or '−' || (index > 1 && char.IsDigit(text[index - 2]) && char.IsLetter(after));
        if (!char.IsLetterOrDigit(before)) return false;
        return IsNumeral(before) && char.IsLetterOrDigit(after)
            || before == '第' && IsNumeral(after)
            || after is '+' or '-' or '×'
            || Particles.Contains(after);
    }

    static bool IsNumeral(char character) => char.IsDigit(character) || Numerals.Contains(character);

    static void MarkShortTitles(string text, BreakKind[] breaks)
    {
        for (var start = text.IndexOf('《'); start >= 0; start = text.IndexOf('《', start + 1))
        {
            var end = text.IndexOf('》', start);
            if (end < 0) return;
            if (end - start - 1 > LongestWholeTitle) continue;
            for (var i = start + 1; i < end; i++)
                if (breaks[i] == BreakKind.BetweenWords) breaks[i] = BreakKind.InsidePhrase;
        }
    }
}
