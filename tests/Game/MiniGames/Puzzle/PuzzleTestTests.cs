/*
 * Answers one question of the triangle puzzle by dragging its pieces onto the outline, once
 * completely and once with a piece left out. Then it checks the verdict shown and that another
 * question has replaced the first.
 */
using LanternStreet.Game.MiniGames.Puzzle.Triangles;

namespace LanternStreet.Tests.MiniGames.Puzzle;

public class PuzzleTestTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Dragging_every_piece_home_is_right_and_the_next_question_follows(bool dragsAll)
    {
        const int Right = 777042;
        const int Wrong = 777043;
        var game = TestGame.Create();
        var panel = new PuzzleTest(game);
        panel.Open(game);
        game.Advance(1);
        var topic = panel.Texts().First();
        var outline = panel.Find("triangles.outline")!.StageBounds;
        var pieces = panel.All<DragTest>().ToArray();
        var top = pieces.Min(piece => piece.Piece.Home.Row);
        // The smallest home row and column of all pieces are the top left of the outline, from
        // which the targets are measured.
        var left = pieces.Min(piece => piece.Piece.Home.Column);

        // Without its first piece the outline stays incomplete, which must give the text for a
        // wrong answer.
        foreach (var piece in dragsAll ? pieces : pieces[1..])
        {
            var cell = piece.Piece.Cells[0];
            // The piece is gripped at its first cell, counted from its own home. With home row 3
            // and column 4, a cell at row 3, column 5 is row 0, column 1 in the piece; if the
            // outline begins at row 2, column 4, its target is row 1, column 1.
            var (column, row) = (cell.Column - piece.Piece.Home.Column, cell.Row - piece.Piece.Home.Row);
            game.PointerPressed(piece.ToStage(CenterOf(row, column)));
            game.PointerMoved(piece.ToStage(CenterOf(row, column)) + new SKSize(20, 0));
            game.Advance(.3);
            var target = CenterOf(cell.Row - top, cell.Column - left);
            game.PointerMoved(new SKPoint(outline.Left + target.X, outline.Top + target.Y));
            game.PointerReleased(new SKPoint(outline.Left + target.X, outline.Top + target.Y));
            game.Advance(1);
        }
        game.Press("triangles.next");

        Assert.Contains(game.Text(dragsAll ? Right : Wrong), panel.Texts());
        Assert.NotEqual(topic, panel.Texts().First());
    }

    /// <summary>
    /// Neighbouring triangles overlap by one column step, so the middle of column 0 is one whole
    /// step from the left.
    /// </summary>
    static SKPoint CenterOf(int row, int column) =>
        new((column + 1) * TriangleGrid.ColumnStep, (row + .5f) * TriangleGrid.RowHeight);
}
