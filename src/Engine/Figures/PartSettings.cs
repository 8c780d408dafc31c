/*
 * Checks the data-* attributes of a part's root element against its slot and keeps them for
 * lookup. The constructor rejects each data-* name that the slot does not list, then Add checks
 * the value and files it in one of two dictionaries: texts for colours, words and shoes, numbers
 * for the rest. Text and Number read them back with the caller's fallback, so a setting left out
 * is no error there.
 */
namespace LanternStreet.Engine.Figures;

/// <summary>The data-* attributes on the root of a part's file, validated on loading.</summary>
sealed class PartSettings
{
    const string Prefix = "data-";

    /// <summary>
    /// These names are spread into the "clothes" list below, so an entry here is both accepted for
    /// clothes and checked against the palette.
    /// </summary>
    static readonly string[] ColourSettings =
        ["sleeve-tint", "bottom-tint", "cuff", "stripe", "tights", "socks", "sock-right", "hem"];

    /// <summary>The settings that take one of a few words. Apart from these, the colours and "shoes", all are numbers.</summary>
    static readonly Dictionary<string, string[]> WordSettings = new()
    {
        ["on"] = ["head", "face", "chest", "handL", "handR"],
        ["arm"] = ["bent", "free"],
        ["hangs"] = ["yes", "no"],
        ["ears"] = ["hidden"],
        ["bottom"] = ["trousers", "skirt"],
    };

    /// <summary>
    /// A new setting must be listed here to be accepted. Add reads it as a number unless it is also
    /// a colour, a word setting or "shoes".
    /// </summary>
    static readonly Dictionary<string, string[]> SettingsBySlot = new()
    {
        ["hair"] = ["ears"],
        ["face"] = ["eye-x", "eye-y", "nose-y", "mouth-y", "ear-x", "ear-y"],
        ["extra"] = ["on", "arm", "hangs"],
        ["clothes"] =
        [
            "sleeve", "sleeve-wide", "sleeve-flare", "bottom", "bottom-length", "bottom-wide", "bottom-flare",
            "coat", "coat-flare", "socks-from", "shoes", .. ColourSettings,
        ],
    };

    public static PartSettings None { get; } = new();

    readonly Dictionary<string, string> texts = [];
    readonly Dictionary<string, float> numbers = [];

    PartSettings()
    {
    }

    public PartSettings(SvgElement root, string slot)
    {
        // A slot without an entry gets an empty list, so any data-* attribute on it throws.
        var known = SettingsBySlot.GetValueOrDefault(slot, []);
        foreach (var (attribute, value) in root.Properties)
        {
            if (!attribute.StartsWith(Prefix)) continue;

            var name = attribute[Prefix.Length..];
            if (!known.Contains(name))
                throw root.Error(ArtException.Unknown("attribute", attribute, known.Select(setting => Prefix + setting)));
            Add(root, name, value);
        }
        if (slot == "extra") root.Required("data-on");
    }

    /// <summary>
    /// Looks only among the texts: asking for a numeric setting such as "sleeve" returns the
    /// fallback without an error. Number does the same for texts.
    /// </summary>
    public string Text(string name, string fallback) => texts.GetValueOrDefault(name, fallback);

    public float Number(string name, float fallback) => numbers.GetValueOrDefault(name, fallback);

    void Add(SvgElement root, string name, string value)
    {
        var isColour = ColourSettings.Contains(name);
        if (isColour && !FigurePalette.IsColourName(value)) throw root.Error($"unknown colour \"{value}\".");

        var words = WordSettings.GetValueOrDefault(name);
        if (words != null && !words.Contains(value)) throw root.Error(ArtException.Unknown(Prefix + name, value, words));

        // Number looks the attribute up again on the element, so it needs the prefix that the
        // constructor cut off.
        if (isColour || words != null || name == "shoes") texts[name] = value;
        else numbers[name] = root.Number(Prefix + name);
    }
}
