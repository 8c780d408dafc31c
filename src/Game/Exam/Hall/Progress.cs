namespace LanternStreet.Game.Exam.Hall;

/// <summary>A dot for each question, with the mark that it got, and behind them the running total.</summary>
sealed class Progress : Row
{
    readonly TestManager exam;
    readonly GameStage game;
    readonly List<Block> blocks = [];
    readonly Label total = new("", TextStyle.Lead, SKColors.White);

    public Progress(GameStage game, TestManager exam) : base(Gap.Tight)
    {
        this.game = game;
        this.exam = exam;
        Padding = (Gap.Edge, 0);
        MinHeight = 60;
        Surface = Surfaces.Dark;
        Dock = (Alignment.Start, Alignment.Start);
        Margin = new Padding(QuestionSheet.Left, 22, 0, 0);
        for (var index = 0; index <= exam.topicLimit; index++) blocks.Add(AddChild(new Block()));
        Add(new Column { FixedWidth = Gap.Inner });
        Add(total);
    }

    public void Show()
    {
        for (var index = 0; index < blocks.Count; index++)
            blocks[index].Show(exam.GetMark(index), index == game.PlayerData.testNum);
        var text = $"{game.PlayerData.examScore} / {TestManager.MaxScore}";
        if (text == total.Text) return;
        total.Text = text;
        if (OnStage) total.Pop(.3f);
    }

    sealed class Block : Element
    {
        const float Size = 38;

        AnswerMark? mark;
        bool present;

        public Block() => CanShrink = false;

        public void Show(AnswerMark? mark, bool present)
        {
            if (OnStage && mark != this.mark && mark != null) Pop(.5f);
            this.mark = mark;
            this.present = present;
            Redraw();
        }

        protected override SKSize Measure(float width) => new(Size, Size);

        protected override void Draw(SKCanvas canvas)
        {
            var middle = Size / 2;
            var color = mark switch { AnswerMark.Right => Theme.Good, AnswerMark.Wrong => Theme.Bad, _ => SKColors.White.Fade(present ? .35f : .14f) };
            canvas.Dot(middle, middle, middle - 3, color);
            if (present) canvas.DrawCircle(middle, middle, middle - 1.5f, Ink.Stroke(Theme.Gold, 3));
            if (mark != null) canvas.Icon(mark == AnswerMark.Right ? "check" : "close", middle, middle, Size * .56f, SKColors.White);
        }
    }
}
