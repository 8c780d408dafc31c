namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>A plate on the lower rim of a field that scrolls. It counts the rows that are still to come.</summary>
sealed class RowsBelowSign : Node
{
    const float SignWidth = 400;
    const float SignHeight = 40;
    const float ArrowDistance = 26;

    int rows;

    /// <summary>{0} is the number of rows.</summary>
    public string Text { get; set => SetAndRedraw(ref field, value); } = "{0}";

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
        var text = Paragraph.Layout(string.Format(Text, rows), TextStyle.Body.Strong, Stage.Language);
        canvas.Translate(Width / 2, 0);
        var reach = text.Width / 2 + 2 * ArrowDistance;
        canvas.Box(-reach, 0, 2 * reach, Height, Colors.Rgb(0x5f3630), Height / 2);
        canvas.Box(3 - reach, 3, 2 * reach - 6, Height - 6, Colors.Rgb(0xffe6ae), Height / 2);
        for (var side = -1; side <= 1; side += 2)
        {
            var x = side * (reach - ArrowDistance);
            canvas.Polygon(Colors.Rgb(0xb0522c), x - 10, 13, x + 10, 13, x, 28);
        }
        text.Draw(canvas, 0, (Height - text.Height) / 2, Colors.Rgb(0x5f3630), Align.Center);
    }
}
