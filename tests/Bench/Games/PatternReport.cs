/*
 * Solves each level of the puzzle and prints the number of presses in bands of levels. The counts
 * are kept in an array, so reading the faults afterwards does not solve anything again.
 */
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Pattern;

namespace LanternStreet.Tests.Bench.Games;

/// <summary>The fewest presses that solve each level of the colour pattern puzzle.</summary>
sealed class PatternReport : IGameReport
{
    public string Name => "pattern";

    public IEnumerable<string> Print()
    {
        var folder = ContentFolder.PathOf(PatternLevel.Folder);
        int[] presses =
        [
            .. Enumerable.Range(1, LeisurePuzzle.ColourPattern.LastLevel)
                .Select(number => PatternSolver.Solve(PatternLevel.Load(folder, number))?.Count ?? 0),
        ];
        LevelBands.Print("colour pattern: fewest presses", [.. presses.Select(count => (double)count)]);
        // No solution and an empty solution both give 0, so one check finds both. Index counts
        // from 0 and levels from 1.
        return presses.Index().Where(entry => entry.Item == 0)
            .Select(entry => $"level {entry.Index + 1} starts solved or has no solution");
    }
}
