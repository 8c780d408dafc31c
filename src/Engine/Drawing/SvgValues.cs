using System.Globalization;
using System.Text.RegularExpressions;

namespace LanternStreet.Engine.Drawing;

/// <summary>Reads the small languages inside SVG attributes: numbers, lists, colours, moves and styles.</summary>
static partial class SvgValues
{
    /// <summary>"12", "12px" or "50%"; null if it is no number.</summary>
    public static float? Number(string text)
    {
        var digits = text.AsSpan().Trim();
        var hundredths = digits.EndsWith("%");
        if (hundredths) digits = digits[..^1];
        if (digits.EndsWith("px")) digits = digits[..^2];
        if (!float.TryParse(digits, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)) return null;
        return hundredths ? number / 100 : number;
    }

    public static float[] Numbers(string text) =>
        [.. NumberPattern().Matches(text).Select(found => float.Parse(found.ValueSpan, CultureInfo.InvariantCulture))];

    /// <summary>"fill:#fff;--wall:red" as pairs.</summary>
    public static IEnumerable<(string Name, string Value)> Declarations(string style) =>
        from part in style.Split(';')
        let colon = part.IndexOf(':')
        where colon > 0
        select (part[..colon].Trim(), part[(colon + 1)..].Trim());

    public static SKColor? Color(string text)
    {
        text = text.Trim();
        if (text == "white") return SKColors.White;
        if (text == "black") return SKColors.Black;
        // Files write the alpha last, as browsers do; the parser expects it first.
        if (text.Length == 9) text = $"#{text[7..]}{text[1..7]}";
        return text.StartsWith('#') && SKColor.TryParse(text, out var color) ? color : null;
    }

    public static SKMatrix Matrix(string text, SvgElement asker)
    {
        var matrix = SKMatrix.Identity;
        foreach (Match move in MovePattern().Matches(text))
        {
            var step = Move(move.Groups[1].Value, Numbers(move.Groups[2].Value));
            matrix = matrix.PreConcat(step ?? throw asker.Trouble($"I can't read the move \"{move.Value}\"."));
        }
        return matrix;
    }

    static SKMatrix? Move(string name, float[] n) => (name, n.Length) switch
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

    [GeneratedRegex(@"[-+]?(\d+\.?\d*|\.\d+)(e[-+]?\d+)?", RegexOptions.IgnoreCase)]
    private static partial Regex NumberPattern();

    [GeneratedRegex(@"(\w+)\s*\(([^)]*)\)")]
    private static partial Regex MovePattern();
}
