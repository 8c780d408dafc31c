namespace LanternStreet.Engine.Interface;

/// <summary>Elements on top of each other.</summary>
public class Pile() : Group(0)
{
    protected override SKSize MeasureInside(Element[] elements, float width)
    {
        var sizes = elements.Select(element => element.Ask(width)).DefaultIfEmpty().ToArray();
        return new SKSize(sizes.Max(size => size.Width), sizes.Max(size => size.Height));
    }

    protected override void ArrangeInside(Element[] elements, SKRect room)
    {
        foreach (var element in elements)
        {
            var place = element.Self ?? Align;
            var size = place == Place.Fill ? room.Size : element.Ask(room.Width);
            element.Put(room.Left + Shift(place, room.Width, size.Width), room.Top + Shift(place, room.Height, size.Height),
                size.Width, size.Height);
        }
    }
}
