/*
 * Builds a Skia path from an element's attributes, in the element's own coordinates and without
 * its transform. The SvgElement constructor calls Outline as its last step, when the children are
 * complete, so Combine can merge their finished outlines into a clip path. Circles and ellipses
 * share Oval; lines, polylines and polygons share Lines. Missing sizes and unreadable data throw
 * an error that names the element's line.
 */
namespace LanternStreet.Engine.Drawing;

/// <summary>Turns the shapes of an SVG file into outlines.</summary>
static class SvgShapes
{
    /// <summary>The outline of a shape or clip path, or null for any other element.</summary>
    public static SKPath? Outline(SvgElement element)
    {
        // Sizes are required, while positions default to 0 as in SVG. A null result makes
        // SvgPainter reject the element if it is met where a shape should be drawn.
        var outline = element.Tag switch
        {
            "path" => Path(element),
            "rect" => Rect(element),
            "circle" => Oval(element, element.RequiredNumber("r"), element.RequiredNumber("r")),
            "ellipse" => Oval(element, element.RequiredNumber("rx"), element.RequiredNumber("ry")),
            "line" => Line(element),
            "polyline" or "polygon" => Lines(Points(element), closed: element.Tag == "polygon"),
            "clipPath" => Combine(element.Children),
            _ => null,
        };
        // Skia caches the bounds on first use. Do that before threads share the path.
        _ = outline?.Bounds;
        return outline;
    }

    static SKPath Path(SvgElement element)
    {
        var data = element.Required("d");
        var path = SKPath.ParseSvgPathData(data) ?? throw element.Error($"invalid path data \"{Abbreviate(data)}\".");
        // Otherwise the path keeps Skia's default winding rule, which equals SVG's nonzero.
        if (element["fill-rule"] == "evenodd") path.FillType = SKPathFillType.EvenOdd;
        return path;
    }

    static SKPath Rect(SvgElement element)
    {
        var width = element.RequiredNumber("width");
        var height = element.RequiredNumber("height");
        var box = SKRect.Create(element.Number("x"), element.Number("y"), width, height);
        // Each radius stands in for the other: ry="8" alone gives 8 for both, and with neither the
        // corners are square.
        var rx = element.Number("rx", element.Number("ry"));
        var ry = element.Number("ry", rx);
        using var builder = new SKPathBuilder();
        // Radii are limited to half a side, so a width of 20 turns an rx of 15 into 10.
        if (rx <= 0) builder.AddRect(box);
        else builder.AddRoundRect(new SKRoundRect(box, Math.Min(rx, box.Width / 2), Math.Min(ry, box.Height / 2)));
        return builder.Detach();
    }

    static SKPath Oval(SvgElement element, float rx, float ry)
    {
        using var builder = new SKPathBuilder();
        // Converts centre and radii to a box: cx 50 with rx 10 gives left 40 and width 20.
        builder.AddOval(SKRect.Create(element.Number("cx") - rx, element.Number("cy") - ry, rx * 2, ry * 2));
        return builder.Detach();
    }

    static SKPath Line(SvgElement element) =>
        Lines([element.Number("x1"), element.Number("y1"), element.Number("x2"), element.Number("y2")], closed: false);

    static float[] Points(SvgElement element)
    {
        var points = SvgValues.Numbers(element.Required("points"));
        // Two points are four numbers. Lines depends on this minimum when it reads the first point
        // without a check.
        return points.Length >= 4 ? points : throw element.Error($"<{element.Tag}> needs at least two points.");
    }

    static SKPath Lines(float[] points, bool closed)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(points[0], points[1]);
        // A last x without a y is ignored: "0,0 10,0 10" ends at 10,0.
        for (var i = 2; i + 1 < points.Length; i += 2) builder.LineTo(points[i], points[i + 1]);
        if (closed) builder.Close();
        return builder.Detach();
    }

    static SKPath Combine(SvgElement[] parts)
    {
        using var builder = new SKPathBuilder();
        foreach (var part in parts)
        {
            // Children without an outline, such as a title, add nothing. If no child has one, the
            // result is an empty path, which clips everything away.
            if (part.Outline is not { } outline) continue;
            if (part.Transform is { } transform) builder.AddPath(outline, transform);
            else builder.AddPath(outline);
        }
        return builder.Detach();
    }

    static string Abbreviate(string data) => data.Length <= 30 ? data : $"{data[..30]}…";
}
