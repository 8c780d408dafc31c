/*
 * Measures the level times of each puzzle, prints a row for it, and returns the levels whose time
 * the puzzle itself does not call fair. Each puzzle needs at least one level, because the row
 * reads the first and last of the sorted times.
 */
using LanternStreet.Tests.Content.PlayTimes;

namespace LanternStreet.Tests.Bench.Games;

/// <summary>How many seconds a person takes for the levels of each puzzle that pays for them.</summary>
sealed class PlayTimeReport : IGameReport
{
    const int FirstLevels = 8;

    public string Name => "times";

    public IEnumerable<string> Print()
    {
        var faults = new List<string>();
        ReportTable.PrintHead("seconds for a level", ["shortest", "middle", "longest", $"the first {FirstLevels}"]);
        foreach (var puzzle in PuzzleTimes.All(ContentFolder.Folder))
        {
            var seconds = puzzle.Measure();
            // A sorted copy, since the first levels and the faults below need the times in level
            // order.
            double[] sorted = [.. seconds.Order()];
            double[] figures = [sorted[0], sorted[sorted.Length / 2], sorted[^1]];
            ReportTable.PrintRow(puzzle.Name,
                [.. figures.Select(figure => $"{figure:0}"), string.Join(' ', seconds.Take(FirstLevels).Select(figure => $"{figure:0}"))]);
            // Numbering differs by puzzle: index 3 is level 3 if FirstLevel is 0, and level 4 if
            // it is 1.
            faults.AddRange(seconds.Index()
                .Where(level => !puzzle.IsFair(level.Index + puzzle.FirstLevel, level.Item))
                .Select(level => $"{puzzle.Name} {level.Index + puzzle.FirstLevel} takes about {level.Item:0} seconds"));
        }
        return faults;
    }
}
