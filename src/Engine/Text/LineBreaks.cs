namespace LanternStreet.Engine.Text;

/// <summary>
/// Where a line may end: after a space or hyphen, and between Chinese characters unless punctuation forbids it.
/// </summary>
static class LineBreaks
{
    const string NeverFirst = "，。、！？；：）》〉」』】〕”’…—·～,.!?;:)]}%％°℃";
    const string NeverLast = "（《〈「『【〔“‘([{￥$¥#";

    public static bool Allowed(char before, char after)
    {
        if (after == ' ') return false;
        if (before == ' ') return true;
        // A hyphen joins words, but it also makes numbers negative, and a slash divides them.
        if (before is '-' or '/') return char.IsLetter(after);
        if (!IsWide(before) && !IsWide(after)) return false;
        return !NeverFirst.Contains(after) && !NeverLast.Contains(before);
    }

    /// <summary>Whether a sign is a word of its own, as Chinese ones are.</summary>
    public static bool IsWide(char sign) => sign >= 0x2E80 || sign is '—' or '…' or '“' or '”';
}
