namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>A drawing that stands still and is kept as pixels.</summary>
public sealed class Scenery : Node
{
    readonly Artwork artwork;
    readonly SKRect part;

    /// <param name="path">The drawing.</param>
    /// <param name="light">The light of the hour.</param>
    /// <param name="season">The season outside.</param>
    /// <param name="colors">Named colours that differ from the artist's, as in "--wall:#f1e6f0".</param>
    /// <param name="closeUp">The part of the picture that fills the screen, where all of it would be too far away.</param>
    public Scenery(string path, Light light, Season season, string colors = "", SKRect? closeUp = null)
    {
        artwork = Art.Get(path, light, season, colors);
        part = closeUp ?? artwork.ViewBox;
        (Width, Height) = closeUp == null ? (part.Width, part.Height) : (Stage.Width, Stage.Height);
        ClipsChildren = closeUp != null;
        BitmapCacheMargin = 0;
    }

    /// <summary>Puts its foot on a point, larger or smaller than it was drawn.</summary>
    public Scenery Standing(float x, float ground, float size)
    {
        Pivot = default;
        Scale = size;
        X = x - Width * size / 2;
        Y = ground - Height * size;
        return this;
    }

    /// <summary>Puts the point around which it was drawn on its parent's 0, 0: for what stands or drives.</summary>
    public Scenery Standing()
    {
        X = part.Left;
        Y = part.Top;
        return this;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Scale(Width / part.Width, Height / part.Height);
        canvas.Translate(-part.Left, -part.Top);
        canvas.DrawPicture(artwork.Picture);
    }
}
