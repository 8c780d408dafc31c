namespace LanternStreet.Game.Exam.Hall;

/// <summary>What lies below the sheet: the scratch pad and the way out, or what came of the answer just given.</summary>
sealed class ExamDesk : Column
{
    readonly Row tools;
    readonly Button pad;
    AnswerTip? tip;

    public Action? HandIn { get; init; }
    public Action? Scribble { get; init; }

    public ExamDesk(GameStage game)
    {
        Dock = (Alignment.Start, Alignment.End);
        Margin = new Padding(QuestionSheet.Left, 0, 0, Gap.Edge);
        FixedWidth = QuestionSheet.SheetWidth;
        pad = new Button(game.Text(67651)) { Kind = ButtonKind.Secondary, Icon = "pen", Pressed = () => Scribble?.Invoke() };
        tools = new Row(Gap.Block)
        {
            pad,
            new Space(),
            new Button(game.Text(11055)) { Kind = ButtonKind.Secondary, Icon = "flag", Pressed = () => HandIn?.Invoke() },
        };
        Add(tools);
    }

    public void ShowTip(AnswerTip next)
    {
        Clear();
        tip = AddChild(next);
    }

    /// <param name="scribbles">Whether there is something to work out.</param>
    public void Clean(bool scribbles)
    {
        pad.Visible = scribbles;
        Clear();
        tip = null;
        Add(tools);
    }

    /// <summary>Enter and Space turn the page.</summary>
    public bool TurnsPage(KeyPress key)
    {
        if (tip == null || key.Key is not (Key.Enter or Key.Space)) return false;
        if (!key.Repeated) tip.Next?.Invoke();
        return true;
    }
}
