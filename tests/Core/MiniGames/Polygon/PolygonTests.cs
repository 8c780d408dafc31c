/*
 * Checks the polygon puzzle from its level text up to a solved board. PolyPuzzleLevel turns a line
 * of JSON into pieces, Tangram places them by offset, and PolySolver counts the solutions of a
 * level. The placement, hint and damage tests share the small inline level, whose pieces are all
 * solved at offset (0, 0). The tests of the stored levels and of the missing line read the content
 * folder instead.
 */
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Polygon;

namespace LanternStreet.Tests.Core.MiniGames.Polygon;

public class PolygonTests
{
    /// <summary>A board of 2 × 2 cells: two triangles that share the diagonal of the lower left cell, and the rest.</summary>
    const string Level = """
        {"b":[0,0,{"x":2,"y":2}],"p":[{"v":[{"x":0,"y":0},{"x":0,"y":0},{"x":1,"y":0},{"x":0,"y":1},{"x":0,"y":0}],"o":{"x":0,"y":0}},
        {"v":[{"x":1,"y":0},{"x":1,"y":1},{"x":0,"y":1},{"x":1,"y":0}],"o":{"x":0,"y":0}},
        {"v":[{"x":1,"y":0},{"x":2,"y":0},{"x":2,"y":2},{"x":0,"y":2},{"x":0,"y":1},{"x":1,"y":1},{"x":1,"y":0}],"o":{"x":0,"y":0}}]}
        """;

    static string LevelFile => Path.Combine(ContentFixture.Folder, PolyPuzzleLevel.FilePath);

    [Fact]
    public void Every_level_has_one_solution_and_no_two_equal_pieces()
    {
        // The file has one level per line and indexes start at 0, so LastLevel is itself an index
        // and the count is one more.
        Assert.Equal(LeisurePuzzle.Polygons.LastLevel + 1, File.ReadLines(LevelFile).Count());
        Parallel.For(0, LeisurePuzzle.Polygons.LastLevel + 1, index =>
        {
            var level = PolyPuzzleLevel.Load(LevelFile, index);

            // The index stands in both tuples so that a failure in the parallel loop names its
            // level.
            Assert.Equal((index, 1), (index, PolySolver.Solve(level).Solutions));
            Assert.DoesNotContain(level.Pieces, piece => level.Pieces.Any(other => other != piece && PolySolver.AreAlike(other, piece)));
        });
    }

    [Fact]
    public void Pieces_may_share_a_side_but_not_overlap_or_leave_the_board()
    {
        var board = new Tangram(PolyPuzzleLevel.Parse(Level));

        Assert.True(board.Place(0, new GridPoint(0, 0)));
        Assert.True(board.Place(1, new GridPoint(0, 0)));
        // Piece 1 moved by (1, 1) has the corners (2, 1), (2, 2) and (1, 2), just inside the
        // board. Moved by (2, 1), it would reach x = 3.
        Assert.True(board.CanPlace(1, new GridPoint(1, 1)));
        Assert.False(board.CanPlace(1, new GridPoint(2, 1)));
        Assert.False(board.CanPlace(2, new GridPoint(0, -1)));
        Assert.False(board.checkWin());
        Assert.True(board.Place(2, new GridPoint(0, 0)));
        Assert.True(board.checkWin());

        // At (1, 1) the triangle stays on the board but lies on piece 2, which covers the upper
        // right cell.
        Assert.False(board.Place(0, new GridPoint(1, 1))); // a refused piece goes back to the tray
        Assert.Null(board.CellOf(0));
    }

    [Fact]
    public void A_hint_clears_misplaced_pieces_and_fixes_one()
    {
        var board = new Tangram(PolyPuzzleLevel.Parse(Level));
        board.Place(0, new GridPoint(0, 0));
        // The piece fits here, but its place in the solution is (0, 0), so the hint has to move
        // it. Piece 0 is already right and is passed over.
        board.Place(1, new GridPoint(1, 1));

        Assert.Equal(1, board.PlaceNextPiece());

        // A piece fixed by a hint cannot be taken back, so it keeps its cell.
        board.TakeBack(1);
        Assert.Equal(new GridPoint(0, 0), board.CellOf(1));
        Assert.Equal(2, board.PlaceNextPiece());
        Assert.True(board.checkWin());
        Assert.Null(board.PlaceNextPiece());
    }

    /// <summary>
    /// Each row damages the text in one way. A board 3 wide has an area of 6 while the pieces cover
    /// 4, and a board 1 wide is too narrow for piece 3. The corner (1, 3) makes a side to (0, 1),
    /// which is neither straight nor diagonal.
    /// </summary>
    [Theory]
    [InlineData("{\"b\"", "\"b\"", "not a level")]
    [InlineData("\"p\"", "\"q\"", "not a level")]
    [InlineData("{\"x\":2,\"y\":2}]", "{\"x\":3,\"y\":2}]", "do not fill the board")]
    [InlineData("{\"x\":2,\"y\":2}]", "{\"x\":1,\"y\":2}]", "piece 3 does not fit")]
    [InlineData("{\"x\":1,\"y\":1}", "{\"x\":1,\"y\":3}", "45 degrees")]
    [InlineData("{\"x\":2,\"y\":0},{\"x\":2,\"y\":2}", "{\"x\":99999,\"y\":0},{\"x\":99999,\"y\":2}", "12 columns and rows at the most")]
    public void A_damaged_level_is_refused(string text, string replacement, string error)
    {
        var exception = Assert.Throws<FormatException>(() => PolyPuzzleLevel.Parse(Level.Replace(text, replacement)));

        Assert.Contains(error, exception.Message);
    }

    /// <summary>
    /// The index 999 counts from 0, the line in the message from 1.
    /// </summary>
    [Fact]
    public void A_missing_line_is_named() =>
        Assert.Contains("0.jsonl, line 1000", Assert.Throws<FormatException>(() => PolyPuzzleLevel.Load(LevelFile, 999)).Message);
}
