using LanternStreet.Core.MiniGames.Sudoku;
using LanternStreet.Tests.Content.PlayTimes;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>Creates sudokus whose empty cells form a figure. They have one solution, which can be found without guessing.</summary>
sealed class SudokuGenerator(Random random)
{
    const char EmptyCell = '#';

    /// <summary>The board and the seconds that it takes a person, or null if the figure leaves too much open.</summary>
    /// <param name="figure">The 81 cells.</param>
    public (DataGame Level, double Seconds)? Generate(string figure)
    {
        var solution = SudokuSolver.CreateFullBoard(random);
        int[] givens = [.. solution.Zip(figure, (digit, cell) => cell == EmptyCell ? 0 : digit)];
        if (!SudokuLogic.Rate(givens).IsSolved) return null;
        var blocks = givens.Zip(solution, (given, digit) => new DataBlock { num = given, canEdit = given == 0, andNum = digit });
        return (new DataGame { blocks = [.. blocks] }, PlayTime.OfSudoku(givens));
    }
}
