/*
 * Turns the text of look.css into rules and answers requests for a lighting from them. Parse
 * checks the text line by line, hands the rules to AddRule and then looks for missing ones, so a
 * table it returns has a rule for every light and season. Get stacks the rules of a light, a
 * season and possibly a room into one palette, then reads the tint and haze back out of that
 * palette. Empty skips Parse and has no rules, so Get falls back to neutral values.
 */
namespace LanternStreet.Engine.Drawing;

/// <summary>The named colours of each time of day and season, from look.css: one rule or comment per line.</summary>
sealed class LightingTable
{
    const string FileName = "look.css";
    const string Tint = "--tint";
    const string Haze = "--haze";

    /// <summary>The rule ".nightroom" is added on top of ".night" for pictures of rooms, where lamps are on.</summary>
    const string RoomSuffix = "room";

    /// <summary>The names of the values of <see cref="Light"/>, as files write them.</summary>
    public static readonly string[] LightNames = ["morning", "noon", "dusk", "night"];

    /// <summary>The names of the values of <see cref="Season"/>, as files write them.</summary>
    public static readonly string[] SeasonNames = ["spring", "summer", "autumn", "winter"];

    /// <summary>
    /// Static fields are initialised from top to bottom, so this must stay below the two name
    /// arrays that it reads.
    /// </summary>
    static readonly string[] RequiredRules = [.. LightNames, .. SeasonNames];
    /// <summary>
    /// Room rules such as "duskroom" are allowed but not required.
    /// </summary>
    static readonly string[] KnownRules = [.. RequiredRules, .. LightNames.Select(light => light + RoomSuffix)];

    readonly Dictionary<string, NamedColor[]> rules = [];

    /// <summary>Leaves all colours unchanged.</summary>
    public static LightingTable Empty { get; } = new();

    public static LightingTable Parse(string css)
    {
        var table = new LightingTable();
        var lines = css.Split('\n', StringSplitOptions.TrimEntries);
        for (var i = 0; i < lines.Length; i++)
        {
            // Trimming has removed any "\r". A comment has to fill its whole line, since AddRule
            // rejects text after the closing brace.
            var isComment = lines[i].StartsWith("/*") && lines[i].EndsWith("*/");
            if (lines[i] != "" && !isComment) table.AddRule(lines[i], line: i + 1);
        }

        foreach (var name in RequiredRules)
            if (!table.rules.ContainsKey(name)) throw new ArtException(FileName, 1, $"missing rule \"{name}\".");
        return table;
    }

    public Lighting Get(Light light, Season season, bool room)
    {
        // The enum value is the index, so the name arrays must keep the order of the enums.
        var lightName = LightNames[(int)light];
        var palette = ColorScope.Add(null, Rule(lightName));
        palette = ColorScope.Add(palette, Rule(SeasonNames[(int)season]));
        if (room) palette = ColorScope.Add(palette, Rule(lightName + RoomSuffix));

        // White and transparent change nothing in Lighting.Apply: a channel of 200 gives 200 * 255
        // / 255 * (1 - 0) + 0 = 200.
        var tint = FindColor(palette, Tint) ?? SKColors.White;
        var haze = FindColor(palette, Haze) ?? SKColors.Transparent;
        return new Lighting(light, season, palette, tint, haze);
    }

    void AddRule(string text, int line)
    {
        // ".dusk { --tint:#ffffff; }" splits into ".dusk", the declarations and an empty text. Any
        // other number of braces, or text after the last one, fails the pattern.
        if (text.Split(['{', '}'], StringSplitOptions.TrimEntries) is not [['.', .. var name], var body, ""])
            throw Error("expected \".name { --colour:#rrggbb; ... }\" on one line.");
        if (!KnownRules.Contains(name)) throw Error(ArtException.Unknown("rule", name, KnownRules));

        var colors = new List<NamedColor>();
        foreach (var (key, value) in SvgValues.Declarations(body))
        {
            if (!key.StartsWith("--")) throw Error($"unknown key \"{key}\". The name of a colour starts with \"--\".");
            if (SvgValues.Color(value) == null) throw Error($"invalid colour \"{value}\" for {key}.");
            colors.Add(new NamedColor(key, value));
        }

        // Seasons and rooms may leave out tint and haze; a light may not.
        string[] requiredKeys = LightNames.Contains(name) ? [Tint, Haze] : [];
        foreach (var key in requiredKeys)
            if (!colors.Exists(color => color.Name == key)) throw Error($"missing key \"{key}\".");
        if (!rules.TryAdd(name, [.. colors])) throw Error($"duplicate rule \"{name}\".");

        ArtException Error(string message) => new(FileName, line, message);
    }

    /// <summary>
    /// No rule means no colours, as for a room without a rule of its own.
    /// </summary>
    NamedColor[] Rule(string name) => rules.GetValueOrDefault(name, []);

    static SKColor? FindColor(ColorScope? palette, string name) =>
        ColorScope.Resolve(palette, $"var({name})") is { } value ? SvgValues.Color(value) : null;
}
