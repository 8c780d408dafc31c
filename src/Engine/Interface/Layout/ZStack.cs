namespace LanternStreet.Engine.Interface;

/// <summary>Lays out its children on top of each other. Later children are drawn in front.</summary>
public class ZStack() : LayoutGroup(0)
{
    protected override SKSize MeasureChildren(Element[] elements, float width)
    {
        var sizes = elements.Select(element => element.PreferredSize(width)).DefaultIfEmpty().ToArray();
        return new SKSize(sizes.Max(size => size.Width), sizes.Max(size => size.Height));
    }

    protected override void ArrangeChildren(Element[] elements, SKRect area)
    {
        foreach (var element in elements)
        {
            var alignment = element.AlignSelf ?? AlignChildren;
            var size = alignment == Alignment.Stretch ? area.Size : element.PreferredSize(area.Width);
            var x = area.Left + AlignOffset(alignment, area.Width, size.Width);
            var y = area.Top + AlignOffset(alignment, area.Height, size.Height);
            element.SetBounds(x, y, size.Width, size.Height);
        }
    }
}
