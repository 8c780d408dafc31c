namespace LanternStreet.Engine.Interface;

/// <summary>Elements beside each other that go on in the next line, as words do.</summary>
public class Flow(float gap = 0) : Group(gap)
{
    protected override SKSize MeasureInside(Element[] elements, float width) => Run(elements, width, null);

    protected override void ArrangeInside(Element[] elements, SKRect room) =>
        Run(elements, room.Width, (element, x, y, size) => element.Put(room.Left + x, room.Top + y, size.Width, size.Height));

    SKSize Run(Element[] elements, float width, Action<Element, float, float, SKSize>? put)
    {
        float x = 0, y = 0, line = 0, widest = 0;
        foreach (var element in elements)
        {
            var size = element.Ask(width);
            if (x > 0 && x + size.Width > width + .5f)
            {
                x = 0;
                y = y + line + Spacing;
                line = 0;
            }
            put?.Invoke(element, x, y, size);
            widest = Math.Max(widest, x + size.Width);
            line = Math.Max(line, size.Height);
            x += size.Width + Spacing;
        }
        return new SKSize(widest, y + line);
    }
}
