namespace LanternStreet.Engine.Drawing;

public static partial class Art
{
    /// <summary>Draws a picture into a rectangle: whole and centred, or filling it and cropped if `cover`.</summary>
    public static void Show(
        this SKCanvas canvas, string path, SKRect place, bool cover = false,
        Light light = Light.Noon, Season season = Season.Summer, string colors = "")
    {
        var artwork = Get(path, light, season, colors);
        var across = place.Width / artwork.Box.Width;
        var down = place.Height / artwork.Box.Height;
        canvas.Save();
        if (cover) canvas.ClipRect(place);
        canvas.Translate(place.MidX, place.MidY);
        canvas.Scale(cover ? Math.Max(across, down) : Math.Min(across, down));
        canvas.Translate(-artwork.Box.MidX, -artwork.Box.MidY);
        canvas.DrawPicture(artwork.Picture);
        canvas.Restore();
    }

    /// <summary>Draws an icon around a point in one colour: "coin". It is one shape, so hundreds of them cost little.</summary>
    public static void Icon(this SKCanvas canvas, string name, float x, float y, float size, SKColor color)
    {
        var path = $"icon/{name}";
        if (Pictures.Value.Outline(path) is not { } outline)
        {
            canvas.Show(path, SKRect.Create(x - size / 2, y - size / 2, size, size));
            return;
        }
        canvas.Save();
        canvas.Translate(x - size / 2, y - size / 2);
        canvas.Scale(size / 24);
        canvas.DrawPath(outline, Ink.Fill(color));
        canvas.Restore();
    }
}
