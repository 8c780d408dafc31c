namespace LanternStreet.Engine.Drawing;

/// <summary>
/// The blurred shadow of a box as a small bitmap whose middle is stretched. The graphics library does the same for an upright
/// box, but blurs a rotated one pixel by pixel in every frame.
/// </summary>
sealed class ShadowSprite : IDisposable
{
    /// <summary>A blur reaches this many times its sigma to each side of an edge.</summary>
    const float ReachPerSigma = 2.5f;

    readonly SKImage image;
    readonly SKColor color;
    readonly int reach;
    readonly int corner;

    public ShadowSprite(float radius, float blur, SKColor color)
    {
        this.color = color;
        reach = (int)MathF.Ceiling(blur * ReachPerSigma);
        corner = 2 * reach + (int)MathF.Ceiling(radius);
        var size = 2 * corner + 1;
        using var surface = SKSurface.Create(new SKImageInfo(size, size));
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { Color = color, MaskFilter = filter, IsAntialias = true };
        surface.Canvas.Clear();
        surface.Canvas.DrawRoundRect(reach, reach, size - 2 * reach, size - 2 * reach, radius, radius, paint);
        image = surface.Snapshot();
    }

    /// <summary>Draws the shadow of a box. Returns false and draws nothing if the box is too small for the corners.</summary>
    public bool TryDraw(SKCanvas canvas, SKRect box)
    {
        var outer = SKRect.Inflate(box, reach, reach);
        if (Math.Min(outer.Width, outer.Height) < image.Width) return false;
        ReadOnlySpan<float> source = [0, corner, corner + 1, image.Width];
        ReadOnlySpan<float> xs = [outer.Left, outer.Left + corner, outer.Right - corner, outer.Right];
        ReadOnlySpan<float> ys = [outer.Top, outer.Top + corner, outer.Bottom - corner, outer.Bottom];
        // Without antialiasing, so that no seam shows between the nine patches.
        using var middle = new SKPaint { Color = color };
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var from = new SKRect(source[column], source[row], source[column + 1], source[row + 1]);
                var to = new SKRect(xs[column], ys[row], xs[column + 1], ys[row + 1]);
                if (row == 1 && column == 1) canvas.DrawRect(to, middle);
                else canvas.DrawImage(image, from, to, new SKSamplingOptions(SKFilterMode.Nearest));
            }
        }
        return true;
    }

    public void Dispose() => image.Dispose();
}
