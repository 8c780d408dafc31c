/*
 * Plays pipe levels from the catalogue on a real board, and feeds faulty text to the level reader
 * and the recipe reader. The first test walks through the level numbers in order, turns each wrong
 * cell and asks the board whether the game is over. The fault tests compare whole messages, so
 * wording, line number and column all have to match.
 */
using LanternStreet.Game.MiniGames.Puzzle.Pipes;

namespace LanternStreet.Tests.MiniGames.Puzzle.Pipes;

public class PipeLevelTests
{
    readonly PipeLevelCatalog catalog = new();

    [Fact]
    public void Every_level_begins_unsolved_and_is_solved_by_turning_its_wrong_cells()
    {
        // Faults are collected rather than asserted one by one, so a single run names all the
        // levels that are wrong.
        var faults = new List<string>();
        for (var number = 1; number <= PipeOutRules.LastLevel; number++)
        {
            var board = new PipeGamePlayManager(catalog.GetLevel(number), new Random(1));
            if (board.IsGameOver) faults.Add($"Level {number} is solved before it begins.");
            // The loop also stops when Turn returns false, so a cell that refuses to turn leads to
            // an entry in the list and not to an endless loop.
            foreach (var cell in board.AllCellList.Where(cell => !cell.Redundant))
                while (!cell.IsInRightRotation && board.Turn(cell)) { }
            if (!board.IsGameOver) faults.Add($"Level {number} can't be solved.");
        }
        Assert.Empty(faults);
    }

    [Fact]
    public void A_level_is_the_same_whenever_it_is_opened() =>
        Assert.Equal(catalog.GetLevel(77).CellList, new PipeLevelCatalog().GetLevel(77).CellList);

    /// <summary>
    /// A bar separates the lines. Split keeps the space after it, and that space must not count as
    /// a column: in " 0 4 0" the 4 is still reported in column 2.
    /// </summary>
    [Theory]
    [InlineData("a→ x →a | 0 0 0", "line 1: unknown cell or keyword 'x'")]
    [InlineData("d→ ─ →a | 0 0 0", "line 1: unknown colour 'd'")]
    [InlineData("a→ ─ →a | 0 0", "line 2: the number of turns in column 3 is missing")]
    [InlineData("a→ ─ →a | 0 0 0 1", "line 2: unexpected word '1'")]
    [InlineData("a→ ─ →a | 0 4 0", "line 2: the number of turns in column 2 should be from 0 to 3, not 4")]
    [InlineData("a→ ─ →a | . . | 0 0 0 | 0 0 0", "line 2: expected 3 cells, found 2")]
    [InlineData("a→ ─ →a", "line 1: expected 1 rows of turns, found 0")]
    [InlineData("", "line 1: the rows of cells are missing")]
    [InlineData("exmaple 0", "line 1: unknown cell or keyword 'exmaple'")]
    [InlineData("example", "line 1: the number of the example is missing")]
    [InlineData("praise Super", "line 1: unknown compliment 'Super'")]
    [InlineData("praise Good | praise Good", "line 2: 'praise' is given twice")]
    public void A_fault_in_a_level_is_reported_with_its_line(string lines, string error) =>
        Assert.Equal($"level, {error}.", Assert.Throws<FormatException>(() => PipeLevelReader.Parse(lines.Split('|'))).Message);

    [Theory]
    [InlineData("6 5 4", "line 1: the number of bridges is missing")]
    [InlineData("6 5 4 0 a1", "line 1: the number of decoys should be a number, not 'a1'")]
    [InlineData("6 5 4 0 0", "line 1: a network is missing")]
    [InlineData("6 5 4 0 0 d1", "line 1: unknown colour 'd'")]
    [InlineData("6 5 4 0 0 ab", "line 1: 'ab' is not a network such as ab2")]
    [InlineData("6 5 4 0 0 a1 | 6 5 4 0 0 a1", "line 2: the first level should be greater than 6")]
    [InlineData("# only a comment", "line 1: there is no recipe")]
    public void A_fault_in_a_recipe_is_reported_with_its_line(string lines, string error)
    {
        var file = new LineFile("recipes.txt", lines.Split('|'));

        // The message begins with the name given to the LineFile, while a level parsed from bare
        // lines is called "level".
        Assert.Equal($"recipes.txt, {error}.", Assert.Throws<FormatException>(() => PipeLevelRecipe.ReadAll(file)).Message);
    }
}
