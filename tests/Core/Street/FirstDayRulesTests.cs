using LanternStreet.Core.DevTools;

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

    [Theory]
    [InlineData(FirstDayStep.WriteHome, FirstDayStep.WriteHome)]
    [InlineData(FirstDayStep.SeeAttributes, FirstDayStep.PostAndPaper)]
    [InlineData(FirstDayStep.SeeTasks, FirstDayStep.PostAndPaper)]
    public void Going_out_passes_over_the_steps_that_only_show_a_panel(FirstDayStep step, FirstDayStep expected)
    {
        var life = TestLife.CreateLifeWith(null);
        life.PlayerData.gameStatus = step;
        life.FirstDay.GoOut();
        Assert.Equal(expected, life.PlayerData.gameStatus);
    }

    [Theory]
    [InlineData(FirstDayStep.FindRoom, 1)]
    [InlineData(FirstDayStep.SeeMap, 1)]
    [InlineData(FirstDayStep.Over, 2)]
    public void A_developer_who_ends_the_tutorial_starts_the_guided_tasks_but_never_again(FirstDayStep step, int expectedTask)
    {
        var life = TestLife.CreateLifeWith(null, ("TaskFollow", """
            {"id":1,"action":1}
            {"id":2,"action":1}
            """));
        if (step == FirstDayStep.Over) life.RefuseMyTaskFollow();
        life.PlayerData.gameStatus = step;

        new CheatRules(life).NoGuide();

        Assert.Equal(FirstDayStep.Over, life.PlayerData.gameStatus);
        Assert.Equal(expectedTask, life.TaskRewards.GuidedTask?.Row.id);
    }
}
