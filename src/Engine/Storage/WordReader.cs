using System.Globalization;

namespace LanternStreet.Engine.Storage;

/// <summary>
/// Reads the words of a line from left to right. A missing or invalid word throws a <see cref="FormatException"/> whose
/// message begins with the description that the caller gave, such as "the length".
/// </summary>
public sealed class WordReader(string[] words)
{
    int position;

    public bool HasMore => position < words.Length;

    public string Next(string description) =>
        HasMore ? words[position++] : throw new FormatException($"{description} is missing");

    public double NextNumber(string description, double min, double max) => ParseNumber(Next(description), description, min, max);

    public int NextInteger(string description, int min = 0, int max = int.MaxValue) =>
        ParseInteger(Next(description), description, min, max);

    /// <summary>Reads up to the first stop word, or to the end, and joins the words with spaces.</summary>
    public string NextUntil(params ReadOnlySpan<string> stopWords)
    {
        var start = position;
        while (HasMore && !stopWords.Contains(words[position])) position++;
        return string.Join(' ', words[start..position]);
    }

    /// <summary>Reads all remaining words and joins them with spaces.</summary>
    public string Rest() => NextUntil();

    public static double ParseNumber(string word, string description, double min, double max)
    {
        if (!double.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number))
            throw new FormatException($"{description} should be a number, not '{word}'");
        if (number >= min && number <= max) return number;
        throw new FormatException($"{description} should be from {min} to {max}, not {word}");
    }

    public static int ParseInteger(string word, string description, int min = 0, int max = int.MaxValue)
    {
        var number = ParseNumber(word, description, min, max);
        if (double.IsInteger(number)) return (int)number;
        throw new FormatException($"{description} should be a whole number, not '{word}'");
    }
}
