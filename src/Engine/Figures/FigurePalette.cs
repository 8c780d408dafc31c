namespace LanternStreet.Engine.Figures;

/// <summary>
/// The named colours of one person, with lighting applied. The suffixes -d (shade), -dd (deep shade) and -l (highlight) are
/// computed from the base colour, so a person needs only a few colours.
/// </summary>
sealed class FigurePalette
{
    static readonly Dictionary<string, SKColor> DefaultColours = new()
    {
        ["skin"] = Colors.Rgb(0xffd9bd),
        ["hand"] = Colors.Rgb(0xffd9bd),
        ["hair"] = Colors.Rgb(0x5d3d58),
        ["brow"] = Colors.Rgb(0x4a2f50),
        ["cloth"] = Colors.Rgb(0xff8f6b),
        ["cloth2"] = Colors.Rgb(0x5b6fc4),
        ["cloth3"] = Colors.Rgb(0xfff1dc),
        ["accent"] = Colors.Rgb(0xf4b740),
        ["shoe"] = Colors.Rgb(0x4a4468),
        ["iris"] = Colors.Rgb(0x5a3f52),
        ["frame"] = Colors.Rgb(0x3f3860),
        ["lip"] = Colors.Rgb(0xc65a5c),
        ["ink"] = Colors.Rgb(0x35304f),
        ["white"] = Colors.Rgb(0xfffaf4),
        ["white-d"] = Colors.Rgb(0xdcd3ea),
        ["blush"] = Colors.Rgb(0xff8f86),
        ["mouth"] = Colors.Rgb(0x8a3a4c),
        ["tongue"] = Colors.Rgb(0xf28a88),
        ["gold"] = Colors.Rgb(0xf7c04a),
        ["metal"] = Colors.Rgb(0xc9cbe0),
    };

    readonly Dictionary<string, Swatch> swatches = [];
    Dictionary<string, SKColor> personColours = [];
    Func<SKColor, SKColor>? light;

    /// <summary>A reference to a named colour. Cached shapes keep it, so they follow changes of colour and light.</summary>
    public sealed class Swatch
    {
        public SKColor Colour { get; internal set; }
    }

    /// <summary>The names of the base colours.</summary>
    public static IReadOnlyCollection<string> Names => DefaultColours.Keys;

    /// <summary>Whether a name is a base colour, with or without a suffix.</summary>
    public static bool IsColourName(string name) =>
        name.Split('-') is ([_] or [_, "d" or "dd" or "l"]) and [var baseName, ..] && DefaultColours.ContainsKey(baseName);

    public Swatch this[string name]
    {
        get
        {
            if (swatches.TryGetValue(name, out var swatch)) return swatch;
            return swatches[name] = new Swatch { Colour = LitColour(name) };
        }
    }

    /// <summary>Sets the person's colours and the lighting, and updates all swatches.</summary>
    public void Set(IReadOnlyDictionary<string, string> colours, Func<SKColor, SKColor>? newLight)
    {
        personColours = colours.ToDictionary(c => c.Key, c => SKColor.Parse(c.Value));
        light = newLight;
        foreach (var (name, swatch) in swatches) swatch.Colour = LitColour(name);
    }

    SKColor LitColour(string name) => light == null ? UnlitColour(name) : light(UnlitColour(name));

    SKColor UnlitColour(string name)
    {
        if (personColours.TryGetValue(name, out var colour)) return colour;
        if (name == "brow" && personColours.ContainsKey("hair")) return UnlitColour("hair-d");
        if (name == "hand") return UnlitColour("skin");
        if (DefaultColours.TryGetValue(name, out colour)) return colour;
        if (name.StartsWith('#') && SKColor.TryParse(name, out colour)) return colour;

        var dash = name.LastIndexOf('-');
        if (dash < 0) return DefaultColours["ink"];
        return ApplySuffix(UnlitColour(name[..dash]), name[(dash + 1)..]);
    }

    // The colour mixed in depends on warmth and brightness. A single violet would turn brown hair red and light skin grey.
    static SKColor ApplySuffix(SKColor colour, string suffix)
    {
        var brightness = colour.Red + colour.Green + colour.Blue;
        var isWarm = colour.Red > colour.Blue + 40;
        return suffix switch
        {
            "d" when isWarm => Colors.Mix(colour, Colors.Rgb(brightness > 480 ? 0xa8405eu : 0x5a1f4au), .25f),
            "d" when colour.Red > colour.Blue && brightness > 640 => Colors.Mix(colour, Colors.Rgb(0xa8647e), .27f),
            "d" => Colors.Mix(colour, Colors.Rgb(0x2b2168), .22f),
            "dd" => Colors.Mix(colour, Colors.Rgb(0x2b1f58), .42f),
            "l" when brightness < 330 => Colors.Mix(colour, Colors.Rgb(0xc79be0), .3f),
            "l" => Colors.Mix(colour, Colors.Rgb(0xfff0d2), .28f),
            _ => colour,
        };
    }
}
