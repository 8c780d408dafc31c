using LanternStreet.Game.Exam;
using LanternStreet.Game.Exam.Hall;
using LanternStreet.Game.Exam.Questions;
using LanternStreet.Game.Exam.Result;
using LanternStreet.Game.MiniGames.Puzzle.Jigsaw;

namespace LanternStreet.Game.DevTools;

/// <summary>The entrance exam: each type of question, and the results.</summary>
sealed class ExamPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("exam", Question(QuestionType.Choice)),
        new("exam-picture", Question(QuestionType.Choice, row => row.itemImageName != "0")),
        new("exam-pictures", Question(QuestionType.Choice, row => row.itemAnswerType == 2)),
        new("exam-sudoku", Question(QuestionType.Choice, row => row.itemRangeType == "数独题")),
        new("exam-number", Question(QuestionType.FillIn, row => row.itemAllOption == "")),
        new("exam-word", Question(QuestionType.FillIn, row => row.itemAllOption != "")),
        new("exam-game", Question(QuestionType.Memory)),
        new("exam-game-solved", SolvedJigsaw),
        new("exam-game-skip", GalleryClick.OnText(ExamTxt.Skip, Question(QuestionType.Jigsaw))),
        new("exam-right", Answered(right: true)),
        new("exam-wrong", Answered(right: false)),
        new("exam-hand-in", GalleryClick.OnText(ExamHallScene.Txt.HandInEarly, Question(QuestionType.Choice))),
        new("exam-passed", Result(615, Mode.富人, game => new SelectRepeatPanel(game))),
        new("exam-retake", Result(420, Mode.平民, game => new SelectRepeatPanel(game))),
        new("exam-few-marks", Result(50, Mode.平民, game => new SelectRepeatPanel(game))),
        new("exam-champion", Result(750, Mode.平民, game => new ChampionPanel(game))),
        new("exam-offer", Result(600, Mode.平民, game => new AdmissionLetterScene(game))),
        new("exam-offer-rich", Result(0, Mode.富人, game => new AdmissionLetterScene(game))),
        new("exam-draft", Question(QuestionType.Choice, row => row.itemTopic.Count(letter => letter == '\n') > 4), game => new Draw(game)),
    ];

    /// <summary>Starts an exam whose first question has this type and meets the condition.</summary>
    static Func<GameStage, Node> Question(int itemType, Predicate<Item>? condition = null) => game =>
    {
        var questions = game.GameData.AllItems.Where(row => row.itemRangeType != "").ToList();
        var player = game.PlayerData;
        var first = questions.First(row => row.itemType == itemType && (condition == null || condition(row)));
        player.testArray = [first, .. questions.Take(14)];
        player.testMode = ExamMode.Taken;
        player.testNum = 0;
        player.examScore = 0;
        player.examProgress = [];
        player.examTimeLeft = 0;
        return ExamHallScene.Create(game);
    };

    static Func<GameStage, Node> Result(int score, Mode mode, Func<GameStage, Node> scene) => game =>
    {
        var player = game.PlayerData;
        player.examScore = score;
        player.mode = mode;
        player.testMode = ExamMode.Taken;
        player.universities = [game.GameData.AllUniversities.Last(row => row.score <= score)];
        player.professions = [game.GameData.AllProfessions[^1]];
        return scene(game);
    };

    static Node SolvedJigsaw(GameStage game)
    {
        var hall = Question(QuestionType.Jigsaw)(game);
        hall.After(.1f, () =>
        {
            var table = hall.Subtree().OfType<JigsawView>().Single();
            foreach (var piece in table.Pieces) table.MoveToSlot(piece, piece.sign);
        });
        return hall;
    }

    static Func<GameStage, Node> Answered(bool right) => game =>
    {
        var hall = Question(QuestionType.Choice)(game);
        game.Screen.Run(Answer());
        return hall;

        IEnumerable<Wait> Answer()
        {
            yield return .4f;
            var question = game.PlayerData.testArray[0];
            var cards = hall.Subtree().OfType<AnswerCard>().ToList();
            bool IsCorrect(int option) => question.Option(option) == question.itemAnswer;
            game.Click(cards.Where((_, option) => IsCorrect(option) == right).First());
        }
    };
}
