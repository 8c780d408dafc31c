namespace LanternStreet.Engine.Drawing;

/// <summary>
/// The elements, attributes and classes that a reader of SVG supports. Anything else is an error, because the game would
/// otherwise draw the file differently from a browser without saying so.
/// </summary>
sealed class SvgSchema
{
    const string StyleAttributes =
        "id class style transform clip-path display filter opacity fill fill-opacity " +
        "stroke stroke-opacity stroke-width stroke-linecap stroke-linejoin stroke-dasharray";

    const string GradientAttributes = "id href gradientUnits gradientTransform";

    /// <summary>What <see cref="SvgPainter"/> supports.</summary>
    public static readonly SvgSchema Pictures = new()
    {
        Attributes = new()
        {
            ["svg"] = Names($"viewBox width height version {StyleAttributes}"),
            ["g"] = Names(StyleAttributes),
            ["a"] = Names(StyleAttributes),
            ["symbol"] = Names(StyleAttributes),
            ["use"] = Names($"href x y {StyleAttributes}"),
            ["path"] = Names($"d fill-rule {StyleAttributes}"),
            ["rect"] = Names($"x y width height rx ry {StyleAttributes}"),
            ["circle"] = Names($"cx cy r {StyleAttributes}"),
            ["ellipse"] = Names($"cx cy rx ry {StyleAttributes}"),
            ["line"] = Names($"x1 y1 x2 y2 {StyleAttributes}"),
            ["polyline"] = Names($"points {StyleAttributes}"),
            ["polygon"] = Names($"points {StyleAttributes}"),
            ["linearGradient"] = Names($"x1 y1 x2 y2 {GradientAttributes}"),
            ["radialGradient"] = Names($"cx cy r {GradientAttributes}"),
            ["stop"] = Names("id style offset stop-color stop-opacity"),
            ["clipPath"] = Names("id"),
            ["defs"] = Names("id"),
            ["title"] = Names("id"),
            ["desc"] = Names("id"),
            ["metadata"] = Names("id"),
        },
        Values = new()
        {
            ["fill-rule"] = ["evenodd", "nonzero"],
            ["stroke-linecap"] = ["butt", "round", "square"],
            ["stroke-linejoin"] = ["round"],
            ["gradientUnits"] = ["objectBoundingBox", "userSpaceOnUse"],
        },
        IsClass = name =>
            name is "slot" or "glow" || ClockHands.Classes.Contains(name)
            || LightingTable.LightNames.Contains(name) || LightingTable.SeasonNames.Contains(name),
    };

    /// <summary>The supported attributes of each supported element. "data-*" allows all attributes with that prefix.</summary>
    public required Dictionary<string, HashSet<string>> Attributes { get; init; }

    /// <summary>The supported values of those attributes that take one of a few words.</summary>
    public required Dictionary<string, string[]> Values { get; init; }

    public required Func<string, bool> IsClass { get; init; }

    /// <summary>Splits a list of names at its spaces.</summary>
    public static HashSet<string> Names(string list) => [.. list.Split(' ')];

    /// <summary>Throws an <see cref="ArtException"/> if the element uses anything that is not supported.</summary>
    public void Validate(SvgElement element)
    {
        if (!Attributes.TryGetValue(element.Tag, out var known))
            throw element.Error(ArtException.Unknown("element", element.Tag, Attributes.Keys));

        foreach (var (name, value) in element.Properties)
        {
            if (!known.Contains(name.StartsWith("data-", StringComparison.Ordinal) ? "data-*" : name))
                throw element.Error(ArtException.Unknown($"<{element.Tag}> attribute", name, known));
            if (Values.TryGetValue(name, out var words) && !words.Contains(value))
                throw element.Error(ArtException.Unknown(name, value, words));
        }

        foreach (var name in element.Classes)
            if (!IsClass(name)) throw element.Error($"unknown class \"{name}\".");
    }
}
