using LanternStreet.Game.Exam.Games;

namespace LanternStreet.Game.Exam.Questions;

/// <summary>Creates the page for a question, by its <see cref="QuestionType"/>.</summary>
public static class QuestionPages
{
    static readonly Dictionary<int, Func<GameStage, IQuestionHost, int, QuestionPage>> factories = new()
    {
        [QuestionType.Choice] = (game, host, index) => new Select(game, host, index),
        [QuestionType.FillIn] = (game, host, index) => new Blank(game, host, index),
        [QuestionType.Jigsaw] = (game, host, index) => new PuzzleGameExam(game, host, index),
        [QuestionType.Memory] = (game, host, index) => new FlopGameExam(game, host, index),
        [QuestionType.QuickSums] = (game, host, index) => new OneSecondGameExam(game, host, index),
        [QuestionType.Bird] = (game, host, index) => new BirdGame(game, host, index),
    };

    public static bool Supports(int itemType) => factories.ContainsKey(itemType);

    public static QuestionPage Create(GameStage game, IQuestionHost host, int index) =>
        factories[game.PlayerData.testArray[index].itemType](game, host, index);
}
