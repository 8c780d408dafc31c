namespace LanternStreet.Engine.Interface;

/// <summary>Elements below each other. Those that grow share the height that is left.</summary>
public class Column(float gap = 0) : Group(gap)
{
    /// <summary>Where the children stand when nobody grows and there is height left.</summary>
    public Place Justify { get; set => Reset(ref field, value); }

    protected override SKSize MeasureInside(Element[] elements, float width)
    {
        float widest = 0, height = Gaps(elements.Length);
        foreach (var element in elements)
        {
            var size = element.Ask(width);
            widest = Math.Max(widest, size.Width);
            height += size.Height;
        }
        return new SKSize(widest, height);
    }

    protected override void ArrangeInside(Element[] elements, SKRect room)
    {
        var heights = elements.Select(element => element.Ask(room.Width).Height).ToArray();
        var rest = room.Height - heights.Sum() - Gaps(elements.Length);
        var grow = elements.Sum(element => element.Grow);
        var y = room.Top + (grow > 0 ? 0 : Shift(Justify, room.Height, room.Height - rest));
        for (var i = 0; i < elements.Length; i++)
        {
            var element = elements[i];
            // What grows also gives way when the column is too low: a list scrolls.
            if (element.Grow > 0) heights[i] = Math.Max(0, heights[i] + rest * element.Grow / grow);
            var place = element.Self ?? Align;
            var width = place == Place.Fill ? room.Width : Math.Min(room.Width, element.Ask(room.Width).Width);
            element.Put(room.Left + Shift(place, room.Width, width), y, width, heights[i]);
            y += heights[i] + Spacing;
        }
    }
}
