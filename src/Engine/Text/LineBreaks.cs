namespace LanternStreet.Engine.Text;

/// <summary>
/// Where a line may end: after a space or hyphen, and between Chinese characters unless punctuation forbids it.
/// </summary>
static class LineBreaks
{
    const string NotAtLineStart = "，。、！？；：）》〉」』】〕”’…—·～,.!?;:)]}%％°℃";
    const string NotAtLineEnd = "（《〈「『【〔“‘([{￥$¥#";

    // Chinese has no spaces, but a word rarely goes on after one of the first characters, or before one of the second.
    const string EndsWord = "的了是在着著把给給们們和让讓";
    const string BeginsWord = "你我她它您这這那都最和跟从從每两兩几幾";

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

    /// <summary>Whether an allowed break is between two words, as far as that can be told without a dictionary.</summary>
    public static bool IsBetweenWords(char before, char after) =>
        !char.IsLetterOrDigit(before) || !char.IsLetterOrDigit(after) || EndsWord.Contains(before) || BeginsWord.Contains(after);

    /// <summary>Whether a character is full-width (Chinese or similar), so that lines may break around it.</summary>
    public static bool IsWide(char character) => character >= 0x2E80 || character is '—' or '…' or '“' or '”';
}
