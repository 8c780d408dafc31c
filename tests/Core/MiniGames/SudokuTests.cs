/*
 * Checks the sudoku from the stored levels to a completed board. DataGame parses 81 cells, each
 * with a solution in andNum and the shown digit in num, where 0 is empty. SudokuBoard acts on the
 * selected cell, so the tests call Select before SetNumber or a hint. Cells are numbered row by
 * row from 0, and full boards come from SudokuSolver with fixed seeds.
 */
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Sudoku;

namespace LanternStreet.Tests.Core.MiniGames;

public class SudokuTests
{
    const int Corner = 0;

    static readonly string folder = Path.Combine(ContentFixture.Folder, DataGame.Folder);

    [Fact]
    public void Every_level_has_one_solution_that_needs_no_guess()
    {
        // Faults are collected instead of asserted at once, so that one run names all bad levels.
        var faults = new List<string>();
        for (var number = 1; number <= LeisurePuzzle.Sudoku.LastLevel; number++)
        {
            int[] digits = [.. DataGame.Load(folder, number).blocks.Select(block => block.num)];
            if (SudokuSolver.CountSolutions(digits) != 1) faults.Add($"Level {number} has not exactly one solution.");
            if (!SudokuLogic.Rate(digits).IsSolved) faults.Add($"Level {number} needs a guess.");
        }
        Assert.Empty(faults);
    }

    [Theory]
    [InlineData("\"andNum\":1}", "\"andNum\":12}", "line 2: cell 1 has the solution 12")]
    [InlineData("\"andNum\":1}", "\"andNum\":2}", "line 2: cell 1 repeats the solution 2 of its row, column or box")]
    [InlineData("\"andNum\":1}", "\"num\":3,\"canEdit\":false,\"andNum\":1}", "line 2: cell 1 is given, but is not its solution")]
    [InlineData("\"andNum\":1}", "\"answer\":1}", "line 2: ")]
    [InlineData("{\"andNum\":1}, ", "", "line 1: expected 81 cells, found 80")]
    public void A_damaged_level_is_reported_with_its_line(string valid, string damaged, string error)
    {
        var rows = SudokuSolver.CreateFullBoard(new Random(1)).Chunk(9).ToArray();
        // Shifting all digits by the same amount keeps the solution valid and gives the first cell
        // a 1, which the test data rely on. With a shift of 4, 4 becomes 1 and 3 becomes (3 - 4 +
        // 9) % 9 + 1 = 9.
        var shift = rows[0][0];
        var cells = rows.Select(row => string.Join(", ", row.Select(digit => $"{{\"andNum\":{(digit - shift + 9) % 9 + 1}}}")));
        var json = $"{{\"blocks\":[\n{string.Join(",\n", cells)}\n]}}";
        // The undamaged text must pass, so that the error below can come only from the damage.
        Assert.Equal(81, DataGame.Parse("Level_1.json", json).blocks.Count);

        // Only the first match is replaced, which is cell 1. A plain Replace would damage all nine
        // cells with a 1.
        var position = json.IndexOf(valid, StringComparison.Ordinal);
        var broken = json.Remove(position, valid.Length).Insert(position, damaged);

        Assert.StartsWith($"Level_1.json, {error}", Assert.Throws<FormatException>(() => DataGame.Parse("Level_1.json", broken)).Message);
    }

    [Fact]
    public void A_digit_clears_the_marks_around_it_and_one_undo_brings_all_back()
    {
        var board = CreateEmptyBoard();
        board.PencilOn = true;
        // Cells 1 and 8 share the row of the corner, 9 and 72 its column, and 20 its box.
        int[] peers = [1, 8, 9, 20, 72];
        // The corner comes last and so stays selected when the pencil is put away and the digit is
        // entered.
        foreach (var cell in peers.Append(Corner))
        {
            board.Select(cell);
            board.SetNumber(5);
        }
        board.PencilOn = false;
        board.SetNumber(5);
        Assert.DoesNotContain(board.blocks, block => block.HasMark(5));

        // Another cell is selected first, to show that Undo also returns the selection to the
        // corner.
        board.Select(40);
        board.Undo();
        Assert.Equal([.. peers.Append(Corner).Order()], board.blocks.Where(block => block.HasMark(5)).Select(block => block.Index));
        Assert.Equal((0, Corner), (board.blocks[Corner].num, board.CurrentSelectedIndex));
    }

    [Fact]
    public void The_same_digit_again_and_a_hint_on_a_right_cell_change_and_cost_nothing()
    {
        var life = TestLife.CreateLifeWith(null);
        var board = CreateEmptyBoard();
        board.Select(Corner);
        Assert.True(life.Sudoku.GetHint(board));
        // The first hint has filled the cell with its solution, so the second finds nothing to do
        // and is not counted.
        Assert.False(life.Sudoku.GetHint(board));
        Assert.False(board.SetNumber(board.blocks[Corner].num));

        Assert.Equal(1, life.PlayerData.SudokuTips);
        // One undo empties the history, so the refused hint and the repeated digit have left no
        // entry in it.
        board.Undo();
        Assert.False(board.CanUndo);
    }

    [Fact]
    public void Another_solution_than_the_stored_one_solves_the_board_too()
    {
        var board = CreateEmptyBoard();
        // The board stores the solution of seed 1 and is filled with that of seed 7, so completion
        // must follow from the rules of sudoku and not from andNum.
        var solution = SudokuSolver.CreateFullBoard(new Random(7));
        foreach (var (cell, digit) in solution.Index())
        {
            // Asked before each digit, so the board may be complete only after the 81st.
            Assert.False(board.IsGameCompleted);
            board.Select(cell);
            board.SetNumber(digit);
        }
        Assert.True(board.IsGameCompleted);
    }

    /// <summary>
    /// Sets only the solutions, so that num stays 0 and all cells are open to the player.
    /// </summary>
    static SudokuBoard CreateEmptyBoard()
    {
        var solution = SudokuSolver.CreateFullBoard(new Random(1));
        return new SudokuBoard(new DataGame { blocks = [.. solution.Select(digit => new DataBlock { andNum = digit })] });
    }
}
