namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>An empty node with the bounds of a named slot of a picture, such as its sign. Elements dock inside it.</summary>
public sealed class ArtSlotContainer : Node
{
    public ArtSlotContainer(SKRect slot)
    {
        X = slot.Left;
        Y = slot.Top;
        Width = slot.Width;
        Height = slot.Height;
    }
}
