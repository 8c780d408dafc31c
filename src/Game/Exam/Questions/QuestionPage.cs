namespace LanternStreet.Game.Exam.Questions;

/// <summary>The base of the pages that show one question each. A page has a fixed size and shows the question's text.</summary>
public abstract class QuestionPage : Column
{
    public const float PageWidth = 1240;
    public const float PageHeight = 700;
    const float ResultWidth = 560;
    const float SecondsAfterPass = 2;

    protected GameStage Game { get; }
    protected IQuestionHost Host { get; }
    protected Item Question { get; }

    /// <summary>The question's index in the test, from 0.</summary>
    public int Index { get; }

    protected QuestionPage(GameStage game, IQuestionHost host, int index) : base(Gap.Block)
    {
        Game = game;
        Host = host;
        Index = index;
        Question = game.PlayerData.testArray[index];
        FixedWidth = PageWidth;
        FixedHeight = PageHeight;
    }

    protected string Topic => Game.DataManager.GetTopicContent(Question);

    /// <summary>The points earned by a right or wrong answer.</summary>
    protected int ScoreFor(bool right) => right ? Host.GetScore(Index) : 0;

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Stage.KeyListener = this;
        StartTyping();
    }

    /// <summary>Moves the focus to the field for the answer, if the page has one.</summary>
    public virtual void StartTyping() { }

    /// <summary>Shows the right answer and returns it as a text. A game has none.</summary>
    public virtual string ShowRightAnswer() => "";

    /// <summary>Disables all input on the page, once the answer is given.</summary>
    public void DisableInput()
    {
        Stage.KeyListener = Parent;
        if (Stage.Focus?.IsInSubtreeOf(this) == true) Stage.MoveFocus(null);
        foreach (var node in Subtree())
        {
            node.Touchable = false;
            node.Focusable = false;
        }
    }

    /// <summary>
    /// Opens the result dialog of a mini-game beside the page, so that the finished game stays in view. After a failure it has the
    /// retry button; otherwise it closes by itself after a while.
    /// </summary>
    /// <param name="passed">Whether the game was won.</param>
    /// <param name="result">The title of the dialog.</param>
    /// <param name="retryButton">The button that goes on with the game or starts it again.</param>
    /// <param name="isOver">Whether the game has ended. One that only pauses is hidden.</param>
    protected ConfirmDialog ShowResult(bool passed, string result, Button? retryButton = null, bool isOver = true)
    {
        var nextButton = new Button(Game.Text(passed ? SharedTxt.Continue : ExamTxt.Skip))
        {
            Pressed = () => Host.OtherGameNext(this, ScoreFor(passed)),
        };
        // Retrying is the main action, so that the player does not give up the points by mistake.
        if (!passed && retryButton != null) (nextButton.Kind, retryButton.IsDefaultFocus) = (ButtonKind.Secondary, true);

        Button?[] buttons = [nextButton, passed ? null : retryButton];
        var icon = passed ? "check" : "close";
        var color = passed ? Theme.Good : Theme.Bad;
        var outcome = string.Format(Game.Text(passed ? Txt.Passed : Txt.NotPassed), Host.GetScore(Index));
        var dialog = new ConfirmDialog(icon, color, result, outcome, [.. buttons.OfType<Button>()])
        {
            // Nothing to decide after a success: Enter alone goes on, and no Tab can be left over for the next question.
            RequiresAnswer = !passed,
            BackdropDimming = isOver ? 0 : 1,
            FixedWidth = ResultWidth,
            Dock = (Alignment.End, Alignment.End),
            Margin = Gap.Block,
        };
        dialog.Open(Game);
        if (passed) dialog.Run(GoOn());
        return dialog;

        IEnumerable<Wait> GoOn()
        {
            yield return SecondsAfterPass;
            yield return Wait.Until(() => Game.Popups.Top == dialog);
            nextButton.Pressed!();
        }
    }

    static class Txt
    {
        public const int Passed = 720016;
        public const int NotPassed = 720017;
    }
}
