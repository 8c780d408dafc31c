namespace LanternStreet.Engine.Interface;

/// <summary>Lays out its children on top of each other. Later children are drawn in front.</summary>
public class Pile() : Group(0)
{
    protected override SKSize MeasureInside(Element[] elements, float width)
    {
        var sizes = elements.Select(element => element.Ask(width)).DefaultIfEmpty().ToArray();
        return new SKSize(sizes.Max(size => size.Width), sizes.Max(size => size.Height));
    }

    protected override void ArrangeInside(Element[] elements, SKRect area)
    {
        foreach (var element in elements)
        {
            var alignment = element.Self ?? Align;
            var size = alignment == Place.Fill ? area.Size : element.Ask(area.Width);
            var x = area.Left + Shift(alignment, area.Width, size.Width);
            var y = area.Top + Shift(alignment, area.Height, size.Height);
            element.Put(x, y, size.Width, size.Height);
        }
    }
}
