/*
 * Paints the frame, the panel and a dot in the middle of each cell, on a node that extends past
 * the board by the frame's width on each side and is shifted by as much, so that its inner area
 * lines up with the cells.
 */
namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>The frame and the dotted background behind the stars. Cached as a bitmap, because it never changes.</summary>
sealed class StarBoardBackground : Node
{
    const float FrameWidth = 22;
    const float CornerRadius = 34;
    /// <summary>
    /// Measured from the frame's outer corner: 22 + 92 / 2 = 68.
    /// </summary>
    const float FirstCellCenter = FrameWidth + StarBoardView.CellSize / 2;

    public StarBoardBackground(float boardWidth, float boardHeight)
    {
        X = -FrameWidth;
        Y = -FrameWidth;
        Width = boardWidth + 2 * FrameWidth;
        Height = boardHeight + 2 * FrameWidth;
        BitmapCacheMargin = 60;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Shadow(0, 0, Width, Height, CornerRadius, 24, .6f, 12);
        canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0xd9a06c), Colors.Rgb(0x8a5340), CornerRadius);
        canvas.Frame(1.5f, 1.5f, Width - 3, Height - 3, Colors.Rgb(0xffe6bd, .7f), CornerRadius - 1.5f, 2);
        canvas.Box(11, 11, Width - 22, Height - 22, Colors.Rgb(0x5f3630), CornerRadius - 10);
        canvas.GradientBox(14, 14, Width - 28, Height - 28, Colors.Rgb(0x1f2358), Colors.Rgb(0x3b3475), CornerRadius - 13);
        // With ten rows the height is 920 + 44 = 964, so the dots run from 68 to 896, and 988 is
        // past the limit of 942.
        for (var y = FirstCellCenter; y < Height - FrameWidth; y += StarBoardView.CellSize)
            for (var x = FirstCellCenter; x < Width - FrameWidth; x += StarBoardView.CellSize)
                canvas.Dot(x, y, 3.5f, Colors.Rgb(0x8f8ad0, .55f));
    }
}
