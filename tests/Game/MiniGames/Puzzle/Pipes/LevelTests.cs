using LanternStreet.Game.MiniGames.Puzzle.Pipes;

namespace LanternStreet.Tests.MiniGames.Puzzle.Pipes;

public class LevelTests
{
    const int LastLevel = 250;

    readonly LevelBook book = new();

    [Fact]
    public void Every_level_begins_unsolved_and_is_solved_by_touching_its_wrong_cells()
    {
        var faults = new List<string>();
        for (var number = 1; number <= LastLevel; number++)
        {
            var board = new PipeGamePlayManager(book.Level(number), new Random(1));
            if (board.IsGameOver) faults.Add($"Level {number} is solved before it begins.");
            foreach (var cell in board.AllCellList.Where(cell => !cell.Redundant))
                while (!cell.IsInRightRotation && board.Turn(cell)) { }
            if (!board.IsGameOver) faults.Add($"Level {number} can't be solved.");
        }
        Assert.Empty(faults);
    }

    [Fact]
    public void A_level_is_the_same_whenever_it_is_opened() =>
        Assert.Equal(book.Level(77).CellList, new LevelBook().Level(77).CellList);

    [Theory]
    [InlineData("a→ x →a | 0 0 0", "'x' is no cell.")]
    [InlineData("d→ ─ →a | 0 0 0", "'d' is no colour.")]
    [InlineData("a→ ─ →a | 0 0", "equally wide")]
    [InlineData("", "equally wide")]
    public void A_level_that_is_drawn_wrongly_says_why(string drawn, string mistake) =>
        Assert.Contains(mistake, Assert.Throws<FormatException>(() => LevelReader.Parse(drawn.Split('|'))).Message);
}
