namespace LanternStreet.Tests.Core.Events;

public class NewStoryTests
{
    const int Years = 5;
    const int WeeksOfYear = 16;

    /// <summary>The second week has the tutorial and the first visits. A life begins on the ninth day.</summary>
    const int FirstWeek = 2;

    [Theory]
    [InlineData(Mode.平民)]
    [InlineData(Mode.富人)]
    public void The_street_has_a_new_story_every_week_for_two_years_and_then_every_other_week(Mode birth)
    {
        var life = EventLife.Create(birth);
        var told = new HashSet<int>();
        var weeksWithStory = new HashSet<int>();
        for (var day = 8; day < Years * WeeksOfYear * DataManager.DaysPerWeek; day++)
        {
            PlayNew(PlaceId.Home, hour: 8);
            PlayNew(PlaceId.Street, hour: 10);
            PlayNew(PlaceId.Home, hour: 18);
            PlayNew(PlaceId.Street, hour: 19);
            life.PlayerData.energy = 100;
            life.ChangeDate(0, 0, 1, 0, 0);

            void PlayNew(int placeId, int hour)
            {
                life.GoTo(placeId);
                life.PlayerData.hour = hour;

                // The stories wait until the landlady has been.
                var due = life.Events.FindDue(EventKind.Story) ?? life.Events.FindDue(EventKind.Company);
                if (due == null) return;
                if (due.Kind == EventKind.Story && told.Add(due.StepId)) weeksWithStory.Add(day / DataManager.DaysPerWeek);
                life.Events.Start(due);
                life.Events.PlayToEnd();
            }
        }

        var quietWeeks = Enumerable.Range(FirstWeek, Years * WeeksOfYear - FirstWeek)
            .Where(week => !weeksWithStory.Contains(week) && (week < 2 * WeeksOfYear || !weeksWithStory.Contains(week - 1)))
            .Select(week => $"year {week / WeeksOfYear + 1}, week {week % WeeksOfYear + 1}");
        Assert.Empty(quietWeeks);
    }

    [Fact]
    public void The_return_of_a_season_waits_for_next_year()
    {
        const int firstSummer = 67201, secondSummer = 67211;
        var life = EventLife.Create();
        life.PlayerData.SetDate(month: 2, day: 1, hour: 17, year: DataManager.FirstYear + 1);
        life.GoTo(PlaceId.Street);

        Assert.Equal(firstSummer, Tell());
        Assert.NotEqual(secondSummer, Tell());

        life.PlayerData.SetDate(month: 2, day: 1, hour: 17, year: DataManager.FirstYear + 2);
        Assert.Equal(secondSummer, Tell());

        int? Tell()
        {
            if (life.Events.FindDue(EventKind.Story) is not { } due) return null;
            life.Events.Start(due);
            life.Events.PlayToEnd();
            return due.TriggerId;
        }
    }

    [Fact]
    public void The_agents_wheel_is_announced_before_a_week_task_asks_for_it()
    {
        var life = EventLife.Create();
        life.PlayerData.SetDate(month: 4, day: 14, hour: 10, year: DataManager.FirstYear);
        life.PlayerData.lastEventHour = int.MaxValue; // no room for a story that can wait
        life.GoTo(PlaceId.Street);

        Assert.Equal(StoryEventId.HouseTicket, life.Events.FindDue(EventKind.Story)?.StepId);
    }

    [Fact]
    public void A_week_task_leads_to_the_college_until_the_player_has_been_there()
    {
        var life = EventLife.Create();
        life.PlayerData.weeks = 100;
        life.InitMyWeekTask();
        Assert.True(life.CheckInWeekById(TaskId.Week.EnterCollege));

        life.GetCerById(CertificateId.NightSchoolPass);
        life.InitMyWeekTask();
        Assert.False(life.CheckInWeekById(TaskId.Week.EnterCollege));
    }

    [Fact]
    public void Whoever_has_missed_a_neighbours_week_can_still_meet_them_years_later()
    {
        var life = EventLife.Create();
        var tasks = new HashSet<int>();
        for (life.PlayerData.weeks = 100; life.PlayerData.weeks < 102; life.PlayerData.weeks++)
        {
            life.InitMyWeekTask();
            tasks.UnionWith(life.PlayerData.myWeekTasks.Select(task => task.id));
        }

        var stories = EventLife.Tables.AllEventControls
            .Where(story => story.triggerType == StoryTrigger.WeekTask && DataManager.HasDeadline(story.para2))
            .GroupBy(story => story.eventHeadID, story => story.para2);
        Assert.All(stories, tasksOfStory => Assert.NotEmpty(tasksOfStory.Intersect(tasks)));
    }

    [Theory]
    [InlineData(HouseId.RooftopGarden)]
    [InlineData(HouseId.Lighthouse)]
    public void The_street_hangs_up_the_players_lamp_although_the_player_has_moved_on(int houseId)
    {
        var life = EventLife.Create();
        life.PlayerData.hasHome = true;
        life.PlayerData.myHouse.id = houseId;
        life.PlayerData.hour = 19;

        life.Events.Start(life.Events.FindDue(EventKind.Story)!);
        life.Events.PlayToEnd();

        Assert.True(life.CheckCerById(CertificateId.HonoraryResident));
    }

    [Fact]
    public void For_three_years_each_season_begins_with_a_story_about_it()
    {
        var life = EventLife.Create();
        var seasons = new List<int>();
        while (life.PlayerData.year < DataManager.FirstYear + 3)
        {
            life.NextMorning();
            if (life.PlayerData.day != 1) continue;
            life.GoTo(PlaceId.Street);
            PlayDue();
            life.PlayerData.hour = 18; // the stools of the first summer are carried out in the evening
            PlayDue();
        }
        Assert.Equal([2, 3, 4, 1, 2, 3, 4, 1, 2, 3, 4, 1], seasons);

        void PlayDue()
        {
            while (life.Events.FindDue() is { } due)
            {
                if (due.Kind == EventKind.Story && EventLife.Tables.AllEventControls.Find(due.TriggerId) is { days: [1], month: var month })
                    seasons.Add(month);
                life.Events.Start(due);
                life.Events.PlayToEnd();
            }
        }
    }

    [Theory]
    [InlineData(8, 18)]
    [InlineData(11, 20)]
    [InlineData(11, 23)]
    public void Whatever_the_shift_stories_that_can_wait_come_alone_and_leave_ways_free(int hourToWork, int hourFromWork)
    {
        const int days = 49;
        var life = EventLife.Create();
        var ways = new List<List<EventStart>>();
        for (var day = 0; day < days; day++)
        {
            life.NextMorning();
            ways.Add([.. PlayDue(life), .. PlayInStreet(life, hourToWork)]);
            ways.Add(PlayInStreet(life, hourFromWork));
            life.GoTo(PlaceId.Home);
        }

        var waysOfStories = Enumerable.Range(2, ways.Count - 2).Where(way => ways[way].Exists(CanWait)).ToList();
        Assert.NotEmpty(waysOfStories);
        Assert.All(waysOfStories, way => Assert.Equal((1, 0, 0), (ways[way].Count, ways[way - 1].Count, ways[way - 2].Count)));

        static bool CanWait(EventStart story) =>
            story.Kind == EventKind.Story && EventLife.Tables.AllEventControls.Find(story.TriggerId) is { canWait: 1 };
    }

    [Theory]
    [InlineData(Mode.平民)]
    [InlineData(Mode.富人)]
    public void A_story_that_fits_one_season_only_is_told_in_it(Mode birth)
    {
        var life = EventLife.Create(birth);
        while (life.PlayerData.year < DataManager.FirstYear + Years)
        {
            life.NextMorning();
            life.PlayerData.money = 5000;
            PlayDue(life);
            PlayInStreet(life, hour: 10);
            PlayInStreet(life, hour: 17);
            life.GoTo(PlaceId.Home);
        }

        var missed = life.PlayerData.triggerEventList.Where(story =>
            story is { year: > 0, canWait: 1, triggerType: StoryTrigger.Nothing } && (story.playerMode == 0 || story.playerMode == (int)birth));
        Assert.Empty(missed.Select(story => story.id));
    }

    static List<EventStart> PlayInStreet(DataManager life, int hour)
    {
        life.GoTo(PlaceId.Street);
        life.PlayerData.hour = hour;
        return PlayDue(life);
    }

    static List<EventStart> PlayDue(DataManager life)
    {
        List<EventStart> stories = [];
        while (life.Events.FindDue() is { } due)
        {
            stories.Add(due);
            life.Events.Start(due);
            life.Events.PlayToEnd();
        }
        return stories;
    }
}
