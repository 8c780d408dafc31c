using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Scene;
using SkiaSharp;

namespace LanternStreet.Game.Shell;

/// <summary>A drawing that stands still and is kept as pixels.</summary>
public sealed class Scenery : Node
{
    readonly Artwork artwork;

    public Scenery(string path, Light light, Season season)
    {
        artwork = Art.Get(path, light, season);
        (Width, Height) = (artwork.Box.Width, artwork.Box.Height);
        Frozen = 0;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Translate(-artwork.Box.Left, -artwork.Box.Top);
        canvas.DrawPicture(artwork.Picture);
    }
}
