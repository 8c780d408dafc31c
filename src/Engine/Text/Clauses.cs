using System.Collections.Concurrent;

namespace LanternStreet.Engine.Text;

/// <summary>
/// Ends lines where one breathes. Chinese has no spaces, so a line that is merely full often ends within a word.
/// </summary>
public static class Clauses
{
    const string Breaths = "，。！？；：…,.!?;:";
    const string Closing = "”」』）\")";
    const int MostKept = 3000;
    const int MostClauses = 12;

    /// <summary>A line that is much shorter than the others looks forgotten.</summary>
    const float ShortestLine = .4f;

    readonly record struct Clause(string Text, float Width, float Gap);
    readonly record struct Setting(string Text, float Longest, float Shortest);

    static readonly ConcurrentDictionary<(string, TextStyle, bool Traditional, float Width, int Lines), string?> kept = new();

    /// <summary>The text with breaks between its clauses, or null if it can't be set so in that room.</summary>
    public static string? Break(string text, TextStyle style, Language language, float width, int lines)
    {
        var key = (text, style, language == Language.Traditional, width, lines);
        if (kept.TryGetValue(key, out var known)) return known;
        if (kept.Count > MostKept) kept.Clear();
        return kept[key] = Find(text, style, language, width, lines);
    }

    static string? Find(string text, TextStyle style, Language language, float width, int lines)
    {
        // Who breaks or colours a text knows where its lines should end.
        if (text.Contains('\n') || text.Contains('<')) return null;
        var space = Measure("a a") - Measure("aa");
        var clauses = Split(text)
            .Select(clause => new Clause(clause, Measure(clause), clause.EndsWith(' ') ? space : 0))
            .ToArray();
        if (clauses.Length < lines || clauses.Length > MostClauses) return null;
        var best = Set(clauses, lines);
        return best.Longest <= width && best.Shortest >= best.Longest * ShortestLine ? best.Text : null;

        float Measure(string part) => Paragraph.Lay(part, style, language).Width;
    }

    static IEnumerable<string> Split(string text)
    {
        var start = 0;
        for (var i = 1; i < text.Length; i++)
        {
            if (char.IsDigit(text[i]) || !LineBreaks.Allowed(text[i - 1], text[i])) continue;
            if (!EndsClause(text.AsSpan(start, i - start))) continue;
            yield return text[start..i];
            start = i;
        }
        yield return text[start..];
    }

    /// <summary>Spaces and closing quotes belong to the line that they end.</summary>
    static bool EndsClause(ReadOnlySpan<char> said) =>
        said.TrimEnd(' ').TrimEnd(Closing) is [.., var last] && Breaths.Contains(last);

    /// <summary>The setting whose longest line is the shortest.</summary>
    static Setting Set(ReadOnlySpan<Clause> clauses, int lines)
    {
        if (lines == 1) return Line(clauses);
        var best = new Setting("", float.MaxValue, 0);
        for (var first = 1; first <= clauses.Length - lines + 1; first++)
        {
            var line = Line(clauses[..first]);
            var rest = Set(clauses[first..], lines - 1);
            var longest = Math.Max(line.Longest, rest.Longest);
            if (longest < best.Longest)
                best = new Setting($"{line.Text}\n{rest.Text}", longest, Math.Min(line.Shortest, rest.Shortest));
        }
        return best;
    }

    static Setting Line(ReadOnlySpan<Clause> clauses)
    {
        var text = "";
        var width = 0f;
        var gap = 0f;
        foreach (var clause in clauses)
        {
            text += clause.Text;
            width += gap + clause.Width;
            gap = clause.Gap;
        }
        return new Setting(text, width, width);
    }
}
