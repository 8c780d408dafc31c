using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>The round stamp on an answered question: a tick with the score, or a cross.</summary>
sealed class AnswerStampView : Node
{
    const float Size = 140;
    const float RingWidth = 6;
    const float RightMargin = -34;
    const float BottomMargin = 250;

    readonly bool isRight;
    readonly string scoreText;

    public AnswerStampView(bool isRight, string scoreText)
    {
        this.isRight = isRight;
        this.scoreText = scoreText;
        Width = Size;
        Height = Size;
        Rotation = -14;
        X = QuestionPage.PageWidth - Size - RightMargin;
        Y = QuestionPage.PageHeight - Size - BottomMargin;
    }

    protected override void OnEnterStage()
    {
        Scale = 2.2f;
        Opacity = 0;
        ScaleTo(1, .22f, Ease.InCubic).Then(() =>
        {
            if (isRight) this.Burst(ParticleStyle.Stars, 18);
        });
        FadeTo(1, .12f);
    }

    protected override void Draw(SKCanvas canvas)
    {
        var color = isRight ? Theme.Good : Theme.Bad;
        var center = Size / 2;
        canvas.DrawCircle(center, center, center - RingWidth, Ink.Stroke(color, RingWidth));
        canvas.DrawCircle(center, center, center - RingWidth * 2.6f, Ink.Stroke(color.Fade(.6f), 2.5f));
        var hasScore = scoreText != "";
        canvas.Icon(isRight ? "check" : "close", center, hasScore ? center - 20 : center, hasScore ? 56 : 76, color);
        if (!hasScore) return;
        var paragraph = Paragraph.Layout(scoreText, TextStyle.Head, Language.Simplified);
        paragraph.Draw(canvas, center, center + 2, color, Align.Center);
    }
}
