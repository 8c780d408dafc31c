using LanternStreet.Engine.Scene;
using SkiaSharp;

namespace LanternStreet.Game.Shell;

/// <summary>A place that a picture keeps free. Elements dock in it.</summary>
public sealed class Nook : Node
{
    public Nook(SKRect place) => (X, Y, Width, Height) = (place.Left, place.Top, place.Width, place.Height);
}
