namespace LanternStreet.Engine.Figures;

/// <summary>
/// The named colours of one person in the light of the hour. After a name, -d is its shade, -dd its deep shade and -l its
/// light; all three are mixed here, so a person is described with a handful of colours.
/// </summary>
sealed class Tints
{
    static readonly Dictionary<string, SKColor> common = new()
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
    Dictionary<string, SKColor> own = [];
    Func<SKColor, SKColor>? light;

    /// <summary>A colour that changes with the tints: shapes keep it and ask for its colour when they are drawn.</summary>
    public sealed class Swatch
    {
        public SKColor Colour { get; internal set; }
    }

    /// <summary>Whether a name, with or without a shade, is a colour of people.</summary>
    public static bool Has(string name) => common.ContainsKey(name.Split('-')[0]);

    public Swatch this[string name]
    {
        get
        {
            if (swatches.TryGetValue(name, out var swatch)) return swatch;
            return swatches[name] = new Swatch { Colour = Lit(name) };
        }
    }

    /// <summary>Takes new colours or a new light; what is already drawn with the old ones follows.</summary>
    public void Set(IReadOnlyDictionary<string, string> colours, Func<SKColor, SKColor>? hour)
    {
        own = colours.ToDictionary(c => c.Key, c => SKColor.Parse(c.Value));
        light = hour;
        foreach (var (name, swatch) in swatches) swatch.Colour = Lit(name);
    }

    SKColor Lit(string name) => light == null ? Plain(name) : light(Plain(name));

    SKColor Plain(string name)
    {
        if (own.TryGetValue(name, out var colour)) return colour;
        if (name == "brow" && own.ContainsKey("hair")) return Plain("hair-d");
        if (name == "hand") return Plain("skin");
        if (common.TryGetValue(name, out colour)) return colour;
        if (name.StartsWith('#') && SKColor.TryParse(name, out colour)) return colour;

        var dash = name.LastIndexOf('-');
        if (dash < 0) return common["ink"];
        return Shade(Plain(name[..dash]), name[(dash + 1)..]);
    }

    // One violet for every shade turned brown hair red and light skin grey, so the shade follows the colour's own warmth.
    static SKColor Shade(SKColor colour, string degree)
    {
        var bright = colour.Red + colour.Green + colour.Blue;
        return degree switch
        {
            "d" when colour.Red > colour.Blue + 40 => Colors.Mix(colour, Colors.Rgb(bright > 480 ? 0xa8405eu : 0x5a1f4au), .25f),
            "d" when colour.Red > colour.Blue && bright > 640 => Colors.Mix(colour, Colors.Rgb(0xa8647e), .27f),
            "d" => Colors.Mix(colour, Colors.Rgb(0x2b2168), .22f),
            "dd" => Colors.Mix(colour, Colors.Rgb(0x2b1f58), .42f),
            "l" when bright < 330 => Colors.Mix(colour, Colors.Rgb(0xc79be0), .3f),
            "l" => Colors.Mix(colour, Colors.Rgb(0xfff0d2), .28f),
            _ => colour,
        };
    }
}
