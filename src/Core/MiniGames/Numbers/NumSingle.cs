using System.Globalization;
using LanternStreet.Core.MiniGames.Sudoku;

namespace LanternStreet.Core.MiniGames.Numbers;

/// <summary>A board of the number puzzle: a sudoku that is judged when the player asks for it.</summary>
public sealed class NumSingle
{
    const int Size = SudokuGrid.Size;

    readonly int[] givens;
    readonly int[] digits;

    /// <summary>The digit in a cell, or 0. The cells are counted row by row.</summary>
    public int this[int cell] => digits[cell];

    public bool IsFull => !digits.Contains(0);

    /// <summary>Whether the player has put a digit on the board.</summary>
    public bool HasInput => !digits.SequenceEqual(givens);

    /// <param name="question">A row of the table Item. Its <c>itemAllOption</c> lists the cells column by column.</param>
    /// <param name="digits">The digits on the board, which are changed in play. A new board has none.</param>
    /// <exception cref="FormatException">The row does not list 81 digits.</exception>
    public NumSingle(Item question, int[]? digits = null)
    {
        int[] values = [.. question.itemAllOption.Split(',').Select(value => int.Parse(value, CultureInfo.InvariantCulture))];
        if (values.Length != SudokuGrid.CellCount || values.Any(value => value is < 0 or > Size))
            throw new FormatException($"A number puzzle lists {SudokuGrid.CellCount} digits, 0 for an empty cell.");
        givens = [.. Enumerable.Range(0, SudokuGrid.CellCount)
            .Select(cell => values[SudokuGrid.ColumnOf(cell) * Size + SudokuGrid.RowOf(cell)])];
        this.digits = digits ?? new int[SudokuGrid.CellCount];
        for (var cell = 0; cell < givens.Length; cell++)
            if (IsGiven(cell)) this.digits[cell] = givens[cell];
    }

    public bool IsGiven(int cell) => givens[cell] != 0;

    /// <summary>Puts a digit into a cell, or empties it with 0. Returns whether that changed the cell.</summary>
    public bool Put(int cell, int digit)
    {
        if (IsGiven(cell) || digits[cell] == digit) return false;
        digits[cell] = digit;
        return true;
    }

    /// <summary>Empties all cells that are not given.</summary>
    public void ClearInput() => givens.CopyTo(digits, 0);

    /// <summary>Whether every row, column and box holds all nine digits.</summary>
    public bool FinishNumSingle() =>
        IsFull && SudokuGrid.Units.All(unit => unit.Select(cell => digits[cell]).Distinct().Count() == Size);

    /// <summary>Fills the board with its solution.</summary>
    public void FillIn() => SudokuSolver.Solve(givens)?.CopyTo(digits, 0);
}
