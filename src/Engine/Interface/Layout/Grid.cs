namespace LanternStreet.Engine.Interface;

/// <summary>Lays out its children in columns of equal width. Each row is as tall as its tallest cell.</summary>
public class Grid(int columns, float gap = 0) : Group(gap)
{
    public int Columns { get; set => Reset(ref field, value); } = columns;

    protected override SKSize MeasureInside(Element[] elements, float width)
    {
        if (elements.Length == 0) return default;
        // With unlimited width, every cell is as wide as the widest child.
        var cellWidth = float.IsInfinity(width)
            ? elements.Max(element => element.Ask(width).Width)
            : CellWidth(width);
        var rowHeights = elements.Chunk(Columns)
            .Select(row => row.Max(element => element.Ask(cellWidth).Height))
            .ToArray();
        return new SKSize(cellWidth * Columns + Gaps(Columns), rowHeights.Sum() + Gaps(rowHeights.Length));
    }

    protected override void ArrangeInside(Element[] elements, SKRect area)
    {
        var cellWidth = CellWidth(area.Width);
        var y = area.Top;
        foreach (var row in elements.Chunk(Columns))
        {
            var height = row.Max(element => element.Ask(cellWidth).Height);
            for (var i = 0; i < row.Length; i++)
                row[i].Put(area.Left + i * (cellWidth + Spacing), y, cellWidth, height);
            y += height + Spacing;
        }
    }

    float CellWidth(float width) => (width - Gaps(Columns)) / Columns;
}
