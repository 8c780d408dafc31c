using LanternStreet.Game.MiniGames.Arcade.Stars;

namespace LanternStreet.Tests.MiniGames.Arcade.Stars;

public class StarBoardTests
{
    [Theory]
    [InlineData("LL. LLI", 0, 0, "I", 4, 80, 1)]                  // empty columns close to the left
    [InlineData("P.. LLL IIS", 0, 1, "P.. IIS", 3, 45, 0)]        // the stars above fall
    [InlineData("PLI LLI SLI", 1, 1, ".I PI SI", 4, 80, 1)]       // both at once
    [InlineData("LIL ILI", 0, 0, "LIL ILI", 0, 0, 0)]             // a single star does not pop
    public void Adjacent_stars_of_a_kind_pop_together_and_the_gaps_close(
        string before, int column, int row, string after, int count, int score, int gain)
    {
        var board = Parse(before);
        var popped = board.ClearClickedList(board.FindTheSameStar(StarAt(board, column, row)));
        Assert.Equal((count, score, gain), (popped.Count, popped.Score, popped.Gain));
        Assert.Equal(after, Format(board));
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
        var popped = new PoppedGroup(AttrEnum.IQ, count);
        Assert.Equal((score, gain, score), (popped.Score, popped.Gain, popped.ScorePerStar * count));
    }

    [Fact]
    public void Several_emptied_columns_close_in_one_move()
    {
        var board = Parse("SILIPLS");
        board.ClearClickedList([StarAt(board, 1, 0), StarAt(board, 2, 0), StarAt(board, 4, 0)]);
        Assert.Equal("SILS", Format(board));
    }

    [Theory]
    [InlineData("ILS LSP", false)]
    [InlineData("ILS LSS", true)]
    [InlineData("", false)]
    public void The_board_is_over_when_no_adjacent_stars_have_the_same_kind(string rows, bool hasGroup) =>
        Assert.Equal(!hasGroup, Parse(rows).gameOver);

    [Theory]
    [InlineData("L I S", 0, 0, "I", 3)]     // the star above the clicked one decides the attribute
    [InlineData("L I S", 0, 2, "I", 3)]     // at the top, the star below decides
    [InlineData(". . S", 0, 0, "S", 1)]     // a column of one star
    public void A_rocket_pops_the_whole_column(string rows, int column, int row, string gainingKind, int count)
    {
        var board = Parse(rows);
        var popped = board.ClearClickedList(board.FindColumnStar(StarAt(board, column, row)));
        Assert.Equal((gainingKind, count), (popped.Attr.ToString()[..1], popped.Count));
        Assert.Empty(board.StarList);
    }

    [Theory]
    [InlineData(1, 1, 9)]
    [InlineData(0, 0, 4)]
    [InlineData(3, 2, 4)]
    public void A_bomb_pops_a_star_and_those_around_it(int column, int row, int count)
    {
        var board = Parse("LISF ISFL SFLI");
        var star = StarAt(board, column, row);
        var popped = board.ClearClickedList(board.FindAroundStar(star));
        Assert.Equal((star.Attr, count), (popped.Attr, popped.Count));
    }

    [Fact]
    public void Shuffling_keeps_the_occupied_cells_and_the_kinds()
    {
        var board = Parse("LI.. LISF LISF");
        var before = (OccupiedCells(board), Kinds(board));
        board.RefreshBtnLogic();
        Assert.Equal(before, (OccupiedCells(board), Kinds(board)));
        Assert.NotEqual("LI.. LISF LISF", Format(board));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(22)]
    public void A_level_has_a_hundred_stars_with_the_counts_of_its_table_row(int level)
    {
        var board = StarBoardFactory.CreateStarList(level, new Random(3));
        Assert.Equal(100, board.StarList.Select(star => (star.Column, star.Row)).Distinct().Count());
        var counts = Enum.GetValues<AttrEnum>().Select(kind => board.StarList.Count(star => star.Attr == kind)).Order();
        if (level == 1) Assert.DoesNotContain(board.StarList, star => star.Attr == AttrEnum.SOCIAL);
        else Assert.Equal(StarBoardFactory.GameMapData(level - 1).Order(), counts);
    }

    [Fact]
    public void Every_row_of_the_count_table_fills_the_board()
    {
        for (var row = 1; row <= 21; row++)
        {
            var counts = StarBoardFactory.GameMapData(row);
            Assert.Equal((5, 100), (counts.Count, counts.Sum()));
        }
        Assert.Empty(StarBoardFactory.GameMapData(0));
        Assert.Empty(StarBoardFactory.GameMapData(22));
    }

    static StarBoard Parse(string rows) => StarBoard.Parse(new Random(5), rows.Split(' '));

    static Star StarAt(StarBoard board, int column, int row) =>
        board.StarList.Single(star => (star.Column, star.Row) == (column, row));

    static string OccupiedCells(StarBoard board) =>
        string.Join(' ', board.StarList.Select(star => (star.Column, star.Row)).Order());

    static string Kinds(StarBoard board) => string.Concat(board.StarList.Select(star => star.Attr.ToString()[0]).Order());

    /// <summary>Writes a board in the notation of <see cref="Parse"/>.</summary>
    static string Format(StarBoard board)
    {
        var columns = board.StarList.Max(star => star.Column) + 1;
        var rows = board.StarList.Max(star => star.Row) + 1;
        var letters = board.StarList.ToDictionary(star => (star.Column, star.Row), star => star.Attr.ToString()[0]);
        return string.Join(' ', Enumerable.Range(0, rows).Reverse().Select(FormatRow));

        string FormatRow(int row) =>
            string.Concat(Enumerable.Range(0, columns).Select(column => letters.GetValueOrDefault((column, row), '.')));
    }
}
