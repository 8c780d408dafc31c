/*
 * Builds a pool of rated boards from the figures, then fills the levels in ascending order, giving
 * each the free board whose play time misses the curve's wanted time least. The choice is greedy:
 * an early level can take a board that would have suited a later one better. Figures are seeded by
 * their index, so moving one in figures.txt changes its boards.
 */
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Sudoku;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>Writes the level files of the sudoku, from the figures in figures.txt.</summary>
static class SudokuLevelWriter
{
    const int BoardsPerFigure = 300;

    /// <summary>A figure comes back only after this many levels.</summary>
    const int LevelsBetweenRepeats = 10;

    public static void WriteAll()
    {
        var folder = ContentFolder.PathOf(DataGame.Folder);
        Directory.CreateDirectory(folder);
        // Only "# " starts a remark, because a row of a figure may itself begin with '#', the sign
        // of an empty cell.
        var lines = File.ReadLines(Path.Combine(folder, "../figures.txt")).Where(line => line is not ("" or ['#', ' ', ..]));
        // AsOrdered keeps the boards in the order of the figures, whichever thread finishes first.
        var boards = lines.Chunk(SudokuGrid.Size).Select(rows => string.Concat(rows)).AsParallel().AsOrdered()
            .SelectMany((figure, index) => CreateBoards(figure, new Random(index)))
            .ToList();
        var lastLevelOf = new Dictionary<string, int>();
        for (var level = 1; level <= LeisurePuzzle.Sudoku.LastLevel; level++)
        {
            var wanted = PlayTimeCurve.At(level - 1, LeisurePuzzle.Sudoku.LastLevel);
            // An unused figure counts as last seen at level -10, so level 1 gives 11 and passes.
            // One used at level 5 is free again at 15.
            var chosen = boards
                .Where(board => level - lastLevelOf.GetValueOrDefault(board.Figure, -LevelsBetweenRepeats) >= LevelsBetweenRepeats)
                .MinBy(board => PlayTimeCurve.Miss(board.Seconds, wanted))!;
            boards.Remove(chosen);
            lastLevelOf[chosen.Figure] = level;
            File.WriteAllText(Path.Combine(folder, DataGame.FileNameOf(level)), Format(chosen.Level));
        }
    }

    /// <summary>
    /// OfType drops the null results, so a figure may yield fewer boards than were tried.
    /// </summary>
    static IEnumerable<Board> CreateBoards(string figure, Random random)
    {
        var generator = new SudokuGenerator(random);
        return Enumerable.Range(0, BoardsPerFigure)
            .Select(_ => generator.Generate(figure))
            .OfType<(DataGame Level, double Seconds)>()
            .Select(board => new Board(figure, board.Level, board.Seconds));
    }

    /// <summary>The level as JSON, with a line for every row. A column with its default value is left out.</summary>
    static string Format(DataGame game)
    {
        var rows = game.blocks.Chunk(SudokuGrid.Size).Select(row => string.Join(", ", row.Select(FormatCell)));
        return $$"""{"blocks":[{{'\n'}}{{string.Join(",\n", rows)}}{{'\n'}}]}{{'\n'}}""";
    }

    static string FormatCell(DataBlock block) => block.canEdit
        ? $$"""{"andNum":{{block.andNum}}}"""
        : $$"""{"num":{{block.num}},"canEdit":false,"andNum":{{block.andNum}}}""";

    sealed record Board(string Figure, DataGame Level, double Seconds);
}
