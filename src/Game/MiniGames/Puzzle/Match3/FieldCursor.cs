namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>Marks the selected square, or the squares that an aimed boost would hit.</summary>
sealed class FieldCursor : Node
{
    readonly float cellSize;
    readonly SKColor color;

    public FieldCursor(float cellSize, SKColor color)
    {
        this.color = color;
        this.cellSize = cellSize;
        Width = cellSize;
        Height = cellSize;
    }

    /// <summary>Moves it to a square, and makes it cover the squares around within a radius.</summary>
    public void PointAt(SKPoint position, float radius)
    {
        var reach = MathF.Floor(radius) * cellSize;
        X = position.X - reach;
        Y = position.Y - reach;
        Width = cellSize + 2 * reach;
        Height = cellSize + 2 * reach;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Box(2, 2, Width - 4, Height - 4, SKColors.White.Fade(.16f), 18);
        canvas.Frame(4, 4, Width - 8, Height - 8, color, 16, 6);
    }
}
