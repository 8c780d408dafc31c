namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>A static picture from the art folder, cached as a bitmap.</summary>
public sealed class SceneryPicture : Node
{
    readonly Artwork artwork;
    readonly SKRect source;

    /// <param name="path">The art path, such as "city/tree".</param>
    /// <param name="colors">Overrides for the picture's named colours, such as "--wall:#f1e6f0".</param>
    /// <param name="closeUp">A part of the picture to stretch over the whole screen, or null for all of it.</param>
    public SceneryPicture(string path, Light light, Season season, string colors = "", SKRect? closeUp = null)
    {
        artwork = Art.Get(path, light, season, colors);
        source = closeUp ?? artwork.ViewBox;
        Width = closeUp == null ? source.Width : Stage.Width;
        Height = closeUp == null ? source.Height : Stage.Height;
        ClipsChildren = closeUp != null;
        BitmapCacheMargin = 0;
    }

    /// <summary>Scales the picture and puts the middle of its bottom edge on a point.</summary>
    public SceneryPicture StandAt(float x, float groundY, float scale)
    {
        // Resized rather than scaled, so that the cached bitmap is copied pixel for pixel.
        Width = source.Width * scale;
        Height = source.Height * scale;
        X = x - Width / 2;
        Y = groundY - Height;
        return this;
    }

    /// <summary>Puts the origin of the picture's own coordinates on the parent's origin.</summary>
    public SceneryPicture StandAtOrigin()
    {
        X = source.Left;
        Y = source.Top;
        return this;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Scale(Width / source.Width, Height / source.Height);
        canvas.Translate(-source.Left, -source.Top);
        canvas.DrawPicture(artwork.Picture);
    }
}
