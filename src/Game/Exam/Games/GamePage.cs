using LanternStreet.Game.Exam.Hall;
using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Game.Exam.Games;

/// <summary>A question that is a mini-game: a header with the task and the progress, above the playing field.</summary>
public abstract class GamePage : QuestionPage
{
    public const float FieldWidth = PageWidth;
    public const float FieldHeight = 620;
    const float HeaderHeight = PageHeight - FieldHeight - Gap.Tight;

    /// <summary>The row with the question's text and the progress bar.</summary>
    protected Row Header { get; }

    protected LanternProgressBar Progress { get; }

    /// <summary>The playing field.</summary>
    protected Node Field { get; } = new()
    {
        Width = FieldWidth,
        Height = FieldHeight,
        ClipsChildren = true,
        ClipRadius = Corner.Card,
    };

    Chip? goal;

    protected override Node KeyboardField => Field;

    protected GamePage(GameStage game, IQuestionHost host, int index, int steps) : base(game, host, index)
    {
        Spacing = Gap.Tight;
        PausesWhenDimmed = true;
        Progress = new LanternProgressBar(steps);
        Header = new Row(Gap.Edge) { new Label(Topic, TextStyle.Body.Strong).Grow(), Progress }.FixedHeight(HeaderHeight);
        Add(Header);
        Add(new FittedBox(Field));
    }

    /// <summary>Says in the header what passes the question.</summary>
    /// <param name="textId">A text in which {0} stands for <paramref name="count"/>.</param>
    /// <param name="count">The number of steps that pass.</param>
    protected void ShowGoal(int textId, int count) =>
        goal = Header.AddChild(new Chip(string.Format(Game.Text(textId), count), Theme.Info, "target"));

    /// <summary>
    /// Records the question as passed while the game goes on. The header says so, and offers the next question.
    /// </summary>
    protected void Pass()
    {
        Host.RecordWin();
        Stage.Sound.Play(Sfx.Success);
        Progress.Burst(ParticleStyle.Confetti, 60);
        goal?.Remove();
        goal = Header.AddChild(new Chip(string.Format(Game.Text(Txt.Passed), Host.GetScore(Index)), Theme.Good, "check"));
        Header.Add(new Button(AnswerFeedbackBar.NextCaption(Game), small: true)
        {
            Name = "exam.passed",
            Pressed = () => Host.OtherGameNext(this, ScoreFor(right: true)),
        });
    }

    /// <summary>Starts or restarts the game.</summary>
    public abstract void InitGame();

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        InitGame();
    }

    /// <summary>Opens the result dialog with the steps of a run. They are not called a score, because the question gives marks.</summary>
    /// <param name="textId">A text that names the steps: {0} stands for <paramref name="count"/>, {1} for <paramref name="needed"/>.</param>
    /// <param name="count">The number of steps in the run.</param>
    /// <param name="needed">The number of steps that pass.</param>
    /// <param name="retryButton">The button that starts another run.</param>
    protected ConfirmDialog ShowSteps(int textId, int count, int needed, Button retryButton) =>
        ShowResult(count >= needed, string.Format(Game.Text(textId), count, needed), retryButton);

    static class Txt
    {
        public const int Passed = 724400;
    }
}
