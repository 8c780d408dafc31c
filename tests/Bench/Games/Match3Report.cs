using System.Collections.Concurrent;
using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Tests.Bench.Games;

/// <summary>How often a greedy bot wins each level of the match-3 game without boosts.</summary>
sealed class Match3Report : IGameReport
{
    const int LevelsPerRow = 50;

    public string Name => "match3";

    public IEnumerable<string> Print()
    {
        var faults = new ConcurrentBag<string>();
        var results = Enumerable.Range(1, Match3Levels.Count).AsParallel().AsOrdered().Select(number =>
        {
            try
            {
                var games = Match3Levels.Play(Match3Levels.Load(number), Match3Levels.Tries);
                var wins = games.Count(game => game.GameStatus == GameState.Win);
                if (wins == 0) faults.Add($"level {number} was never won in {Match3Levels.Tries} tries");
                return new Result(number, 100 * wins / Match3Levels.Tries, games.Average(game => game.Score));
            }
            catch (FormatException fault)
            {
                faults.Add(fault.Message);
                return new Result(number, 0, 0);
            }
        }).ToArray();

        ReportTable.PrintHead("match-3: the bot wins", ["on average", "easiest", "hardest", "score"]);
        foreach (var result in results.Take(Match3Levels.CountByHand)) PrintRow([result]);
        foreach (var group in results.Skip(Match3Levels.CountByHand).Chunk(LevelsPerRow)) PrintRow(group);
        return faults;
    }

    static void PrintRow(Result[] results)
    {
        var levels = results.Length == 1 ? $"level {results[0].Level}" : $"levels {results[0].Level} to {results[^1].Level}";
        ReportTable.PrintRow(levels,
        [
            $"{results.Average(result => result.Wins):0} %", $"{results.Max(result => result.Wins)} %",
            $"{results.Min(result => result.Wins)} %", $"{results.Average(result => result.Score):N0}",
        ]);
    }

    sealed record Result(int Level, int Wins, double Score);
}
