/*
 * Lets a bot fight each boxer of the game data 400 times for each number of lessons, and prints
 * the share of wins. Fight runs the bouts in parallel and returns the wins and the average length,
 * and Print makes one row per boxer of them. The last column averages the lengths over the four
 * lesson counts. No faults are returned.
 */
using LanternStreet.Core.MiniGames.Boxing;

namespace LanternStreet.Tests.Bench.Games;

/// <summary>How often a simple bot beats each boxing opponent, with more and more kung fu lessons.</summary>
sealed class BoxingReport : IGameReport
{
    const int Bouts = 400;
    const int MaxMinutes = 5;
    const float ReactionSeconds = .25f;

    static readonly int[] Lessons = [0, 10, 25, GymRules.MaxKungFuLessons];

    public string Name => "boxing";

    public IEnumerable<string> Print()
    {
        var data = GameData.Load(ContentFolder.PathOf("DataAssets"));
        ReportTable.PrintHead("boxing: bouts won after", [.. Lessons.Select(lessons => $"{lessons} lessons"), "seconds"]);
        foreach (var boxer in data.AllBoxers)
        {
            var results = Lessons.Select(lessons => Fight(boxer, lessons)).ToArray();
            ReportTable.PrintRow(boxer.name_eng,
                [.. results.Select(result => $"{100 * result.Wins / Bouts} %"), $"{results.Average(result => result.Seconds):0}"]);
        }
        return [];
    }

    static (int Wins, double Seconds) Fight(Boxer boxer, int lessons)
    {
        var player = new PlayerData { healthy = 80, learnkongfu = lessons };
        var bouts = Enumerable.Range(1, Bouts).AsParallel().Select(seed =>
        {
            // One generator per bout, shared by the match and its bot: Random must not be used by
            // several threads at once, and a seed of its own makes the bout repeatable whatever
            // order the threads take.
            var random = new Random(seed);
            var match = new BoxingMatch(FighterTemplate.Of(player), FighterTemplate.Of(boxer), random);
            var bot = new BoxingBot(match, ReactionSeconds, random);
            // Ends a bout that nobody decides after five minutes of match time.
            var steps = 0;
            while (!match.IsOver && steps++ < MaxMinutes * 60 * BoxingMatch.StepsPerSecond) match.Step(bot.Act());
            return (match.IsWon, Seconds: (double)steps / BoxingMatch.StepsPerSecond);
        }).ToArray();
        return (bouts.Count(bout => bout.IsWon), bouts.Average(bout => bout.Seconds));
    }
}
