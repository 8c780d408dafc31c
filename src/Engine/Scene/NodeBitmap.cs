namespace LanternStreet.Engine.Scene;

/// <summary>A picture of what a node draws. It is no larger than the drawing.</summary>
/// <param name="Image">The pixels.</param>
/// <param name="Corner">Its top-left corner in the node's coordinates.</param>
/// <param name="Scale">Pixels per unit.</param>
sealed record NodeBitmap(SKImage Image, SKPoint Corner, float Scale) : IDisposable
{
    /// <summary>Starts to paint a drawing in the background.</summary>
    /// <param name="stage">Paints it.</param>
    /// <param name="frame">The part of the drawing that is needed.</param>
    /// <param name="scale">Pixels per unit.</param>
    /// <param name="draw">Draws in the node's coordinates.</param>
    /// <param name="origin">Where the node's origin lies within its pixel. It stays sharp only if it is drawn there.</param>
    public static Task<NodeBitmap> Paint(
        Stage stage, SKRect frame, float scale, Action<SKCanvas> draw, SKPoint origin = default)
    {
        var pixels = SKMatrix.CreateScaleTranslation(scale, scale, origin.X, origin.Y);
        var pixelFrame = SKRectI.Ceiling(pixels.MapRect(frame), outwards: true);
        using var drawing = Record(pixelFrame, canvas =>
        {
            canvas.SetMatrix(pixels);
            draw(canvas);
        });
        // With an R-tree, the cull rectangle shrinks to what was drawn.
        var area = SKRectI.Intersect(SKRectI.Ceiling(drawing.CullRect, outwards: true), pixelFrame);
        // A node that draws nothing gets one transparent pixel.
        if (area.IsEmpty) area = SKRectI.Create(pixelFrame.Location, new SKSizeI(1, 1));
        var picture = Record(SKRect.Create(area.Size), canvas => canvas.DrawPicture(drawing, -area.Left, -area.Top));
        var corner = new SKPoint((area.Left - origin.X) / scale, (area.Top - origin.Y) / scale);
        return AddPlace(stage.Rasterize(picture, area.Size));

        async Task<NodeBitmap> AddPlace(Task<SKImage> image) => new(await image, corner, scale);
    }

    /// <summary>
    /// Disposes a bitmap that is no longer needed: at once if it is ready, because the GPU's bitmaps must be freed on the main
    /// thread, otherwise as soon as it is.
    /// </summary>
    public static void Discard(Task<NodeBitmap>? pending) => pending?.ContinueWith(
        task => task.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion | TaskContinuationOptions.ExecuteSynchronously);

    /// <summary>Draws the picture at its place. It is copied pixel for pixel unless the canvas rotates or stretches it.</summary>
    public void Draw(SKCanvas canvas, float opacity = 1)
    {
        // Antialiasing smooths the edges of a rotated picture.
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(opacity * 255)), IsAntialias = true };
        var matrix = canvas.TotalMatrix;
        var sameScale = MathF.Abs(matrix.ScaleX - Scale) < 1e-4f && MathF.Abs(matrix.ScaleY - Scale) < 1e-4f;
        var pixelAligned = sameScale && matrix is { SkewX: 0, SkewY: 0 };
        if (pixelAligned)
        {
            var corner = matrix.MapPoint(Corner);
            canvas.Save();
            canvas.SetMatrix(SKMatrix.CreateTranslation(MathF.Round(corner.X), MathF.Round(corner.Y)));
            canvas.DrawImage(Image, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest), paint);
            canvas.Restore();
            return;
        }
        var bounds = SKRect.Create(Corner, new SKSize(Image.Width / Scale, Image.Height / Scale));
        canvas.DrawImage(Image, bounds, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    public void Dispose() => Image.Dispose();

    static SKPicture Record(SKRect bounds, Action<SKCanvas> draw)
    {
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(bounds, useRTree: true));
        return recorder.EndRecording();
    }
}
