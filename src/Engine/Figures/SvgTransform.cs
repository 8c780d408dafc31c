using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace LanternStreet.Engine.Figures;

/// <summary>Reads the `transform` of an SVG element: translate, scale and rotate.</summary>
static class SvgTransform
{
    public static SKMatrix Of(XElement element)
    {
        var matrix = SKMatrix.Identity;
        if (element.Attribute("transform")?.Value is not { } text) return matrix;

        foreach (var step in text.Split(')', StringSplitOptions.RemoveEmptyEntries))
        {
            var open = step.IndexOf('(');
            var numbers = step[(open + 1)..]
                .Split([' ', ','], StringSplitOptions.RemoveEmptyEntries)
                .Select(n => float.Parse(n, CultureInfo.InvariantCulture))
                .ToArray();
            matrix = matrix.PreConcat(Step(step[..Math.Max(open, 0)].Trim(), numbers));
        }
        return matrix;
    }

    static SKMatrix Step(string name, float[] n) => (name, n.Length) switch
    {
        ("translate", 1) => SKMatrix.CreateTranslation(n[0], 0),
        ("translate", 2) => SKMatrix.CreateTranslation(n[0], n[1]),
        ("scale", 1) => SKMatrix.CreateScale(n[0], n[0]),
        ("scale", 2) => SKMatrix.CreateScale(n[0], n[1]),
        ("rotate", 1) => SKMatrix.CreateRotationDegrees(n[0]),
        ("rotate", 3) => SKMatrix.CreateRotationDegrees(n[0], n[1], n[2]),
        _ => throw new FormatException($"uses the transform '{name}' with {n.Length} numbers, which people are not drawn with"),
    };
}
