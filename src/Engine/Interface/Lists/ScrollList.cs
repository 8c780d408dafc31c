namespace LanternStreet.Engine.Interface;

/// <summary>
/// A list of any length. A row exists only while it is near the part that can be seen, so a thousand rows cost what ten do;
/// the height of those not yet seen is taken to be that of the first.
/// </summary>
public sealed class ScrollList<T> : Scroller
{
    const float FirstGuess = 90;

    readonly Func<T, Element> makeRow;
    readonly float gap;
    readonly Dictionary<int, Element> shown = [];
    IReadOnlyList<T> items;
    float?[] heights;
    float? usual;
    float measuredFor;

    /// <summary>Setting it makes all rows anew; the list stays where it was scrolled to.</summary>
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

    /// <summary>What stands there while the list has no rows.</summary>
    public string Empty { get; set => Set(ref field, value); } = "";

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
        if (items.Count > 0 || Empty == "") return;
        var words = Paragraph.Lay(Empty, TextStyle.Body, Language, Width * .8f);
        words.Draw(canvas, Width / 2, (Height - words.Height) / 2, Role.Soft, Align.Center);
    }

    protected override void ShowContents()
    {
        if (measuredFor != ContentWidth)
        {
            measuredFor = ContentWidth;
            Array.Clear(heights);
        }
        // One row beyond each edge, so that the Tab key finds the next.
        var beyond = usual ?? FirstGuess;
        var first = 0;
        var top = 0f;
        for (; first < items.Count - 1 && top + HeightOf(first) + gap < Offset - beyond; first++) top += HeightOf(first) + gap;

        var last = first;
        for (; last < items.Count && top - Offset < Height + beyond; last++)
        {
            var row = Row(last);
            var height = row.Ask(ContentWidth).Height;
            // A row above the window that is higher than it was taken to be must not push down what the player looks at.
            if (top < Offset && heights[last] is null && usual != null) Shift(height - HeightOf(last));
            heights[last] = height;
            row.Put(0, top - Offset, ContentWidth, height);
            top += height + gap;
        }
        foreach (var (index, row) in shown.ToArray())
        {
            if (index >= first && index < last) continue;
            shown.Remove(index);
            row.Remove();
        }
        if (last > 0) usual ??= heights.OfType<float>().Average();
    }

    Element Row(int index)
    {
        if (shown.TryGetValue(index, out var row)) return row;
        return shown[index] = Put(makeRow(items[index]));
    }

    float HeightOf(int index) => heights[index] ?? usual ?? FirstGuess;

    float TopOf(int index)
    {
        var top = 0f;
        for (var i = 0; i < index; i++) top += HeightOf(i) + gap;
        return top;
    }
}
