namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>The window in which the stars gather. It never changes, so it is kept as pixels.</summary>
sealed class StarPane : Node
{
    const float Frame = 22;
    const float Rounding = 34;

    public StarPane(StarField field)
    {
        X = -Frame;
        Y = -Frame;
        Width = field.Width + 2 * Frame;
        Height = field.Height + 2 * Frame;
        BitmapCacheMargin = 60;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Shadow(0, 0, Width, Height, Rounding, 24, .6f, 12);
        canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0xd9a06c), Colors.Rgb(0x8a5340), Rounding);
        canvas.Frame(1.5f, 1.5f, Width - 3, Height - 3, Colors.Rgb(0xffe6bd, .7f), Rounding - 1.5f, 2);
        canvas.Box(11, 11, Width - 22, Height - 22, Colors.Rgb(0x5f3630), Rounding - 10);
        canvas.GradientBox(14, 14, Width - 28, Height - 28, Colors.Rgb(0x1f2358), Colors.Rgb(0x3b3475), Rounding - 13);
        for (var y = Frame + StarField.Cell / 2; y < Height - Frame; y += StarField.Cell)
            for (var x = Frame + StarField.Cell / 2; x < Width - Frame; x += StarField.Cell)
                canvas.Dot(x, y, 3.5f, Colors.Rgb(0x8f8ad0, .55f));
    }
}
