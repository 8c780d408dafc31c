/*
 * Loads each level, lets the bot play it 60 times and prints how often it wins, with the moves
 * used and the score. The levels run in parallel and end up in an array in level order, from which
 * the rows are then cut. The levels made by hand get a row each, the rest share rows of 50. Levels
 * that are never won or cannot be read become faults.
 */
using System.Collections.Concurrent;
using LanternStreet.Core.DevTools;
using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Tests.Bench.Games;

/// <summary>How often a greedy bot wins each level of the match-3 game without boosts.</summary>
sealed class Match3Report : IGameReport
{
    const int LevelsPerRow = 50;

    public string Name => "match3";

    public IEnumerable<string> Print()
    {
        // Several threads add faults at once, which a List does not allow. The order of the faults
        // is therefore not fixed.
        var faults = new ConcurrentBag<string>();
        // AsOrdered matters: Take, Skip and the row labels below rely on the place of a result
        // matching its level.
        var results = Enumerable.Range(1, Match3Levels.Count).AsParallel().AsOrdered().Select(number =>
        {
            try
            {
                var level = Match3Levels.Load(number);
                var games = Match3Levels.PlayMoves(level, Match3Levels.Tries).ToArray();
                var wins = games.Count(game => game.IsWon);
                if (wins == 0) faults.Add($"level {number} was never won in {Match3Levels.Tries} tries");
                var usedMoves = games.Average(game => 100.0 * game.Moves / MovesOf(level));
                return new Result(number, 100 * wins / Match3Levels.Tries, usedMoves, games.Average(game => game.Game.Score));
            }
            catch (FormatException fault)
            {
                // A level with a bad format is noted and counted as zeros, so that the others are
                // still measured. Other exceptions end the whole report.
                faults.Add(fault.Message);
                return new Result(number, 0, 0, 0);
            }
        }).ToArray();

        ReportTable.PrintHead("match-3: the bot wins", ["on average", "easiest", "hardest", "moves used", "score"]);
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
            $"{results.Min(result => result.Wins)} %", $"{results.Average(result => result.UsedMoves):0} %",
            $"{results.Average(result => result.Score):N0}",
        ]);
    }

    /// <summary>The moves that a level allows. Those of a timed one follow from the bot's speed.</summary>
    static int MovesOf(LevelData level) =>
        level.LimitType == LIMIT.TIME ? level.Limit / Match3Bot.SecondsPerMove : level.Limit;

    sealed record Result(int Level, int Wins, double UsedMoves, double Score);
}
