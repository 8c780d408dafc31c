namespace LanternStreet.Tests.Core.Exam;

public sealed class ChooseTestTests : IDisposable
{
    readonly ExamFixture fixture = new();

    public void Dispose() => fixture.Dispose();

    [Theory]
    [InlineData(LanguageId.SimplifiedChinese, 15, "算术题", "速算")]
    [InlineData(LanguageId.TraditionalChinese, 10, "算术题", "学识题")]
    [InlineData(LanguageId.English, 10, "直线题", "数独题")]
    public void The_language_decides_the_subjects(int language, int count, string first, string last)
    {
        var life = fixture.CreateLife(BirthStation.Choice, language);

        life.ExamChoice.ChooseExam();

        var subjects = life.PlayerData.testArray.Select(item => item.itemRangeType).ToList();
        Assert.Equal((count, first, last), (subjects.Distinct().Count(), subjects[0], subjects[^1]));
        Assert.Equal(ExamMode.Taken, life.PlayerData.testMode);
    }

    [Fact]
    public void A_skipped_exam_has_no_questions()
    {
        var life = fixture.CreateLife(BirthStation.Choice);
        life.ExamChoice.ChooseExam();

        life.ExamChoice.QuitTest();

        Assert.Empty(life.PlayerData.testArray);
        Assert.Equal(ExamMode.Skipped, life.PlayerData.testMode);
    }
}
