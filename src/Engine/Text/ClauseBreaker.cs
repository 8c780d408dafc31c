using LanternStreet.Engine.Storage;

namespace LanternStreet.Engine.Text;

/// <summary>Breaks a text into lines at punctuation. Chinese has no spaces, so ordinary wrapping often splits a word.</summary>
public static class ClauseBreaker
{
    const string ClausePunctuation = "，。！？；：…,.!?;:";
    const string ClosingMarks = "”」』）\")";
    const int MaxClauses = 12;

    /// <summary>The shortest line must be at least this fraction of the longest; otherwise the result looks unbalanced.</summary>
    const float MinLineRatio = .4f;

    readonly record struct Clause(string Text, float Width, float TrailingSpace);
    readonly record struct ClauseArrangement(string Text, float Longest, float Shortest);

    static readonly BoundedCache<(string, TextStyle, bool Traditional, float Width, int Lines), string?> Cache = new(500);

    /// <summary>
    /// Returns the text with line breaks between clauses, or null if it does not fit the width and line count that way.
    /// </summary>
    public static string? Break(string text, TextStyle style, Language language, float width, int lines)
    {
        var key = (text, style, language == Language.Traditional, width, lines);
        return Cache.GetOrAdd(key, () => FindBreaks(text, style, language, width, lines));
    }

    static string? FindBreaks(string text, TextStyle style, Language language, float width, int lines)
    {
        // Texts with explicit line breaks or markup are left alone.
        if (text.Contains('\n') || text.Contains('<')) return null;
        var spaceWidth = Measure("a a") - Measure("aa");
        var clauses = Split(text)
            .Select(clause => new Clause(clause, Measure(clause), clause.EndsWith(' ') ? spaceWidth : 0))
            .ToArray();
        if (clauses.Length < lines || clauses.Length > MaxClauses) return null;
        var best = Arrange(clauses, lines);
        return best.Longest <= width && best.Shortest >= best.Longest * MinLineRatio ? best.Text : null;

        float Measure(string part) => Paragraph.Layout(part, style, language).Width;
    }

    static IEnumerable<string> Split(string text)
    {
        var start = 0;
        for (var i = 1; i < text.Length; i++)
        {
            if (char.IsDigit(text[i]) || !LineBreaks.IsAllowed(text[i - 1], text[i])) continue;
            if (!EndsClause(text.AsSpan(start, i - start))) continue;
            yield return text[start..i];
            start = i;
        }
        yield return text[start..];
    }

    /// <summary>Whether a text ends in clause punctuation, ignoring trailing spaces and closing quotes.</summary>
    static bool EndsClause(ReadOnlySpan<char> text) =>
        text.TrimEnd(' ').TrimEnd(ClosingMarks) is [.., var last] && ClausePunctuation.Contains(last);

    /// <summary>Finds the arrangement of clauses in which the longest line is as short as possible.</summary>
    static ClauseArrangement Arrange(ReadOnlySpan<Clause> clauses, int lines)
    {
        if (lines == 1) return JoinIntoLine(clauses);
        var best = new ClauseArrangement("", float.MaxValue, 0);
        for (var first = 1; first <= clauses.Length - lines + 1; first++)
        {
            var line = JoinIntoLine(clauses[..first]);
            var rest = Arrange(clauses[first..], lines - 1);
            var longest = Math.Max(line.Longest, rest.Longest);
            var shortest = Math.Min(line.Shortest, rest.Shortest);
            if (longest < best.Longest)
                best = new ClauseArrangement($"{line.Text}\n{rest.Text}", longest, shortest);
        }
        return best;
    }

    static ClauseArrangement JoinIntoLine(ReadOnlySpan<Clause> clauses)
    {
        var text = "";
        var width = 0f;
        var gap = 0f;
        foreach (var clause in clauses)
        {
            text += clause.Text;
            width += gap + clause.Width;
            gap = clause.TrailingSpace;
        }
        return new ClauseArrangement(text, width, width);
    }
}
