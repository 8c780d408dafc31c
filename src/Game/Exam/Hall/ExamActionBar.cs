namespace LanternStreet.Game.Exam.Hall;

/// <summary>The area below the question sheet: the scratch pad and hand-in buttons, or the feedback on an answer.</summary>
sealed class ExamActionBar : Column
{
    readonly Row buttons;
    readonly Button scratchPadButton;
    AnswerFeedbackBar? feedback;

    public ExamActionBar(GameStage game, Action openScratchPad, Action handIn)
    {
        Dock = (Alignment.Start, Alignment.End);
        Margin = new Padding(QuestionSheetView.LeftMargin, 0, 0, Gap.Edge);
        FixedWidth = QuestionSheetView.SheetWidth;
        scratchPadButton = new Button(game.Text(Txt.ScratchPad))
        {
            Kind = ButtonKind.Secondary,
            Icon = "pen",
            Pressed = openScratchPad,
        };
        buttons = new Row(Gap.Block)
        {
            scratchPadButton,
            new Space(),
            new Button(game.Text(ExamTxt.HandIn)) { Kind = ButtonKind.Secondary, Icon = "flag", Pressed = handIn },
        };
        Add(buttons);
    }

    public void ShowFeedback(AnswerFeedbackBar bar)
    {
        Clear();
        feedback = AddChild(bar);
    }

    public void ShowButtons(bool withScratchPad)
    {
        scratchPadButton.Visible = withScratchPad;
        Clear();
        feedback = null;
        Add(buttons);
    }

    /// <summary>Goes to the next question on Enter or Space while the feedback shows. Returns true if it used the key.</summary>
    public bool HandleKey(KeyPress key)
    {
        if (feedback == null || key.Key is not (Key.Enter or Key.Space)) return false;
        if (!key.Repeated) feedback.NextPressed?.Invoke();
        return true;
    }

    static class Txt
    {
        public const int ScratchPad = 67651;
    }
}
