/*
 * Reads the rules of a style sheet with a regular expression and builds a look from them on
 * request. Get stacks the rules of the hour, the season and possibly the room in a palette, from
 * which it also takes tint and haze.
 */
using System.Text.RegularExpressions;

namespace LanternStreet.Engine.Drawing;

/// <summary>The looks of all hours and seasons, read from look.css.</summary>
sealed partial class LookBook
{
    readonly Dictionary<string, NamedColor[]> rules;

    /// <summary>
    /// A rule name that occurs twice makes ToDictionary throw.
    /// </summary>
    public LookBook(string css) =>
        rules = RulePattern().Matches(css)
            .ToDictionary(rule => rule.Groups[1].Value, rule => NamedColor.Read(rule.Groups[2].Value));

    /// <summary>Rooms have a look of their own at night, because somebody switched the lamps on.</summary>
    public Look Get(Light light, Season season, bool room)
    {
        var hour = light.ToString().ToLowerInvariant();
        // Later colours hide earlier ones: if dusk and autumn both set "--wall", autumn wins, and
        // a room rule added afterwards hides both.
        var palette = Palette.Add(null, Rule(hour).Concat(Rule(season.ToString().ToLowerInvariant())));
        if (room) palette = Palette.Add(palette, Rule($"{hour}room"));
        var tint = Color(palette, "--tint", SKColors.White);
        var haze = Color(palette, "--haze", SKColors.Transparent);
        return new Look(light, season, palette, tint, haze);
    }

    NamedColor[] Rule(string name) => rules.GetValueOrDefault(name, []);

    static SKColor Color(Palette? palette, string name, SKColor otherwise) =>
        Palette.Resolve(palette, $"var({name})") is { } found && SvgValues.Color(found) is { } color ? color : otherwise;

    [GeneratedRegex(@"\.(\w+)\s*\{([^}]*)\}")]
    private static partial Regex RulePattern();
}
