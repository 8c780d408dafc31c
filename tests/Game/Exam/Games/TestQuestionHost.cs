using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Tests.Exam.Games;

/// <summary>A question host for tests, which shows one mini-game question.</summary>
sealed class TestQuestionHost : IQuestionHost
{
    public const int QuestionPoints = 70;

    public GameStage Stage { get; } = TestGame.Create();
    public QuestionPage Page { get; }

    /// <summary>The points that the page has reported, or null before that.</summary>
    public int? Points { get; private set; }

    /// <summary>Whether the player has gone on to the next question.</summary>
    public bool HasMovedOn { get; private set; }

    public TestQuestionHost(int itemType, Func<GameStage, IQuestionHost, int, QuestionPage> createPage)
    {
        Stage.PlayerData.testArray = [TestGame.Tables.AllItems.First(item => item.itemType == itemType)];
        Page = createPage(Stage, this, 0);
        Stage.Screen.Add(Page);
    }

    /// <summary>Presses the result dialog's button that goes on to the next question.</summary>
    public void PressContinue() => PressDialogButton(0);

    public void PressRetry() => PressDialogButton(1);

    public bool ShowsResult => Stage.Popups.Top is ConfirmDialog;

    public int GetScore(int index) => QuestionPoints;
    public void NextButton(QuestionPage page, string anwser, int score) => Points = score;
    public void RecordWin() => Points = QuestionPoints;
    public void OtherGameNext(QuestionPage page, int score) => (Points, HasMovedOn) = (score, true);
    public void Done() => Points = 0;

    void PressDialogButton(int index) => Stage.Press(Stage.Popups.All<Button>().ElementAt(index), thenWait: 0);
}
