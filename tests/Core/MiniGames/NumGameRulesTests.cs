/*
 * Checks the number puzzle: the questions of the bank, the cost of a check, the order of the cells
 * and the board that is kept between visits. NumSingle holds the digits, with 0 for an empty cell,
 * while NumGame and NumGameRules act on it for a life.
 */
using LanternStreet.Core.MiniGames.Numbers;
using LanternStreet.Core.MiniGames.Sudoku;
using LanternStreet.Tests.Core.Events;

namespace LanternStreet.Tests.Core.MiniGames;

public class NumGameRulesTests
{
    [Fact]
    public void Every_puzzle_of_the_question_bank_has_one_solution_that_needs_no_guess()
    {
        var questions = EventLife.Tables.AllItems.Where(item => item.itemType == QuestionType.Numbers).ToArray();
        Assert.NotEmpty(questions);
        Assert.All(questions, question =>
        {
            var board = new NumSingle(question);
            int[] digits = [.. Enumerable.Range(0, SudokuGrid.CellCount).Select(cell => board[cell])];
            // One solution alone is not enough, since it might only be found by trying. Rate must
            // also get there by logic.
            Assert.Equal(1, SudokuSolver.CountSolutions(digits));
            Assert.True(SudokuLogic.Rate(digits).IsSolved, $"Question {question.itemId} needs a guess.");
        });
    }

    [Fact]
    public void Every_check_takes_time_and_energy_and_one_wrong_digit_fails_it()
    {
        var life = TestLife.CreateLifeWith(null);
        var board = new NumSingle(new Item { itemAllOption = string.Join(',', new int[SudokuGrid.CellCount]) });
        Assert.NotNull(NumGameRules.RefusalOfCheck(board));
        Assert.False(board.FinishNumSingle());
        var (energy, hour) = (life.PlayerData.energy, life.PlayerData.hour);

        life.NumGame.GameWin(board);
        Assert.True(board.FinishNumSingle());
        // Cells 0 and 1 share a row, so copying the digit of one to the other makes a full board
        // that is surely wrong.
        board.Put(0, board[1]);
        Assert.Null(NumGameRules.RefusalOfCheck(board));
        Assert.False(life.NumGame.CheckGameResult(board));

        // GameWin and the failed check together cost 60 energy and 6 hours; the refused board
        // before them is not part of this sum.
        Assert.Equal((energy - 60, hour + 6), (life.PlayerData.energy, life.PlayerData.hour));
    }

    [Fact]
    public void A_puzzle_is_listed_column_by_column_and_clearing_keeps_its_digits()
    {
        // The second entry of the list belongs to the first column, so the 7 lands in the second
        // row, at index Size, and not at index 1.
        var board = new NumSingle(new Item { itemAllOption = $"0,7,{string.Join(',', new int[SudokuGrid.CellCount - 2])}" });
        Assert.Equal((0, 7), (board[1], board[SudokuGrid.Size]));
        Assert.False(board.Put(SudokuGrid.Size, 3));

        board.Put(1, 4);
        board.ClearInput();
        Assert.Equal((0, 7), (board[1], board[SudokuGrid.Size]));
    }

    [Fact]
    public void A_board_keeps_its_digits_until_it_is_solved()
    {
        var life = EventLife.Create();
        var board = life.NumGame.ResumeBoard();
        var cell = Enumerable.Range(0, SudokuGrid.CellCount).First(cell => !board.IsGiven(cell));
        board.Put(cell, 5);
        Assert.Equal(5, life.NumGame.ResumeBoard()[cell]);

        life.NumGame.GameWin(board);
        // The solved board is full, so one that is not full shows that a new puzzle has begun.
        Assert.False(life.NumGame.ResumeBoard().IsFull);
    }
}
