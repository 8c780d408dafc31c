/*
 * Rates a sudoku by filling it step by step and adding up the weight of each step. The constructor
 * places the givens; Rate then calls TakeEasiestStep until no cell is empty or no technique makes
 * progress. A technique either places a digit or removes candidates, and returns true only if it
 * did so. They share digits, candidates and emptyCells, which Place updates together.
 */
using System.Numerics;
using LanternStreet.Core.MiniGames.Sudoku;

namespace LanternStreet.Tests.Shared;

/// <summary>Solves a sudoku as a player does, always by the easiest step that is possible, and so measures how hard it is.</summary>
sealed class SudokuLogic
{
    /// <summary>The effort of each <see cref="SudokuStep"/>.</summary>
    static readonly int[] Weights = [1, 2, 3, 4, 10, 14, 18, 20];

    /// <summary>The pairs of units that overlap in three cells: a box and a line, either way round.</summary>
    static readonly IReadOnlyList<(int[] Unit, int[] Overlap, int[] Remainder)> Overlaps =
    [
        .. from unit in SudokuGrid.Units
           from other in SudokuGrid.Units
           let overlap = unit.Intersect(other).ToArray()
           where overlap.Length == 3
           select (unit.Except(other).ToArray(), overlap, other.Except(unit).ToArray()),
    ];

    readonly int[] digits;
    /// <summary>
    /// Each set has bit 0 for digit 1, so 0b101 means 1 or 3. A filled cell has the empty set.
    /// </summary>
    readonly int[] candidates = [.. Enumerable.Repeat(SudokuGrid.AllDigits, SudokuGrid.CellCount)];
    int emptyCells = SudokuGrid.CellCount;

    SudokuLogic(ReadOnlySpan<int> givens)
    {
        digits = new int[SudokuGrid.CellCount];
        for (var cell = 0; cell < givens.Length; cell++)
            if (givens[cell] != 0) Place(cell, givens[cell]);
    }

    /// <param name="givens">The digits of the 81 cells, 0 for an empty one.</param>
    public static SudokuRating Rate(ReadOnlySpan<int> givens)
    {
        var logic = new SudokuLogic(givens);
        // The lowest step is a safe start for the maximum: a grid that is already full gets
        // LastCell and effort 0.
        var hardest = SudokuStep.LastCell;
        var effort = 0;
        while (logic.emptyCells > 0)
        {
            // Being stuck still reports the hardest step and the effort up to that point.
            if (logic.TakeEasiestStep() is not { } step) return new SudokuRating(false, hardest, effort);
            if (step > hardest) hardest = step;
            effort += Weights[(int)step];
        }
        return new SudokuRating(true, hardest, effort);
    }

    /// <summary>
    /// Begins again with the easiest step on each call, since one removal can open up an easier
    /// step. The order of the enum members decides what is tried first, and also indexes Weights.
    /// </summary>
    SudokuStep? TakeEasiestStep()
    {
        foreach (var step in Enum.GetValues<SudokuStep>())
            if (Take(step)) return step;
        return null;
    }

    /// <summary>
    /// The ranges rely on SudokuGrid.Units listing the 18 lines before the 9 boxes.
    /// </summary>
    bool Take(SudokuStep step) => step switch
    {
        SudokuStep.LastCell => PlaceLastCell(),
        SudokuStep.OnlyPlaceInBox => PlaceOnlyPlace(2 * SudokuGrid.Size, SudokuGrid.Size),
        SudokuStep.OnlyPlaceInLine => PlaceOnlyPlace(0, 2 * SudokuGrid.Size),
        SudokuStep.OnlyDigit => PlaceOnlyDigit(),
        SudokuStep.LockedDigit => RemoveLockedDigit(),
        SudokuStep.Pair => RemoveSharedDigits(2),
        SudokuStep.HiddenPair => RemoveAroundHiddenPair(),
        _ => RemoveSharedDigits(3),
    };

    bool PlaceLastCell()
    {
        foreach (var unit in SudokuGrid.Units)
        {
            var place = Array.FindIndex(unit, IsEmpty);
            // A full unit gives -1; equal first and last places mean exactly one empty cell.
            if (place < 0 || place != Array.FindLastIndex(unit, IsEmpty)) continue;
            return PlaceCandidate(unit[place], candidates[unit[place]]);
        }
        return false;
    }

    bool PlaceOnlyPlace(int firstUnit, int unitCount)
    {
        foreach (var unit in SudokuGrid.Units.Skip(firstUnit).Take(unitCount))
        {
            // Collects digits seen at least once and at least twice. Sets 0b011, 0b110 and 0b010
            // give once 0b111 and again 0b010, so digits 1 and 3 have a single place, and 1 is
            // taken. Updating once before again would make each digit look repeated.
            var once = 0;
            var again = 0;
            foreach (var cell in unit)
            {
                again |= once & candidates[cell];
                once |= candidates[cell];
            }
            if ((once & ~again) is 0) continue;
            var digit = FirstDigit(once & ~again);
            Place(Array.Find(unit, cell => (candidates[cell] & SudokuGrid.SetOf(digit)) != 0), digit);
            return true;
        }
        return false;
    }

    bool PlaceOnlyDigit()
    {
        // Zero is no power of two, so filled cells are passed over.
        var cell = Array.FindIndex(candidates, set => BitOperations.IsPow2(set));
        return cell >= 0 && PlaceCandidate(cell, candidates[cell]);
    }

    bool RemoveLockedDigit()
    {
        foreach (var (outside, overlap, rest) in Overlaps)
        {
            // These digits fit the first unit only inside the overlap. If a box has its 5s only in
            // one row, the other six cells of that row lose the 5.
            var locked = UnionOf(overlap) & ~UnionOf(outside);
            if (Remove(rest, locked)) return true;
        }
        return false;
    }

    /// <summary>Finds as many cells of a unit as they have digits together, and removes these digits from the others.</summary>
    bool RemoveSharedDigits(int size)
    {
        foreach (var unit in SudokuGrid.Units)
        {
            // Without IsEmpty, filled cells would pass as having few candidates. A triple need not
            // have three digits in each cell: 12, 23 and 13 together make 123.
            var cells = Array.FindAll(unit, cell => IsEmpty(cell) && BitOperations.PopCount((uint)candidates[cell]) <= size);
            foreach (var group in Groups(cells, size))
            {
                var shared = UnionOf(group);
                if (BitOperations.PopCount((uint)shared) == size && Remove(unit.Except(group), shared)) return true;
            }
        }
        return false;
    }

    bool RemoveAroundHiddenPair()
    {
        int[] allDigits = [.. Enumerable.Range(1, SudokuGrid.Size)];
        foreach (var unit in SudokuGrid.Units)
        {
            foreach (var pair in Groups(allDigits, 2))
            {
                var set = SudokuGrid.SetOf(pair[0]) | SudokuGrid.SetOf(pair[1]);
                var places = Array.FindAll(unit, cell => (candidates[cell] & set) != 0);
                if (places.Length == 2 && UnionOf(places) != set && Remove(places, SudokuGrid.AllDigits & ~set)) return true;
            }
        }
        return false;
    }

    /// <summary>
    /// Yields each combination once, in index order, for sizes 2 and 3 only; too few items yield
    /// none.
    /// </summary>
    static IEnumerable<int[]> Groups(int[] items, int size)
    {
        for (var first = 0; first < items.Length; first++)
        {
            for (var second = first + 1; second < items.Length; second++)
            {
                if (size == 2) yield return [items[first], items[second]];
                for (var third = second + 1; size == 3 && third < items.Length; third++)
                    yield return [items[first], items[second], items[third]];
            }
        }
    }

    /// <summary>The smallest digit of a set.</summary>
    static int FirstDigit(int set) => BitOperations.TrailingZeroCount(set) + 1;

    bool IsEmpty(int cell) => digits[cell] == 0;

    int UnionOf(int[] cells) => cells.Aggregate(0, (set, cell) => set | candidates[cell]);

    /// <summary>Removes candidates from cells. Returns whether any cell had one.</summary>
    bool Remove(IEnumerable<int> cells, int set)
    {
        var isChanged = false;
        foreach (var cell in cells)
        {
            // Must be tested before the bits are cleared, or no change would be seen.
            isChanged |= (candidates[cell] & set) != 0;
            candidates[cell] &= ~set;
        }
        return isChanged;
    }

    bool PlaceCandidate(int cell, int set)
    {
        // A sudoku without a solution runs out of candidates.
        if (set == 0) return false;
        Place(cell, FirstDigit(set));
        return true;
    }

    /// <summary>
    /// The cell must be empty, because each call lowers the count that ends the loop in Rate.
    /// </summary>
    void Place(int cell, int digit)
    {
        digits[cell] = digit;
        candidates[cell] = 0;
        emptyCells--;
        Remove(SudokuGrid.Peers[cell], SudokuGrid.SetOf(digit));
    }
}
