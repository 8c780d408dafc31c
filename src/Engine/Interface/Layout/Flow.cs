namespace LanternStreet.Engine.Interface;

/// <summary>
/// Lays out its children from left to right, and wraps to a new line when the width is used up. Children with
/// <see cref="Element.Grow"/> share the remaining width of their line.
/// </summary>
public class Flow(float gap = 0) : LayoutGroup(gap)
{
    protected override SKSize MeasureChildren(Element[] elements, float width)
    {
        var lines = SplitIntoLines(elements, width);
        return new SKSize(lines.Select(LineWidth).DefaultIfEmpty().Max(), lines.Sum(LineHeight) + TotalSpacing(lines.Count));

        float LineWidth(List<Element> line) => line.Sum(element => element.PreferredSize(width).Width) + TotalSpacing(line.Count);
        float LineHeight(List<Element> line) => line.Max(element => element.PreferredSize(width).Height);
    }

    protected override void ArrangeChildren(Element[] elements, SKRect area)
    {
        var y = area.Top;
        foreach (var line in SplitIntoLines(elements, area.Width))
        {
            var x = area.Left;
            var sizes = line.ConvertAll(element => element.PreferredSize(area.Width));
            var free = Math.Max(0, area.Width - sizes.Sum(size => size.Width) - TotalSpacing(line.Count));
            var totalGrow = Math.Max(1, line.Sum(element => element.Grow));
            foreach (var (element, size) in line.Zip(sizes))
            {
                var width = size.Width + free * element.Grow / totalGrow;
                element.SetBounds(x, y, width, size.Height);
                x += width + Spacing;
            }
            y += sizes.Max(size => size.Height) + Spacing;
        }
    }

    List<List<Element>> SplitIntoLines(Element[] elements, float width)
    {
        var lines = new List<List<Element>>();
        var x = 0f;
        foreach (var element in elements)
        {
            var elementWidth = element.PreferredSize(width).Width;
            if (lines.Count == 0 || x + elementWidth > width + .5f)
            {
                lines.Add([]);
                x = 0;
            }
            lines[^1].Add(element);
            x += elementWidth + Spacing;
        }
        return lines;
    }
}
