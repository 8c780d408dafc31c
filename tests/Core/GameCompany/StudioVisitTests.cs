using System.Text.Json;
using LanternStreet.Core.Save;

namespace LanternStreet.Tests.Core.GameCompany;

public class StudioVisitTests
{
    static readonly JsonSerializerOptions Fields = new() { IncludeFields = true };

    readonly DataManager life = TestLife.CreateLife();

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    public StudioVisitTests()
    {
        life.PlayerData.SetDate(month: 2, day: 1, hour: 10);
        life.PlayerData.myCompanyType = CompanyType.GameCompany;
        life.senceNow = new Sence { id = PlaceId.GameCompany };
        Company.funds = 100_000;
        int[] jobs = [StaffJob.Programmer, StaffJob.Designer, StaffJob.Artist, StaffJob.Musician];
        foreach (var job in jobs) Company.staffs.Add(new GameCompanyStaff { Id = job, jobId = job, mp = 50, stationId = job % 10 });
    }

    [Theory]
    [InlineData(0, 5)]
    [InlineData(1, 6)]
    [InlineData(2, 7)]
    public void A_week_of_research_ends_after_the_last_day_of_its_schedule(int schedule, int lastWeekday)
    {
        life.PlayerData.leader = 1000;
        Company.gcInDev = new GameCompanyInDev { id = 1, name = "x", days = 50 };
        var visit = new StudioVisit(life);
        visit.ChooseSchedule(WorkSchedule.Find(schedule));

        while (visit.Next == StudioStep.Work) visit.WorkDay();

        Assert.Equal(lastWeekday, life.PlayerData.week);
        Assert.Equal(2 * lastWeekday, Company.gcInDev.degree);
        Assert.Equal(schedule == 2 ? StudioStep.OfferNextWeek : StudioStep.WeekOver, visit.Next);
        Assert.Equal(StudioStep.ChooseSchedule, new StudioVisit(life).Next);
    }

    [Fact]
    public void An_evening_in_the_office_goes_on_after_loading_without_another_week()
    {
        Company.gcInDev = new GameCompanyInDev { id = 1, name = "x", days = 50 };
        var visit = life.Studio.BeginVisit();
        visit.ChooseSchedule(WorkSchedule.FiveDays);
        while (visit.Next == StudioStep.Work) visit.WorkDay();
        life.PlayerData.isInOffice = true;

        Assert.Equal(PlaceId.GameCompany, life.WorkWeek.ResumeVisit());
        Assert.Equal(StudioStep.WeekOver, life.Studio.Visit.Next);
    }

    [Fact]
    public void A_paid_week_goes_on_in_the_next_visit_but_not_in_the_next_week()
    {
        life.PlayerData.leader = 1000;
        Company.gcInDev = new GameCompanyInDev { id = 1, name = "x", days = 50 };
        var visit = new StudioVisit(life);
        visit.ChooseSchedule(WorkSchedule.SevenDays);
        for (var day = 0; day < 5; day++) visit.WorkDay();
        life.ChangeDate(0, 0, 0, 15, 0);
        Assert.Null(life.Entry.RefusalOf(PlaceId.GameCompany));
        Assert.False(life.Entry.IsTooTiredFor(PlaceId.GameCompany));

        var nextVisit = new StudioVisit(life);
        Assert.Equal(StudioStep.Work, nextVisit.Next);
        while (nextVisit.Next == StudioStep.Work) nextVisit.WorkDay();
        Assert.Equal((980, 7, 14), (life.PlayerData.leader, life.PlayerData.week, Company.gcInDev.degree));

        nextVisit.EndWeek();
        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.Equal(StudioStep.ChooseSchedule, new StudioVisit(life).Next);
    }

    [Theory]
    [InlineData(3, StudioStep.ChooseSchedule)]
    [InlineData(3.7, StudioStep.PrepareStage)] // the stage is finished, and the next one goes on with the old schedule
    public void The_next_week_is_paid_on_sunday_evening_and_begins_with_monday(double dayValue, StudioStep next)
    {
        (life.PlayerData.leader, life.PlayerData.iq, life.PlayerData.Diamonds) = (1000, 1000, 5);
        Company.myGameProject = new MyGameProject { id = 1, steps = 1, dayValue = dayValue, points = [4, 3, 3, 0, 0, 0, 0, 0, 0] };
        var visit = new StudioVisit(life);
        visit.ChooseSchedule(WorkSchedule.SevenDays);
        while (visit.Next == StudioStep.Work) visit.WorkDay();
        Assert.Equal((StudioStep.OfferNextWeek, 7), (visit.Next, life.PlayerData.week));

        visit.BeginNextWeek();

        Assert.Equal((next, 7, 21, 3), (visit.Next, life.PlayerData.week, life.PlayerData.hour, life.PlayerData.Diamonds));
        Assert.All(Company.staffs, staff => Assert.Equal(100, staff.hp));
        Assert.Equal((1, 7), life.WorkWeek.WeekdaysOf(WorkSchedule.SevenDays));

        // What the boss adds until the end of the week would be lost at once.
        Assert.NotNull(life.StudioBoosts.RefusalOfAbility());
    }

    [Theory]
    [InlineData(StudioWork.Game, 0, 9)]       // one stage a day, then the search for bugs, the translation and the review
    [InlineData(StudioWork.Game, 2, .1)]      // over the weekend, and for diamonds through the next week
    [InlineData(StudioWork.Engine, 0, 0)]
    [InlineData(StudioWork.Research, 1, 0)]
    public void A_life_that_is_loaded_at_any_moment_is_the_one_that_played_on(StudioWork work, int schedule, double dayValue)
    {
        var folder = Directory.CreateTempSubdirectory("studio");
        var slots = new SaveSlots(folder.FullName, new MemorySettings());
        var life = TestStudio.Create(slots: slots);
        (life.saveNum, life.PlayerData.leader) = (1, 2000);
        var company = life.PlayerData.gameCompanyBase;
        if (work == StudioWork.Game) company.myGameProject = new MyGameProject { id = 10001, dayValue = 10 * dayValue, stagePoint = [1, 4, 7] };
        if (work == StudioWork.Engine) company.myEngineProject = new MyEngineProject { id = 3, days = 50 };
        if (work == StudioWork.Research) company.gcInDev = new GameCompanyInDev { id = 10004, days = 50 };

        var visit = life.Studio.BeginVisit();
        var savedSteps = new List<StudioStep>();
        var (before, inBetween) = ("", "");
        life.changeTimeEvent += () => inBetween = SavedState();
        while (visit.Next is var step and not (StudioStep.WeekOver or StudioStep.ChooseWork) && savedSteps.Count < 14)
        {
            var time = life.Now;
            TakeStep(life, visit, WorkSchedule.Find(schedule));
            if (life.Now == time) continue;
            savedSteps.Add(step);

            // A program that is killed in the middle of the step leaves all of it or nothing.
            var after = StateOf(life.PlayerData);
            Assert.Equal(after, SavedState());
            Assert.True(inBetween == before || inBetween == after);
            before = after;
        }
        folder.Delete(recursive: true);

        Assert.Equal(work == StudioWork.Game && schedule == 0, savedSteps.Contains(StudioStep.Review));

        string SavedState() => slots.Read(1) is { } player ? StateOf(player) : "";
        static string StateOf(PlayerData player) => JsonSerializer.Serialize(player, Fields);
    }

    [Fact]
    public void An_engine_that_was_left_with_its_bugs_is_finished_again_by_the_next_weeks_first_day()
    {
        Company.myEngineProject = new MyEngineProject { id = 3, days = 30, degree = 102, bugs = 9 };
        var visit = new StudioVisit(life);
        visit.ChooseSchedule(WorkSchedule.FiveDays);
        Assert.Equal(StudioStep.Work, visit.Next);

        visit.WorkDay();

        // The search goes on later in the same week.
        Assert.Equal((StudioStep.FixBugs, 9), (visit.Next, Company.myEngineProject.bugs));
        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.Equal(StudioStep.FixBugs, new StudioVisit(life).Next);
    }

    [Fact]
    public void A_game_that_is_made_needs_hours_for_its_week_too()
    {
        Company.myGameProject = new MyGameProject { id = 1, steps = 4, bugs = 9 };
        var visit = new StudioVisit(life);
        Assert.Equal(StudioStep.ChooseSchedule, visit.Next);

        visit.ChooseSchedule(WorkSchedule.FiveDays);

        // The search goes on over the weekend, and nobody is asked again in the middle of it.
        Assert.Equal((StudioStep.FixBugs, 50), (visit.Next, life.PlayerData.energy));
        life.PlayerData.SetDate(month: 2, day: 5, hour: 18);
        life.BugFixes.BeginSearch();
        Assert.Equal(StudioStep.FixBugs, visit.Next);

        life.ChangeDate(0, 0, 7, 0, 0);
        Assert.Equal(StudioStep.ChooseSchedule, new StudioVisit(life).Next);
    }

    static void TakeStep(DataManager life, StudioVisit visit, WorkSchedule schedule)
    {
        switch (visit.Next)
        {
            case StudioStep.ChooseSchedule:
                visit.ChooseSchedule(schedule);
                break;
            case StudioStep.PrepareStage:
                foreach (var staff in life.DevelopmentStages.StaffAtWork) visit.StageSetup.SeatAnywhere(staff);
                visit.StageSetup.SetPoints(0, 8);
                life.DevelopmentStages.StartStage(visit.StageSetup);
                break;
            case StudioStep.Work:
                visit.WorkDay();
                break;
            case StudioStep.OfferNextWeek:
                visit.BeginNextWeek();
                break;
            case StudioStep.FixBugs when life.BugFixes.Bugs > 0 && !life.BugFixes.HasSearched:
                life.BugFixes.BeginSearch();
                break;
            case StudioStep.FixBugs:
                life.BugFixes.EndSearch(life.BugFixes.Bugs);
                life.BugFixes.Leave();
                break;
            case StudioStep.ChooseLanguages:
                life.Translations.Translate([life.GameData.AllGCLanguages[^1]]);
                break;
            case StudioStep.Review when life.GameReviews.Review == null:
                life.GameReviews.Publish();
                break;
            default:
                life.GameReviews.Sell();
                break;
        }
    }

    [Theory]
    [InlineData(1, 7, .5f, 1, 1, 14)]
    [InlineData(1, 21, 0, 2, 2, 9)]
    [InlineData(28, 21, .99f, 1, 1, 20)]   // over the end of the month
    public void The_clock_shows_the_day_that_is_being_worked(int day, int hour, float progress, int shownDay, int weekday, int shownHour)
    {
        life.PlayerData.SetDate(month: 2, day, hour);

        var time = life.WorkWeek.TimeDuringDay(WorkSchedule.SevenDays, progress);

        Assert.Equal((shownDay, weekday, shownHour), (time.Day, time.Weekday, time.Hour));
    }

    [Theory]
    [InlineData(1, 10, true, 1, 5)]
    [InlineData(1, 20, false, 2, 5)]
    [InlineData(5, 20, true, 6, 6)]
    [InlineData(5, 20, false, 6, 5)]   // over the weekend and through the next week
    [InlineData(7, 21, false, 1, 5)]   // from the evening before the week
    public void The_announced_weekdays_are_the_ones_that_are_worked(int weekday, int hour, bool isGame, int first, int last)
    {
        life.PlayerData.SetDate(month: 2, day: weekday, hour);
        if (isGame) Company.myGameProject = new MyGameProject { id = 1, steps = 1, dayValue = .1, points = [4, 3, 3, 0, 0, 0, 0, 0, 0] };
        else Company.gcInDev = new GameCompanyInDev { id = 1, days = 50 };
        var visit = new StudioVisit(life);

        var announced = life.WorkWeek.WeekdaysOf(WorkSchedule.FiveDays);
        var (days, nights) = (life.WorkWeek.DaysOf(WorkSchedule.FiveDays), life.WorkWeek.NightsOf(WorkSchedule.FiveDays));
        visit.ChooseSchedule(WorkSchedule.FiveDays);
        var worked = new List<int>();
        while (visit.WorkDay() != null) worked.Add(life.PlayerData.week);

        Assert.Equal((first, last), announced);
        Assert.Equal(announced, (worked[0], worked[^1]));
        Assert.Equal(worked.Count, days);
        Assert.Equal(life.PlayerData.day - weekday, nights);
    }

    [Fact]
    public void The_week_in_which_research_is_finished_is_shorter()
    {
        Company.gcInDev = new GameCompanyInDev { id = 1, days = 50, degree = 97 };
        var visit = new StudioVisit(life);
        var (firstDay, nights) = (life.PlayerData.day, life.WorkWeek.NightsOf(WorkSchedule.SevenDays));

        visit.ChooseSchedule(WorkSchedule.SevenDays);
        while (visit.WorkDay() != null) { }

        Assert.Equal(life.PlayerData.day - firstDay, nights);
    }

    [Fact]
    public void Overtime_is_paid_once_a_week_though_research_ends_in_it()
    {
        life.PlayerData.leader = 1000;
        Company.gcInDev = new GameCompanyInDev { id = 1, days = 5 };
        var visit = new StudioVisit(life);
        visit.ChooseSchedule(WorkSchedule.SixDays);
        while (visit.WorkDay() != null) { }
        Assert.Equal((990, 5, StudioStep.ChooseWork), (life.PlayerData.leader, life.PlayerData.week, visit.Next));

        // Only Sunday is new.
        Company.gcInDev = new GameCompanyInDev { id = 2, days = 50 };
        Assert.Equal((0, 10), (life.WorkWeek.LeadershipCostOf(WorkSchedule.SixDays), life.WorkWeek.LeadershipCostOf(WorkSchedule.SevenDays)));
        visit.ChooseSchedule(WorkSchedule.SevenDays);
        while (visit.WorkDay() != null) { }
        Assert.Equal((980, StudioStep.OfferNextWeek), (life.PlayerData.leader, visit.Next));

        Assert.Equal(20, life.WorkWeek.LeadershipCostOf(WorkSchedule.SevenDays));
    }

    [Fact]
    public void A_finished_stage_asks_for_the_next_one_in_the_same_week()
    {
        Company.myGameProject = new MyGameProject { id = 1, steps = 1, dayValue = 30 };
        Company.myGameProject.points[0] = 4;
        var visit = new StudioVisit(life);
        visit.ChooseSchedule(WorkSchedule.FiveDays);

        var day = visit.WorkDay();

        Assert.True(day!.IsFinished);
        Assert.Equal(100, Company.myGameProject.stepValue[0]);
        Assert.Equal(day.BuggyDesks.Count, Company.myGameProject.bugs);
        Assert.Equal((2, StudioStep.PrepareStage), (Company.myGameProject.steps, visit.Next));
    }

    [Fact]
    public void Funds_below_zero_on_a_working_day_end_the_company_and_the_week()
    {
        Company.gcInDev = new GameCompanyInDev { id = 1, days = 50 };
        var visit = new StudioVisit(life);
        visit.ChooseSchedule(WorkSchedule.FiveDays);
        life.changeTimeEvent += () => life.StudioAccount.Pay(200_000, month => ref month.staffCost);

        visit.WorkDay();

        Assert.Equal((StudioStep.Closed, 0), (visit.Next, Company.funds));
        Assert.Null(visit.WorkDay());
    }
}
