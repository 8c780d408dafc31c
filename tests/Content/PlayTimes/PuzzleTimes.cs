using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.OneLine;
using LanternStreet.Core.MiniGames.Pattern;
using LanternStreet.Core.MiniGames.Polygon;
using LanternStreet.Core.MiniGames.Sokoban;
using LanternStreet.Core.MiniGames.Sudoku;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;

namespace LanternStreet.Tests.Content.PlayTimes;

/// <summary>The levels of a puzzle that pays for each of them, with <see cref="PlayTime"/>'s estimates.</summary>
/// <param name="FileNameOf">The file of a level, relative to content/.</param>
/// <param name="SecondsOf">Returns the estimate for a level. Throws a <see cref="FormatException"/> if it is damaged.</param>
/// <param name="ShortLevels">How many levels at the beginning may take half the time, for players who are new to the game.</param>
public sealed record PuzzleTimes(
    string Name, int FirstLevel, int LastLevel, Func<int, string> FileNameOf, Func<int, double> SecondsOf, int ShortLevels = 0)
{
    /// <summary>Whether a level lasts as long as it should.</summary>
    public bool IsFair(int level, double seconds) =>
        seconds >= (level < FirstLevel + ShortLevels ? PlayTime.Shortest / 2 : PlayTime.Shortest) && seconds <= PlayTime.Longest;

    /// <param name="content">The folder content/.</param>
    public static IReadOnlyList<PuzzleTimes> All(string content)
    {
        var pipes = new PipeLevelCatalog();
        return
        [
            Of("box pushing", LeisurePuzzle.BoxPushing, SokobanMap.Folder, SokobanMap.FileNameOf,
                (folder, level) => PlayTime.OfBoxes(SokobanMap.Load(folder, level))),
            Of("colour pattern", LeisurePuzzle.ColourPattern, PatternLevel.Folder, PatternLevel.FileNameOf,
                (folder, level) => PlayTime.OfPattern(PatternLevel.Load(folder, level))),
            Of("one line", LeisurePuzzle.OneLine, OneLineLevel.Folder, OneLineLevel.FileNameOf,
                (folder, level) => PlayTime.OfOneLine(OneLineLevel.Load(folder, level))),
            new("pipes", 1, PipeOutRules.LastLevel, _ => "levels/pipes", level => PlayTime.OfPipes(pipes.GetLevel(level)),
                ShortLevels: UniversityRules.PuzzleCount),
            Of("polygons", LeisurePuzzle.Polygons, "", _ => PolyPuzzleLevel.FilePath,
                (folder, level) => PlayTime.OfPolygons(PolyPuzzleLevel.Load(Path.Combine(folder, PolyPuzzleLevel.FilePath), level))),
            Of("sudoku", LeisurePuzzle.Sudoku, DataGame.Folder, DataGame.FileNameOf,
                (folder, level) => PlayTime.OfSudoku([.. DataGame.Load(folder, level).blocks.Select(block => block.num)])),
        ];

        PuzzleTimes Of(
            string name, LeisurePuzzle puzzle, string folder, Func<int, string> fileNameOf, Func<string, int, double> secondsOf) =>
            new(name, puzzle.FirstLevel, puzzle.LastLevel, level => Path.Combine(folder, fileNameOf(level)),
                level => secondsOf(Path.Combine(content, folder), level));
    }

    /// <summary>The estimates for all levels, from the first.</summary>
    public IReadOnlyList<double> Measure() =>
        [.. Enumerable.Range(FirstLevel, LastLevel - FirstLevel + 1).AsParallel().AsOrdered().Select(SecondsOf)];
}
