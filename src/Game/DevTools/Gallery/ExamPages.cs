using LanternStreet.Game.Exam.Hall;
using LanternStreet.Game.Exam.Questions;
using LanternStreet.Game.Exam.Result;

namespace LanternStreet.Game.DevTools;

/// <summary>The entrance exam at its most telling moments.</summary>
sealed class ExamPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("exam", Asking(1)),
        new("exam-picture", Asking(1, row => row.itemImageName != "0")),
        new("exam-pictures", Asking(1, row => row.itemAnswerType == 2)),
        new("exam-number", Asking(2, row => row.itemAllOption == "")),
        new("exam-word", Asking(2, row => row.itemAllOption != "")),
        new("exam-game", Asking(6)),
        new("exam-right", Answered(right: true)),
        new("exam-wrong", Answered(right: false)),
        new("exam-retake", After(420, Mode.平民, stage => new SelectRepeatPanel(stage))),
        new("exam-champion", After(750, Mode.平民, stage => new ChampionPanel(stage))),
        new("exam-offer", After(600, Mode.平民, stage => new AdmissionLetterScene(stage))),
        new("exam-offer-rich", After(0, Mode.富人, stage => new AdmissionLetterScene(stage))),
        new("exam-draft", Asking(1), stage => new Draw(stage)),
    ];

    /// <summary>An exam that begins with a question of a kind.</summary>
    static Func<GameStage, Node> Asking(int itemType, Predicate<Item>? which = null) => stage =>
    {
        var questions = stage.GameData.AllItems.Where(row => row.itemRangeType != "").ToList();
        var life = stage.PlayerData;
        var first = questions.First(row => row.itemType == itemType && (which == null || which(row)));
        life.testArray = [first, .. questions.Take(14)];
        life.testMode = 1;
        life.testNum = 0;
        life.examScore = 0;
        life.examProgress = [];
        life.examTimeLeft = 0;
        return ExamHall.Enter(stage);
    };

    static Func<GameStage, Node> After(int score, Mode mode, Func<GameStage, Node> scene) => stage =>
    {
        var life = stage.PlayerData;
        life.examScore = score;
        life.mode = mode;
        life.testMode = 1;
        life.universities = [stage.GameData.AllUniversities.Last(row => row.score <= score)];
        life.professions = [stage.GameData.AllProfessions[^1]];
        return scene(stage);
    };

    static Func<GameStage, Node> Answered(bool right) => stage =>
    {
        var hall = Asking(1)(stage);
        stage.Screen.Run(Answer());
        return hall;

        IEnumerable<Wait> Answer()
        {
            yield return .4f;
            var question = stage.PlayerData.testArray[0];
            var cards = hall.Tree().OfType<AnswerCard>().ToList();
            stage.Click(cards.Where((_, index) => question.Option(index) == question.itemAnswer == right).First());
            stage.Click(hall.Tree().OfType<Select>().Single().Tree().OfType<Button>().Single());
        }
    };
}
