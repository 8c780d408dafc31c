namespace LanternStreet.Engine.Text;

/// <summary>
/// Where a line may end: after a space or hyphen, and between Chinese characters unless punctuation forbids it.
/// </summary>
static class LineBreaks
{
    const string NotAtLineStart = "，。、！？；：）》〉」』】〕”’…—·～,.!?;:)]}%％°℃";
    const string NotAtLineEnd = "（《〈「『【〔“‘([{￥$¥#";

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

    /// <summary>Whether a character is full-width (Chinese or similar), so that lines may break around it.</summary>
    public static bool IsWide(char character) => character >= 0x2E80 || character is '—' or '…' or '“' or '”';
}
