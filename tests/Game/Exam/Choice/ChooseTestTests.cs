using LanternStreet.Game.Exam.Choice;
using LanternStreet.Tests.Exam.Birth;

namespace LanternStreet.Tests.Exam.Choice;

public class ChooseTestTests
{
    [Theory]
    [InlineData(Language.Simplified, 15, "算术题", "速算")]
    [InlineData(Language.Traditional, 10, "算术题", "学识题")]
    [InlineData(Language.English, 10, "直线题", "数独题")]
    public void The_language_decides_how_many_questions_there_are(Language language, int count, string first, string last)
    {
        using var newborn = new Newborn(BirthStation.Choice, language);
        new ChooseTest(newborn.Stage.DataManager).ChooseExam();
        var subjects = newborn.Life.testArray.Select(item => item.itemRangeType).ToList();
        Assert.Equal((count, first, last, 1), (subjects.Distinct().Count(), subjects[0], subjects[^1], newborn.Life.testMode));
    }

    [Fact]
    public void Whoever_skips_the_exam_has_nothing_to_answer()
    {
        using var newborn = new Newborn(BirthStation.Choice);
        var test = new ChooseTest(newborn.Stage.DataManager);
        test.ChooseExam();
        test.QuitTest();
        Assert.Empty(newborn.Life.testArray);
        Assert.Equal(0, newborn.Life.testMode);
    }
}
