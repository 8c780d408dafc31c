using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Sudoku;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>Creates sudokus with one solution that can be found without guessing. The givens are symmetrical.</summary>
static class SudokuGenerator
{
    const int MaxAttempts = 600;

    /// <summary>Creates sudokus until one is as hard as wanted, or returns the closest of many.</summary>
    public static DataGame Generate(int level)
    {
        var random = new Random(level);
        var effort = EffortOf(level);
        var best = Dig(effort, random);
        for (var attempt = 1; attempt < MaxAttempts && best.Effort < effort * .95; attempt++)
        {
            var next = Dig(effort, random);
            if (next.Effort > best.Effort) best = next;
        }
        return best.Level;
    }

    /// <summary>The effort of a level: it rises, and every fifth level is hard and followed by an easy one.</summary>
    static int EffortOf(int level)
    {
        const double First = 34;
        const double Last = 165;
        double[] wave = [0.85, 0.95, 1, 1.05, 1.15];
        var progress = Math.Sqrt((level - 1) / (LeisurePuzzle.Sudoku.LastLevel - 1.0));
        return (int)(First * Math.Pow(Last / First, progress) * wave[(level - 1) % wave.Length]);
    }

    /// <summary>Empties a full board pair by pair, as long as it stays solvable and no harder than wanted.</summary>
    static (DataGame Level, int Effort) Dig(int maxEffort, Random random)
    {
        var solution = SudokuSolver.CreateFullBoard(random);
        int[] givens = [.. solution];
        int[] order = [.. Enumerable.Range(0, SudokuGrid.CellCount / 2 + 1)];
        random.Shuffle(order);
        var effort = 0;
        foreach (var cell in order)
        {
            var opposite = SudokuGrid.CellCount - 1 - cell;
            givens[cell] = 0;
            givens[opposite] = 0;
            var rating = SudokuLogic.Rate(givens);
            if (rating.IsSolved && rating.Effort <= maxEffort)
            {
                effort = rating.Effort;
                continue;
            }
            givens[cell] = solution[cell];
            givens[opposite] = solution[opposite];
        }
        return (CreateLevel(givens, solution), effort);
    }

    static DataGame CreateLevel(int[] givens, int[] solution) => new()
    {
        blocks = [.. givens.Zip(solution, (given, digit) => new DataBlock { num = given, canEdit = given == 0, andNum = digit })],
    };
}
