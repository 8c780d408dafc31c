using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace LanternStreet.Engine.Figures;

/// <summary>
/// Reads the SVG of a part: path, circle, ellipse, rect, g, use, transform, opacity, clip-path and stroke-width.
/// `class` names the colour, and `fill="none"` marks a line.
/// </summary>
sealed class PartReader
{
    readonly Dictionary<string, XElement> named = [];

    public static Part Read(string id, string svg)
    {
        var root = XDocument.Parse(svg).Root!;
        var reader = new PartReader();
        foreach (var element in root.Descendants())
            if (element.Attribute("id") is { } name) reader.named["#" + name.Value] = element;

        var settings = root.Attributes()
            .Where(a => a.Name.LocalName.StartsWith("data-"))
            .ToDictionary(a => a.Name.LocalName[5..], a => a.Value);
        var groups = root.Elements()
            .GroupBy(e => e.Name.LocalName == "g" ? e.Attribute("id")?.Value ?? "main" : "main")
            .ToDictionary(g => g.Key, reader.Shapes);
        return new Part(id, groups, settings);
    }

    Shape[] Shapes(IEnumerable<XElement> elements)
    {
        var shapes = new List<Shape>();
        foreach (var element in elements) Collect(element, SKMatrix.Identity, null, shapes);
        return [.. shapes];
    }

    void Collect(XElement element, SKMatrix place, string? tint, List<Shape> shapes)
    {
        switch (element.Name.LocalName)
        {
            case "clipPath" or "defs" or "title":
                return;
            case "g":
                place = place.PreConcat(SvgTransform.Of(element));
                tint = element.Attribute("class")?.Value ?? tint;
                foreach (var child in element.Elements()) Collect(child, place, tint, shapes);
                return;
        }

        var path = Clipped(element, Outline(element));
        path.Transform(place);
        _ = path.Bounds;        // Skia works them out on first use; here that happens before several threads share the path

        var drawn = Used(element);
        var colour = (element.Attribute("class") ?? drawn.Attribute("class"))?.Value ?? tint ?? "ink";
        if (!Palette.Has(colour)) throw new FormatException($"has the colour '{colour}', which nobody has");
        shapes.Add(new Shape(
            path,
            colour,
            Number(drawn, "stroke-width"),
            Number(element.Attribute("opacity") == null ? drawn : element, "opacity", 1)));
    }

    // Cut once, when the file is read: a clip in the picture would cost time in every frame.
    SKPath Clipped(XElement element, SKPath path)
    {
        if (element.Attribute("clip-path")?.Value is not { } clip) return path;
        foreach (var edge in Named(clip[4..^1]).Elements())
            path = path.Op(Outline(edge), SKPathOp.Intersect) ?? path;
        return path;
    }

    SKPath Outline(XElement element)
    {
        using var builder = new SKPathBuilder();
        float Value(string name) => Number(element, name);
        var path = element.Name.LocalName switch
        {
            "path" => SKPath.ParseSvgPathData(element.Attribute("d")?.Value ?? "")
                ?? throw new FormatException($"cannot be read: the path '{element.Attribute("d")?.Value}' is not valid"),
            "circle" => Oval(Value("r"), Value("r")),
            "ellipse" => Oval(Value("rx"), Value("ry")),
            "rect" => Rect(),
            "use" => Outline(Used(element)),
            var other => throw new FormatException($"uses <{other}>, which people are not drawn with"),
        };
        path.Transform(SvgTransform.Of(element));
        return path;

        SKPath Oval(float rx, float ry)
        {
            float x = Value("cx"), y = Value("cy");
            builder.AddOval(new SKRect(x - rx, y - ry, x + rx, y + ry), SKPathDirection.Clockwise);
            return builder.Detach();
        }

        SKPath Rect()
        {
            var box = SKRect.Create(Value("x"), Value("y"), Value("width"), Value("height"));
            builder.AddRoundRect(box, Value("rx"), Value("rx"), SKPathDirection.Clockwise);
            return builder.Detach();
        }
    }

    XElement Used(XElement element)
    {
        while (element.Name.LocalName == "use") element = Named(element.Attribute("href")?.Value ?? "");
        return element;
    }

    XElement Named(string link) =>
        named.GetValueOrDefault(link) ?? throw new FormatException($"refers to '{link}', which it does not contain");

    static float Number(XElement element, string name, float otherwise = 0) =>
        element.Attribute(name) is { } value ? float.Parse(value.Value, CultureInfo.InvariantCulture) : otherwise;
}
