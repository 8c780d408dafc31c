using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Effects;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;
using LanternStreet.Game.Exam.Questions;
using SkiaSharp;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>A stamp in ink, a little crooked, since somebody was in a hurry to be pleased.</summary>
sealed class Stamp : Node
{
    const float Size = 176, Rim = 8, FromRight = 10, FromBottom = -24;

    readonly bool right;
    readonly string score;

    public Stamp(bool right, string score)
    {
        (this.right, this.score) = (right, score);
        (Width, Height, Turn) = (Size, Size, -14);
        (X, Y) = (QuestionPage.RoomWidth - Size - FromRight, QuestionPage.RoomHeight - Size - FromBottom);
    }

    protected override void Entered()
    {
        (Scale, Opacity) = (2.2f, 0);
        ScaleTo(1, .22f, Ease.InCubic).Then(() =>
        {
            if (right) this.Burst(Spray.Stars, 18);
        });
        FadeTo(.9f, .12f);
    }

    protected override void Draw(SKCanvas canvas)
    {
        var (ink, middle) = (right ? Role.Good : Role.Bad, Size / 2);
        canvas.DrawCircle(middle, middle, middle - Rim, Ink.Stroke(ink, Rim));
        canvas.DrawCircle(middle, middle, middle - Rim * 2.6f, Ink.Stroke(ink.Fade(.6f), 2.5f));
        canvas.Icon(right ? "check" : "close", middle, score == "" ? middle : middle - 18, score == "" ? 92 : 76, ink);
        if (score == "") return;
        var words = Paragraph.Lay(score, TextStyle.Title, Language.Simplified);
        words.Draw(canvas, middle, middle + 18, ink, Align.Center);
    }
}
