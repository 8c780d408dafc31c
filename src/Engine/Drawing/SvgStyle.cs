namespace LanternStreet.Engine.Drawing;

/// <summary>A colour or gradient as it was written, and the file that wrote it: "url(#sky)" is another sky elsewhere.</summary>
readonly record struct SvgInk(string Text, SvgFile File);

/// <summary>What an element takes over from the elements around it.</summary>
readonly record struct SvgStyle(Palette? Palette, SvgInk Fill, SvgInk Stroke)
{
    public float FillOpacity { get; init; } = 1;
    public float StrokeOpacity { get; init; } = 1;
    public float StrokeWidth { get; init; } = 1;
    public SKStrokeCap Ends { get; init; } = SKStrokeCap.Butt;
    public float Opacity { get; init; } = 1;
    public float Blur { get; init; }

    /// <summary>Lit windows, screens and signs keep their colour in the dark.</summary>
    public bool Glows { get; init; }

    public SvgStyle Inside(SvgElement e) => new(Palette.Add(Palette, e.Colors), Ink(e, "fill", Fill), Ink(e, "stroke", Stroke))
    {
        FillOpacity = e.Number("fill-opacity", FillOpacity),
        StrokeOpacity = e.Number("stroke-opacity", StrokeOpacity),
        StrokeWidth = e.Number("stroke-width", StrokeWidth),
        Ends = e["stroke-linecap"] switch
        {
            null => Ends,
            "round" => SKStrokeCap.Round,
            "square" => SKStrokeCap.Square,
            _ => SKStrokeCap.Butt,
        },
        Opacity = Opacity * e.Number("opacity", 1),
        Blur = e["filter"] is { } filter && filter.StartsWith("blur(") ? SvgValues.Numbers(filter).FirstOrDefault() : Blur,
        Glows = Glows || e.Classes.Contains("glow"),
    };

    static SvgInk Ink(SvgElement e, string property, SvgInk inherited) =>
        e[property] is { } text ? new SvgInk(text, e.File) : inherited;
}
