namespace LanternStreet.Engine.Drawing;

/// <summary>Turns the shapes of an SVG file into outlines.</summary>
static class SvgShapes
{
    /// <summary>The outline of a shape, or null for an element that only holds or describes others.</summary>
    public static SKPath? Outline(SvgElement e)
    {
        var outline = e.Tag switch
        {
            "path" => Path(e),
            "rect" => Rect(e),
            "circle" => Oval(e, e.Number("r"), e.Number("r")),
            "ellipse" => Oval(e, e.Number("rx"), e.Number("ry")),
            "line" => Lines([e.Number("x1"), e.Number("y1"), e.Number("x2"), e.Number("y2")], closed: false),
            "polyline" or "polygon" => Lines(Points(e), closed: e.Tag == "polygon"),
            "clipPath" => Together(e.Children),
            _ => null,
        };
        // Skia works the bounds out when first asked and stores them: do it now, before several threads draw the shape.
        _ = outline?.Bounds;
        return outline;
    }

    static SKPath Path(SvgElement e)
    {
        var data = e["d"] ?? throw e.Trouble("a path needs its line in d.");
        var path = SKPath.ParseSvgPathData(data) ?? throw e.Trouble($"I can't follow the path \"{Start(data)}\".");
        if (e["fill-rule"] == "evenodd") path.FillType = SKPathFillType.EvenOdd;
        return path;
    }

    static SKPath Rect(SvgElement e)
    {
        var box = SKRect.Create(e.Number("x"), e.Number("y"), e.Number("width"), e.Number("height"));
        var rx = e.Number("rx", e.Number("ry"));
        var ry = e.Number("ry", rx);
        using var builder = new SKPathBuilder();
        if (rx <= 0) builder.AddRect(box);
        else builder.AddRoundRect(new SKRoundRect(box, Math.Min(rx, box.Width / 2), Math.Min(ry, box.Height / 2)));
        return builder.Detach();
    }

    static SKPath Oval(SvgElement e, float rx, float ry)
    {
        using var builder = new SKPathBuilder();
        builder.AddOval(SKRect.Create(e.Number("cx") - rx, e.Number("cy") - ry, rx * 2, ry * 2));
        return builder.Detach();
    }

    static float[] Points(SvgElement e)
    {
        var points = SvgValues.Numbers(e["points"] ?? "");
        return points.Length >= 4 ? points : throw e.Trouble($"a {e.Tag} needs at least two points.");
    }

    static SKPath Lines(float[] points, bool closed)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(points[0], points[1]);
        for (var i = 2; i + 1 < points.Length; i += 2) builder.LineTo(points[i], points[i + 1]);
        if (closed) builder.Close();
        return builder.Detach();
    }

    static SKPath Together(SvgElement[] parts)
    {
        using var builder = new SKPathBuilder();
        foreach (var part in parts)
        {
            if (part.Outline is not { } outline) continue;
            if (part.Place is { } place) builder.AddPath(outline, place);
            else builder.AddPath(outline);
        }
        return builder.Detach();
    }

    static string Start(string data) => data.Length <= 30 ? data : $"{data[..30]}…";
}
