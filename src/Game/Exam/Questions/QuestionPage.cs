namespace LanternStreet.Game.Exam.Questions;

/// <summary>
/// A question on the table: the sheet that its host lays before the player. It is 1240 wide and 700 high, and shows the
/// words of the question itself.
/// </summary>
public abstract class QuestionPage : Column
{
    public const float RoomWidth = 1240;
    public const float RoomHeight = 700;

    protected GameStage Game { get; }
    protected IQuestionHost Host { get; }
    protected Item Question { get; }

    /// <summary>Its place among the questions of the test, from 0.</summary>
    public int Index { get; }

    protected QuestionPage(GameStage game, IQuestionHost host, int index) : base(Gap.Block)
    {
        Game = game;
        Host = host;
        Index = index;
        Question = game.PlayerData.testArray[index];
        FixedWidth = RoomWidth;
        FixedHeight = RoomHeight;
    }

    protected string Topic => Game.DataManager.GetTopicContent(Question);

    /// <summary>What an answer brings.</summary>
    protected int ScoreFor(bool right) => right ? Host.GetScore(Index) : 0;

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Stage.KeyListener = this;
    }

    /// <summary>The answer is given: from now on the page is only looked at.</summary>
    public void Close()
    {
        Stage.KeyListener = Parent;
        if (Stage.Focus?.IsInSubtreeOf(this) == true) Stage.MoveFocus(null);
        foreach (var node in Subtree()) node.Touchable = node.Focusable = false;
    }

    /// <summary>The end of a question that was a game. A player who failed may be given another try.</summary>
    protected ConfirmDialog ShowResult(bool passed, string result, Button? again = null)
    {
        var next = new Button(Game.Text(14040)) { Pressed = () => Host.OtherGameNext(this, ScoreFor(passed)) };
        // Nobody should go on without points by mistake.
        if (!passed && again != null) next.Kind = ButtonKind.Secondary;
        var handIn = new Button(Game.Text(11055)) { Kind = ButtonKind.Secondary };
        // What was won counts for whoever stops here, too.
        handIn.Pressed = next.Pressed + Host.Done;
        var buttons = new[] { Host.CanHandIn ? handIn : null, next, passed ? null : again }.OfType<Button>().ToArray();
        var card = new ConfirmDialog(passed ? "check" : "close", passed ? Theme.Good : Theme.Bad, result, Game.Text(11061), buttons)
        {
            RequiresAnswer = true,
        };
        card.Open(Game);
        return card;
    }
}
