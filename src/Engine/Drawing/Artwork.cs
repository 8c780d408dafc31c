namespace LanternStreet.Engine.Drawing;

/// <summary>A picture recorded for one time of day and season.</summary>
/// <param name="Picture">The recorded shapes, cheap to draw at any size.</param>
/// <param name="ViewBox">The viewBox of the file. Its top left corner need not be 0, 0.</param>
/// <param name="Slots">Named rectangles where code puts something: signs, seats, guests, buildings on the map.</param>
public sealed record Artwork(SKPicture Picture, SKRect ViewBox, IReadOnlyDictionary<string, SKRect> Slots)
{
    /// <summary>The slot with this name, or an empty rectangle in the middle if there is none.</summary>
    public SKRect Slot(string name) =>
        Slots.TryGetValue(name, out var slot) ? slot : SKRect.Create(ViewBox.MidX, ViewBox.MidY, 0, 0);
}
