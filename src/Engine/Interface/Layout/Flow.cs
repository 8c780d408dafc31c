namespace LanternStreet.Engine.Interface;

/// <summary>Lays out its children from left to right, and wraps to a new line when the width is used up.</summary>
public class Flow(float gap = 0) : LayoutGroup(gap)
{
    protected override SKSize MeasureChildren(Element[] elements, float width) => LayOutLines(elements, width, null);

    protected override void ArrangeChildren(Element[] elements, SKRect area) =>
        LayOutLines(elements, area.Width,
            (element, x, y, size) => element.SetBounds(area.Left + x, area.Top + y, size.Width, size.Height));

    /// <summary>Returns the total size, and passes each child's position to the callback if there is one.</summary>
    SKSize LayOutLines(Element[] elements, float width, Action<Element, float, float, SKSize>? position)
    {
        var x = 0f;
        var y = 0f;
        var lineHeight = 0f;
        var widest = 0f;
        foreach (var element in elements)
        {
            var size = element.PreferredSize(width);
            if (x > 0 && x + size.Width > width + .5f)
            {
                x = 0;
                y = y + lineHeight + Spacing;
                lineHeight = 0;
            }
            position?.Invoke(element, x, y, size);
            widest = Math.Max(widest, x + size.Width);
            lineHeight = Math.Max(lineHeight, size.Height);
            x += size.Width + Spacing;
        }
        return new SKSize(widest, y + lineHeight);
    }
}
