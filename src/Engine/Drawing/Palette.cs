namespace LanternStreet.Engine.Drawing;

/// <summary>The named colours in force at one place of a picture; inner ones hide outer ones of the same name.</summary>
sealed record Palette(NamedColor First, Palette? Outer)
{
    const int MostSteps = 8;

    public static Palette? Add(Palette? outer, IEnumerable<NamedColor> colors) =>
        colors.Aggregate(outer, (palette, color) => new Palette(color, palette));

    /// <summary>Replaces `var(--name,otherwise)` by the colour of that name. Null if nobody gave one.</summary>
    public static string? Resolve(Palette? palette, string value)
    {
        for (var step = 0; value.StartsWith("var("); step++)
        {
            var inside = value[4..^1];
            var comma = inside.IndexOf(',');
            var name = (comma < 0 ? inside : inside[..comma]).Trim();
            var otherwise = comma < 0 ? null : inside[(comma + 1)..].Trim();
            if (step == MostSteps || (Find(palette, name) ?? otherwise) is not { } found) return null;
            value = found;
        }
        return value;
    }

    static string? Find(Palette? palette, string name)
    {
        for (; palette != null; palette = palette.Outer)
            if (palette.First.Name == name) return palette.First.Value;
        return null;
    }
}
