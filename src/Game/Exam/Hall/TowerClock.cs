namespace LanternStreet.Game.Exam.Hall;

/// <summary>The clock of the town, seen through the window, with the time of the exam running out on its face.</summary>
sealed class TowerClock : Node
{
    const float FullCircle = 60 * 60;
    const float LastMinutes = 5 * 60;
    const float PlateWidth = 172;
    const float PlateHeight = 54;

    double left;

    /// <param name="face">Where the tower has its clock.</param>
    public TowerClock(SKRect face)
    {
        X = face.Left;
        Y = face.Top;
        Width = face.Width;
        Height = face.Height;
    }

    public void Show(double seconds)
    {
        if ((int)seconds == (int)left) return;
        left = seconds;
        Redraw();
        if (left < LastMinutes && (int)left % 60 == 0) Pop(.12f);
    }

    /// <summary>Minutes and seconds, as 3 : 07.</summary>
    public static string Write(double seconds) => $"{(int)seconds / 60} : {(int)seconds % 60:00}";

    protected override void Draw(SKCanvas canvas)
    {
        var middle = Width / 2;
        var color = left > LastMinutes ? Theme.Good : Theme.Bad;
        var angle = (float)(left / FullCircle * 360);
        DrawSlice(canvas, middle, angle, color);
        for (var hour = 0; hour < 12; hour++)
        {
            canvas.Save();
            canvas.RotateDegrees(hour * 30, middle, middle);
            canvas.Line(middle, 4, middle, hour % 3 == 0 ? 15 : 9, Theme.Text.Fade(.55f), hour % 3 == 0 ? 5 : 3);
            canvas.Restore();
        }
        canvas.Save();
        canvas.RotateDegrees(angle, middle, middle);
        canvas.Line(middle, middle, middle, 18, Theme.Text, 7);
        canvas.Restore();
        canvas.Dot(middle, middle, 8, Theme.Main);
        DrawPlate(canvas, middle, color);
    }

    static void DrawSlice(SKCanvas canvas, float middle, float angle, SKColor color)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(middle, middle);
        builder.ArcTo(SKRect.Create(2, 2, middle * 2 - 4, middle * 2 - 4), -90, angle, false);
        builder.Close();
        using var slice = builder.Detach();
        canvas.DrawPath(slice, Ink.Fill(color.Fade(.32f)));
    }

    void DrawPlate(SKCanvas canvas, float middle, SKColor color)
    {
        var x = middle - PlateWidth / 2;
        var y = Height + 22;
        canvas.Shadow(x, y, PlateWidth, PlateHeight, 16, 5, .25f, 3);
        canvas.Box(x, y, PlateWidth, PlateHeight, left > LastMinutes ? Theme.Dark : color, 16);
        canvas.Frame(x + 2, y + 2, PlateWidth - 4, PlateHeight - 4, Theme.Gold.Fade(.7f), 14, 2.5f);
        var words = Paragraph.Layout(Write(left), TextStyle.Title, Language.Simplified);
        words.Draw(canvas, middle, y + (PlateHeight - words.Height) / 2, SKColors.White, Align.Center);
    }
}
