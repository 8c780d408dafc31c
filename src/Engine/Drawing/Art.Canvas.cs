namespace LanternStreet.Engine.Drawing;

public static partial class Art
{
    /// <summary>
    /// Draws a picture centred in a rectangle. It fits inside, or with <paramref name="cover"/> fills it and is cropped.
    /// </summary>
    public static void DrawArt(
        this SKCanvas canvas, string path, SKRect bounds, bool cover = false,
        Light light = Light.Noon, Season season = Season.Summer, string colors = "")
    {
        var artwork = Get(path, light, season, colors);
        var scaleX = bounds.Width / artwork.ViewBox.Width;
        var scaleY = bounds.Height / artwork.ViewBox.Height;
        canvas.Save();
        if (cover) canvas.ClipBox(bounds);
        canvas.Translate(bounds.MidX, bounds.MidY);
        canvas.Scale(cover ? Math.Max(scaleX, scaleY) : Math.Min(scaleX, scaleY));
        canvas.Translate(-artwork.ViewBox.MidX, -artwork.ViewBox.MidY);
        canvas.DrawPicture(artwork.Picture);
        canvas.Restore();
    }

    /// <summary>
    /// Draws an icon such as "coin" in one colour, centred on a point. An icon is a single path, so this is cheap.
    /// </summary>
    public static void Icon(this SKCanvas canvas, string name, float x, float y, float size, SKColor color)
    {
        var path = $"icon/{name}";
        if (Folder.Value.Outline(path) is not { } outline)
        {
            canvas.DrawArt(path, SKRect.Create(x - size / 2, y - size / 2, size, size));
            return;
        }
        canvas.Save();
        canvas.Translate(x - size / 2, y - size / 2);
        canvas.Scale(size / 24);
        canvas.DrawPath(outline, Ink.Fill(color));
        canvas.Restore();
    }
}
