namespace LanternStreet.Engine.Interface;

/// <summary>
/// Elements beside each other. Those that grow share the width that is left; texts give way when it is too narrow.
/// </summary>
public class Row : Group
{
    const float Narrowest = 20;
    const float LeastShare = .25f;

    public Row(float gap = 0) : base(gap) => Align = Place.Middle;

    /// <summary>Where the children stand when nobody grows and there is width left.</summary>
    public Place Justify { get; set => Reset(ref field, value); }

    protected override SKSize MeasureInside(Element[] elements, float width)
    {
        var widths = Widths(elements, width);
        var height = 0f;
        for (var i = 0; i < elements.Length; i++) height = Math.Max(height, elements[i].Ask(widths[i]).Height);
        // What grows has no width of its own: it takes all there is, unless there is no limit.
        return new SKSize(widths.Sum() + Gaps(elements.Length), height);
    }

    protected override void ArrangeInside(Element[] elements, SKRect room)
    {
        var widths = Widths(elements, room.Width);
        var x = room.Left + Shift(Justify, room.Width, widths.Sum() + Gaps(elements.Length));
        for (var i = 0; i < elements.Length; i++)
        {
            var place = elements[i].Self ?? Align;
            var height = place == Place.Fill ? room.Height : Math.Min(room.Height, elements[i].Ask(widths[i]).Height);
            elements[i].Put(x, room.Top + Shift(place, room.Height, height), widths[i], height);
            x += widths[i] + Spacing;
        }
    }

    float[] Widths(Element[] elements, float room)
    {
        var widths = new float[elements.Length];
        var grow = elements.Sum(element => element.Grow);
        if (float.IsInfinity(room)) grow = 0;
        float free = room - Gaps(elements.Length), yielding = 0, promised = 0;
        for (var i = 0; i < elements.Length; i++)
        {
            if (grow > 0 && elements[i].Grow > 0)
            {
                // What grows is mostly the text that matters: long neighbours must not press it to nothing.
                promised += Math.Min(elements[i].Ask(room).Width, room * LeastShare);
                continue;
            }
            widths[i] = elements[i].Ask(room).Width;
            free -= widths[i];
            if (elements[i].GivesWay) yielding += widths[i];
        }
        if (free < promised && yielding > 0)
        {
            var lacks = Math.Min(promised - free, yielding);
            for (var i = 0; i < elements.Length; i++)
            {
                if (!elements[i].GivesWay || grow > 0 && elements[i].Grow > 0) continue;
                var narrower = Math.Max(Math.Min(widths[i], Narrowest), widths[i] * (1 - lacks / yielding));
                free += widths[i] - narrower;
                widths[i] = narrower;
            }
        }
        if (grow > 0)
            for (var i = 0; i < elements.Length; i++)
                if (elements[i].Grow > 0) widths[i] = Math.Max(0, free) * elements[i].Grow / grow;
        return widths;
    }
}
