using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>The sheet of paper on the desk: what the question is worth, and its page below.</summary>
sealed class QuestionSheet : Column
{
    const float Top = 104;
    const float Side = 40;
    public const float Left = 48;
    public const float SheetWidth = QuestionPage.RoomWidth + 2 * Side;

    readonly GameStage game;
    readonly TestManager exam;
    QuestionPage? page;

    public QuestionSheet(GameStage game, TestManager exam) : base(Gap.Inner)
    {
        this.game = game;
        this.exam = exam;
        Padding = (Side, 20);
        FixedWidth = SheetWidth;
        Surface = Paper.PaperSurface;
        Dock = (Alignment.Start, Alignment.Start);
        Margin = new Padding(Left, Top, 0, 0);
    }

    /// <summary>Lays the next question before the player.</summary>
    public void Lay(QuestionPage next)
    {
        Clear();
        Add(Head(next.Index));
        page = AddChild(next);
        if (OnStage) Arrive();
    }

    /// <summary>The invigilator's stamp comes down on the answer.</summary>
    public void Stamp(bool right, int score)
    {
        if (page == null) return;
        page.Add(new ExamStamp(right, right ? $"+{score}" : ""));
        Tremble(right ? 5 : 9, .3f);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Arrive();
    }

    void Arrive()
    {
        Opacity = 0;
        FadeTo(1, .15f);
        Animate(.35f, at => VisualOffset = new VisualOffset(Y: 60 * (1 - at), Rotation: -1.5f * (1 - at)), Ease.OutBack);
    }

    Row Head(int index)
    {
        var question = game.PlayerData.testArray[index];
        return new Row(Gap.Inner)
        {
            Paper.PrintedLabel($"{index + 1}. {game.Text(question.itemTypeID)}", 28, bold: true).ShrinkToFit(),
            new Label($"({exam.GetScore(index)}{game.Text(11066)})", TextStyle.Body, Theme.Soft),
            new Space(),
            new Chip($"{game.Text(81014)} +{exam.GetTalentPoints(index)}", Theme.Info, "star"),
            new Chip($"{game.Text(81011).Trim()} +{exam.GetMoney(index):#,0}", Theme.Price, "coin"),
            new Label($"ID{question.itemId}", TextStyle.Tiny, Theme.Soft),
        }.FixedHeight(48);
    }
}
