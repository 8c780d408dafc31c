namespace LanternStreet.Engine.Drawing;

/// <summary>Mixes the paint for a shape: its colour or gradient in the light of the hour, and its soft edge.</summary>
sealed class SvgPaints(ArtFiles files, Look look) : IDisposable
{
    // Without dithering a room is painted in half the time, and nobody sees the difference.
    readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    public void Dispose() => paint.Dispose();

    public SKPaint? Fill(SvgElement shape, SvgStyle style)
    {
        paint.Style = SKPaintStyle.Fill;
        return Mix(shape, style, style.Fill, style.Opacity * style.FillOpacity);
    }

    public SKPaint? Stroke(SvgElement shape, SvgStyle style)
    {
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = style.StrokeWidth;
        paint.StrokeCap = style.Ends;
        return style.StrokeWidth > 0 ? Mix(shape, style, style.Stroke, style.Opacity * style.StrokeOpacity) : null;
    }

    SKPaint? Mix(SvgElement shape, SvgStyle style, SvgInk ink, float opacity)
    {
        var text = Palette.Resolve(style.Palette, ink.Text) ?? throw shape.Trouble($"nobody says what {ink.Text} is.");
        if (text is "none" or "transparent") return null;

        using var shader = text.StartsWith("url(") ? Gradient(shape, style, files.Follow(text, ink.File, shape)) : null;
        using var blur = style.Blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, style.Blur) : null;
        var color = shader == null ? Lit(text, shape, style) : SKColors.Black;
        paint.Color = color.Fade(opacity);
        paint.Shader = shader;
        paint.MaskFilter = blur;
        return paint;
    }

    SKColor Lit(string text, SvgElement element, SvgStyle style)
    {
        var color = SvgValues.Color(text) ?? throw element.Trouble($"\"{text}\" is no colour I know.");
        return style.Glows ? color : look.Lit(color);
    }

    SKShader Gradient(SvgElement shape, SvgStyle style, SvgElement gradient)
    {
        var stops = Stops(gradient);
        var colors = stops.Select(stop => StopColor(stop, style)).ToArray();
        var offsets = stops.Select((stop, i) => stop.Number("offset", stops.Length < 2 ? 0 : i / (stops.Length - 1f))).ToArray();
        var plane = gradient["gradientUnits"] == "userSpaceOnUse" ? SKMatrix.Identity : Over(shape.Outline!.Bounds);
        if (gradient["gradientTransform"] is { } moves) plane = plane.PreConcat(SvgValues.Matrix(moves, gradient));

        return gradient.Tag switch
        {
            "linearGradient" => SKShader.CreateLinearGradient(
                new(gradient.Number("x1"), gradient.Number("y1")),
                new(gradient.Number("x2", 1), gradient.Number("y2")),
                colors, offsets, SKShaderTileMode.Clamp, plane),
            "radialGradient" => SKShader.CreateRadialGradient(
                new(gradient.Number("cx", .5f), gradient.Number("cy", .5f)),
                gradient.Number("r", .5f),
                colors, offsets, SKShaderTileMode.Clamp, plane),
            _ => throw shape.Trouble($"a {gradient.Tag} is no gradient."),
        };
    }

    // Drawing programs keep the stops in one gradient and let others point to them.
    SvgElement[] Stops(SvgElement gradient)
    {
        var stops = gradient.Children.Where(child => child.Tag == "stop").ToArray();
        if (stops.Length == 0 && gradient["href"] is { } other) stops = files.Follow(other, gradient.File, gradient).Children;
        return stops.Length > 0 ? stops : throw gradient.Trouble("a gradient needs its stops.");
    }

    SKColor StopColor(SvgElement stop, SvgStyle style)
    {
        var text = stop["stop-color"] ?? "black";
        var found = Palette.Resolve(style.Palette, text) ?? throw stop.Trouble($"nobody says what {text} is.");
        return Lit(found, stop, style).Fade(stop.Number("stop-opacity", 1));
    }

    // A gradient is planned on a square from 0 to 1 and stretched over the shape; a flat line still needs some height.
    static SKMatrix Over(SKRect box) =>
        SKMatrix.CreateScaleTranslation(Math.Max(box.Width, .01f), Math.Max(box.Height, .01f), box.Left, box.Top);
}
