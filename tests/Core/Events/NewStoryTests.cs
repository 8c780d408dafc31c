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
    public void For_three_years_each_season_begins_with_a_story_about_it()
    {
        var life = EventLife.Create();
        var seasons = new List<int>();
        while (life.PlayerData.year < DataManager.FirstYear + 3)
        {
            life.NextMorning();
            if (life.PlayerData.day != 1) continue;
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
    public void Each_day_of_the_first_two_weeks_brings_a_story_whatever_the_shift_and_nobody_is_stopped_twice_on_a_later_way(
        int hourToWork, int hourFromWork)
    {
        const int secondDay = 10;
        const int firstCalmDay = 21;
        const int lastDay = 56;
        const int dayOfFestivals = 20;
        var life = EventLife.Create();
        var wrongDays = new List<string>();
        for (var day = secondDay; day <= lastDay; day++)
        {
            life.NextMorning();
            EventStart[] toWork = [.. PlayDue(), .. PlayInStreet(hourToWork)];
            var fromWork = PlayInStreet(hourFromWork);
            var isWrong = day < firstCalmDay
                ? toWork.Length + fromWork.Count == 0 && life.PlayerData.week <= 5
                : (IsStoppedTwice(toWork) || IsStoppedTwice(fromWork)) && life.PlayerData.day != dayOfFestivals;
            if (isWrong) wrongDays.Add($"day {day}: {string.Join(", ", toWork.Concat(fromWork).Select(story => story.StepId))}");
            life.GoTo(PlaceId.Home);
        }
        Assert.Empty(wrongDays);

        static bool IsStoppedTwice(IEnumerable<EventStart> told) => told.Count(story => !IsAskedFor(story)) > 1;

        static bool IsAskedFor(EventStart story) => story.Kind == EventKind.Story
            && EventLife.Tables.AllEventControls.Find(story.TriggerId)?.triggerType == StoryTrigger.WeekTask;

        List<EventStart> PlayInStreet(int hour)
        {
            life.GoTo(PlaceId.Street);
            life.PlayerData.hour = hour;
            return PlayDue();
        }

        List<EventStart> PlayDue() => NewStoryTests.PlayDue(life);
    }

    [Fact]
    public void Missed_evening_stories_come_one_an_evening()
    {
        var life = EventLife.Create();
        life.PlayerData.SetDate(month: 1, day: 18, hour: 18);
        life.GoTo(PlaceId.Street);
        var first = Assert.Single(PlayDue(life));
        life.ChangeDate(0, 0, 1, 0, 0);
        var second = Assert.Single(PlayDue(life));
        Assert.NotEqual(first.StepId, second.StepId);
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
