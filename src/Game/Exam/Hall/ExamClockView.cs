namespace LanternStreet.Game.Exam.Hall;

/// <summary>
/// Shows the time that is left on the face of the tower clock outside the window and, once it is short, on a plate below it.
/// </summary>
/// <param name="faceBounds">The bounds of the clock in the background picture.</param>
sealed class ExamClockView(SKRect faceBounds) : Node(faceBounds)
{
    const double PlateSeconds = 10 * 60;
    const float PlateWidth = 172;
    const float PlateHeight = 54;

    double secondsLeft;

    /// <summary>The time that the whole face stands for.</summary>
    public float FullCircleSeconds { get; set; } = 60 * 60;

    /// <summary>The time left at which the clock turns red.</summary>
    public float WarningSeconds { get; set; } = 5 * 60;

    public void Show(double seconds)
    {
        if ((int)seconds == (int)secondsLeft) return;
        secondsLeft = seconds;
        Redraw();
        if (secondsLeft < WarningSeconds && (int)secondsLeft % 60 == 0) Pop(.12f);
    }

    /// <summary>Formats as minutes and seconds, such as "3 : 07".</summary>
    static string FormatTime(double seconds) => $"{(int)seconds / 60} : {(int)seconds % 60:00}";

    protected override void Draw(SKCanvas canvas)
    {
        var center = Width / 2;
        var color = secondsLeft > WarningSeconds ? Theme.Good : Theme.Bad;
        var angle = (float)(secondsLeft / FullCircleSeconds * 360);
        DrawSlice(canvas, center, angle, color);
        for (var hour = 0; hour < 12; hour++)
        {
            canvas.Save();
            canvas.RotateDegrees(hour * 30, center, center);
            canvas.Line(center, 4, center, hour % 3 == 0 ? 15 : 9, Theme.Text.Fade(.55f), hour % 3 == 0 ? 5 : 3);
            canvas.Restore();
        }
        canvas.Save();
        canvas.RotateDegrees(angle, center, center);
        canvas.Line(center, center, center, 18, Theme.Text, 7);
        canvas.Restore();
        canvas.Dot(center, center, 8, Theme.Main);
        if (secondsLeft <= PlateSeconds) DrawPlate(canvas, center, color);
    }

    static void DrawSlice(SKCanvas canvas, float center, float angle, SKColor color)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(center, center);
        builder.ArcTo(SKRect.Create(2, 2, center * 2 - 4, center * 2 - 4), -90, angle, false);
        builder.Close();
        using var slice = builder.Detach();
        canvas.DrawPath(slice, Ink.Fill(color.Fade(.32f)));
    }

    void DrawPlate(SKCanvas canvas, float center, SKColor color)
    {
        var x = center - PlateWidth / 2;
        var y = Height + 22;
        canvas.Shadow(x, y, PlateWidth, PlateHeight, 16, 5, .25f, 3);
        canvas.Box(x, y, PlateWidth, PlateHeight, secondsLeft > WarningSeconds ? Theme.Dark : color, 16);
        canvas.Frame(x + 2, y + 2, PlateWidth - 4, PlateHeight - 4, Theme.Gold.Fade(.7f), 14, 2.5f);
        var paragraph = Paragraph.Layout(FormatTime(secondsLeft), TextStyle.Title, Language.Simplified);
        paragraph.Draw(canvas, center, y + (PlateHeight - paragraph.Height) / 2, SKColors.White, Align.Center);
    }
}
