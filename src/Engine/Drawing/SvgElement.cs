using System.Xml;
using System.Xml.Linq;

namespace LanternStreet.Engine.Drawing;

/// <summary>
/// One element of an SVG file. Its outline and transform are computed once and used for every light and season.
/// </summary>
sealed class SvgElement
{
    readonly Dictionary<string, string> properties = [];
    readonly int line;

    public SvgElement(SvgFile file, XElement source, SvgElement[] children, SvgSchema schema)
    {
        File = file;
        Tag = source.Name.LocalName;
        Children = children;
        line = ((IXmlLineInfo)source).LineNumber;

        foreach (var attribute in source.Attributes().Where(IsSvgAttribute))
            properties[attribute.Name.LocalName] = attribute.Value;
        ReadStyle();
        Classes = this["class"]?.Split(' ', StringSplitOptions.RemoveEmptyEntries) ?? [];
        schema.Validate(this);
        Transform = this["transform"] is { } transform ? SvgValues.Matrix(transform, this) : null;
        Outline = SvgShapes.Outline(this);
    }

    public SvgFile File { get; }

    public string Tag { get; }

    public SvgElement[] Children { get; }

    public string[] Classes { get; }

    /// <summary>The named colours that this element sets for itself and its descendants.</summary>
    public NamedColor[] Colors { get; private set; } = [];

    public SKMatrix? Transform { get; }

    public SKPath? Outline { get; }

    public IEnumerable<KeyValuePair<string, string>> Properties => properties;

    public string? this[string property] => properties.GetValueOrDefault(property);

    public float Number(string property, float fallback = 0)
    {
        if (this[property] is not { } text) return fallback;
        return SvgValues.Number(text) ?? throw Error($"{property} should be a number, not \"{text}\".");
    }

    public string Required(string property) =>
        this[property] ?? throw Error($"missing attribute \"{property}\" on <{Tag}>.");

    public float RequiredNumber(string property)
    {
        Required(property);
        return Number(property);
    }

    /// <summary>Creates an exception that names the file and line of this element.</summary>
    public ArtException Error(string message) => new($"{File.Path}.svg", line, message);

    // Drawing programs keep their own data in other namespaces. Of those attributes only xlink:href affects the picture.
    static bool IsSvgAttribute(XAttribute attribute) =>
        !attribute.IsNamespaceDeclaration && (attribute.Name.Namespace == XNamespace.None || attribute.Name.LocalName == "href");

    // style="fill:…" overrides fill="…", as in a browser.
    void ReadStyle()
    {
        if (this["style"] is not { } style) return;

        Colors = NamedColor.Read(style);
        foreach (var (name, value) in SvgValues.Declarations(style))
            if (!name.StartsWith("--")) properties[name] = value;
    }
}
