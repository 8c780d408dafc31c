using LanternStreet.Tests.Content.PlayTimes;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the levels of the puzzles that take a person much less or more time than the others, which pay the same.</summary>
sealed class PlayTimeCheck : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from puzzle in PuzzleTimes.All(content.Folder)
        from fault in Enumerable.Range(puzzle.FirstLevel, puzzle.LastLevel - puzzle.FirstLevel + 1).AsParallel().AsOrdered()
            .Select(level => FaultOf(puzzle, level))
        where fault != null
        select fault;

    static ContentFault? FaultOf(PuzzleTimes puzzle, int level)
    {
        try
        {
            var seconds = puzzle.SecondsOf(level);
            if (puzzle.IsFair(level, seconds)) return null;
            return new ContentFault(puzzle.FileNameOf(level), 0, $"Level {level} takes about {seconds:0} seconds. "
                + $"Make it last {PlayTime.Shortest} to {PlayTime.Longest}: PlayTime says how this is estimated.");
        }
        catch (Exception error) when (error is FormatException or IOException)
        {
            // The other checks report levels that are missing or cannot be read.
            return null;
        }
    }
}
