using LanternStreet.Game.MiniGames.Puzzle.Pipes;

namespace LanternStreet.Tests.MiniGames.Puzzle.Pipes;

public class BoardTests
{
    [Theory]
    [InlineData("a→ ─ →a", true)]
    [InlineData("a→ ─ →b", false)]
    [InlineData("a→ ┬ b← | . ↓ab .", true)]
    [InlineData("a→ ┬ b← | . ↓a .", false)]
    [InlineData("a→ ┬ b← | c→ ┴ →abc", true)]
    [InlineData("a→ ─ →a | . b→ ─", false)]   // leaks over the edge of the board
    [InlineData("a→ ┬ →a | . . .", false)]     // leaks into nothing
    [InlineData("a→ ┬ →a | . ─ .", false)]     // leaks at the side of a pipe
    [InlineData("a→ ─ →a | ─ ─ ┐", true)]      // what is empty may be open
    [InlineData(". b↓ . | a→ ╫ →a | . ↓b .", true)]
    [InlineData(". b↓ . | a→ ╱ →b | . ↓a .", false)]
    [InlineData(". b↓ . | a→ ╲ →b | . ↓a .", true)]
    public void It_is_solved_when_every_lantern_has_its_own_colour_and_nothing_leaks(string drawn, bool solved) =>
        Assert.Equal(solved, Board(drawn).IsGameOver);

    [Fact]
    public void Colours_run_in_circles_without_an_end_and_leave_with_the_pipe_that_brought_them()
    {
        var board = Board("a→ ┬ ┐ | →b └ ┘");
        Assert.All(board.AllCellList.Where(cell => cell.PipeCellType == CellType.Middle), cell => Assert.True(cell.HasAnyColor));
        for (var turn = 0; turn < 3; turn++) board.Turn(board.AllCellList[1]);
        Assert.DoesNotContain(board.AllCellList, cell => cell.HasAnyColor);
    }

    [Fact]
    public void Turns_are_taken_back_one_by_one_until_the_level_is_solved()
    {
        var board = Board("a→ ─ ─ →a", "0 1 1 0");
        var first = board.AllCellList[1];
        var second = board.AllCellList[2];
        board.Turn(first);
        board.Turn(first);
        Assert.Equal([first, first, null], [board.Undo(), board.Undo(), board.Undo()]);
        board.Turn(first);
        board.Turn(second);
        Assert.True(board.IsGameOver);
        Assert.Null(board.Undo());
        Assert.False(board.Turn(first));
    }

    [Fact]
    public void A_hint_puts_at_most_four_wrong_cells_right_and_holds_them()
    {
        var board = Board("a→ ─ ─ ─ ─ ─ →a | ┐? . . . . . .", "0 1 1 1 1 1 0 | 1 0 0 0 0 0 0");
        var touched = board.AllCellList[1];
        board.Turn(touched);
        board.Turn(touched);
        var shown = board.GiveHint();
        Assert.Equal(4, shown.Count);
        Assert.All(shown, cell => Assert.True(cell.IsInRightRotation && !board.Turn(cell)));
        Assert.False(board.IsGameOver);
        Assert.Single(board.GiveHint());
        Assert.True(board.IsGameOver);
    }

    static PipeGamePlayManager Board(string drawn, string? turns = null)
    {
        var rows = drawn.Split('|');
        var right = rows.Select(row => string.Concat(row.Trim().Split(' ').Select(_ => "0 ")));
        return new PipeGamePlayManager(PipeLevelReader.Parse(rows.Concat(turns?.Split('|') ?? right)), new Random(1));
    }
}
