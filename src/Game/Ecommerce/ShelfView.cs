namespace LanternStreet.Game.Ecommerce;

/// <summary>One board of a shelf with a good. The more of it there is, the fuller the board.</summary>
sealed class ShelfView : Node
{
    const int Columns = 3;
    const int Rows = 2;
    const float Overlap = .2f;

    /// <summary>The empty part below the good in its picture.</summary>
    const float PictureMargin = .05f;

    int supplyId;
    int count;

    public ShelfView(SKRect board)
    {
        Width = board.Width;
        Height = board.Height;
        BitmapCacheMargin = 0;
    }

    /// <param name="supply">The good's id, or 0 for an empty board.</param>
    /// <param name="fullness">The filled part of the board.</param>
    public void Show(int supply, float fullness)
    {
        var items = supply == 0 ? 0 : Math.Clamp((int)MathF.Ceiling(fullness * Columns * Rows), 1, Columns * Rows);
        if ((supply, items) == (supplyId, count)) return;
        (supplyId, count) = (supply, items);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (count == 0) return;
        var size = Math.Min(Height / (Rows - Overlap), Width / Columns);
        var left = (Width - Columns * size) / 2;

        // The back row is drawn first, a little higher.
        for (var i = count - 1; i >= 0; i--)
        {
            var x = left + i % Columns * size;
            var y = Height - size * (1 - PictureMargin) - i / Columns * size * (1 - Overlap);
            canvas.DrawArt($"supply/{supplyId}", SKRect.Create(x, y, size, size));
        }
    }
}
