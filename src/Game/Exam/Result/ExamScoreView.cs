namespace LanternStreet.Game.Exam.Result;

/// <summary>The exam score in large red digits. It counts up, and then two rings are drawn around it.</summary>
sealed class ExamScoreView : Element
{
    const float Size = 280;
    const float FontSize = 120;
    const float CountSeconds = 1.2f;
    static readonly SKColor Red = Theme.Bad;

    readonly int score;
    float countProgress;
    float ringProgress;

    public ExamScoreView(int score) => this.score = score;

    protected override SKSize Measure(float width) => new(Size * 1.6f, Size);

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Animate(CountSeconds, progress => SetAndRedraw(ref countProgress, progress), Ease.OutCubic).Then(AnimateRings);
    }

    void AnimateRings() =>
        Animate(.45f, progress => SetAndRedraw(ref ringProgress, progress), Ease.InOutSine).Then(() => Pop(.08f));

    protected override void Draw(SKCanvas canvas)
    {
        var style = new TextStyle(FontSize, Bold: true, Serif: true);
        var scoreText = Paragraph.Layout($"{score * countProgress:0}", style, Language.Simplified);
        scoreText.Draw(canvas, Width / 2, (Height - scoreText.Height) / 2 - 18, Red, Align.Center);
        var maxText = Paragraph.Layout($"/ {TestManager.MaxScore}", TextStyle.Head with { Serif = true }, Language.Simplified);
        maxText.Draw(canvas, Width / 2, Height / 2 + 48, Red, Align.Center);
        if (ringProgress <= 0) return;
        canvas.Save();
        canvas.RotateDegrees(-7, Width / 2, Height / 2);
        var ring = SKRect.Create(8, 16, Width - 16, Height - 32);
        canvas.DrawArc(ring, -120, ringProgress * 350, false, Ink.Stroke(Red, 8));
        ring.Inflate(-9, 6);
        canvas.DrawArc(ring, -60, ringProgress * 300, false, Ink.Stroke(Red.Fade(.75f), 5));
        canvas.Restore();
    }
}
