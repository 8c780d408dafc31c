using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Tests.Exam;

public class QuestionPagesTests
{
    public static TheoryData<int> AskedTypes => [.. TestGame.Tables.AllItems
        .Where(row => row.itemRangeType != "").Select(row => row.itemType).Distinct()];

    [Theory, MemberData(nameof(AskedTypes))]
    public void Every_question_type_has_a_page(int itemType) =>
        Assert.True(QuestionPages.Supports(itemType), $"Questions of type {itemType} are asked in exams but have no page.");

    [Theory]
    [InlineData(LanguageId.SimplifiedChinese)]
    [InlineData(LanguageId.TraditionalChinese)]
    [InlineData(LanguageId.English)]
    public void Every_question_offers_its_answer_exactly_once(int language)
    {
        var faulty = TestGame.Tables.AllItems.Where(question => !OffersAnswer(question, language));
        Assert.Empty(faulty.Select(question => question.itemId));
    }

    static bool OffersAnswer(Item question, int language)
    {
        if (question.itemType == QuestionType.FillIn)
        {
            var keys = question.Tray(language) is "" ? "0123456789" : question.Tray(language);
            return question.Answer(language).ToLowerInvariant().All(keys.Contains);
        }
        if (question.itemType != QuestionType.Choice) return true;
        var options = Enumerable.Range(0, 4).Where(question.HasOption).ToList();
        var areDistinct = options.DistinctBy(option => question.Option(option, language)).Count() == options.Count;
        return areDistinct && options.Count(option => question.Option(option) == question.itemAnswer) == 1;
    }
}
