namespace LanternStreet.Engine.Drawing;

public static partial class Art
{
    /// <summary>
    /// A whole background as pixels, so that a frame only has to copy it. The large blurs of a room take long even for all cores:
    /// call it on another thread before the place opens.
    /// </summary>
    public static SKImage Paint(Artwork artwork, float scale = 1)
    {
        var box = artwork.Box;
        var view = SKMatrix.CreateScaleTranslation(scale, scale, -box.Left * scale, -box.Top * scale);
        var size = new SKSizeI((int)MathF.Ceiling(box.Width * scale), (int)MathF.Ceiling(box.Height * scale));
        return Bands.Paint(artwork.Picture, view, size);
    }
}
