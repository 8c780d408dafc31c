namespace LanternStreet.Engine.Interface;

/// <summary>Rows of equally wide cells; each row is as high as its highest cell.</summary>
public class Grid(int columns, float gap = 0) : Group(gap)
{
    public int Columns { get; set => Reset(ref field, value); } = columns;

    protected override SKSize MeasureInside(Element[] elements, float width)
    {
        if (elements.Length == 0) return default;
        // Without a limit all cells are as wide as the widest wants to be.
        var cell = float.IsInfinity(width) ? elements.Max(element => element.Ask(width).Width) : Cell(width);
        var rows = elements.Chunk(Columns).Select(row => row.Max(element => element.Ask(cell).Height)).ToArray();
        return new SKSize(cell * Columns + Gaps(Columns), rows.Sum() + Gaps(rows.Length));
    }

    protected override void ArrangeInside(Element[] elements, SKRect room)
    {
        var cell = Cell(room.Width);
        var y = room.Top;
        foreach (var row in elements.Chunk(Columns))
        {
            var height = row.Max(element => element.Ask(cell).Height);
            for (var i = 0; i < row.Length; i++) row[i].Put(room.Left + i * (cell + Spacing), y, cell, height);
            y += height + Spacing;
        }
    }

    float Cell(float width) => (width - Gaps(Columns)) / Columns;
}
