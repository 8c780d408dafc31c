namespace LanternStreet.Tests.Core.Street;

public class FirstDayRulesTests
{
    [Theory]
    [InlineData(FirstDayStep.FindRoom, FirstDayStep.FindRoom, false, FirstDayStep.GoHome)]
    [InlineData(FirstDayStep.FindRoom, FirstDayStep.CleanRoom, false, FirstDayStep.FindRoom)]
    [InlineData(FirstDayStep.PostAndPaper, FirstDayStep.PostAndPaper, false, FirstDayStep.FindWork)]
    [InlineData(FirstDayStep.PostAndPaper, FirstDayStep.PostAndPaper, true, FirstDayStep.SeeMap)]
    [InlineData(FirstDayStep.SeeMap, FirstDayStep.SeeMap, true, FirstDayStep.Over)]
    [InlineData(FirstDayStep.Over, FirstDayStep.Over, true, FirstDayStep.Over)]
    public void Only_the_current_step_can_be_completed_and_an_employee_skips_the_job_search(
        FirstDayStep current, FirstDayStep completed, bool isEmployee, FirstDayStep expected)
    {
        var life = TestLife.CreateLifeWith(null);
        life.PlayerData.gameStatus = current;
        life.PlayerData.isEmployee = isEmployee;

        life.FirstDay.Complete(completed);

        Assert.Equal(expected, life.PlayerData.gameStatus);
    }
}
