/*
 * Converts attribute text to numbers, colours, matrices and name-value pairs, with the invariant
 * culture, so that "1.5" reads the same under any system language. Number and Color return null
 * for bad text and leave the error to the caller, while Matrix throws by itself through the
 * element it is given. Matrix finds each transform with a pattern, reads its arguments with
 * Numbers and lets CreateTransform build the step.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace LanternStreet.Engine.Drawing;

/// <summary>Parses the values of SVG attributes: numbers, lists, colours, transforms and styles.</summary>
static partial class SvgValues
{
    /// <summary>Parses "12", "12px" or "50%". Returns null for anything else.</summary>
    public static float? Number(string text)
    {
        var digits = text.AsSpan().Trim();
        var isPercent = digits.EndsWith("%");
        if (isPercent) digits = digits[..^1];
        if (digits.EndsWith("px")) digits = digits[..^2];
        if (!float.TryParse(digits, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)) return null;
        // A percentage becomes a fraction: "50%" gives .5.
        return isPercent ? number / 100 : number;
    }

    /// <summary>
    /// Picks out the numbers and ignores all text between them, so "blur(4px)" gives 4 and "10-5"
    /// gives 10 and -5. Text without numbers gives an empty array, so callers check the length.
    /// </summary>
    public static float[] Numbers(string text) =>
        [.. NumberPattern().Matches(text).Select(found => float.Parse(found.ValueSpan, CultureInfo.InvariantCulture))];

    /// <summary>Splits "fill:#fff;--wall:red" into pairs. A declaration without a colon has an empty value.</summary>
    public static IEnumerable<(string Name, string Value)> Declarations(string style) =>
        from declaration in style.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
        let parts = declaration.Split(':', 2, StringSplitOptions.TrimEntries)
        select (parts[0], parts.Length > 1 ? parts[1] : "");

    /// <summary>
    /// Knows white, black and colours with #; other names, such as "red", give null. Nine
    /// characters are read as #rrggbbaa, so "#11223380" is reordered to "#80112233".
    /// </summary>
    public static SKColor? Color(string text)
    {
        text = text.Trim();
        if (text == "white") return SKColors.White;
        if (text == "black") return SKColors.Black;
        // SVG writes the alpha last, but Skia expects it first.
        if (text.Length == 9) text = $"#{text[7..]}{text[1..7]}";
        return text.StartsWith('#') && SKColor.TryParse(text, out var color) ? color : null;
    }

    public static SKMatrix Matrix(string text, SvgElement element)
    {
        var matrix = SKMatrix.Identity;
        foreach (Match transform in TransformPattern().Matches(text))
        {
            var step = CreateTransform(transform.Groups[1].Value, Numbers(transform.Groups[2].Value));
            // PreConcat makes the rightmost transform act first, as SVG demands: "translate(10)
            // scale(2)" takes x 3 to 16, not 26.
            matrix = matrix.PreConcat(step ?? throw element.Error($"invalid transform \"{transform.Value}\"."));
        }
        return matrix;
    }

    /// <summary>
    /// The name and the number of arguments must both match; anything else, such as skewX, gives
    /// null, which Matrix reports. SVG lists the values of matrix() by column and SKMatrix takes
    /// them by row, hence the order 0, 2, 4, 1, 3, 5.
    /// </summary>
    static SKMatrix? CreateTransform(string name, float[] n) => (name, n.Length) switch
    {
        ("translate", 1) => SKMatrix.CreateTranslation(n[0], 0),
        ("translate", 2) => SKMatrix.CreateTranslation(n[0], n[1]),
        ("scale", 1) => SKMatrix.CreateScale(n[0], n[0]),
        ("scale", 2) => SKMatrix.CreateScale(n[0], n[1]),
        ("rotate", 1) => SKMatrix.CreateRotationDegrees(n[0]),
        ("rotate", 3) => SKMatrix.CreateRotationDegrees(n[0], n[1], n[2]),
        ("matrix", 6) => new SKMatrix(n[0], n[2], n[4], n[1], n[3], n[5], 0, 0, 1),
        _ => null,
    };

    /// <summary>
    /// A sign starts a new number except after an e, so "1e-3" stays whole.
    /// </summary>
    [GeneratedRegex(@"[-+]?(\d+\.?\d*|\.\d+)(e[-+]?\d+)?", RegexOptions.IgnoreCase)]
    private static partial Regex NumberPattern();

    [GeneratedRegex(@"(\w+)\s*\(([^)]*)\)")]
    private static partial Regex TransformPattern();
}
