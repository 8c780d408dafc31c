namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>A plate on the lower rim of a field that scrolls. It counts the rows that are still to come.</summary>
sealed class RowsBelowSign : Node
{
    const float SignWidth = 132;
    const float SignHeight = 40;

    int rows;

    public RowsBelowSign()
    {
        Width = SignWidth;
        Height = SignHeight;
    }

    public void Show(int rowsBelow)
    {
        rows = rowsBelow;
        Visible = rows > 0;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Box(0, 0, Width, Height, Colors.Rgb(0x5f3630), Height / 2);
        canvas.Box(3, 3, Width - 6, Height - 6, Colors.Rgb(0xffe6ae), Height / 2);
        for (var side = -1; side <= 1; side += 2)
        {
            var x = Width / 2 + side * 40;
            canvas.Polygon(Colors.Rgb(0xb0522c), x - 10, 13, x + 10, 13, x, 28);
        }
        var text = Paragraph.Layout($"{rows}", TextStyle.Lead, Stage.Language);
        text.Draw(canvas, Width / 2, (Height - text.Height) / 2, Colors.Rgb(0x5f3630), Align.Center);
    }
}
