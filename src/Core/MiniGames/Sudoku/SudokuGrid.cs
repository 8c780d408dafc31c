namespace LanternStreet.Core.MiniGames.Sudoku;

/// <summary>The geometry of a sudoku: 81 cells, row by row, and the 27 units that hold every digit once.</summary>
public static class SudokuGrid
{
    public const int Size = 9;
    public const int CellCount = Size * Size;

    /// <summary>The set of all digits. Bit 0 stands for the digit 1.</summary>
    public const int AllDigits = (1 << Size) - 1;

    const int BoxSize = 3;

    /// <summary>The rows, then the columns, then the boxes; each as the indices of its cells.</summary>
    public static readonly IReadOnlyList<int[]> Units =
    [
        .. Digits(row => Digits(column => row * Size + column)),
        .. Digits(column => Digits(row => row * Size + column)),
        .. Digits(box => Digits(place => CellOfBox(box, place))),
    ];

    /// <summary>For each cell, the others in its row, column and box.</summary>
    public static readonly IReadOnlyList<int[]> Peers =
    [
        .. Enumerable.Range(0, CellCount).Select(cell =>
            Units.Where(unit => unit.Contains(cell)).SelectMany(unit => unit).Distinct().Where(peer => peer != cell).ToArray()),
    ];

    public static int RowOf(int cell) => cell / Size;
    public static int ColumnOf(int cell) => cell % Size;

    public static int SetOf(int digit) => 1 << (digit - 1);

    static int CellOfBox(int box, int place)
    {
        var row = box / BoxSize * BoxSize + place / BoxSize;
        var column = box % BoxSize * BoxSize + place % BoxSize;
        return row * Size + column;
    }

    static T[] Digits<T>(Func<int, T> select) => [.. Enumerable.Range(0, Size).Select(select)];
}
