namespace LanternStreet.Game.Exam.Games;

/// <summary>
/// Lies over a finished game and delays its result, so that the player sees how it ended. After a moment a click, Enter or Space
/// ends the delay.
/// </summary>
sealed class ResultDelay : Node
{
    /// <summary>Earlier input is ignored, because it was meant for the game.</summary>
    const float MinSeconds = 1;

    readonly GameStage game;
    readonly float seconds;
    readonly Action showResult;
    bool canSkip;

    public ResultDelay(GameStage game, float seconds, Action showResult)
    {
        this.game = game;
        this.seconds = seconds;
        this.showResult = showResult;
        Width = GamePage.FieldWidth;
        Height = GamePage.FieldHeight;
        Touchable = true;
        Focusable = true;
    }

    protected override void OnEnterStage()
    {
        Stage.MoveFocus(this);
        After(MinSeconds, AllowSkipping);
        After(seconds, Finish);
    }

    protected override void OnClick()
    {
        if (canSkip) Finish();
    }

    void AllowSkipping()
    {
        canSkip = true;
        var hint = new Row { new Label(game.Text(SharedTxt.ClickToContinue), TextStyle.Note.Strong, SKColors.White) };
        Add(hint.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Tight)).Dock(Alignment.Center, Alignment.End).Margin(Gap.Inner));
    }

    void Finish()
    {
        Remove();
        showResult();
    }
}
