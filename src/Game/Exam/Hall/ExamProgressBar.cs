namespace LanternStreet.Game.Exam.Hall;

/// <summary>The bar above the question sheet: a dot with the mark of each question, and the total score.</summary>
sealed class ExamProgressBar : Row
{
    readonly TestRun exam;
    readonly GameStage game;
    readonly List<QuestionDot> dots = [];
    readonly Label scoreLabel = new("", TextStyle.Lead, SKColors.White);

    public ExamProgressBar(GameStage game, TestRun exam) : base(Gap.Tight)
    {
        this.game = game;
        this.exam = exam;
        Padding = (Gap.Edge, 0);
        MinHeight = 60;
        Surface = Surfaces.Dark;
        for (var index = 0; index < game.PlayerData.testArray.Count; index++) dots.Add(AddChild(new QuestionDot()));
        Add(new Column { FixedWidth = Gap.Inner });
        Add(scoreLabel);
    }

    public void Refresh()
    {
        for (var index = 0; index < dots.Count; index++)
            dots[index].Show(exam.GetMark(index), isCurrent: index == game.PlayerData.testNum);
        var text = string.Format(game.Text(Txt.Score), exam.Score, exam.FullScore);
        if (text == scoreLabel.Text) return;
        scoreLabel.Text = text;
        if (OnStage) scoreLabel.Pop(.3f);
    }

    sealed class QuestionDot : Element
    {
        const float Size = 38;

        AnswerMark? mark;
        bool isCurrent;

        public QuestionDot() => CanShrink = false;

        public void Show(AnswerMark? mark, bool isCurrent)
        {
            if (OnStage && mark != this.mark && mark != null) Pop(.5f);
            this.mark = mark;
            this.isCurrent = isCurrent;
            Redraw();
        }

        protected override SKSize Measure(float width) => new(Size, Size);

        protected override void Draw(SKCanvas canvas)
        {
            var center = Size / 2;
            var color = mark switch
            {
                AnswerMark.Right => Theme.Good,
                AnswerMark.Wrong => Theme.Bad,
                _ => SKColors.White.Fade(isCurrent ? .35f : .14f),
            };
            canvas.Dot(center, center, center - 3, color);
            if (isCurrent) canvas.DrawCircle(center, center, center - 1.5f, Ink.Stroke(Theme.Gold, 3));
            if (mark == null) return;
            canvas.Icon(mark == AnswerMark.Right ? "check" : "close", center, center, Size * .56f, SKColors.White);
        }
    }

    static class Txt
    {
        public const int Score = 720013;
    }
}
