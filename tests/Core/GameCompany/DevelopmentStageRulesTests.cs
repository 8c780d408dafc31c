namespace LanternStreet.Tests.Core.GameCompany;

public class DevelopmentStageRulesTests
{
    readonly DataManager life = TestLife.CreateLifeWith(shell: null,
        ("GameCompanyTechTree", """
            {"id":1,"kind":3,"qualityType":1,"qualityPara":0.5}
            {"id":2,"kind":3,"qualityType":1,"qualityPara":0.75}
            {"id":3,"kind":3,"qualityType":1,"qualityPara":5}
            {"id":4,"kind":3,"qualityType":5,"qualityPara":0.5}
            {"id":5,"kind":3,"qualityType":5,"qualityPara":1}
            """));

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;
    MyGameProject Game => Company.myGameProject;

    public DevelopmentStageRulesTests()
    {
        life.PlayerData.myCompanyType = CompanyType.GameCompany;
        Company.myGameProject = new MyGameProject { id = 7, stagePoint = [2, 4, 9] };
        int[] jobs = [StaffJob.Programmer, StaffJob.Designer, StaffJob.Artist, StaffJob.Musician];
        foreach (var job in jobs) Company.staffs.Add(new GameCompanyStaff { Id = job, jobId = job, ability = 40 });
        foreach (var row in life.GameData.AllGCTechTrees) Company.techs.Add(new GameCompanyTech { TechId = row.id, unlock = row.id == 3 ? 0 : 1 });
    }

    GameCompanyStaff Staff(int job) => Company.staffs.Find(staff => staff.jobId == job)!;

    StageSetup SetupOf(int[] jobs, int[] points)
    {
        var setup = life.DevelopmentStages.CreateSetup();
        for (var station = 0; station < jobs.Length; station++) setup.Seat(Staff(jobs[station]), station, seat: 0);
        for (var station = 0; station < points.Length; station++) setup.SetPoints(station, points[station]);
        return setup;
    }

    [Theory]
    [InlineData(StaffJob.Designer, StaffJob.Programmer, 5, 6, 2)]
    [InlineData(StaffJob.Artist, StaffJob.Programmer, 4, 4, 0)]
    [InlineData(StaffJob.Programmer, StaffJob.Designer, 8, 2, 2)]
    public void The_first_stage_earns_points_for_wanted_jobs_and_for_the_key_focus(
        int first, int second, int pointsOfSecond, int jobPoints, int focus)
    {
        var setup = SetupOf([first, second, StaffJob.Musician], [1, pointsOfSecond, 9]);

        life.DevelopmentStages.StartStage(setup);

        Assert.Equal((1, jobPoints, focus), (Game.steps, Game.step_job[0], Game.step_unlock[0]));
        Assert.Equal(0, Game.quality.Sum());
        Assert.Equal(2 * pointsOfSecond, Staff(second).costHp);
        Assert.Equal(2, Staff(first).costHp);
    }

    [Fact]
    public void Quality_is_skill_times_ability_times_points_and_the_engine_helps_at_the_end()
    {
        Game.steps = 2;
        Game.gameEngine = new GameEngine { qualityList = [10, 20, 0, 0, 0] };
        Company.techParas[0] = 3;
        var setup = SetupOf([StaffJob.Artist, StaffJob.Programmer, StaffJob.Designer], [4, 3, 3]);
        var forecast = life.DevelopmentStages.Preview(setup);

        life.DevelopmentStages.StartStage(setup);

        // The level gives 2 and the learnt techniques 1.25. The third technique is not learnt.
        Assert.Equal([3.25 * 40 * 4, 120, 120, 0, 0, 0], Game.quality);
        Assert.Equal(520 + 120 * 1.2 + 120, forecast.TotalQuality, 6);
        Assert.Equal((4, 0), (Game.step_job[1], Game.step_unlock[1]));
    }

    [Fact]
    public void What_matters_is_known_only_for_a_kind_that_was_made()
    {
        Company.developedGames.Add(new DevelopedGame { gameId = 10001, step_unlock = [2, 0, 9] });

        Game.id = 10001;
        Assert.Equal([2, 0, 9], Enumerable.Range(1, 3).Select(life.DevelopmentStages.KnownFocusOf));

        // It has the same type.
        Game.id = 10002;
        Assert.Equal([0, 0, 0], Enumerable.Range(1, 3).Select(life.DevelopmentStages.KnownFocusOf));
    }

    [Fact]
    public void What_the_boss_adds_until_the_weekend_counts_neither_for_a_new_game_nor_for_the_pay()
    {
        var (quality, pay) = (life.DevelopmentStages.EstimateQuality(engine: null), PersonnelRules.ExpectedSalaryOf(Company.staffs[0]));

        foreach (var staff in Company.staffs) (staff.ability, staff.abilityTemp) = (240, 200);

        Assert.Equal((quality, pay), (life.DevelopmentStages.EstimateQuality(engine: null), PersonnelRules.ExpectedSalaryOf(Company.staffs[0])));
    }

    [Theory]
    [InlineData(true, 0, 6)]
    [InlineData(false, 25_000, 8)] // fit and focus are guesses
    [InlineData(true, 25_000, 9)] // of a perfect game, too
    public void The_last_stage_predicts_the_score(bool isKnown, double quality, int score)
    {
        if (isKnown) Company.developedGames.Add(new DevelopedGame { gameId = Game.id, step_unlock = [2, 4, 9] });
        (Game.steps, Game.degree, Game.name_size) = (StudioRules.LastStage, 1, 43118);
        (Game.step_job, Game.points) = ([6, 6, 0], [1, 5, 4, 5, 3, 2, 0, 0, 0]);
        Game.quality[0] = quality;
        var setup = SetupOf([StaffJob.Designer, StaffJob.Musician, StaffJob.Artist], [1, 4, 5]);

        Assert.Equal(score, life.DevelopmentStages.LikelyScoreAfter(setup));
    }

    [Fact]
    public void What_matters_follows_from_type_and_content()
    {
        var projects = GameData.Load(Path.Combine(ContentFixture.Folder, "DataAssets")).AllGameProjects;

        Assert.All(projects.GroupBy(project => project.typeId), games => Assert.Single(games.Select(game => (game.stagePoint[0], game.stagePoint[1])).Distinct()));
        Assert.All(projects.GroupBy(project => project.contentId), games => Assert.Single(games.Select(game => game.stagePoint[2]).Distinct()));
    }

    [Fact]
    public void Only_one_tune_is_used_and_the_best_is_chosen_first()
    {
        Game.steps = 3;
        var setup = life.DevelopmentStages.CreateSetup();
        var tunes = QualityOptions.All.Single(options => options.QualityType == 5);
        Assert.Equal([5], setup.Techs);

        life.DevelopmentStages.Toggle(setup, tunes, life.GameData.AllGCTechTrees.Find(4)!);

        Assert.Equal([4], setup.Techs);
    }

    [Fact]
    public void A_stage_needs_all_stations_and_all_points()
    {
        var setup = SetupOf([StaffJob.Designer, StaffJob.Programmer], [8, 5, 5]);
        Assert.Equal(4, life.DevelopmentStages.Preview(setup).JobPoints);
        Assert.Equal([8, 1, 1], setup.Points);
        Assert.Equal(Refusal.OfStudio(50016), life.DevelopmentStages.RefusalOfStage(setup));

        setup.Seat(Staff(StaffJob.Artist), station: 2, seat: 0);
        setup.SetPoints(0, 7);
        Assert.Equal(Refusal.OfStudio(50015), life.DevelopmentStages.RefusalOfStage(setup));
        life.DevelopmentStages.StartStage(setup);
        Assert.Equal(0, Game.steps);
    }

    [Fact]
    public void People_go_first_where_their_job_is_wanted_and_then_where_nobody_is()
    {
        Company.officeLevel = 2;
        Company.staffs.Add(new GameCompanyStaff { Id = 5, jobId = StaffJob.Designer });
        var setup = life.DevelopmentStages.CreateSetup();

        foreach (var staff in Company.staffs) Assert.True(setup.SeatAnywhere(staff));

        // Programmer, designer, artist, musician, and a second designer.
        Assert.Equal([1, 0, 2, 0, 1], Company.staffs.Select(setup.StationOf));
    }

    [Fact]
    public void Somebody_whose_job_is_not_wanted_leaves_the_seats_of_the_others_free()
    {
        var setup = life.DevelopmentStages.CreateSetup();

        foreach (var job in new[] { StaffJob.Musician, StaffJob.Designer, StaffJob.Programmer }) setup.SeatAnywhere(Staff(job));

        Assert.Equal([2, 0, 1], new[] { StaffJob.Musician, StaffJob.Designer, StaffJob.Programmer }.Select(job => setup.StationOf(Staff(job))));
    }

    [Fact]
    public void Somebody_whose_job_is_wanted_takes_the_seat_of_somebody_else()
    {
        var setup = life.DevelopmentStages.CreateSetup();
        int[] clicked = [StaffJob.Musician, StaffJob.Artist, StaffJob.Programmer, StaffJob.Designer];

        foreach (var job in clicked) setup.SeatOrReplace(Staff(job));

        Assert.Equal([2, -1, 1, 0], clicked.Select(job => setup.StationOf(Staff(job))));
    }

    [Fact]
    public void With_two_people_at_work_the_game_is_given_up_without_a_fine()
    {
        Game.isContract = true;
        Company.CurrentContract = new GameCompanyContract { Id = 7, fine = 1000 };
        life.DevelopmentStages.GiveUpWithoutStaff();
        Assert.Equal(7, Game.id);

        foreach (var staff in Company.staffs.Take(2)) staff.onWork = false;
        life.DevelopmentStages.GiveUpWithoutStaff();

        Assert.Equal((0, 7, 0), (Game.id, Company.CurrentContract.Id, Company.funds));
    }
}
