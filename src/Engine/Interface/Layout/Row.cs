namespace LanternStreet.Engine.Interface;

/// <summary>
/// Lays out its children from left to right. Children with <see cref="Element.Grow"/> share the remaining width. When the
/// row is too narrow, children with <see cref="Element.CanShrink"/> shrink, but not a row in which nothing can.
/// </summary>
public class Row : LayoutGroup
{
    const float MinShrunkWidth = 20;

    /// <summary>The largest share of the row that is reserved for a growing child before its siblings shrink.</summary>
    const float ReservedShare = .25f;

    public Row(float gap = 0) : base(gap) => AlignChildren = Alignment.Center;

    /// <summary>The horizontal alignment of the children when none of them grows.</summary>
    public Alignment Justify { get; set => SetAndRelayout(ref field, value); }

    protected override SKSize MeasureChildren(Element[] elements, float width)
    {
        var widths = ChildWidths(elements, width);
        var height = 0f;
        for (var i = 0; i < elements.Length; i++) height = Math.Max(height, elements[i].PreferredSize(widths[i]).Height);
        // A row with a growing child takes the whole width, unless the width is unlimited.
        return new SKSize(widths.Sum() + TotalSpacing(elements.Length), height);
    }

    protected override void ArrangeChildren(Element[] elements, SKRect area)
    {
        var widths = ChildWidths(elements, area.Width);
        var x = area.Left + AlignOffset(Justify, area.Width, widths.Sum() + TotalSpacing(elements.Length));
        for (var i = 0; i < elements.Length; i++)
        {
            var alignment = elements[i].AlignSelf ?? AlignChildren;
            var height = alignment == Alignment.Stretch
                ? area.Height
                : Math.Min(area.Height, elements[i].PreferredSize(widths[i]).Height);
            elements[i].SetBounds(x, area.Top + AlignOffset(alignment, area.Height, height), widths[i], height);
            x += widths[i] + Spacing;
        }
    }

    float[] ChildWidths(Element[] elements, float available)
    {
        var widths = new float[elements.Length];
        var totalGrow = float.IsInfinity(available) ? 0 : elements.Sum(element => element.Grow);
        var free = available - TotalSpacing(elements.Length);
        var shrinkable = 0f;
        var reserved = 0f;
        for (var i = 0; i < elements.Length; i++)
        {
            var preferred = elements[i].PreferredSize(available).Width;
            if (Grows(elements[i]))
            {
                // The growing child is usually the main text. Wide siblings must not squeeze it to nothing.
                reserved += Math.Min(preferred, available * ReservedShare);
                continue;
            }
            widths[i] = preferred;
            free -= preferred;
            if (Shrinks(elements[i])) shrinkable += preferred;
        }
        if (free < reserved && shrinkable > 0)
        {
            var missing = Math.Min(reserved - free, shrinkable);
            for (var i = 0; i < elements.Length; i++)
            {
                if (Grows(elements[i]) || !Shrinks(elements[i])) continue;
                var minWidth = Math.Min(widths[i], MinShrunkWidth);
                var shrunk = Math.Max(minWidth, widths[i] * (1 - missing / shrinkable));
                free += widths[i] - shrunk;
                widths[i] = shrunk;
            }
        }
        for (var i = 0; i < elements.Length; i++)
            if (Grows(elements[i])) widths[i] = Math.Max(0, free) * elements[i].Grow / totalGrow;
        return widths;

        bool Grows(Element element) => totalGrow > 0 && element.Grow > 0;
    }

    static bool Shrinks(Element element) => element.CanShrink
        && (element is not Row { VisibleElements: { Length: > 0 } children } || children.Any(child => child.Grow > 0 || Shrinks(child)));
}
