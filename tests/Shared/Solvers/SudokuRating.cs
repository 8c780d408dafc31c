namespace LanternStreet.Tests.Shared;

/// <summary>The steps by which a player solves a sudoku without guessing, from the easiest to the hardest.</summary>
enum SudokuStep
{
    /// <summary>The last empty cell of a row, column or box.</summary>
    LastCell,

    /// <summary>The only place for a digit in a box.</summary>
    OnlyPlaceInBox,

    /// <summary>The only place for a digit in a row or column.</summary>
    OnlyPlaceInLine,

    /// <summary>The only digit that fits into a cell.</summary>
    OnlyDigit,

    /// <summary>The digit of a unit lies in its overlap with another one, so the rest of that one lacks it.</summary>
    LockedDigit,

    /// <summary>Two cells share their only two digits.</summary>
    Pair,

    /// <summary>Two digits share their only two cells.</summary>
    HiddenPair,

    /// <summary>Three cells share their only three digits.</summary>
    Triple,
}

/// <summary>How hard a sudoku is.</summary>
/// <param name="IsSolved">Whether it can be solved without guessing.</param>
/// <param name="Hardest">The hardest step that it needs.</param>
/// <param name="Effort">The sum of the weights of all steps.</param>
sealed record SudokuRating(bool IsSolved, SudokuStep Hardest, int Effort);
