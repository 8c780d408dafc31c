namespace LanternStreet.Engine.Figures;

/// <summary>
/// Reads the drawing of a part: `class` names the colour of a shape and `fill="none"` marks a line. Groups at the top are
/// layers that the figure draws at different moments.
/// </summary>
sealed class PartReader
{
    readonly SvgFile file;

    PartReader(SvgFile file) => this.file = file;

    public static FigurePart Read(SvgFile file)
    {
        var reader = new PartReader(file);
        var layers = file.Root.Children
            .GroupBy(element => element.Tag == "g" ? element["id"] ?? "main" : "main")
            .ToDictionary(group => group.Key, reader.Shapes);
        return new FigurePart(layers, new PartSettings(file.Root));
    }

    Shape[] Shapes(IEnumerable<SvgElement> elements)
    {
        var shapes = new List<Shape>();
        foreach (var element in elements) Collect(element, SKMatrix.Identity, null, shapes);
        return [.. shapes];
    }

    void Collect(SvgElement element, SKMatrix place, string? tint, List<Shape> shapes)
    {
        if (element.Tag is "clipPath" or "defs" or "title") return;

        tint = element["class"] ?? tint;
        if (element.Tag == "g")
        {
            if (element.Place is { } moved) place = place.PreConcat(moved);
            foreach (var child in element.Children) Collect(child, place, tint, shapes);
            return;
        }

        var drawn = Used(element);
        tint ??= drawn["class"] ?? "ink";
        if (!Tints.Has(tint)) throw element.Trouble($"nobody has the colour \"{tint}\".");

        var path = Clipped(element);
        path.Transform(place);
        _ = path.Bounds;        // Skia works them out when first asked: now, before several threads share the path
        var opacity = element["opacity"] == null ? drawn : element;
        shapes.Add(new Shape(path, tint, drawn.Number("stroke-width"), opacity.Number("opacity", 1)));
    }

    // Cut once, when the file is read: a clip in the picture would cost time in every frame.
    SKPath Clipped(SvgElement element)
    {
        var path = Outline(element);
        if (element["clip-path"] is not { } clip) return path;
        foreach (var edge in Named(clip[4..^1], element).Children) path = path.Op(Outline(edge), SKPathOp.Intersect) ?? path;
        return path;
    }

    SKPath Outline(SvgElement element)
    {
        var outline = Used(element).Outline ?? throw element.Trouble($"people are not drawn with <{element.Tag}>.");
        var path = new SKPath(outline);
        if (element.Place is { } place) path.Transform(place);
        return path;
    }

    SvgElement Used(SvgElement element)
    {
        while (element.Tag == "use") element = Named(element["href"] ?? "", element);
        return element;
    }

    SvgElement Named(string link, SvgElement asker) =>
        file.Find(link.TrimStart('#')) ?? throw asker.Trouble($"there is no {link} in this file.");
}
