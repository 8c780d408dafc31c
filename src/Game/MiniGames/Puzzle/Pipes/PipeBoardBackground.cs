/*
 * Paints the still backdrop of a board: shadow, rim and inner panel, then a tile or a dot for each
 * cell. PipeBoardView passes in its cell size and sets Width and Height after construction, so
 * only Draw can use them. Tiles lie under the cell views because both start at FrameWidth and step
 * by that cell size.
 */
namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>The frame of a pipe board and the tiles under its cells. Cached as a bitmap, because it never changes.</summary>
sealed class PipeBoardBackground : Node
{
    public const float FrameWidth = 26;

    const float CornerRadius = 34;

    readonly IReadOnlyList<Cell> cells;
    readonly float cellSize;

    public PipeBoardBackground(IReadOnlyList<Cell> cells, float cellSize)
    {
        this.cells = cells;
        this.cellSize = cellSize;
        // Leaves room in the bitmap for the shadow, which reaches outside the node's bounds.
        BitmapCacheMargin = 60;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Shadow(0, 0, Width, Height, CornerRadius, 22, .55f, 14);
        canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0xffdf95), Colors.Rgb(0xb56a2c), CornerRadius);
        canvas.Frame(1.5f, 1.5f, Width - 3, Height - 3, Colors.Rgb(0xfff1c4, .7f), CornerRadius - 1.5f, 2);
        canvas.Box(10, 10, Width - 20, Height - 20, Colors.Rgb(0x8a4d22), CornerRadius - 9);
        canvas.GradientBox(13, 13, Width - 26, Height - 26, Colors.Rgb(0x2b2554), Colors.Rgb(0x3a2f66), CornerRadius - 12);
        foreach (var cell in cells)
        {
            var x = FrameWidth + cell.X * cellSize;
            var y = FrameWidth + cell.Y * cellSize;
            if (cell.PipeCellType == CellType.Blank)
            {
                canvas.Dot(x + cellSize / 2, y + cellSize / 2, 4, Colors.Rgb(0x5a5092, .7f));
                continue;
            }
            var tileRadius = cellSize * .15f;
            // Ends 2 units lower than the lighter box drawn over it, which leaves a dark bottom
            // edge.
            canvas.Box(x + 2, y + 3, cellSize - 4, cellSize - 4, Colors.Rgb(0x1d1840), tileRadius);
            canvas.GradientBox(x + 2, y + 2, cellSize - 4, cellSize - 5, Colors.Rgb(0x473f7c), Colors.Rgb(0x3b346c), tileRadius);
        }
    }
}
