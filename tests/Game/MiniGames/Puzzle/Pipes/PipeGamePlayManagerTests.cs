using LanternStreet.Game.MiniGames.Puzzle.Pipes;

namespace LanternStreet.Tests.MiniGames.Puzzle.Pipes;

public class PipeGamePlayManagerTests
{
    [Theory]
    [InlineData("a→ ─ →a", true)]
    [InlineData("a→ ─ →b", false)]
    [InlineData("a→ ┬ b← | . ↓ab .", true)]
    [InlineData("a→ ┬ b← | . ↓a .", false)]
    [InlineData("a→ ┬ b← | c→ ┴ →abc", true)]
    [InlineData("a→ ─ →a | . b→ ─", false)]   // leaks over the edge of the board
    [InlineData("a→ ┬ →a | . . .", false)]     // leaks into a blank cell
    [InlineData("a→ ┬ →a | . ─ .", false)]     // leaks at the side of a pipe
    [InlineData("a→ ─ →a | ─ ─ ┐", true)]      // an empty pipe cannot leak
    [InlineData(". b↓ . | a→ ╫ →a | . ↓b .", true)]
    [InlineData(". b↓ . | a→ ╱ →b | . ↓a .", false)]
    [InlineData(". b↓ . | a→ ╲ →b | . ↓a .", true)]
    public void A_board_is_solved_when_every_lantern_has_its_own_colour_and_nothing_leaks(string cells, bool solved) =>
        Assert.Equal(solved, CreateBoard(cells).IsGameOver);

    [Fact]
    public void A_colour_fills_a_loop_and_drains_when_its_supply_is_cut()
    {
        var board = CreateBoard("a→ ┬ ┐ | →b └ ┘");
        Assert.All(board.AllCellList.Where(cell => cell.PipeCellType == CellType.Middle), cell => Assert.True(cell.HasAnyColor));
        for (var turn = 0; turn < 3; turn++) board.Turn(board.AllCellList[1]);
        Assert.DoesNotContain(board.AllCellList, cell => cell.HasAnyColor);
    }

    [Fact]
    public void Turns_can_be_undone_one_by_one_until_the_level_is_solved()
    {
        var board = CreateBoard("a→ ─ ─ →a", "0 1 1 0");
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
    public void A_hint_solves_and_locks_at_most_four_wrong_cells()
    {
        var board = CreateBoard("a→ ─ ─ ─ ─ ─ →a | ┐? . . . . . .", "0 1 1 1 1 1 0 | 1 0 0 0 0 0 0");
        var turnedCell = board.AllCellList[1];
        board.Turn(turnedCell);
        board.Turn(turnedCell);
        var hinted = board.GiveHint();
        Assert.Equal(4, hinted.Count);
        Assert.All(hinted, cell => Assert.True(cell.IsInRightRotation && !board.Turn(cell)));
        Assert.False(board.IsGameOver);
        Assert.Single(board.GiveHint());
        Assert.True(board.IsGameOver);
    }

    /// <summary>Parses a board whose rows are separated by "|". Without turns, the cells lie as drawn.</summary>
    static PipeGamePlayManager CreateBoard(string cells, string? turns = null)
    {
        var rows = cells.Split('|');
        var noTurns = rows.Select(row => string.Concat(row.Trim().Split(' ').Select(_ => "0 ")));
        return new PipeGamePlayManager(PipeLevelReader.Parse(rows.Concat(turns?.Split('|') ?? noTurns)), new Random(1));
    }
}
