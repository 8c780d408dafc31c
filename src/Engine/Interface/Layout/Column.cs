namespace LanternStreet.Engine.Interface;

/// <summary>
/// Lays out its children from top to bottom. Children with <see cref="Element.Grow"/> share the remaining height.
/// </summary>
public class Column(float gap = 0) : LayoutGroup(gap)
{
    /// <summary>The vertical alignment of the children when none of them grows.</summary>
    public Alignment Justify { get; set => SetAndRelayout(ref field, value); }

    protected override SKSize MeasureChildren(Element[] elements, float width)
    {
        var widest = 0f;
        var height = TotalSpacing(elements.Length);
        foreach (var element in elements)
        {
            var size = element.PreferredSize(width);
            widest = Math.Max(widest, size.Width);
            height += size.Height;
        }
        return new SKSize(widest, height);
    }

    protected override void ArrangeChildren(Element[] elements, SKRect area)
    {
        var heights = elements.Select(element => element.PreferredSize(area.Width).Height).ToArray();
        var freeHeight = area.Height - heights.Sum() - TotalSpacing(elements.Length);
        var totalGrow = elements.Sum(element => element.Grow);
        var y = area.Top + (totalGrow > 0 ? 0 : AlignOffset(Justify, area.Height, area.Height - freeHeight));
        for (var i = 0; i < elements.Length; i++)
        {
            var element = elements[i];
            // The free height is negative when the column is too short. A growing child then shrinks, so a list scrolls.
            if (element.Grow > 0) heights[i] = Math.Max(0, heights[i] + freeHeight * element.Grow / totalGrow);
            var alignment = element.AlignSelf ?? AlignChildren;
            var width = alignment == Alignment.Stretch
                ? area.Width
                : Math.Min(area.Width, element.PreferredSize(area.Width).Width);
            element.SetBounds(area.Left + AlignOffset(alignment, area.Width, width), y, width, heights[i]);
            y += heights[i] + Spacing;
        }
    }
}
