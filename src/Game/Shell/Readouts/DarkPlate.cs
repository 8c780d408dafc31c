namespace LanternStreet.Game.Shell.Readouts;

/// <summary>
/// A part of the HUD on a dark plate. The plate and what stands on it have bitmaps of their own, because some buttons swing, and the
/// plate's shadow is expensive to draw.
/// </summary>
public sealed class DarkPlate : ZStack
{
    public DarkPlate(Element content, float padding = Gap.Tiny + 2)
    {
        Add(new Column { Surface = Surfaces.Dark, BitmapCacheMargin = Gap.Edge });
        Add(new Row { BitmapCacheMargin = Gap.Edge, Padding = padding }.WithChildren([content]));
    }
}
