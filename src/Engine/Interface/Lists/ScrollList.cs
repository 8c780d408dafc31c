namespace LanternStreet.Engine.Interface;

/// <summary>
/// A list of any length. A row exists only while it is near the part that can be seen, so a thousand rows cost what ten do;
/// the height of those not yet seen is taken to be that of the others.
/// </summary>
public sealed class ScrollList<T> : Scroller
{
    readonly Func<T, Element> makeRow;
    readonly float gap;
    readonly Dictionary<int, Element> shown = [];
    IReadOnlyList<T> items;
    float?[] heights;
    float usual = 90;
    float measuredFor;

    public IReadOnlyList<T> Items
    {
        get => items;
        set
        {
            items = value;
            heights = new float?[value.Count];
            Clear();
            shown.Clear();
            ChangeLayout();
        }
    }

    public ScrollList(IReadOnlyList<T> items, Func<T, Element> makeRow, float gap = Gap.Inner)
    {
        (this.items, this.makeRow, this.gap) = (items, makeRow, gap);
        heights = new float?[items.Count];
    }

    protected override float ContentHeight => Math.Max(0, TopOf(items.Count) - gap);

    protected override void ShowContents()
    {
        if (measuredFor != ContentWidth)
        {
            measuredFor = ContentWidth;
            Array.Clear(heights);
        }
        // One row beyond each edge, so that the Tab key finds the next.
        var first = 0;
        while (first < items.Count - 1 && TopOf(first + 1) < Offset - usual) first++;

        var last = first;
        for (var y = TopOf(first) - Offset; last < items.Count && y < Height + usual; last++)
        {
            var row = Row(last);
            var height = row.Ask(ContentWidth).Height;
            heights[last] = height;
            row.Put(0, y, ContentWidth, height);
            y += height + gap;
        }
        foreach (var (index, row) in shown.ToArray())
        {
            if (index >= first && index < last) continue;
            shown.Remove(index);
            row.Remove();
        }
        if (heights.Any(height => height != null)) usual = heights.OfType<float>().Average();
    }

    Element Row(int index)
    {
        if (shown.TryGetValue(index, out var row)) return row;
        return shown[index] = Put(makeRow(items[index]));
    }

    float TopOf(int index)
    {
        var top = 0f;
        for (var i = 0; i < index; i++) top += (heights[i] ?? usual) + gap;
        return top;
    }
}
