using System.Xml;
using System.Xml.Linq;

namespace LanternStreet.Engine.Drawing;

/// <summary>One element of a picture file. Its outline and place are worked out once and serve every light and season.</summary>
sealed class SvgElement
{
    readonly Dictionary<string, string> properties = [];
    readonly int line;

    public SvgElement(SvgFile file, XElement source, SvgElement[] children)
    {
        File = file;
        Tag = source.Name.LocalName;
        Children = children;
        line = ((IXmlLineInfo)source).LineNumber;

        foreach (var attribute in source.Attributes()) properties[attribute.Name.LocalName] = attribute.Value;
        ReadStyle();
        Classes = this["class"]?.Split(' ', StringSplitOptions.RemoveEmptyEntries) ?? [];
        Place = this["transform"] is { } moves ? SvgValues.Matrix(moves, this) : null;
        Outline = SvgShapes.Outline(this);
    }

    public SvgFile File { get; }

    public string Tag { get; }

    public SvgElement[] Children { get; }

    public string[] Classes { get; }

    /// <summary>Named colours that hold for this element and all inside it.</summary>
    public NamedColor[] Colors { get; private set; } = [];

    public SKMatrix? Place { get; }

    public SKPath? Outline { get; }

    public IEnumerable<KeyValuePair<string, string>> Properties => properties;

    public string? this[string property] => properties.GetValueOrDefault(property);

    public float Number(string property, float otherwise = 0)
    {
        if (this[property] is not { } text) return otherwise;
        return SvgValues.Number(text) ?? throw Trouble($"{property} should be a number, not \"{text}\".");
    }

    public ArtException Trouble(string sentence) => new(File.Path, line, sentence);

    // Drawing programs write either fill="…" or style="fill:…"; the second wins, as in a browser.
    void ReadStyle()
    {
        if (this["style"] is not { } style) return;

        Colors = NamedColor.Read(style);
        foreach (var (name, value) in SvgValues.Declarations(style)) properties[name] = value;
    }
}
