using System.Text.RegularExpressions;
using LanternStreet.Game.DevTools;

namespace LanternStreet.Tests.DevTools;

/// <summary>Finds gallery pages by a part of their name.</summary>
static class GalleryPageNames
{
    const int MaxSuggestions = 5;

    /// <summary>The names that match a regular expression. If there is none, throws an exception that suggests names.</summary>
    public static IReadOnlyList<string> Matching(string pattern)
    {
        var names = GalleryPage.All.Select(page => page.Name).ToList();
        var matches = names.FindAll(name => Regex.IsMatch(name, pattern));
        if (matches.Count > 0) return matches;

        // ./test --page shows this line.
        throw new ArgumentException($"No gallery page has \"{pattern}\" in its name. The nearest: {string.Join(", ", Nearest(pattern, names))}");
    }

    static IEnumerable<string> Nearest(string text, IEnumerable<string> names) =>
        names.OrderByDescending(name => Likeness(text, name)).Take(MaxSuggestions);

    /// <summary>The share of neighbouring letters that two words have in common, from 0 to 1. It forgives a slip anywhere.</summary>
    static float Likeness(string first, string second)
    {
        var pairs = PairsOf(first);
        var otherPairs = PairsOf(second);
        return 2f * pairs.Intersect(otherPairs).Count() / (pairs.Count + otherPairs.Count);
    }

    static HashSet<(char, char)> PairsOf(string word) => [.. $" {word}".Zip(word)];
}
