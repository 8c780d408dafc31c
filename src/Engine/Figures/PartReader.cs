namespace LanternStreet.Engine.Figures;

/// <summary>
/// Reads a part from its SVG file. "class" names the colour of a shape and fill="none" marks a line. The top-level groups
/// are layers, which a figure draws at different depths.
/// </summary>
sealed class PartReader
{
    const string ShapeAttributes = "id class transform clip-path opacity fill stroke-width";

    /// <summary>The subset of SVG that parts may use. <see cref="PartSettings"/> checks the data-* attributes.</summary>
    public static readonly SvgSchema Schema = new()
    {
        Attributes = new()
        {
            ["svg"] = SvgSchema.Names("viewBox data-*"),
            ["g"] = SvgSchema.Names("id class transform"),
            ["use"] = SvgSchema.Names("href id class transform clip-path opacity"),
            ["path"] = SvgSchema.Names($"d fill-rule {ShapeAttributes}"),
            ["rect"] = SvgSchema.Names($"x y width height rx ry {ShapeAttributes}"),
            ["circle"] = SvgSchema.Names($"cx cy r {ShapeAttributes}"),
            ["ellipse"] = SvgSchema.Names($"cx cy rx ry {ShapeAttributes}"),
            ["clipPath"] = SvgSchema.Names("id"),
            ["defs"] = [],
            ["title"] = [],
        },
        Values = new() { ["fill"] = ["none"], ["fill-rule"] = ["evenodd", "nonzero"] },
        IsClass = FigurePalette.IsColourName,
    };

    readonly SvgFile file;

    PartReader(SvgFile file) => this.file = file;

    /// <param name="file">The parsed file.</param>
    /// <param name="slot">The folder of the file, such as "hair". It decides which layers and settings are allowed.</param>
    public static FigurePart Read(SvgFile file, string slot)
    {
        var reader = new PartReader(file);
        var settings = new PartSettings(file.Root, slot);
        var knownLayers = LayersOf(slot, settings);
        var layers = new Dictionary<string, PartShape[]>();
        foreach (var layer in file.Root.Children.Where(IsDrawn).GroupBy(LayerOf))
        {
            if (!knownLayers.Contains(layer.Key))
                throw layer.First().Error(ArtException.Unknown("layer", layer.Key, knownLayers));
            layers[layer.Key] = reader.ReadShapes(layer);
        }
        return new FigurePart(layers, settings);
    }

    /// <summary>The layers that <see cref="Figure"/> draws for a part.</summary>
    static string[] LayersOf(string slot, PartSettings settings) => (slot, settings.Text("on", "")) switch
    {
        ("hair", _) => ["back", "front"],
        ("eyes" or "brows", _) => ["main", "lit"],
        ("clothes", _) or ("extra", "chest") => ["back", "main", "over"],
        ("extra", "head") => ["back", "main", HatFitter.VisibleHairLayer],
        ("extra", "handL" or "handR") => ["back", "main"],
        _ => ["main"],
    };

    static string LayerOf(SvgElement element) => element.Tag == "g" ? element["id"] ?? "main" : "main";

    static bool IsDrawn(SvgElement element) => element.Tag is not ("clipPath" or "defs" or "title");

    PartShape[] ReadShapes(IEnumerable<SvgElement> elements)
    {
        var shapes = new List<PartShape>();
        foreach (var element in elements) CollectShapes(element, SKMatrix.Identity, null, shapes);
        return [.. shapes];
    }

    void CollectShapes(SvgElement element, SKMatrix transform, string? colourName, List<PartShape> shapes)
    {
        if (!IsDrawn(element)) return;

        colourName = element["class"] ?? colourName;
        if (element.Tag == "g")
        {
            if (element.Transform is { } groupTransform) transform = transform.PreConcat(groupTransform);
            foreach (var child in element.Children) CollectShapes(child, transform, colourName, shapes);
            return;
        }

        var source = ResolveUse(element);
        colourName ??= source["class"] ?? "ink";
        if (!FigurePalette.IsColourName(colourName)) throw element.Error($"unknown colour \"{colourName}\".");

        var path = ClippedOutline(element);
        path.Transform(transform);
        _ = path.Bounds; // Skia caches the bounds on first use. Do that before threads share the path.

        var strokeWidth = source["fill"] == "none" ? source.RequiredNumber("stroke-width") : source.Number("stroke-width");
        var opacity = element.Number("opacity", source.Number("opacity", 1));
        shapes.Add(new PartShape(path, colourName, strokeWidth, opacity));
    }

    // Clips once, while loading. Clipping on the canvas would cost time in every frame.
    SKPath ClippedOutline(SvgElement element)
    {
        var path = Outline(element);
        if (element["clip-path"] is not { } reference) return path;

        var clip = Find(reference.Replace("url(", "").TrimEnd(')'), element);
        foreach (var shape in clip.Children) path = path.Op(Outline(shape), SKPathOp.Intersect) ?? path;
        return path;
    }

    SKPath Outline(SvgElement element)
    {
        var source = ResolveUse(element);
        var path = new SKPath(source.Outline ?? throw element.Error($"expected a shape, not <{source.Tag}>."));
        if (element.Transform is { } transform) path.Transform(transform);
        return path;
    }

    SvgElement ResolveUse(SvgElement element)
    {
        while (element.Tag == "use") element = Find(element.Required("href"), element);
        return element;
    }

    SvgElement Find(string reference, SvgElement referrer) =>
        file.Find(reference.TrimStart('#')) ?? throw referrer.Error($"there is no {reference} in this file.");
}
