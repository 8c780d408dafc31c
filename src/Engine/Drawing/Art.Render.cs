namespace LanternStreet.Engine.Drawing;

public static partial class Art
{
    /// <summary>
    /// Renders a picture to an image, so that a frame only has to copy it. The large blurs of a room are slow: call this on a
    /// background thread before the room is shown.
    /// </summary>
    public static SKImage Render(Artwork artwork, float scale = 1)
    {
        var box = artwork.ViewBox;
        var view = SKMatrix.CreateScaleTranslation(scale, scale, -box.Left * scale, -box.Top * scale);
        var size = new SKSizeI((int)MathF.Ceiling(box.Width * scale), (int)MathF.Ceiling(box.Height * scale));
        return ParallelRenderer.Paint(artwork.Picture, view, size);
    }
}
