using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>A stamp in ink, a little crooked, since somebody was in a hurry to be pleased.</summary>
sealed class ExamStamp : Node
{
    const float Size = 176;
    const float Rim = 8;
    const float FromRight = 10;
    const float FromBottom = -24;

    readonly bool right;
    readonly string score;

    public ExamStamp(bool right, string score)
    {
        this.right = right;
        this.score = score;
        Width = Size;
        Height = Size;
        Rotation = -14;
        X = QuestionPage.RoomWidth - Size - FromRight;
        Y = QuestionPage.RoomHeight - Size - FromBottom;
    }

    protected override void OnEnterStage()
    {
        Scale = 2.2f;
        Opacity = 0;
        ScaleTo(1, .22f, Ease.InCubic).Then(() =>
        {
            if (right) this.Burst(ParticleStyle.Stars, 18);
        });
        FadeTo(.9f, .12f);
    }

    protected override void Draw(SKCanvas canvas)
    {
        var ink = right ? Theme.Good : Theme.Bad;
        var middle = Size / 2;
        canvas.DrawCircle(middle, middle, middle - Rim, Ink.Stroke(ink, Rim));
        canvas.DrawCircle(middle, middle, middle - Rim * 2.6f, Ink.Stroke(ink.Fade(.6f), 2.5f));
        canvas.Icon(right ? "check" : "close", middle, score == "" ? middle : middle - 18, score == "" ? 92 : 76, ink);
        if (score == "") return;
        var words = Paragraph.Layout(score, TextStyle.Title, Language.Simplified);
        words.Draw(canvas, middle, middle + 18, ink, Align.Center);
    }
}
