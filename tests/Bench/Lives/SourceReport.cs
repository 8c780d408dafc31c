using static LanternStreet.Tests.Bench.ReportTable;

namespace LanternStreet.Tests.Bench.Lives;

/// <summary>Prints where the money, the diamonds and the points of each year come from, with sponsors' clips and without.</summary>
static class SourceReport
{
    const int Years = 3;

    static readonly (string Name, Func<Belongings, long> Amount)[] Kinds =
        [("money", gain => gain.Money), ("diamonds", gain => gain.Diamonds), ("points", gain => gain.Points)];

    public static void Print(PlayStyle[] styles, LifeStatistics[][] withClips, LifeStatistics[][] withoutClips)
    {
        foreach (var (kind, amount) in Kinds)
        {
            for (var year = 1; year <= Years; year++)
            {
                var groups = withClips.Concat(withoutClips).Select(lives => AveragesOf(lives, year, amount)).ToArray();
                PrintHead($"{kind} of year {year}", [.. styles.Select(style => style.Name), .. styles.Select(style => $"{style.Name}, no clips")]);
                foreach (var source in groups.SelectMany(group => group.Keys).Distinct())
                {
                    var gains = groups.Select(group => group.GetValueOrDefault(source)).ToArray();
                    if (gains.Max(Math.Abs) >= 1) PrintRow(source, gains.Zip(groups, Describe));
                }
            }
        }
    }

    /// <summary>A gain, and its part of all gains. Sources that cost more than they bring count for nothing there.</summary>
    static string Describe(double gain, Dictionary<string, double> group)
    {
        var all = group.Values.Where(other => other > 0).Sum();
        return gain > 0 ? $"{gain:N0} ({100 * gain / all:0} %)" : $"{gain:N0}";
    }

    // Only lives that have reached the year count.
    static Dictionary<string, double> AveragesOf(LifeStatistics[] lives, int year, Func<Belongings, long> amount)
    {
        var reached = lives.Where(life => life.Gains.Keys.Any(key => key.Year == year)).ToArray();
        return reached.SelectMany(life => life.Gains)
            .Where(gain => gain.Key.Year == year)
            .GroupBy(gain => gain.Key.Source)
            .ToDictionary(gains => gains.Key, gains => gains.Sum(gain => (double)amount(gain.Value)) / reached.Length);
    }
}
