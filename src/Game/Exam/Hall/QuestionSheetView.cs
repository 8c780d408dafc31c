using LanternStreet.Game.Exam.Questions;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>The sheet of paper in the exam: a header with what the question is worth, and the question page.</summary>
sealed class QuestionSheetView : ZStack
{
    public const float LeftMargin = 48;
    public const float SheetWidth = QuestionPage.PageWidth + 2 * SidePadding;

    const float TopMargin = 104;
    const float SidePadding = 40;
    const float ShadowReach = 70;

    /// <summary>Above 0, because an invisible text field loses the focus.</summary>
    const float FirstOpacity = .05f;

    readonly GameStage game;
    readonly TestRun exam;
    readonly Column content = new(Gap.Inner) { Padding = (SidePadding, 20) };

    /// <summary>The page of the current question.</summary>
    public QuestionPage? Page { get; private set; }

    /// <param name="game">The stage.</param>
    /// <param name="exam">The running test.</param>
    /// <param name="isPaused">Whether the clock stands still below a dialog.</param>
    public QuestionSheetView(GameStage game, TestRun exam, Func<bool> isPaused)
    {
        this.game = game;
        this.exam = exam;
        FixedWidth = SheetWidth;
        // A bitmap of its own, because many questions move.
        Add(new Column { Surface = Paper.PaperSurface, BitmapCacheMargin = ShadowReach });
        Add(content);
        Add(new PauseCover(game, isPaused) { Surface = Paper.PaperSurface });
        Dock = (Alignment.Start, Alignment.Start);
        Margin = new Padding(LeftMargin, TopMargin, 0, 0);
    }

    public void ShowPage(QuestionPage newPage)
    {
        content.Clear();
        content.Add(Header(newPage.Index));
        Page = content.AddChild(newPage);
        if (OnStage) AnimateIn();
    }

    /// <summary>Puts a stamp for the answer on the page and shakes the sheet.</summary>
    public void Stamp(bool isRight, int score)
    {
        if (Page == null) return;
        Page.Add(new AnswerStampView(isRight, isRight ? $"+{score}" : ""));
        Tremble(isRight ? 5 : 9, .3f);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        AnimateIn();
    }

    void AnimateIn()
    {
        Opacity = FirstOpacity;
        FadeTo(1, .15f);
        var start = new VisualOffset(Y: 60);
        Animate(.35f, progress => VisualOffset = start * (1 - progress), Ease.OutBack);
    }

    Row Header(int index)
    {
        var question = game.PlayerData.testArray[index];
        var title = string.Format(game.Text(Txt.Title), index + 1, game.Text(question.itemTypeID));
        return new Row(Gap.Block)
        {
            Paper.PrintedLabel(title, TextStyle.Head.Size, bold: true).ShrinkToFit(),
            new Label(string.Format(game.Text(Txt.Score), exam.GetScore(index)), TextStyle.Body, Theme.Soft),
            new Space(),
            ExamRewardChips.Gains(game, exam.GetTalentPoints(index), exam.MoneyForRightAnswer),
        }.FixedHeight(48);
    }

    static class Txt
    {
        public const int Title = 720014;
        public const int Score = 720015;
    }
}
