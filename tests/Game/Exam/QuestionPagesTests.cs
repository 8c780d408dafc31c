using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Tests.Exam;

public class QuestionPagesTests
{
    public static TheoryData<int> Kinds => [.. TestGame.Tables.AllItems
        .Where(row => row.itemRangeType != "").Select(row => row.itemType).Distinct()];

    [Theory, MemberData(nameof(Kinds))]
    public void Every_kind_of_question_has_a_page(int itemType) =>
        Assert.True(QuestionPages.Has(itemType), $"Questions of type {itemType} are asked in exams, and no page can ask them.");
}
