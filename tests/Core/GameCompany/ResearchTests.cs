namespace LanternStreet.Tests.Core.GameCompany;

public class ResearchTests
{
    readonly DataManager life = TestStudio.Create(funds: 10_000_000);

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    [Theory]
    [InlineData(150, 0, 83)] // the six topics of a new company
    [InlineData(300, 2, 0)]
    [InlineData(0, 0, 233)]
    public void New_topics_need_an_able_team(int ability, int learnt, int missing)
    {
        foreach (var staff in Company.staffs) staff.ability = 0;
        life.FirstStaff().ability = ability;
        foreach (var tech in Company.techs.Where(tech => tech is { unlock: 0, kind: 1 }).Take(learnt)) tech.unlock = 1;

        Assert.Equal(missing, life.Research.Needpoints());
    }

    [Fact]
    public void Research_can_begin_at_the_weekend_unlike_a_game()
    {
        life.PlayerData.week = WeekdayId.Saturday;

        Assert.Null(life.Research.RefusalOfResearch());
        Assert.NotNull(life.Studio.RefusalOfDevelopment());
    }

    [Fact]
    public void Research_takes_the_days_that_were_shown()
    {
        foreach (var staff in Company.staffs) staff.ability = 500;
        var topic = life.Research.TopicsOf(ResearchKind.GameContent).First();
        life.Research.startLogic(topic);
        Assert.Equal((10_000_000 - topic.Cost, 9), (Company.funds, life.PlayerData.Diamonds));
        var visit = new StudioVisit(life);
        visit.ChooseSchedule(WorkSchedule.FiveDays);

        var days = 0;
        for (; life.Studio.Work == StudioWork.Research; days++) visit.WorkDay();

        Assert.Equal(topic.WorkingDays, days);
        Assert.DoesNotContain(life.Research.TopicsOf(ResearchKind.GameContent), other => other.Id == topic.Id);
    }

    [Fact]
    public void Of_techniques_that_replace_each_other_only_better_ones_are_taught()
    {
        var learnt = life.Research.TopicsOf(ResearchKind.Quality).Where(topic => topic.Group == 5).ToList()[1];
        Company.techs.Find(tech => tech.TechId == learnt.Id)!.unlock = 1;

        var better = Assert.Single(life.Research.TopicsOf(ResearchKind.Quality), topic => topic.Group == 5);

        Assert.Equal(1.6, better.Value, tolerance: .001);
    }

    [Fact]
    public void An_engine_design_never_spends_more_points_than_it_has()
    {
        var techs = Company.gameEngineTechs;
        foreach (var tech in techs) tech.unlock = 1;
        var design = life.EngineDesign.NewDesign();

        design.SetAll(techs, isChosen: true);
        Assert.Equal(30, design.PointsSpent);
        Assert.False(design.CanToggle(techs.First(tech => !design.Contains(tech))));

        design.SetAll(techs, isChosen: false);
        Assert.Equal((0, 30), (design.Cost, design.PointsLeft));
    }

    [Theory]
    [InlineData(1, 0, 0, 9, 1, 9)]
    [InlineData(1, 0, 4, 13, 2, 0)]
    [InlineData(8, 215, 0, 9, 9, 0)]
    [InlineData(9, 0, 4, 0, 9, 0)]
    public void A_finished_engine_can_be_used_and_teaches_the_company(
        int level, int progress, int pointsPerPart, int gain, int newLevel, int newProgress)
    {
        (Company.engineDevLv, Company.engineDevLvProcess) = (level, progress);
        int[] values = pointsPerPart == 0 ? [10, 0, 0, 0, 0] : [10, 5, 5, 5, 5];
        Company.myEngineProject = new MyEngineProject { id = 3, name = "x", degree = 100, values = values };

        var completion = life.EngineDesign.Complete()!;

        Assert.Equal((gain, newLevel, newProgress), (completion.Gain, Company.engineDevLv, Company.engineDevLvProcess));
        Assert.Equal((3, true, 0), (Company.gameEngines[^1].id, Company.gameEngines[^1].unlock, Company.myEngineProject.id));
        Assert.Null(life.EngineDesign.Complete());
    }
}
