namespace LanternStreet.Engine.Drawing;

/// <summary>A picture as it was read for one light and season, with the places that its artist left free for code.</summary>
/// <param name="Picture">The recorded shapes, cheap to draw at any size.</param>
/// <param name="Box">The part of the plane that the picture is planned for; things may stand around 0, 0.</param>
/// <param name="Slots">Free places by name: signs, seats, guests, positions on the map.</param>
public sealed record Artwork(SKPicture Picture, SKRect Box, IReadOnlyDictionary<string, SKRect> Slots)
{
    /// <summary>The free place of this name, or an empty one in the middle if the artist forgot it.</summary>
    public SKRect Slot(string name) =>
        Slots.TryGetValue(name, out var slot) ? slot : SKRect.Create(Box.MidX, Box.MidY, 0, 0);
}
