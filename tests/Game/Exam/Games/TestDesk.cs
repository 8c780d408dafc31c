using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Tests.Exam.Games;

/// <summary>An exam of one question, which is a game.</summary>
sealed class TestDesk : IQuestionHost
{
    public const int Worth = 70;

    public GameStage Stage { get; } = TestGame.Create();
    public QuestionPage Page { get; }
    public bool CanHandIn => false;

    /// <summary>The points that the page has reported, once it has.</summary>
    public int? Points { get; private set; }

    public TestDesk(int itemType, Func<GameStage, IQuestionHost, int, QuestionPage> make)
    {
        Stage.PlayerData.testArray = [TestGame.Tables.AllItems.First(item => item.itemType == itemType)];
        Page = make(Stage, this, 0);
        Stage.Screen.Add(Page);
    }

    /// <summary>Leaves the result with what there is. Who has failed finds another try beside it.</summary>
    public void GoOn() => Answer(0);

    public void TryAgain() => Answer(1);

    public bool ShowsResult => Stage.Popups.Top is ConfirmDialog;

    public int GetScore(int index) => Worth;
    public void NextButton(QuestionPage page, string anwser, int score) => Points = score;
    public void OtherGameNext(QuestionPage page, int score) => Points = score;
    public void Done() => Points = 0;

    void Answer(int button) => Stage.Press(Stage.Popups.All<Button>().ElementAt(button), thenWait: 0);
}
