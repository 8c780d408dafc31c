namespace LanternStreet.Engine.Drawing;

/// <summary>
/// The value of a fill or stroke, with the file that contains it. A reference like "url(#sky)" is relative to that file.
/// </summary>
readonly record struct SvgPaintValue(string Text, SvgFile File);

/// <summary>The style that an element inherits from its ancestors.</summary>
readonly record struct SvgStyle(ColorScope? Palette, SvgPaintValue Fill, SvgPaintValue Stroke)
{
    public float FillOpacity { get; init; } = 1;
    public float StrokeOpacity { get; init; } = 1;
    public float StrokeWidth { get; init; } = 1;
    public SKStrokeCap LineCap { get; init; } = SKStrokeCap.Butt;
    public float Opacity { get; init; } = 1;
    public float Blur { get; init; }

    /// <summary>The lengths of dashes and gaps in turn, or null for a solid stroke.</summary>
    public float[]? Dashes { get; init; }

    /// <summary>Whether lighting is skipped, as for lit windows, screens and signs.</summary>
    public bool Glows { get; init; }

    /// <summary>Returns this style with the attributes of an element applied.</summary>
    public SvgStyle Apply(SvgElement element) => this with
    {
        Palette = ColorScope.Add(Palette, element.Colors),
        Fill = PaintValue(element, "fill", Fill),
        Stroke = PaintValue(element, "stroke", Stroke),
        FillOpacity = element.Number("fill-opacity", FillOpacity),
        StrokeOpacity = element.Number("stroke-opacity", StrokeOpacity),
        StrokeWidth = element.Number("stroke-width", StrokeWidth),
        LineCap = element["stroke-linecap"] switch
        {
            null => LineCap,
            "round" => SKStrokeCap.Round,
            "square" => SKStrokeCap.Square,
            _ => SKStrokeCap.Butt,
        },
        Dashes = element["stroke-dasharray"] is { } dashes ? ParseDashes(dashes) : Dashes,
        Opacity = Opacity * element.Number("opacity", 1),
        Blur = element["filter"] is { } filter ? ParseBlur(filter, element) : Blur,
        Glows = Glows || element.Classes.Contains("glow"),
    };

    // An odd number of lengths is repeated, as in a browser.
    static float[]? ParseDashes(string text) => SvgValues.Numbers(text) switch
    {
        [] => null,
        var lengths when lengths.Length % 2 == 1 => [.. lengths, .. lengths],
        var lengths => lengths,
    };

    static float ParseBlur(string filter, SvgElement element) =>
        filter.StartsWith("blur(") && SvgValues.Numbers(filter) is [var radius]
            ? radius
            : throw element.Error(ArtException.Unknown("filter", filter, ["blur(<radius>px)"]));

    static SvgPaintValue PaintValue(SvgElement element, string property, SvgPaintValue inherited) =>
        element[property] is { } text ? new SvgPaintValue(text, element.File) : inherited;
}
