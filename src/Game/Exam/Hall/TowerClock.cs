using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;
using SkiaSharp;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>The clock of the town, seen through the window. Its hand eats up the time of the exam.</summary>
sealed class TowerClock : Node
{
    const float Face = 66, FullTime = 60 * 60, LastMinutes = 5 * 60;

    double left;

    public TowerClock() => (X, Y, Width, Height) = (1560, 110, 180, 200);

    public void Show(double seconds)
    {
        if ((int)seconds == (int)left) return;
        left = seconds;
        Redraw();
    }

    /// <summary>Minutes and seconds, as 3 : 07.</summary>
    public static string Write(double seconds) => $"{(int)seconds / 60} : {(int)seconds % 60:00}";

    protected override void Draw(SKCanvas canvas)
    {
        var (x, y) = (Width / 2, Face + 6);
        var color = left > LastMinutes ? Role.Good : Role.Bad;
        canvas.Dot(x, y, Face, SKColors.White);
        using var slice = new SKPathBuilder();
        slice.MoveTo(x, y);
        slice.ArcTo(new SKRect(x - Face + 12, y - Face + 12, x + Face - 12, y + Face - 12), -90, (float)(left / FullTime * 360), false);
        slice.Close();
        using var path = slice.Detach();
        canvas.DrawPath(path, Ink.Fill(color.Fade(.4f)));
        var words = Paragraph.Lay(Write(left), TextStyle.Head, Language.Simplified);
        words.Draw(canvas, x, Face * 2 + 20, color, Align.Center);
    }
}
