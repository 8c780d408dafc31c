using LanternStreet.Game.MiniGames.Arcade.Stars;

namespace LanternStreet.Tests.MiniGames.Arcade.Stars;

public class StarBoardTests
{
    [Theory]
    [InlineData("LL. LLI", 0, 0, "I", 4, 80, 1)]                  // empty columns close to the left
    [InlineData("P.. LLL IIS", 0, 1, "P.. IIS", 3, 45, 0)]        // what lies above falls
    [InlineData("PLI LLI SLI", 1, 1, ".I PI SI", 4, 80, 1)]       // both at once
    [InlineData("LIL ILI", 0, 0, "LIL ILI", 0, 0, 0)]             // a star alone does not pop
    public void Neighbours_of_a_kind_pop_together_and_the_rest_falls_and_closes_up(
        string before, int column, int row, string after, int count, int score, int gain)
    {
        var board = Board(before);
        var popped = board.ClearClickedList(board.FindTheSameStar(At(board, column, row)));
        Assert.Equal((count, score, gain), (popped.Count, popped.Score, popped.Gain));
        Assert.Equal(after, Picture(board));
        Assert.Equal(count == 0, board.isFirst);
    }

    [Theory]
    [InlineData(2, 20, 0)]
    [InlineData(3, 45, 0)]
    [InlineData(5, 125, 2)]
    [InlineData(6, 180, 2)]
    [InlineData(7, 245, 3)]
    [InlineData(14, 980, 3)]
    public void Larger_groups_are_worth_more(int count, int score, int gain)
    {
        var popped = new Popped(AttrEnum.IQ, count);
        Assert.Equal((score, gain, score), (popped.Score, popped.Gain, popped.Each * count));
    }

    [Fact]
    public void Two_columns_that_are_emptied_at_once_close_at_once()
    {
        var board = Board("SILIPLS");
        board.ClearClickedList([At(board, 1, 0), At(board, 2, 0), At(board, 4, 0)]);
        Assert.Equal("SILS", Picture(board));
    }

    [Theory]
    [InlineData("ILS LSP", false)]
    [InlineData("ILS LSS", true)]
    [InlineData("", false)]
    public void It_is_over_when_no_two_neighbours_are_alike(string rows, bool goesOn) =>
        Assert.Equal(!goesOn, Board(rows).gameOver);

    [Theory]
    [InlineData("L I S", 0, 0, "I", 3)]     // the kind above the chosen one earns
    [InlineData("L I S", 0, 2, "I", 3)]     // or the one below, at the top
    [InlineData(". . S", 0, 0, "S", 1)]     // a star alone is a column too
    public void A_rocket_takes_the_whole_column(string rows, int column, int row, string earns, int count)
    {
        var board = Board(rows);
        var popped = board.ClearClickedList(board.FindColumnStar(At(board, column, row)));
        Assert.Equal((earns, count), (popped.Attr.ToString()[..1], popped.Count));
        Assert.Empty(board.StarList);
    }

    [Theory]
    [InlineData(1, 1, 9)]
    [InlineData(0, 0, 4)]
    [InlineData(3, 2, 4)]
    public void A_bomb_takes_what_stands_around_a_star(int column, int row, int count)
    {
        var board = Board("LISF ISFL SFLI");
        var star = At(board, column, row);
        var popped = board.ClearClickedList(board.FindAroundStar(star));
        Assert.Equal((star.Attr, count), (popped.Attr, popped.Count));
    }

    [Fact]
    public void New_places_are_dealt_among_the_same_stars()
    {
        var board = Board("LI.. LISF LISF");
        var before = (Places(board), Kinds(board));
        board.RefreshBtnLogic();
        Assert.Equal(before, (Places(board), Kinds(board)));
        Assert.NotEqual("LI.. LISF LISF", Picture(board));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(22)]
    public void A_level_has_a_hundred_stars_in_the_numbers_that_are_written_for_it(int level)
    {
        var board = StarData.CreateStarList(level, new Random(3));
        Assert.Equal(100, board.StarList.Select(star => (star.Column, star.Row)).Distinct().Count());
        var counts = Enum.GetValues<AttrEnum>().Select(kind => board.StarList.Count(star => star.Attr == kind)).Order();
        if (level == 1) Assert.DoesNotContain(board.StarList, star => star.Attr == AttrEnum.SOCIAL);
        else Assert.Equal(StarData.GameMapData(level - 1).Order(), counts);
    }

    [Fact]
    public void Every_level_that_is_written_fills_the_board()
    {
        for (var row = 1; row <= 21; row++) Assert.Equal((5, 100), (StarData.GameMapData(row).Count, StarData.GameMapData(row).Sum()));
        Assert.Empty(StarData.GameMapData(0));
        Assert.Empty(StarData.GameMapData(22));
    }

    static StarBoard Board(string rows) => StarBoard.Read(new Random(5), rows.Split(' '));

    static Star At(StarBoard board, int column, int row) => board.StarList.Single(star => (star.Column, star.Row) == (column, row));

    static string Places(StarBoard board) =>
        string.Join(' ', board.StarList.Select(star => (star.Column, star.Row)).Order());

    static string Kinds(StarBoard board) => string.Concat(board.StarList.Select(star => star.Attr.ToString()[0]).Order());

    static string Picture(StarBoard board)
    {
        var columns = board.StarList.Max(star => star.Column) + 1;
        var rows = board.StarList.Max(star => star.Row) + 1;
        return string.Join(' ', Enumerable.Range(0, rows).Reverse().Select(row => string.Concat(Enumerable.Range(0, columns)
            .Select(column => board.StarList.FirstOrDefault(star => (star.Column, star.Row) == (column, row))?.Attr.ToString()[0] ?? '.'))));
    }
}
