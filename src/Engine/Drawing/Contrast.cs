namespace LanternStreet.Engine.Drawing;

/// <summary>The contrast between two colours, as the accessibility guidelines for the web define it.</summary>
public static class Contrast
{
    /// <summary>The least ratio between a text and its background.</summary>
    public const float Minimum = 4.5f;

    /// <summary>The least ratio for a text that is large and bold.</summary>
    public const float MinimumForLargeText = 3;

    /// <summary>Higher than <see cref="Minimum"/>, to leave room for a tinted panel or a highlight.</summary>
    const float AccentOnWhite = 5.4f;
    const float LargeAccentOnWhite = 3.7f;

    static readonly float[] LinearOfChannel = [.. Enumerable.Range(0, 256).Select(channel => ToLinear(channel / 255f))];

    /// <summary>From 1 for equally light colours to 21 for black and white.</summary>
    public static float Ratio(SKColor first, SKColor second)
    {
        var a = Luminance(first) + .05f;
        var b = Luminance(second) + .05f;
        return Math.Max(a, b) / Math.Min(a, b);
    }

    /// <summary>Darkens an accent colour until it reads as text on a light panel, and white text reads on it.</summary>
    public static SKColor ForText(this SKColor accent) => Deepen(accent, AccentOnWhite);

    /// <summary>Like <see cref="ForText"/>, for large bold text, which allows a brighter colour.</summary>
    public static SKColor ForLargeText(this SKColor accent) => Deepen(accent, LargeAccentOnWhite);

    static SKColor Deepen(SKColor accent, float ratioToWhite)
    {
        accent.ToHsv(out var hue, out var saturation, out var value);
        var color = accent;
        while (Ratio(color, SKColors.White) < ratioToWhite)
        {
            // The saturation rises as the value falls, so that a pastel colour turns deep and not grey. Yellow and orange
            // move towards red, or they would turn brown.
            if (hue is > 18 and < 60) hue -= .7f;
            value -= 1.5f;
            saturation = Math.Min(100, saturation * 1.012f);
            color = SKColor.FromHsv(hue, saturation, value, accent.Alpha);
        }
        return color;
    }

    static float Luminance(SKColor color) =>
        .2126f * LinearOfChannel[color.Red] + .7152f * LinearOfChannel[color.Green] + .0722f * LinearOfChannel[color.Blue];

    static float ToLinear(float channel) => channel <= .04045f ? channel / 12.92f : MathF.Pow((channel + .055f) / 1.055f, 2.4f);
}
