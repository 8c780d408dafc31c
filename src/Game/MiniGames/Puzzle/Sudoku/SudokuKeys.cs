using LanternStreet.Core.MiniGames.Sudoku;

namespace LanternStreet.Game.MiniGames.Puzzle.Sudoku;

/// <summary>The keys of the boards with 81 cells.</summary>
static class SudokuKeys
{
    const int MiddleCell = SudokuGrid.CellCount / 2;

    /// <summary>The digit of a key, or 0.</summary>
    public static int DigitOf(Key key) => key is >= Key.One and <= Key.Nine ? key - Key.One + 1 : 0;

    /// <summary>The cell to which an arrow key leads, or null for another key.</summary>
    /// <param name="cell">The selected cell, or -1.</param>
    /// <param name="key">The key.</param>
    public static int? CellTowards(int cell, Key key)
    {
        var last = SudokuGrid.Size - 1;
        return key switch
        {
            Key.Left or Key.Right or Key.Up or Key.Down when cell < 0 => MiddleCell,
            Key.Left => SudokuGrid.ColumnOf(cell) == 0 ? cell : cell - 1,
            Key.Right => SudokuGrid.ColumnOf(cell) == last ? cell : cell + 1,
            Key.Up => SudokuGrid.RowOf(cell) == 0 ? cell : cell - SudokuGrid.Size,
            Key.Down => SudokuGrid.RowOf(cell) == last ? cell : cell + SudokuGrid.Size,
            _ => null,
        };
    }
}
