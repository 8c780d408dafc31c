namespace LanternStreet.Engine.Interface;

/// <summary>
/// A virtualised scrolling list: only the rows in or near the viewport exist as elements. Rows that were never shown are
/// assumed to have the average height of the first ones.
/// </summary>
public sealed class ScrollList<T> : ScrollView
{
    const float DefaultRowHeight = 90;

    readonly Func<T, Element> makeRow;
    readonly float gap;
    readonly Dictionary<int, Element> liveRows = [];
    IReadOnlyList<T> items;

    /// <summary>The measured height of each row, or null if it has not been shown at the current width.</summary>
    float?[] heights;
    float? estimatedHeight;
    float measuredWidth;

    /// <summary>The items. Setting them rebuilds all rows and keeps the scroll offset.</summary>
    public IReadOnlyList<T> Items
    {
        get => items;
        set
        {
            // Those that stay keep their height, so that the rows in view do not move.
            var measured = items.Zip(heights).ToLookup(row => row.First, row => row.Second);
            heights = [.. value.Select(item => measured[item].FirstOrDefault())];
            items = value;
            Clear();
            liveRows.Clear();
            InvalidateLayout();
        }
    }

    /// <summary>The text that is shown when there are no items.</summary>
    public string EmptyText { get; set => SetAndRedraw(ref field, value); } = "";

    public ScrollList(IReadOnlyList<T> items, Func<T, Element> makeRow, float gap = Gap.Inner)
    {
        this.items = items;
        this.makeRow = makeRow;
        this.gap = gap;
        heights = new float?[items.Count];
    }

    protected override float ContentHeight => Math.Max(0, TopOf(items.Count) - gap);

    protected override void Draw(SKCanvas canvas)
    {
        if (items.Count > 0 || EmptyText == "") return;
        var text = Paragraph.Layout(EmptyText, TextStyle.Body, Language, Width * .8f);
        text.Draw(canvas, Width / 2, (Height - text.Height) / 2, Theme.Soft, Align.Center);
    }

    protected override void ArrangeContents()
    {
        if (measuredWidth != ContentWidth)
        {
            measuredWidth = ContentWidth;
            Array.Clear(heights);
        }
        // Keeps one more row beyond each edge, so that the Tab key can move to it.
        var overscan = estimatedHeight ?? DefaultRowHeight;
        var first = 0;
        var top = 0f;
        while (first < items.Count - 1 && top + HeightOf(first) + gap < Offset - overscan)
        {
            top += HeightOf(first) + gap;
            first++;
        }

        var end = first;
        for (; end < items.Count && top - Offset < Height + overscan; end++)
        {
            var isNew = heights[end] is null || !liveRows.ContainsKey(end);
            var row = GetOrCreateRow(end);
            var height = row.PreferredSize(ContentWidth).Height;
            // If a row above the viewport differs from its estimate, or from what it was, the offset is corrected so that visible rows do not jump.
            if (top < Offset && isNew && estimatedHeight != null) CorrectOffset(height - HeightOf(end));
            heights[end] = height;
            row.SetBounds(0, top - Offset, ContentWidth, height);
            top += height + gap;
        }
        foreach (var (index, row) in liveRows.ToArray())
        {
            if (index >= first && index < end) continue;
            liveRows.Remove(index);
            row.Remove();
        }
        if (end > 0) estimatedHeight ??= heights.OfType<float>().Average();
    }

    Element GetOrCreateRow(int index)
    {
        if (liveRows.TryGetValue(index, out var row)) return row;
        return liveRows[index] = AddChild(makeRow(items[index]));
    }

    float HeightOf(int index) => heights[index] ?? estimatedHeight ?? DefaultRowHeight;

    float TopOf(int index)
    {
        var top = 0f;
        for (var i = 0; i < index; i++) top += HeightOf(i) + gap;
        return top;
    }
}
