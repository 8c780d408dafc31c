namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>A place that a picture keeps free. Elements dock in it.</summary>
public sealed class Nook : Node
{
    public Nook(SKRect place)
    {
        X = place.Left;
        Y = place.Top;
        Width = place.Width;
        Height = place.Height;
    }
}
