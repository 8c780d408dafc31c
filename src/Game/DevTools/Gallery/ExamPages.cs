using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Game.Exam.Hall;
using LanternStreet.Game.Exam.Questions;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.DevTools;

/// <summary>The entrance exam at its most telling moments.</summary>
static class ExamPages
{
    public static IEnumerable<GalleryPage> All =>
    [
        new("exam", Asking(1)),
        new("exam-right", Answered(right: true)),
        new("exam-wrong", Answered(right: false)),
        new("exam-draft", Asking(1), stage => new Draw(stage)),
    ];

    /// <summary>An exam that begins with a question of a kind.</summary>
    static Func<GameStage, Node> Asking(int itemType, int nth = 0) => stage =>
    {
        var questions = stage.GameData.AllItems.Where(row => row.itemRangeType != "").ToList();
        var life = stage.PlayerData;
        life.testArray = [questions.Where(row => row.itemType == itemType).ElementAt(nth), .. questions.Take(14)];
        (life.testMode, life.testNum, life.examScore, life.examProgress, life.examTimeLeft) = (1, 0, 0, [], 0);
        return ExamHall.Enter(stage);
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
            stage.Click(cards.First((card, place) => question.Option(place) == question.itemAnswer == right));
            stage.Click(hall.Tree().OfType<Select>().Single().Tree().OfType<Button>().Single());
        }
    };

    static AnswerCard First(this IEnumerable<AnswerCard> cards, Func<AnswerCard, int, bool> which) =>
        cards.Where((card, place) => which(card, place)).First();
}
