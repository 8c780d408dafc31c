using LanternStreet.Game.Exam.Games;

namespace LanternStreet.Game.Exam.Questions;

/// <summary>The page that asks a question, by the kind of the question.</summary>
public static class QuestionPages
{
    /// <summary>The kinds that an exam or a test can ask, by <c>itemType</c>.</summary>
    static readonly Dictionary<int, Func<GameStage, IQuestionHost, int, QuestionPage>> pages = new()
    {
        [1] = (game, host, index) => new Select(game, host, index),
        [2] = (game, host, index) => new Blank(game, host, index),
        [5] = (game, host, index) => new PuzzleGameExam(game, host, index),
        [6] = (game, host, index) => new FlopGameExam(game, host, index),
        [7] = (game, host, index) => new OneSecondGameExam(game, host, index),
        [8] = (game, host, index) => new BirdGame(game, host, index),
    };

    public static bool Has(int itemType) => pages.ContainsKey(itemType);

    public static QuestionPage Make(GameStage game, IQuestionHost host, int index) =>
        pages[game.PlayerData.testArray[index].itemType](game, host, index);
}
