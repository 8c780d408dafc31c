using static LanternStreet.Tests.Bench.ReportTable;

namespace LanternStreet.Tests.Bench.Lives;

/// <summary>Prints how many new stories each week brings to average players who found no company.</summary>
static class StoryReport
{
    const int Lives = 100;
    const int Years = 5;
    const int WeeksOfYear = 16;

    public static void Print()
    {
        var tables = GameData.Load(ContentFolder.PathOf("DataAssets"));
        var lives = Enumerable.Range(1, Lives).AsParallel().Select(seed => StoriesOf(tables, seed)).ToArray();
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

    static ILookup<int, EventStart> StoriesOf(GameData tables, int seed)
    {
        var sim = new SimulatedPlayer(PlayStyle.Average, tables, seed) { FoundsCompany = false };
        while (sim.Life.PlayerData.year < DataManager.FirstYear + Years) sim.LiveDay();
        return sim.Statistics.Stories.DistinctBy(told => told.Story).ToLookup(told => told.Week, told => told.Story);
    }
}
