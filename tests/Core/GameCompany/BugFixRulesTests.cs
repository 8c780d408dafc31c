namespace LanternStreet.Tests.Core.GameCompany;

public class BugFixRulesTests
{
    [Fact]
    public void Every_search_takes_days_and_costs_more_than_the_last_one_up_to_a_limit()
    {
        var life = ReleaseLife.Create();
        var company = life.PlayerData.gameCompanyBase;
        company.myGameProject = new MyGameProject { id = 1, steps = 4, bugs = 100 };
        var funds = new List<long>();

        for (var search = 0; search < 6; search++)
        {
            Assert.True(life.BugFixes.BeginSearch());
            funds.Add(company.funds);
        }

        Assert.Equal([1_000_000, 997_500, 992_500, 982_500, 962_500, 942_500], funds);
        Assert.Equal(57_500, company.FundFlus[1].otherCost);
        Assert.Equal(25, life.PlayerData.day);
    }

    [Theory]
    [InlineData(1, 5, false)]
    [InlineData(2, 6, false)]
    [InlineData(3, 7, true)]
    [InlineData(4, 1, true)]
    [InlineData(7, 4, false)]
    public void A_search_says_when_it_ends_and_whether_it_takes_the_weekend(int weekday, int lastWeekday, bool takesWeekend)
    {
        var life = ReleaseLife.Create();
        life.PlayerData.gameCompanyBase.myGameProject = new MyGameProject { id = 1, steps = 4, bugs = 9 };
        life.PlayerData.week = weekday;

        Assert.Equal((lastWeekday, takesWeekend), (life.BugFixes.LastWeekday, life.BugFixes.TakesWeekend));
        life.BugFixes.BeginSearch();
        Assert.Equal(lastWeekday, life.PlayerData.week);
    }

    [Theory]
    [InlineData(22_500, true)]
    [InlineData(22_499, false)]
    public void A_search_that_leaves_too_little_money_closes_the_company(long funds, bool survives)
    {
        var life = ReleaseLife.Create(funds);
        life.PlayerData.gameCompanyBase.myEngineProject = new MyEngineProject { id = 1, degree = 100, bugs = 9 };
        life.BugFixes.BeginSearch();

        Assert.Equal(!survives, life.BugFixes.IsNextSearchTheEnd);
        Assert.Equal(survives, life.BugFixes.BeginSearch());
        Assert.Equal(survives, life.Studio.IsOpen);
    }

    [Fact]
    public void A_game_may_keep_its_bugs_but_an_engine_may_not()
    {
        var life = ReleaseLife.Create();
        var company = life.PlayerData.gameCompanyBase;
        company.myGameProject = new MyGameProject { id = 1, steps = 4, bugs = 9, paidUntilWeek = life.PlayerData.weeks };
        life.BugFixes.Leave();
        Assert.Equal(StudioStep.ChooseLanguages, new StudioVisit(life).Next);

        company.myGameProject = new MyGameProject();
        company.myEngineProject = new MyEngineProject { id = 1, degree = 100, bugs = 9 };
        life.BugFixes.BeginSearch();
        Assert.Equal(3, life.BugFixes.EndSearch(6));
        Assert.False(life.BugFixes.CanLeave);
        Assert.Equal(0, life.BugFixes.EndSearch(12));
        Assert.Equal(StudioStep.CompleteEngine, new StudioVisit(life).Next);
    }
}
