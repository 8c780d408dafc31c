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

    /// <summary>Moves it to a square, and makes it cover the squares of the field that are within a radius.</summary>
    public void PointAt(SKPoint position, float radius)
    {
        var reach = MathF.Floor(radius) * cellSize;
        var around = SKRect.Create(position.X, position.Y, cellSize, cellSize);
        around.Inflate(reach, reach);
        around.Intersect(Parent!.Bounds);
        (X, Y, Width, Height) = (around.Left, around.Top, around.Width, around.Height);
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Box(2, 2, Width - 4, Height - 4, SKColors.White.Fade(.16f), 18);
        canvas.Frame(4, 4, Width - 8, Height - 8, color, 16, 6);
    }
}
