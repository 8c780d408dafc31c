/*
 * Paints nested rounded boxes from the outer edge inwards, then a tile or a dot for each cell that
 * the rules list. Only the position and type of a cell are read, so a change in the pipes or their
 * liquid needs no redraw here. The grid starts Frame in from the left and top edges.
 */
namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>The enamelled plate in its frame of brass. It never changes, so it is kept as pixels.</summary>
sealed class Plate : Node
{
    /// <summary>How broad the frame is.</summary>
    public const float Frame = 26;

    const float Rounding = 34;

    readonly PipeGamePlayManager rules;
    readonly float cellSize;

    public Plate(PipeGamePlayManager rules, float cellSize)
    {
        this.rules = rules;
        this.cellSize = cellSize;
        // Leaves room in the cached bitmap for the shadow, which falls outside Width and Height.
        BitmapCacheMargin = 60;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Shadow(0, 0, Width, Height, Rounding, 22, .55f, 14);
        canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0xffdf95), Colors.Rgb(0xb56a2c), Rounding);
        canvas.Frame(1.5f, 1.5f, Width - 3, Height - 3, Colors.Rgb(0xfff1c4, .7f), Rounding - 1.5f, 2);
        canvas.Box(10, 10, Width - 20, Height - 20, Colors.Rgb(0x8a4d22), Rounding - 9);
        canvas.GradientBox(13, 13, Width - 26, Height - 26, Colors.Rgb(0x2b2554), Colors.Rgb(0x3a2f66), Rounding - 12);
        foreach (var cell in rules.AllCellList)
        {
            var x = Frame + cell.X * cellSize;
            var y = Frame + cell.Y * cellSize;
            if (cell.PipeCellType == CellType.Blank)
            {
                canvas.Dot(x + cellSize / 2, y + cellSize / 2, 4, Colors.Rgb(0x5a5092, .7f));
                continue;
            }
            var round = cellSize * .15f;
            // Ends at y + cellSize - 1 and the lighter box over it at y + cellSize - 3, so a dark
            // lower edge of 2 stays visible.
            canvas.Box(x + 2, y + 3, cellSize - 4, cellSize - 4, Colors.Rgb(0x1d1840), round);
            canvas.GradientBox(x + 2, y + 2, cellSize - 4, cellSize - 5, Colors.Rgb(0x473f7c), Colors.Rgb(0x3b346c), round);
        }
    }
}
