/*
 * Turns a shape and its inherited style into the Skia paint for the next drawing call. Fill and
 * Stroke set what is particular to them, then Configure resolves the value to a lit colour or a
 * gradient and adds opacity and blur. A null result means that there is nothing to draw. One
 * SKPaint is reused for all results, so each must be used before the next call to Fill or Stroke.
 */
namespace LanternStreet.Engine.Drawing;

/// <summary>Sets up the paint for a shape: its lit colour or gradient, its dashes and its blur.</summary>
sealed class SvgPaints(ArtFiles files, Lighting look) : IDisposable
{
    // Dithering is off. It would double the time to render a room, with no visible difference.
    readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    public void Dispose() => paint.Dispose();

    public SKPaint? Fill(SvgElement shape, SvgStyle style)
    {
        paint.Style = SKPaintStyle.Fill;
        // Clears the dashes that an earlier Stroke may have left on the shared paint.
        paint.PathEffect = null;
        return Configure(shape, style, style.Fill, style.Opacity * style.FillOpacity);
    }

    public SKPaint? Stroke(SvgElement shape, SvgStyle style)
    {
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = style.StrokeWidth;
        paint.StrokeCap = style.LineCap;

        // Skia counts references, so the paint keeps the effect alive after this wrapper is
        // disposed. The same holds for the shader and blur in Configure.
        using var dashes = style.Dashes is { } lengths ? SKPathEffect.CreateDash(lengths, 0) : null;
        paint.PathEffect = dashes;
        // Skia draws a stroke of width 0 as a hairline, while in SVG it is invisible, hence the
        // test.
        return style.StrokeWidth > 0 ? Configure(shape, style, style.Stroke, style.Opacity * style.StrokeOpacity) : null;
    }

    SKPaint? Configure(SvgElement shape, SvgStyle style, SvgPaintValue value, float opacity)
    {
        var text = ColorScope.Resolve(style.Palette, value.Text) ?? throw shape.Error($"{value.Text} has no value.");
        if (text is "none" or "transparent") return null;

        // The reference is looked up in the file that set the value, which may differ from the
        // shape's file when a use element passes its fill to a target elsewhere.
        using var shader = text.StartsWith("url(") ? Gradient(shape, style, files.Resolve(text, value.File, shape)) : null;
        using var blur = style.Blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, style.Blur) : null;
        // With a shader only the alpha of the paint's colour matters, so black merely carries the
        // opacity. The stops have been lit one by one in StopColor.
        var color = shader == null ? LitColor(text, shape, style) : SKColors.Black;
        paint.Color = color.Fade(opacity);
        paint.Shader = shader;
        paint.MaskFilter = blur;
        return paint;
    }

    SKColor LitColor(string text, SvgElement element, SvgStyle style)
    {
        var color = SvgValues.Color(text) ?? throw element.Error($"invalid colour \"{text}\".");
        return style.Glows ? color : look.Apply(color);
    }

    SKShader Gradient(SvgElement shape, SvgStyle style, SvgElement gradient)
    {
        var stops = Stops(gradient);
        var colors = stops.Select(stop => StopColor(stop, style)).ToArray();
        // Stops without an offset are spread evenly: three of them get 0, .5 and 1. The minimum of
        // 1 avoids dividing zero by zero for a single stop.
        var lastIndex = Math.Max(stops.Length - 1f, 1);
        var offsets = stops.Select((stop, i) => stop.Number("offset", i / lastIndex)).ToArray();
        var matrix = gradient["gradientUnits"] == "userSpaceOnUse" ? SKMatrix.Identity : UnitSquareTo(shape.Outline!.Bounds);
        // PreConcat makes gradientTransform act first, in the gradient's own units, before the
        // unit square is stretched over the shape.
        if (gradient["gradientTransform"] is { } transform) matrix = matrix.PreConcat(SvgValues.Matrix(transform, gradient));

        // Without coordinates, a linear gradient on the unit square runs from left to right, and a
        // radial one from the middle to the nearest edges.
        return gradient.Tag switch
        {
            "linearGradient" => SKShader.CreateLinearGradient(
                new(gradient.Number("x1"), gradient.Number("y1")),
                new(gradient.Number("x2", 1), gradient.Number("y2")),
                colors, offsets, SKShaderTileMode.Clamp, matrix),
            "radialGradient" => SKShader.CreateRadialGradient(
                new(gradient.Number("cx", .5f), gradient.Number("cy", .5f)),
                gradient.Number("r", .5f),
                colors, offsets, SKShaderTileMode.Clamp, matrix),
            _ => throw shape.Error($"expected a gradient, not <{gradient.Tag}>."),
        };
    }

    // A gradient without stops may take them from another one through href, as drawing programs write it.
    SvgElement[] Stops(SvgElement gradient)
    {
        var stops = gradient.Children.Where(child => child.Tag == "stop").ToArray();
        // The link is followed once, relative to the gradient's own file. If that yields nothing
        // either, the next line throws.
        if (stops.Length == 0 && gradient["href"] is { } other) stops = files.Resolve(other, gradient.File, gradient).Children;
        return stops.Length > 0 ? stops : throw gradient.Error("the gradient has no stops.");
    }

    SKColor StopColor(SvgElement stop, SvgStyle style)
    {
        var text = stop.Required("stop-color");
        var found = ColorScope.Resolve(style.Palette, text) ?? throw stop.Error($"{text} has no value.");
        // Names resolve in the palette of the shape being painted, so shapes can share a gradient
        // and still show different colours. The stop's opacity multiplies with the shape's, which
        // sits on the paint.
        return LitColor(found, stop, style).Fade(stop.Number("stop-opacity", 1));
    }

    // Maps the gradient's unit square onto the bounds. The minimum size keeps the matrix invertible for a straight line.
    static SKMatrix UnitSquareTo(SKRect box) =>
        SKMatrix.CreateScaleTranslation(Math.Max(box.Width, .01f), Math.Max(box.Height, .01f), box.Left, box.Top);
}
