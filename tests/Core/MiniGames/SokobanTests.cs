/*
 * Checks the box-pushing game: the stored maps, the messages of the map parser, and the moves and
 * undo of the board. The tests write a map on one line with " | " between its rows, and the local
 * Parse turns that into the lines of a file called 7.txt. SokobanBoard then plays on the parsed
 * map.
 */
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Sokoban;

namespace LanternStreet.Tests.Core.MiniGames;

public class SokobanTests
{
    static readonly string folder = Path.Combine(ContentFixture.Folder, SokobanMap.Folder);

    [Fact]
    public void Every_level_loads_and_a_sample_of_them_can_be_solved()
    {
        for (var level = 1; level <= LeisurePuzzle.BoxPushing.LastLevel; level++)
        {
            var map = SokobanMap.Load(folder, level);
            // All maps pass through the parser, but the solver gets only the first ten and each
            // 25th.
            var isSample = level <= 10 || level % 25 == 0;
            if (isSample) Assert.True(SokobanSolver.Solve(map) is { Count: > 0 }, $"Level {level} cannot be solved.");
        }
    }

    /// <summary>
    /// Faults of a single square or row name their own line. Wrong numbers of players, boxes or
    /// targets show only when the whole map is read, so they name the last line.
    /// </summary>
    [Theory]
    [InlineData("1,1,1 | 1,2,1 | 1,1", "line 3: expected 3 squares, found 2")]
    [InlineData("1,1,1,1 | 1,2,4,1 | 1,1,1,1", "line 2: unknown square '4'")]
    [InlineData("1,1,1,1 | 1,8,5,1 | 1,1,1,1", "line 3: expected one player, found 0")]
    [InlineData("1,1,1,1,1 | 1,2,3,0,1 | 1,1,1,1,1", "line 3: found 1 boxes for 0 targets")]
    [InlineData("1,1,1,1,1 | 1,2,3,5,0 | 1,1,1,1,1", "line 2: there is no wall at column 5")]
    public void A_fault_in_a_level_is_reported_with_its_line(string lines, string error) =>
        Assert.Equal($"7.txt, {error}.", Assert.Throws<FormatException>(() => Parse(lines)).Message);

    /// <summary>
    /// In these rows 0 is floor, 1 wall, 2 the player, 3 a box and 5 a target; 7 is the player on a
    /// target and 8 a box on one. In the fourth row R gives 1,5,2,3,0,1, and L brings the player
    /// back onto the target while the box stays, since boxes are not pulled.
    /// </summary>
    [Theory]
    [InlineData("1,2,3,5,0,1", "R", "1,0,2,8,0,1", true)]
    [InlineData("1,2,8,5,3,1", "R", "1,0,7,8,3,1", false)] // from one target to the next
    [InlineData("1,2,3,3,5,1", "R", "1,2,3,3,5,1", false)] // two boxes
    [InlineData("1,7,3,0,0,1", "RL", "1,7,0,3,0,1", false)] // a player who starts on a target
    [InlineData("1,2,8,0,0,1", "R", "1,0,7,3,0,1", false)] // off the target again
    public void A_step_pushes_one_box_if_there_is_room(string row, string steps, string result, bool isWon)
    {
        var board = new SokobanBoard(Parse($"1,1,1,1,1,1 | {row} | 1,1,1,1,1,1"));
        foreach (var step in steps) board.Move(step == 'R' ? Direction.RIGHT : Direction.LEFT);

        // Row 1 is the middle line of the map, between the two walls.
        Assert.Equal(result, string.Join(',', Enumerable.Range(0, 6).Select(column => (int)board[new Square(1, column)])));
        Assert.Equal(isWon, board.gameWin);
    }

    [Fact]
    public void Undo_returns_boxes_and_the_count_of_those_on_targets()
    {
        var board = new SokobanBoard(Parse("1,1,1,1,1,1,1 | 1,2,3,5,5,3,1 | 1,1,1,1,1,1,1"));
        board.Move(Direction.RIGHT);
        // The first step pushes the box onto the target in column 3, the second on to the one in
        // column 4. The count of boxes on targets therefore stays at 1.
        board.Move(Direction.RIGHT);
        Assert.Equal((1, 2), (board.currentCompleteNum, board.steps));

        board.Undo();
        board.Undo();
        // With no step left, Undo returns null and the step count stays at 0.
        Assert.Null(board.Undo());
        Assert.Equal((0, 0, new Square(1, 1)), (board.currentCompleteNum, board.steps, board.Player));
        Assert.Equal(TileType.BOX, board[new Square(1, 2)]);
    }

    static SokobanMap Parse(string lines) => SokobanMap.Parse("7.txt", lines.Replace(" | ", "\n", StringComparison.Ordinal));
}
