using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Game.Exam.Games;

/// <summary>A question that is a game: what it asks and how far the player has come, and below that the field.</summary>
public abstract class GamePage : QuestionPage
{
    public const float FieldWidth = RoomWidth;
    public const float FieldHeight = 620;

    /// <summary>The words of the question, and the lanterns.</summary>
    protected Row Head { get; }

    protected LanternString Progress { get; }

    /// <summary>Where the game takes place.</summary>
    protected Node Field { get; } = new() { Width = FieldWidth, Height = FieldHeight, ClipsChildren = true, ClipRadius = Corner.Card };

    protected GamePage(GameStage game, IQuestionHost host, int index, int steps) : base(game, host, index)
    {
        Progress = new LanternString(steps);
        Head = new Row(Gap.Edge) { new Label(Topic, TextStyle.Lead).Grow(), Progress }.FixedHeight(RoomHeight - FieldHeight - Gap.Block);
        Add(Head);
        Add(new FittedBox(Field));
    }

    /// <summary>Begins from the beginning.</summary>
    public abstract void InitGame();

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        InitGame();
    }

    /// <summary>The card with the points of a run, as soon as the player has seen how it ended.</summary>
    protected ConfirmDialog ShowPoints(bool passed, int points, Button again) =>
        ShowResult(passed, $"{Game.Text(100005)} {points}", again);
}
