using System.Xml;
using System.Xml.Linq;

namespace LanternStreet.Engine.Drawing;

/// <summary>One picture file, taken apart once. It never changes, so every thread may draw from it.</summary>
sealed class SvgFile
{
    readonly Dictionary<string, SvgElement> named = [];

    SvgFile(string path) => Path = path;

    /// <summary>Where it lies in the art folder, without the ending: "city/bank".</summary>
    public string Path { get; }

    public SvgElement Root { get; private set; } = null!;

    public SKRect Box { get; private set; }

    public static SvgFile Read(string path, Stream stream)
    {
        try
        {
            var file = new SvgFile(path);
            file.Root = file.Take(XDocument.Load(stream, LoadOptions.SetLineInfo).Root!);
            file.Box = file.ViewBox();
            return file;
        }
        catch (XmlException broken)
        {
            throw new ArtException(path, broken.LineNumber, $"this is no complete SVG. {broken.Message}");
        }
    }

    public SvgElement? Find(string id) => named.GetValueOrDefault(id);

    // Drawing programs add notes for themselves in namespaces of their own.
    SvgElement Take(XElement source)
    {
        var children = source.Elements().Where(child => child.Name.Namespace == source.Name.Namespace).Select(Take).ToArray();
        var element = new SvgElement(this, source, children);
        // A slot is for code; the piece around it may have the same name.
        if (element["id"] is { } id && !element.Classes.Contains("slot")) named.TryAdd(id, element);
        return element;
    }

    SKRect ViewBox()
    {
        if (Root["viewBox"] is not { } text) return SKRect.Create(Root.Number("width", 1920), Root.Number("height", 1080));

        return SvgValues.Numbers(text) is [var x, var y, > 0 and var width, > 0 and var height]
            ? SKRect.Create(x, y, width, height)
            : throw Root.Trouble($"a viewBox is left, top, width and height, not \"{text}\".");
    }
}
