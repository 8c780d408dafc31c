using LanternStreet.Core.MiniGames.Triangles;

namespace LanternStreet.Tests.Core.MiniGames;

public class TriangleBoardTests
{
    // Two rows of six triangles; each piece is a third of them.
    const string Strip = "1,2,3,4,5,6,11,12,13,14,15,16;1,2,11,12;3,4,13,14;5,6,15,16";

    [Fact]
    public void Pieces_that_cover_the_outline_solve_it_also_in_each_others_places()
    {
        var board = new TriangleBoard(new Item { itemAllOption = Strip });
        var (first, second, third) = (board.Pieces[0], board.Pieces[1], board.Pieces[2]);
        Assert.True(board.Place(first, second.Home));
        Assert.True(board.Place(second, first.Home));
        Assert.True(board.Place(third, first.Home));
        Assert.False(board.IsSolved); // two pieces on top of each other

        Assert.True(board.Place(third, third.Home));
        Assert.True(board.IsSolved);
    }

    [Theory]
    [InlineData(0, 1)] // the triangles would point the other way
    [InlineData(1, 1)] // outside the outline
    public void A_piece_that_does_not_fit_leaves_the_board(int row, int column)
    {
        var board = new TriangleBoard(new Item { itemAllOption = Strip });
        board.Place(board.Pieces[0], board.Pieces[0].Home);

        Assert.False(board.Place(board.Pieces[0], new Triangle(row, column)));
        Assert.Null(board.Pieces[0].Position);
    }
}
