namespace LanternStreet.Game.Exam.Result;

/// <summary>The result in red ink, counted up and then ringed twice by hand.</summary>
sealed class ExamScoreView : Element
{
    const float Size = 280;
    const float Letters = 120;
    const float CountTime = 1.2f;
    static readonly SKColor Red = Colors.Rgb(0xd84a4a);

    readonly int score;
    float counted, drawn;

    public ExamScoreView(int score) => this.score = score;

    protected override SKSize Measure(float width) => new(Size * 1.6f, Size);

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Animate(CountTime, at => SetAndRedraw(ref counted, at), Ease.OutCubic)
            .Then(() => Animate(.45f, at => SetAndRedraw(ref drawn, at), Ease.InOutSine).Then(() => Pop(.08f)));
    }

    protected override void Draw(SKCanvas canvas)
    {
        var figure = Paragraph.Layout($"{score * counted:0}", new TextStyle(Letters, Bold: true, Serif: true), Language.Simplified);
        figure.Draw(canvas, Width / 2, (Height - figure.Height) / 2 - 18, Red, Align.Center);
        var most = Paragraph.Layout($"/ {TestManager.MaxScore}", new TextStyle(34, Serif: true), Language.Simplified);
        most.Draw(canvas, Width / 2, Height / 2 + 48, Red.Fade(.7f), Align.Center);
        if (drawn <= 0) return;
        canvas.Save();
        canvas.RotateDegrees(-7, Width / 2, Height / 2);
        var ring = SKRect.Create(8, 16, Width - 16, Height - 32);
        canvas.DrawArc(ring, -120, drawn * 350, false, Ink.Stroke(Red, 8));
        ring.Inflate(-9, 6);
        canvas.DrawArc(ring, -60, drawn * 300, false, Ink.Stroke(Red.Fade(.75f), 5));
        canvas.Restore();
    }
}
