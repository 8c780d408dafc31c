using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>The sheet of paper in the exam: a header with what the question is worth, and the question page.</summary>
sealed class QuestionSheetView : Column
{
    public const float LeftMargin = 48;
    public const float SheetWidth = QuestionPage.PageWidth + 2 * SidePadding;

    const float TopMargin = 104;
    const float SidePadding = 40;

    readonly GameStage game;
    readonly TestManager exam;
    QuestionPage? page;

    public QuestionSheetView(GameStage game, TestManager exam) : base(Gap.Inner)
    {
        this.game = game;
        this.exam = exam;
        Padding = (SidePadding, 20);
        FixedWidth = SheetWidth;
        Surface = Paper.PaperSurface;
        Dock = (Alignment.Start, Alignment.Start);
        Margin = new Padding(LeftMargin, TopMargin, 0, 0);
    }

    public void ShowPage(QuestionPage newPage)
    {
        Clear();
        Add(Header(newPage.Index));
        page = AddChild(newPage);
        if (OnStage) AnimateIn();
    }

    /// <summary>Puts a stamp for the answer on the page and shakes the sheet.</summary>
    public void Stamp(bool isRight, int score)
    {
        if (page == null) return;
        page.Add(new AnswerStampView(isRight, isRight ? $"+{score}" : ""));
        Tremble(isRight ? 5 : 9, .3f);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        AnimateIn();
    }

    void AnimateIn()
    {
        Opacity = 0;
        FadeTo(1, .15f);
        var start = new VisualOffset(Y: 60, Rotation: -1.5f);
        Animate(.35f, progress => VisualOffset = start * (1 - progress), Ease.OutBack);
    }

    Row Header(int index)
    {
        var question = game.PlayerData.testArray[index];
        return new Row(Gap.Inner)
        {
            Paper.PrintedLabel($"{index + 1}. {game.Text(question.itemTypeID)}", 28, bold: true).ShrinkToFit(),
            new Label($"({exam.GetScore(index)}{game.Text(SharedTxt.ScoreUnit)})", TextStyle.Body, Theme.Soft),
            new Space(),
            ExamRewardChips.TalentPoints(game, exam.GetTalentPoints(index)),
            ExamRewardChips.Money(game, exam.GetMoney(index)),
            new Label($"ID{question.itemId}", TextStyle.Tiny, Theme.Soft),
        }.FixedHeight(48);
    }
}
