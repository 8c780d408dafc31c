/*
 * Reads the levels in rows of ten, rates each board by the steps a player would take, and prints
 * the averages and the hardest step of the row. Two checks follow, and a level can fail both: the
 * logic must solve it without a guess, and a separate solver must count exactly one solution.
 */
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Sudoku;

namespace LanternStreet.Tests.Bench.Games;

/// <summary>Solves every sudoku as a player does, and shows the effort and the hardest step that the levels need.</summary>
sealed class SudokuReport : IGameReport
{
    const int LevelsPerRow = 10;

    public string Name => "sudoku";

    public IEnumerable<string> Print()
    {
        var folder = ContentFolder.PathOf(DataGame.Folder);
        var faults = new List<string>();
        ReportTable.PrintHead("sudoku: levels", ["givens", "effort", "hardest step"]);
        foreach (var levels in Enumerable.Range(1, LeisurePuzzle.Sudoku.LastLevel).Chunk(LevelsPerRow))
        {
            // Each board becomes a plain array of digits in which 0 is an empty square.
            var boards = levels.Select(level => DataGame.Load(folder, level).blocks.Select(block => block.num).ToArray()).ToArray();
            // The givens and the solution count are taken from the same arrays later, so Rate has
            // to leave them unchanged.
            var ratings = boards.Select(board => SudokuLogic.Rate(board)).ToArray();
            var givens = boards.Average(board => board.Count(digit => digit != 0));
            var effort = ratings.Average(rating => rating.Effort);
            ReportTable.PrintRow($"{levels[0]} to {levels[^1]}", [$"{givens:0}", $"{effort:0}", $"{ratings.Max(rating => rating.Hardest)}"]);
            faults.AddRange(levels.Zip(boards, ratings).Where(level => !level.Third.IsSolved).Select(level => $"level {level.First} needs a guess"));
            faults.AddRange(levels.Zip(boards).Where(level => SudokuSolver.CountSolutions(level.Second) != 1)
                .Select(level => $"level {level.First} has not exactly one solution"));
        }
        return faults;
    }
}
