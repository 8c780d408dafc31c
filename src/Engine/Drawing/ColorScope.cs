namespace LanternStreet.Engine.Drawing;

/// <summary>
/// The named colours in scope at one element, as a linked list. Inner colours hide outer ones of the same name.
/// </summary>
sealed record ColorScope(NamedColor Color, ColorScope? Outer)
{
    const int MaxNesting = 8;

    public static ColorScope? Add(ColorScope? outer, IEnumerable<NamedColor> colors) =>
        colors.Aggregate(outer, (palette, color) => new ColorScope(color, palette));

    /// <summary>
    /// Replaces "var(--name,fallback)" by its value. Returns null if the name is not set and there is no fallback.
    /// </summary>
    public static string? Resolve(ColorScope? palette, string value)
    {
        for (var step = 0; value.StartsWith("var("); step++)
        {
            var arguments = value[4..^1];
            var comma = arguments.IndexOf(',');
            var name = (comma < 0 ? arguments : arguments[..comma]).Trim();
            var fallback = comma < 0 ? null : arguments[(comma + 1)..].Trim();
            if (step == MaxNesting || (Find(palette, name) ?? fallback) is not { } found) return null;
            value = found;
        }
        return value;
    }

    static string? Find(ColorScope? palette, string name)
    {
        for (; palette != null; palette = palette.Outer)
            if (palette.Color.Name == name) return palette.Color.Value;
        return null;
    }
}
