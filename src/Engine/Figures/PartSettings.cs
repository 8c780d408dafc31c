namespace LanternStreet.Engine.Figures;

/// <summary>
/// The settings of a part, written `data-name` at the top of its file. They are checked once, so that drawing can trust them.
/// </summary>
sealed class PartSettings
{
    static readonly HashSet<string> words = ["on", "ears", "arm", "hangs", "bottom", "shoes"];
    static readonly HashSet<string> colours =
        ["sleeve-tint", "bottom-tint", "cuff", "stripe", "tights", "socks", "sock-right", "hem"];

    public static PartSettings None { get; } = new();

    readonly Dictionary<string, string> texts = [];
    readonly Dictionary<string, float> numbers = [];

    PartSettings()
    {
    }

    public PartSettings(SvgElement root)
    {
        foreach (var (property, value) in root.Properties)
        {
            if (!property.StartsWith("data-")) continue;
            var name = property[5..];
            if (colours.Contains(name) && !Tints.Has(value)) throw root.Trouble($"nobody has the colour \"{value}\".");
            if (colours.Contains(name) || words.Contains(name)) texts[name] = value;
            else numbers[name] = root.Number(property);
        }
    }

    public string Text(string name, string otherwise) => texts.GetValueOrDefault(name, otherwise);

    public float Number(string name, float otherwise) => numbers.GetValueOrDefault(name, otherwise);
}
