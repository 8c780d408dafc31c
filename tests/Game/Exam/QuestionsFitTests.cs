using LanternStreet.Engine.Audit;
using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Tests.Exam;

public class QuestionsFitTests
{
    /// <summary>Tells writers which of their questions is too long for the sheet.</summary>
    [Theory]
    [InlineData(Language.Simplified)]
    [InlineData(Language.Traditional)]
    [InlineData(Language.English)]
    public void Every_question_fits_its_page(Language language)
    {
        var stage = TestGame.Create();
        stage.SetLanguage(language);
        var questions = TestGame.Tables.AllItems
            .Where(row => row.itemAnswer != "" && QuestionPages.Supports(row.itemType)).ToList();
        stage.PlayerData.testArray = questions;
        var problems = new List<string>();
        for (var index = 0; index < questions.Count; index++)
        {
            stage.Screen.Clear();
            stage.Screen.Add(QuestionPages.Create(stage, new StubHost(), index));
            problems.AddRange(StageAudit.FindProblems(stage).Select(problem => $"{questions[index].itemId}: {problem}"));
        }
        if (problems.Count > 0) Assert.Fail(string.Join('\n', problems));
    }

    /// <summary>A host that ignores all answers.</summary>
    sealed class StubHost : IQuestionHost
    {
        public int GetScore(int index) => 0;
        public void NextButton(QuestionPage page, string anwser, int score) { }
        public void RecordWin() { }
        public void OtherGameNext(QuestionPage page, int score) { }
        public void Done() { }
    }
}
