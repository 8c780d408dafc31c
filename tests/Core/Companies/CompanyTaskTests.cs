using LanternStreet.Tests.Core.GameCompany;

namespace LanternStreet.Tests.Core.Companies;

public class CompanyTaskTests
{
    const int FundsTask = 1;
    const int OfficeTask = 2;
    const int ShopTask = 3;

    readonly DataManager life = TestLife.CreateLifeWith(shell: null, ("CompanyTask", $$"""
        {"id":{{FundsTask}},"type":2,"condition":3,"conditionPara":150,"funds":5}
        {"id":{{OfficeTask}},"type":2,"condition":6,"conditionPara":2,"funds":8}
        {"id":{{ShopTask}},"type":1,"condition":4,"conditionPara":1,"funds":2}
        """));

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    public CompanyTaskTests()
    {
        life.PlayerData.SetDate(month: 2, day: 1);
        life.PlayerData.myCompanyType = CompanyType.GameCompany;
        life.InitCompanyTask();
    }

    [Fact]
    public void A_reward_is_paid_once_even_if_the_goal_is_missed_again()
    {
        Company.funds = 1_499_999;
        Assert.False(life.CompanyTasks.Claim(Task(FundsTask)));

        Company.funds = 1_500_000;
        life.ChangeDate(0, 0, 1, 0, 0);
        Company.funds = 1_000;

        Assert.True(life.CompanyTasks.Claim(Task(FundsTask)));
        Assert.False(life.CompanyTasks.Claim(Task(FundsTask)));
        Assert.Equal((51_000, 50_000), (Company.funds, Company.FundFlus.Sum(month => month.otherIncome)));
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 1)]
    [InlineData(3, 0)]
    public void An_office_task_asks_for_exactly_its_level(int officeLevel, int claimable)
    {
        Company.officeLevel = officeLevel;
        Assert.Equal(claimable, life.CompanyTasks.ClaimableCount);
    }

    [Fact]
    public void Two_moves_on_one_day_lose_no_goal()
    {
        foreach (var step in new[] { BaseEventId.RentSecondStudio, BaseEventId.RentThirdStudio })
            life.CompanyEventEffects.rewardLogic(new BaseEvent { id = step, funds = -1 });

        Assert.Equal((3, true), (Company.officeLevel, life.CompanyTasks.CanClaim(Task(OfficeTask))));
    }

    [Fact]
    public void A_company_has_only_the_tasks_of_its_kind() =>
        Assert.Equal([FundsTask, OfficeTask], life.CompanyTasks.Tasks.Select(task => task.id));

    /// <summary>The average of the reviews is rounded down, so that even a perfect game usually gets 9.</summary>
    [Fact]
    public void No_task_asks_for_the_highest_score()
    {
        var tables = TestStudio.Create().GameData;

        Assert.DoesNotContain(tables.AllCompanyTasks, task => task is { Goal: CompanyGoal.Score, conditionPara: >= GameReviewRules.HighestScore });
        Assert.DoesNotContain(tables.AllTaskFollows, task => task is { action: TaskId.Guided.ReachGameMilestone, actionPara1: 4 });
    }

    MyCompanyTask Task(int id) => life.PlayerData.myCompanyTasks.Single(task => task.id == id);
}
