/*
 * Hands out four long-lived paints whose settings are overwritten on each request, so a paint must
 * be used before the same method is called again. Filters, shaders and shadow sprites are costlier
 * to make and go through GetOrCreate, which looks them up by their parameters. Nothing here is
 * locked; Ink keeps one instance per thread.
 */
using System.Diagnostics.CodeAnalysis;

namespace LanternStreet.Engine.Drawing;

/// <summary>
/// The reusable paints of one thread. Blurs and gradients are cached, because the next frame needs the same ones.
/// </summary>
[SuppressMessage("Design", "CA1001", Justification = "Lives as long as its thread.")]
sealed class PaintCache
{
    /// <summary>
    /// The limit holds for each dictionary separately.
    /// </summary>
    const int MaxCacheSize = 400;

    readonly SKPaint fill = new() { IsAntialias = true };
    readonly SKPaint gradient = new() { IsAntialias = true };
    readonly SKPaint blurred = new() { IsAntialias = true };
    readonly SKPaint stroke = new()
    {
        IsAntialias = true,
        Style = SKPaintStyle.Stroke,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
    };
    readonly Dictionary<int, SKMaskFilter> blurs = [];
    readonly Dictionary<(int W, int H, SKColor From, SKColor To, bool Round), SKShader> shaders = [];
    readonly Dictionary<(float Radius, float Blur, SKColor Color), ShadowSprite> shadows = [];

    public SKPaint Fill(SKColor color)
    {
        fill.Color = color;
        return fill;
    }

    public SKPaint Stroke(SKColor color, float width)
    {
        stroke.Color = color;
        stroke.StrokeWidth = width;
        return stroke;
    }

    public SKPaint Blurred(float blur, SKColor color)
    {
        // Rounding to quarter pixels lets similar blurs share a filter: 1.3 becomes 5 quarters,
        // which is 1.25. A blur that rounds to 0 gets no filter, so the shape is drawn sharp.
        var quarterPixels = (int)MathF.Round(blur * 4);
        blurred.MaskFilter = quarterPixels <= 0 ? null : GetOrCreate(blurs, quarterPixels, CreateBlur);
        blurred.Color = color;
        return blurred;
    }

    public SKPaint Gradient(float w, float h, SKColor from, SKColor to, bool round)
    {
        // Sizes are rounded up to whole pixels to share shaders. The position is not in the key:
        // gradients start at the origin, so the caller has to move the canvas to the box first.
        var key = ((int)MathF.Ceiling(w), (int)MathF.Ceiling(h), from, to, round);
        gradient.Shader = GetOrCreate(shaders, key, CreateGradient);
        return gradient;
    }

    public ShadowSprite Shadow(float radius, float blur, SKColor color) =>
        GetOrCreate(shadows, (radius, blur, color), _ => new ShadowSprite(radius, blur, color));

    static SKMaskFilter CreateBlur(int quarterPixels) => SKMaskFilter.CreateBlur(SKBlurStyle.Normal, quarterPixels / 4f);

    static SKShader CreateGradient((int W, int H, SKColor From, SKColor To, bool Round) key)
    {
        if (!key.Round) return CreateVerticalGradient(key.H, key.From, key.To);
        var middle = new SKPoint(key.W / 2f, key.H / 2f);
        // The radius is half the width, and Clamp continues the outer colour beyond it. The lower
        // limit keeps the radius above zero for an empty box.
        return SKShader.CreateRadialGradient(middle, Math.Max(middle.X, .5f), [key.From, key.To], SKShaderTileMode.Clamp);
    }

    /// <summary>
    /// Renders the gradient into one column of pixels and stretches that. It draws ten times as fast as a gradient shader.
    /// </summary>
    static SKShader CreateVerticalGradient(int height, SKColor from, SKColor to)
    {
        // A height of 0 still needs one pixel to hold a colour.
        using var column = new SKBitmap(1, Math.Max(height, 1));
        using (var canvas = new SKCanvas(column))
        using (var gradient = SKShader.CreateLinearGradient(default, new SKPoint(0, height), [from, to], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = gradient, IsDither = true, BlendMode = SKBlendMode.Src })
            canvas.DrawPaint(paint);
        // An immutable bitmap lets the image share its pixels instead of copying them.
        column.SetImmutable();
        using var image = SKImage.FromBitmap(column);
        return image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Nearest));
    }

    // The cache is cleared when it is full, because a shape that grows or fades needs a new entry in every frame.
    static T GetOrCreate<TKey, T>(Dictionary<TKey, T> cache, TKey key, Func<TKey, T> create)
        where TKey : notnull
        where T : IDisposable
    {
        if (cache.TryGetValue(key, out var found)) return found;
        if (cache.Count >= MaxCacheSize)
        {
            // This disposes sprites that were handed out earlier too, so a caller must not keep
            // one beyond the next call of Shadow.
            foreach (var old in cache.Values) old.Dispose();
            cache.Clear();
        }
        return cache[key] = create(key);
    }
}
