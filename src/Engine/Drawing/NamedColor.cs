namespace LanternStreet.Engine.Drawing;

/// <summary>The value of a CSS variable, which a picture uses as in "var(--wall,#f2b48c)".</summary>
readonly record struct NamedColor(string Name, string Value)
{
    /// <summary>Parses a text such as "--wall:#6c78c9;--trim:#ffb347".</summary>
    public static NamedColor[] Read(string style) =>
    [
        .. from pair in SvgValues.Declarations(style)
           where pair.Name.StartsWith("--")
           select new NamedColor(pair.Name, pair.Value),
    ];
}
