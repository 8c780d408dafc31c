namespace LanternStreet.Game.Exam.Hall;

/// <summary>The area below the question sheet: the scratch pad button, or the feedback on an answer.</summary>
sealed class ExamActionBar : Column
{
    readonly Button scratchPadButton;
    AnswerFeedbackBar? feedback;

    public ExamActionBar(GameStage game, Action openScratchPad)
    {
        Dock = (Alignment.Start, Alignment.End);
        Margin = new Padding(QuestionSheetView.LeftMargin, 0, 0, Gap.Edge);
        FixedWidth = QuestionSheetView.SheetWidth;
        scratchPadButton = new Button(game.Text(Txt.ScratchPad))
        {
            Name = "test.scratch-pad",
            Kind = ButtonKind.Secondary,
            Icon = "pen",
            AlignSelf = Alignment.Start,
            Pressed = openScratchPad,
        };
    }

    public void ShowFeedback(AnswerFeedbackBar bar)
    {
        Clear();
        feedback = AddChild(bar);
    }

    /// <summary>Removes the feedback, for a question that is not answered yet.</summary>
    public void Reset(bool withScratchPad)
    {
        Clear();
        feedback = null;
        if (withScratchPad) Add(scratchPadButton);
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
