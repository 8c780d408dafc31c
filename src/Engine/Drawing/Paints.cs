using System.Diagnostics.CodeAnalysis;

namespace LanternStreet.Engine.Drawing;

/// <summary>One thread's paints. Blurs and gradients are kept, since the next frame asks for the same ones.</summary>
[SuppressMessage("Design", "CA1001", Justification = "Lives as long as its thread.")]
sealed class Paints
{
    const int MostKept = 400;

    readonly SKPaint fill = new() { IsAntialias = true };
    readonly SKPaint gradient = new() { IsAntialias = true };
    readonly SKPaint soft = new() { IsAntialias = true };
    readonly SKPaint stroke = new()
    {
        IsAntialias = true,
        Style = SKPaintStyle.Stroke,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
    };
    readonly Dictionary<int, SKMaskFilter> blurs = [];
    readonly Dictionary<(int W, int H, SKColor From, SKColor To, bool Round), SKShader> shaders = [];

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

    public SKPaint Soft(float blur, SKColor color)
    {
        var quarters = (int)MathF.Round(blur * 4);
        soft.MaskFilter = quarters <= 0 ? null : Kept(blurs, quarters, q => SKMaskFilter.CreateBlur(SKBlurStyle.Normal, q / 4f));
        soft.Color = color;
        return soft;
    }

    public SKPaint Gradient(float w, float h, SKColor from, SKColor to, bool round)
    {
        var key = ((int)MathF.Ceiling(w), (int)MathF.Ceiling(h), from, to, round);
        gradient.Shader = Kept(shaders, key, Shader);
        return gradient;
    }

    static SKShader Shader((int W, int H, SKColor From, SKColor To, bool Round) key)
    {
        if (!key.Round) return Strip(key.H, key.From, key.To);
        var middle = new SKPoint(key.W / 2f, key.H / 2f);
        return SKShader.CreateRadialGradient(middle, Math.Max(middle.X, .5f), [key.From, key.To], SKShaderTileMode.Clamp);
    }

    /// <summary>One column of pixels, as wide as whatever it fills: ten times as fast as a gradient that is worked out for every pixel.</summary>
    static SKShader Strip(int height, SKColor from, SKColor to)
    {
        using var column = new SKBitmap(1, Math.Max(height, 1));
        using (var canvas = new SKCanvas(column))
        using (var gradient = SKShader.CreateLinearGradient(default, new SKPoint(0, height), [from, to], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = gradient, IsDither = true, BlendMode = SKBlendMode.Src })
            canvas.DrawPaint(paint);
        column.SetImmutable();
        using var image = SKImage.FromBitmap(column);
        return image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Nearest));
    }

    // Something that grows or fades asks for a new one each frame, so the store is emptied when it gets too large.
    static T Kept<TKey, T>(Dictionary<TKey, T> store, TKey key, Func<TKey, T> make) where TKey : notnull where T : IDisposable
    {
        if (store.TryGetValue(key, out var found)) return found;
        if (store.Count >= MostKept)
        {
            foreach (var old in store.Values) old.Dispose();
            store.Clear();
        }
        return store[key] = make(key);
    }
}
