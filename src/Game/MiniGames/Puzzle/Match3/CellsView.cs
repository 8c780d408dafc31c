using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>The squares of the tray in two tones. Cached as a bitmap, because they never change.</summary>
sealed class CellsView : Node
{
    public static readonly SKColor DarkCell = Colors.Rgb(0x3f3166);
    static readonly SKColor LightCell = Colors.Rgb(0x4a3a72);

    readonly FieldBoard field;
    readonly float cellSize;

    public CellsView(FieldBoard field, float cellSize)
    {
        this.field = field;
        this.cellSize = cellSize;
        Width = field.Cols * cellSize;
        Height = field.AllSquares.Count / field.Cols * cellSize;
        BitmapCacheMargin = 0;
    }

    protected override void Draw(SKCanvas canvas)
    {
        foreach (var square in field.AllSquares)
        {
            if (square.IsNone) continue;
            var color = (square.Row + square.Col) % 2 == 0 ? LightCell : DarkCell;
            canvas.Box(square.Col * cellSize + 2, square.Row * cellSize + 2, cellSize - 4, cellSize - 4, color, 14);
        }
    }
}
