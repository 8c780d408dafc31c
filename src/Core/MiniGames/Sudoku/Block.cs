namespace LanternStreet.Core.MiniGames.Sudoku;

/// <summary>A cell of a <see cref="SudokuBoard"/>.</summary>
public sealed class Block
{
    public int Index { get; }

    /// <summary>The digit in the cell, or 0.</summary>
    public int num { get; internal set; }

    /// <summary>The digit of the solution.</summary>
    public int andNum { get; }

    /// <summary>Whether the player fills the cell.</summary>
    public bool canEdit { get; }

    /// <summary>The pencil marks, as a set of digits.</summary>
    public int Marks { get; internal set; }

    internal Block(int index, DataBlock data)
    {
        Index = index;
        num = data.num;
        andNum = data.andNum;
        canEdit = data.canEdit;
        foreach (var (mark, isSet) in data.hintNum.Index())
            if (isSet) Marks |= SudokuGrid.SetOf(mark + 1);
    }

    public bool HasMark(int digit) => (Marks & SudokuGrid.SetOf(digit)) != 0;
}
