using System.Numerics;

namespace LanternStreet.Core.MiniGames.Sudoku;

/// <summary>Finds the solutions of a sudoku by trying, the cell with the fewest candidates first.</summary>
public static class SudokuSolver
{
    /// <summary>The number of solutions, but at most 2.</summary>
    /// <param name="digits">The digits of the 81 cells, 0 for an empty one.</param>
    public static int CountSolutions(ReadOnlySpan<int> digits)
    {
        var search = new Search(random: null, maxSolutions: 2);
        return search.Place(digits) ? search.Run() : 0;
    }

    /// <summary>Returns the digits of a solution, or null if there is none.</summary>
    /// <param name="digits">The digits of the 81 cells, 0 for an empty one.</param>
    public static int[]? Solve(ReadOnlySpan<int> digits)
    {
        var search = new Search(random: null, maxSolutions: 1);
        return search.Place(digits) && search.Run() > 0 ? search.Digits : null;
    }

    /// <summary>A random full board.</summary>
    public static int[] CreateFullBoard(Random random)
    {
        var search = new Search(random, maxSolutions: 1);
        search.Run();
        return search.Digits;
    }

    sealed class Search(Random? random, int maxSolutions)
    {
        // The digits that each row, column and box still lacks.
        readonly int[] missing = [.. Enumerable.Repeat(SudokuGrid.AllDigits, SudokuGrid.Units.Count)];

        public int[] Digits { get; } = new int[SudokuGrid.CellCount];

        /// <summary>Enters the given digits. Returns false if one repeats.</summary>
        public bool Place(ReadOnlySpan<int> digits)
        {
            for (var cell = 0; cell < digits.Length; cell++)
            {
                if (digits[cell] == 0) continue;
                if ((Candidates(cell) & SudokuGrid.SetOf(digits[cell])) == 0) return false;
                Toggle(cell, digits[cell]);
                Digits[cell] = digits[cell];
            }
            return true;
        }

        /// <summary>Returns the number of solutions from here on. The last one stays in <see cref="Digits"/>.</summary>
        public int Run()
        {
            var best = -1;
            var fewest = int.MaxValue;
            for (var cell = 0; cell < Digits.Length && fewest > 1; cell++)
            {
                if (Digits[cell] != 0) continue;
                var count = BitOperations.PopCount((uint)Candidates(cell));
                if (count >= fewest) continue;
                fewest = count;
                best = cell;
            }
            if (best < 0) return 1;

            var solutions = 0;
            foreach (var digit in InOrder(Candidates(best)))
            {
                Toggle(best, digit);
                Digits[best] = digit;
                solutions += Run();
                if (solutions >= maxSolutions) return solutions;
                Digits[best] = 0;
                Toggle(best, digit);
            }
            return solutions;
        }

        int[] InOrder(int candidates)
        {
            int[] digits = [.. Enumerable.Range(1, SudokuGrid.Size).Where(digit => (candidates & SudokuGrid.SetOf(digit)) != 0)];
            random?.Shuffle(digits);
            return digits;
        }

        int Candidates(int cell) => missing[Row(cell)] & missing[Column(cell)] & missing[Box(cell)];

        void Toggle(int cell, int digit)
        {
            var set = SudokuGrid.SetOf(digit);
            missing[Row(cell)] ^= set;
            missing[Column(cell)] ^= set;
            missing[Box(cell)] ^= set;
        }

        static int Row(int cell) => SudokuGrid.RowOf(cell);
        static int Column(int cell) => SudokuGrid.Size + SudokuGrid.ColumnOf(cell);
        static int Box(int cell) => 2 * SudokuGrid.Size + SudokuGrid.RowOf(cell) / 3 * 3 + SudokuGrid.ColumnOf(cell) / 3;
    }
}
