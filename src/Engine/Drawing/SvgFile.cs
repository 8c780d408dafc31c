using System.Xml;
using System.Xml.Linq;

namespace LanternStreet.Engine.Drawing;

/// <summary>A parsed SVG file. It is immutable, so threads can share it.</summary>
sealed class SvgFile
{
    readonly Dictionary<string, SvgElement> elementsById = [];

    SvgFile(string path) => Path = path;

    /// <summary>The path in the art folder, without the extension: "city/bank".</summary>
    public string Path { get; }

    public SvgElement Root { get; private set; } = null!;

    public SKRect ViewBox { get; private set; }

    public static SvgFile Read(string path, Stream stream, SvgSchema schema)
    {
        try
        {
            var file = new SvgFile(path);
            file.Root = file.ReadElement(XDocument.Load(stream, LoadOptions.SetLineInfo).Root!, schema);
            file.ViewBox = file.ReadViewBox();
            return file;
        }
        catch (XmlException error)
        {
            throw new ArtException($"{path}.svg", error.LineNumber, $"invalid XML. {error.Message}");
        }
    }

    public SvgElement? Find(string id) => elementsById.GetValueOrDefault(id);

    SvgElement ReadElement(XElement source, SvgSchema schema)
    {
        // Elements in other namespaces are the private data of drawing programs.
        var children = source.Elements()
            .Where(child => child.Name.Namespace == source.Name.Namespace)
            .Select(child => ReadElement(child, schema))
            .ToArray();
        var element = new SvgElement(this, source, children, schema);

        // Slots cannot be referenced, so a slot may have the same id as the group around it.
        if (element["id"] is { } id && !element.Classes.Contains("slot")) elementsById.TryAdd(id, element);
        return element;
    }

    SKRect ReadViewBox()
    {
        if (Root["viewBox"] is not { } text) return SKRect.Create(Root.Number("width", 1920), Root.Number("height", 1080));

        return SvgValues.Numbers(text) is [var x, var y, > 0 and var width, > 0 and var height]
            ? SKRect.Create(x, y, width, height)
            : throw Root.Error($"viewBox should be left, top, width and height, not \"{text}\".");
    }
}
