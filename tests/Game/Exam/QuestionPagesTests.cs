using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Tests.Exam;

public class QuestionPagesTests
{
    public static TheoryData<int> AskedTypes => [.. TestGame.Tables.AllItems
        .Where(row => row.itemRangeType != "").Select(row => row.itemType).Distinct()];

    [Theory, MemberData(nameof(AskedTypes))]
    public void Every_question_type_has_a_page(int itemType) =>
        Assert.True(QuestionPages.Supports(itemType), $"Questions of type {itemType} are asked in exams but have no page.");
}
