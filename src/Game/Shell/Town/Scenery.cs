using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Scene;
using SkiaSharp;

namespace LanternStreet.Game.Shell;

/// <summary>A drawing that stands still and is kept as pixels.</summary>
public sealed class Scenery : Node
{
    readonly Artwork artwork;

    /// <param name="path">The drawing.</param>
    /// <param name="light">The light of the hour.</param>
    /// <param name="season">The season outside.</param>
    /// <param name="colors">Named colours that differ from the artist's, as in "--wall:#f1e6f0".</param>
    public Scenery(string path, Light light, Season season, string colors = "")
    {
        artwork = Art.Get(path, light, season, colors);
        (Width, Height) = (artwork.Box.Width, artwork.Box.Height);
        Frozen = 0;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Translate(-artwork.Box.Left, -artwork.Box.Top);
        canvas.DrawPicture(artwork.Picture);
    }
}
