namespace LanternStreet.Game.MiniGames.Puzzle.Jigsaw;

/// <summary>Draws the wooden table of the jigsaw, with the frame of the board and the open lid of the box.</summary>
sealed class JigsawDeskPicture : Node
{
    static readonly SKColor WoodColor = Colors.Rgb(0xd99a66);

    readonly SKRect board, lid;

    /// <summary>All three rectangles are in the parent's coordinates.</summary>
    public JigsawDeskPicture(SKRect desk, SKRect board, SKRect lid) : base(desk)
    {
        this.board = board;
        this.lid = lid;
        BitmapCacheMargin = 0;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.GradientBox(0, 0, Width, Height, WoodColor.Lighten(.22f), WoodColor);
        for (var y = 78f; y < Height; y += 124) canvas.Line(0, y, Width, y, WoodColor.Darken(.2f).Fade(.5f), 3);
        for (var i = 0; i < 30; i++)
        {
            var x = i * 397 % Width;
            var y = i * 61 % Height;
            canvas.Line(x, y, x + 90 + i % 4 * 30, y, WoodColor.Darken(.12f).Fade(.35f), 3);
        }
        canvas.Translate(-X, -Y);
        // A trail of paw prints.
        for (var step = 0; step < 13; step++)
        {
            canvas.Save();
            canvas.RotateDegrees(76, 50 + step * 62, 40 + step % 2 * 26);
            canvas.Icon("paw", 50 + step * 62, 40 + step % 2 * 26, 26, WoodColor.Darken(.3f).Fade(.6f));
            canvas.Restore();
        }
        var frame = SKRect.Inflate(board, 14, 14);
        canvas.Shadow(frame.Left, frame.Top, frame.Width, frame.Height, 16, 10, .35f, 7);
        canvas.GradientBox(frame.Left, frame.Top, frame.Width, frame.Height, Colors.Rgb(0x9a5f47), Colors.Rgb(0x7d4638), 16);
        canvas.Shadow(lid.Left, lid.Top, lid.Width, lid.Height, 20, 10, .35f, 7);
        canvas.GradientBox(lid.Left, lid.Top, lid.Width, lid.Height, Colors.Rgb(0x5aa9c6), Colors.Rgb(0x3c7ba8), 20);
        canvas.Box(lid.Left + 12, lid.Top + 12, lid.Width - 24, lid.Height - 24, Colors.Rgb(0xe9f1f4), 12);
    }
}
