/*
 * Checks the one-line puzzle, in which each connection has to be drawn in one stroke.
 * OneLineLevel.Parse reads and verifies a level, PathReader follows the strokes on it, and
 * GridManager turns point numbers into columns and rows.
 */
using LanternStreet.Core.MiniGames.OneLine;

namespace LanternStreet.Tests.Core.MiniGames.OneLine;

public class OneLineTests
{
    /// <summary>
    /// The solution goes 1, 2, 3, 2, 1. The connection between 2 and 3 is double and holds steps 2
    /// and 3, between the steps 1 and 4 of the others.
    /// </summary>
    const string Triangle = """
        {"startingGridPosition":1,"endGridPositon":2,"solutionPosition":1,"direction":2}=
        {"startingGridPosition":2,"endGridPositon":3,"pathTag":2,"solutions":"2_s,3_e"}=
        {"startingGridPosition":2,"endGridPositon":1,"solutionPosition":4}
        """;

    [Fact]
    public void Arrows_are_one_way_and_double_lines_take_two_passes()
    {
        // The added direction makes the last connection an arrow too, so that 1 to 2 and 2 to 1
        // are separate one-way lines.
        var path = new PathReader(OneLineLevel.Parse(Triangle.Replace("\"solutionPosition\":4}", "\"solutionPosition\":4,\"direction\":2}")));

        Assert.Null(path.Draw(3, 1));
        Assert.Equal(0, path.Draw(1, 2));
        Assert.Null(path.Draw(1, 2)); // the line goes on from its end only
        Assert.Equal([3, 1], path.TargetsFrom(2));
        path.Draw(2, 3);
        path.Draw(3, 2);
        // Three of the four passes are drawn; the way back to 1 is still open.
        Assert.False(path.CheckForWins());
        path.Draw(2, 1);
        Assert.True(path.CheckForWins());
    }

    [Fact]
    public void Taking_the_only_connection_back_frees_the_start()
    {
        var path = new PathReader(OneLineLevel.Parse(Triangle));
        path.Draw(1, 2);

        Assert.Equal(1, path.revertConnection()?.From);

        Assert.Null(path.End);
        Assert.True(path.iSStatingFromRightPosition(3));
        Assert.Null(path.revertConnection());
    }

    /// <summary>
    /// Each case damages one place. With "2_s,4_e" the steps are 1, 2, 4 and 4, so step 3 is
    /// missing.
    /// </summary>
    [Theory]
    [InlineData("\"endGridPositon\":3", "\"endGridPositon\":", "line 2: not a connection")]
    [InlineData("\"endGridPositon\":3", "\"endGridPositon\":101", "there is no grid point 101")]
    [InlineData("2_s,3_e", "2_s,4_e", "the solution has no step 3")]
    [InlineData("2_s,3_e", "2", "'2' is not a step")]
    [InlineData("\"pathTag\":2", "\"pathTag\":3", "leaves a connection open")]
    [InlineData("\"solutionPosition\":4", "\"solutionPosition\":4,\"color\":1", "line 3: not a connection")]
    public void A_damaged_level_is_refused(string text, string replacement, string error)
    {
        var exception = Assert.Throws<FormatException>(() => OneLineLevel.Parse(Triangle.Replace(text, replacement)));

        Assert.Contains(error, exception.Message);
    }

    [Theory]
    [InlineData(1, 1, 0)]
    [InlineData(9, 9, 0)]
    [InlineData(10, 0, 0)]
    [InlineData(11, 1, 1)]
    [InlineData(100, 0, 9)]
    public void A_multiple_of_ten_lies_left_of_its_row(int point, int column, int row)
    {
        // Point 10 is in column 0 of row 0, before points 1 to 9, and point 11 starts row 1.
        Assert.Equal((column, row), GridManager.GetPosForGrid(point));
        Assert.Equal(point, GridManager.PointAt(column, row));
    }
}
