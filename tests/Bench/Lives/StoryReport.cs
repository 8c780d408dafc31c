using static LanternStreet.Tests.Bench.ReportTable;

namespace LanternStreet.Tests.Bench.Lives;

/// <summary>Prints how many new stories each week brings to average players who found no company.</summary>
static class StoryReport
{
    const int Lives = 100;
    const int Years = 5;
    const int WeeksOfYear = 16;
    const int FirstDate = 9; // of a new life

    public static void Print()
    {
        var tables = GameData.Load(ContentFolder.PathOf("DataAssets"));
        var told = Enumerable.Range(1, Lives).AsParallel().Select(seed => StoriesOf(tables, seed)).ToArray();
        PrintFirstDays(told);
        var lives = told.Select(stories => stories.ToLookup(entry => entry.Week, entry => entry.Story)).ToArray();
        PrintHead("new stories in a week", ["street, average", "weekly visits, average", "lives without either", "most frequent"]);
        for (var week = 0; week < Years * WeeksOfYear; week++)
        {
            var stories = lives.Select(life => life[week]).ToArray();
            var titles = stories.SelectMany(told => told).CountBy(story => story.StepId).OrderByDescending(title => title.Value).Take(5);
            PrintRow($"year {week / WeeksOfYear + 1}, week {week % WeeksOfYear + 1}",
            [
                $"{stories.Average(told => told.Count(story => story.Kind == EventKind.Story)):0.0}",
                $"{stories.Average(told => told.Count(story => story.Kind == EventKind.Main)):0.0}",
                $"{100 * stories.Count(told => !told.Any()) / Lives} %",
                string.Join(", ", titles.Select(title => $"{title.Key} ({100 * title.Value / Lives} %)")),
            ]);
        }
    }

    /// <summary>Prints what each day of the first month brings, because a new player decides in it whether to go on.</summary>
    static void PrintFirstDays((int Week, int Day, EventStart Story)[][] lives)
    {
        PrintHead("new stories on a day", ["weekday", "lives without any", "most frequent"]);
        for (var day = 0; day < LifeStatistics.DaysOfFirstMonth; day++)
        {
            var stories = lives.Select(told => told.Where(entry => entry.Day == day).ToArray()).ToArray();
            var titles = stories.SelectMany(told => told).CountBy(entry => entry.Story.StepId).OrderByDescending(title => title.Value).Take(5);
            PrintRow($"day {FirstDate + day}",
            [
                $"{(FirstDate + day - 1) % DataManager.DaysPerWeek + 1}",
                $"{100 * stories.Count(told => told.Length == 0) / Lives} %",
                string.Join(", ", titles.Select(title => $"{title.Key} ({100 * title.Value / Lives} %)")),
            ]);
        }
        Console.WriteLine();
    }

    static (int Week, int Day, EventStart Story)[] StoriesOf(GameData tables, int seed)
    {
        var sim = new SimulatedPlayer(PlayStyle.Average, tables, seed) { FoundsCompany = false };
        while (sim.Life.PlayerData.year < DataManager.FirstYear + Years) sim.LiveDay();
        return [.. sim.Statistics.Stories.DistinctBy(told => told.Story)];
    }
}
