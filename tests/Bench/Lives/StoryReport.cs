/*
 * Simulates many lives in parallel and prints tables of how often stories and events occur. For
 * players without a company, StoriesOf plays whole years and turns the recorded stories into
 * ToldStory entries, which are then grouped by day and by week. For owners, WeeksOf alternates
 * between playing due events and working a week, and counts the events of each week. Each seed
 * gets its own life, while the loaded tables are shared by all of them.
 */
using LanternStreet.Tests.Bench.Companies;
using LanternStreet.Tests.Bench.Lives.Actions;
using static LanternStreet.Tests.Bench.ReportTable;

namespace LanternStreet.Tests.Bench.Lives;

/// <summary>Prints how many stories each week brings to average players without a company, and to owners of one.</summary>
static class StoryReport
{
    const int Lives = 100;
    const int Years = 5;
    const int WeeksOfYear = 16;
    const int WeeksOfSeason = 4;
    const int HoursPerDay = 24;
    /// <summary>
    /// Day indexes start at 0, so this is added to turn them into dates: index 3 is shown as day
    /// 12.
    /// </summary>
    const int FirstDate = 9; // of a new life

    /// <summary>The hours between two stories on two ways in a row.</summary>
    const int HoursToNextWay = 16;

    public static void Print()
    {
        var tables = GameData.Load(ContentFolder.PathOf("DataAssets"));
        // The parallel query may return lives in any order, which is harmless because the tables
        // only use counts, averages and maxima.
        var lives = Enumerable.Range(1, Lives).AsParallel().Select(seed => StoriesOf(tables, seed)).ToArray();
        PrintFirstDays(lives);
        PrintWeeks(lives);
        // The pattern with var matches every new object and only gives it a name inside the
        // expression, so the default branch is not taken. Life and WorkWeek must come from the
        // same studio.
        PrintOwners("studio", seed => new SimulatedStudio(StudioOwner.Average, tables, seed) is var studio ? (studio.Life, studio.WorkWeek) : default);
        PrintOwners("online shop", seed => new SimulatedShop(ShopOwner.Average, tables, seed) is var shop ? (shop.Life, shop.WorkWeek) : default);
    }

    /// <summary>Prints what each day of the first month brings, because a new player decides in it whether to go on.</summary>
    static void PrintFirstDays(ToldStory[][] lives)
    {
        PrintHead("stories on a day", ["weekday", "lives without any", "most frequent"]);
        for (var day = 0; day < LifeStatistics.DaysOfFirstMonth; day++)
        {
            var stories = lives.Select(told => told.Where(entry => entry.Day == day).ToArray()).ToArray();
            // The date is reduced by 1 before the remainder and raised by 1 after it, so weekdays
            // run from 1. In a week of seven days, date 14 gives 13 % 7 + 1 = 7 and not 0.
            PrintRow($"day {FirstDate + day}",
            [
                $"{(FirstDate + day - 1) % DataManager.DaysPerWeek + 1}",
                PercentOf(stories.Count(told => told.Length == 0)),
                MostFrequent(stories),
            ]);
        }
    }

    static void PrintWeeks(ToldStory[][] lives)
    {
        PrintHead("stories in a week",
            ["average", "most", "on two ways in a row", "new in the street", "new visits", "lives without a new one", "most frequent"]);
        for (var week = 0; week < Years * WeeksOfYear; week++)
        {
            // The week index runs through all years from 0, so index 17 is printed as year 2, week
            // 2. Lives without a story stay as empty arrays, because they must count in the
            // averages.
            var stories = lives.Select(told => told.Where(entry => entry.Week == week).ToArray()).ToArray();
            // Only the first telling of a story within a life counts as new, so the same story can
            // be new in many lives.
            var news = stories.Select(told => told.Where(entry => entry.IsNew).ToArray()).ToArray();
            PrintRow($"year {week / WeeksOfYear + 1}, week {week % WeeksOfYear + 1}",
            [
                $"{stories.Average(told => told.Length):0.0}",
                $"{stories.Max(told => told.Length)}",
                $"{stories.Average(told => told.Count(entry => entry.HoursSinceLast <= HoursToNextWay)):0.0}",
                $"{news.Average(told => told.Count(entry => entry.Story.Kind == EventKind.Story)):0.0}",
                $"{news.Average(told => told.Count(entry => entry.Story.Kind == EventKind.Main)):0.0}",
                PercentOf(news.Count(told => told.Length == 0)),
                MostFrequent(news),
            ]);
        }
    }

    /// <summary>Prints the events of the street and of the company that an owner meets, who founds it in the second year.</summary>
    static void PrintOwners(string company, Func<int, (DataManager Life, Action WorkWeek)> found)
    {
        // A quarter of the lives is used here, which makes 25 owners for each kind of company.
        var owners = Enumerable.Range(1, Lives / 4).AsParallel().Select(seed => WeeksOf(found(seed))).ToArray();
        PrintHead($"{company}: events in a week", ["Monday to Friday, average", "most", "weekend, average", "weeks without any"]);
        for (var season = 0; season < Years * WeeksOfYear / WeeksOfSeason; season++)
        {
            // Each owner's list begins with the first week that was simulated, so seasons count
            // from there. An owner whose company ended early adds fewer weeks or none.
            var weeks = owners.SelectMany(owner => owner.Skip(season * WeeksOfSeason).Take(WeeksOfSeason)).ToArray();
            // Lists have no gaps, so once a season is empty for every owner, all later ones are
            // empty too. Stopping also keeps Average and Max from throwing on an empty array.
            if (weeks.Length == 0) break;
            PrintRow($"year {season / DataManager.MonthsPerYear + 1}, season {season % DataManager.MonthsPerYear + 1}",
            [
                $"{weeks.Average(week => week.WorkingDays):0.0}",
                $"{weeks.Max(week => week.WorkingDays)}",
                $"{weeks.Average(week => week.Weekend):0.0}",
                $"{100 * weeks.Count(week => week is (0, 0)) / weeks.Length} %",
            ]);
        }
    }

    static List<(int WorkingDays, int Weekend)> WeeksOf((DataManager Life, Action WorkWeek) company)
    {
        var (life, workWeek) = company;
        var player = life.PlayerData;
        var weeks = new List<(int, int)>();
        // The simulation ends when the company is gone or after 80 weeks.
        while (player.myCompanyType != CompanyType.None && weeks.Count < Years * WeeksOfYear)
        {
            // The way to the office leads through the street.
            foreach (var place in (int[])[PlaceId.Home, PlaceId.Street])
            {
                // The place is set before the due events are played, since the two places are
                // visited one after the other.
                life.senceNow = life.GameData.AllSences.Find(place)!;
                EventActions.PlayDue(life, OwnerAnswers.AnswerTo);
            }
            workWeek();
            // Hours are divided into day indexes from 0, which is why Saturday is reduced by 1. In
            // a week of seven days, hour 130 falls on index 5. The whole list is counted, so it is
            // taken to hold the events of one week.
            var weekend = player.eventHours.Count(hour => hour / HoursPerDay % DataManager.DaysPerWeek >= WeekdayId.Saturday - 1);
            weeks.Add((player.eventHours.Count - weekend, weekend));
        }
        return weeks;
    }

    static ToldStory[] StoriesOf(GameData tables, int seed)
    {
        var sim = new SimulatedPlayer(PlayStyle.Average, tables, seed) { FoundsCompany = false };
        while (sim.Life.PlayerData.year < DataManager.FirstYear + Years) sim.LiveDay();
        var known = new HashSet<EventStart>();
        // Half of the minimum makes the first gap huge without overflow. Subtracting int.MinValue
        // itself would wrap to a negative gap, which would count as a story soon after another.
        var last = int.MinValue / 2;
        // Describe changes known and last, so the stories must be read once and in the order in
        // which they were told. The spread into an array does that and fixes the results.
        return [.. sim.Statistics.Stories.Select(Describe)];

        ToldStory Describe((int Week, int Day, int Hour, EventStart Story) told)
        {
            // Hours are counted across days so that gaps over midnight come out right: day 2, hour
            // 5 is 53, which is 7 hours after day 1, hour 22.
            var hour = told.Day * HoursPerDay + told.Hour;
            var hoursSinceLast = hour - last;
            last = hour;
            return new ToldStory(told.Week, told.Day, hoursSinceLast, told.Story, IsNew: known.Add(told.Story));
        }
    }

    /// <summary>
    /// Counts tellings by step and lists the five largest. A step that is told twice in one life
    /// counts twice, so its figure is tellings per hundred lives.
    /// </summary>
    static string MostFrequent(ToldStory[][] lives)
    {
        var steps = lives.SelectMany(told => told).CountBy(entry => entry.Story.StepId).OrderByDescending(step => step.Value).Take(5);
        return string.Join(", ", steps.Select(step => $"{step.Key} ({PercentOf(step.Value)})"));
    }

    /// <summary>
    /// The division drops fractions, and the multiplication comes first so that shares below one do
    /// not become 0.
    /// </summary>
    static string PercentOf(int lives) => $"{100 * lives / Lives} %";

    sealed record ToldStory(int Week, int Day, int HoursSinceLast, EventStart Story, bool IsNew);
}
