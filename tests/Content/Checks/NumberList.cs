namespace LanternStreet.Tests.Content.Checks;

/// <summary>Parses the lists of numbers in the checks' tables, such as <c>1..8,12</c>.</summary>
static class NumberList
{
    public static HashSet<int> Parse(string list) => [.. list.Split(',').SelectMany(ParseRange)];

    static IEnumerable<int> ParseRange(string range)
    {
        var bounds = range.Split("..");
        var first = int.Parse(bounds[0]);
        var last = int.Parse(bounds[^1]);
        return Enumerable.Range(first, last - first + 1);
    }
}
