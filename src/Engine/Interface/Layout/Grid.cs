namespace LanternStreet.Engine.Interface;

/// <summary>Lays out its children in columns of equal width. Each row is as tall as its tallest cell.</summary>
public class Grid(int columns, float gap = 0) : LayoutGroup(gap)
{
    public int Columns { get; set => SetAndRelayout(ref field, value); } = columns;

    protected override SKSize MeasureChildren(Element[] elements, float width)
    {
        if (elements.Length == 0) return default;
        // With unlimited width, every cell is as wide as the widest child.
        var cellWidth = float.IsInfinity(width)
            ? elements.Max(element => element.PreferredSize(width).Width)
            : CellWidth(width);
        var rowHeights = elements.Chunk(Columns)
            .Select(row => row.Max(element => element.PreferredSize(cellWidth).Height))
            .ToArray();
        return new SKSize(cellWidth * Columns + TotalSpacing(Columns), rowHeights.Sum() + TotalSpacing(rowHeights.Length));
    }

    protected override void ArrangeChildren(Element[] elements, SKRect area)
    {
        var cellWidth = CellWidth(area.Width);
        var y = area.Top;
        foreach (var row in elements.Chunk(Columns))
        {
            var height = row.Max(element => element.PreferredSize(cellWidth).Height);
            for (var i = 0; i < row.Length; i++)
                row[i].SetBounds(area.Left + i * (cellWidth + Spacing), y, cellWidth, height);
            y += height + Spacing;
        }
    }

    float CellWidth(float width) => (width - TotalSpacing(Columns)) / Columns;
}
