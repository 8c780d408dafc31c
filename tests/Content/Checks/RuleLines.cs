namespace LanternStreet.Tests.Content.Checks;

/// <summary>Splits the table of a check, which is one rule a line, into words.</summary>
static class RuleLines
{
    const StringSplitOptions SkipBlanks = StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries;

    public static IEnumerable<string[]> Split(string rules) =>
        rules.Split('\n', SkipBlanks).Select(line => line.Split(' ', SkipBlanks));
}
