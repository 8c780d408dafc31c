using System.Globalization;
using System.Numerics;
using LanternStreet.Core.MiniGames.Tiles;

namespace LanternStreet.Tests.Core.MiniGames;

public class TileGameTests
{
    static readonly IReadOnlyList<TileLayout> Layouts = TileLayout.LoadAll(Path.Combine(ContentFixture.Folder, "levels/tiles"));

    [Theory]
    [InlineData("ABCA", "AABC", false)]
    [InlineData("ABBCB", "AC", false)]
    [InlineData("ABCDEFG", "ABCDEFG", true)]
    [InlineData("AABCDEA", "BCDE", false)] // the seventh tile completes a triple
    public void The_bar_groups_equal_tiles_and_removes_triples(string taken, string left, bool isFull)
    {
        var bar = new SlotManager();

        foreach (var (index, letter) in taken.Index()) bar.AddToSlot(new GameItem(index, letter - 'A'));

        Assert.Equal(left, string.Concat(bar.Items.Select(tile => (char)('A' + tile.ItemType))));
        Assert.Equal(isFull, bar.IsFull);
    }

    [Theory]
    [InlineData("0,0|50,50|500,0", false)]
    [InlineData("0,0|99.5,0|500,0\n", false)]
    [InlineData("0,0|100,0|50,-100", true)] // the edges only touch
    public void A_tile_is_free_unless_a_later_one_overlaps_it_in_any_culture(string line, bool isFree)
    {
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        culture.NumberFormat.NumberDecimalSeparator = ",";
        culture.NumberFormat.NumberGroupSeparator = ".";
        CultureInfo.CurrentCulture = culture;
        var layout = TileLayout.Parse(line);

        Assert.Equal(isFree, layout.IsFree(0, layout.AllTiles));
        Assert.True(layout.IsFree(1, layout.AllTiles));
    }

    [Theory]
    [InlineData("0,0|1,1")]
    [InlineData("0,0|1,1|2")]
    [InlineData("0,0|1,1|x,2")]
    public void A_broken_layout_is_refused(string line) => Assert.Throws<FormatException>(() => TileLayout.Parse(line));

    [Fact]
    public void A_new_level_is_written_as_it_is_read_and_never_replaces_another()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        Vector2[] positions = [new(-50, 0), new(50, 12.5f), new(0, 100)];

        Assert.True(TileLayout.TryWrite(folder, 4, positions));
        Assert.False(TileLayout.TryWrite(folder, 4, []));

        Assert.Equal(positions, TileLayout.Parse(File.ReadAllText(Path.Combine(folder, "4.txt"))).Positions);
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Every_deal_can_be_cleared_and_the_last_level_repeats()
    {
        for (var seed = 1; seed <= 20; seed++)
        {
            var game = new MatchGame(Layouts, new Random(seed));
            var tilesTaken = 0;
            foreach (var level in (int[])[1, 2, 3, 3])
            {
                Assert.Equal(level, game.lv);
                tilesTaken += game.Field.Layout.Count;
                ClearLevel(game);
                Assert.Empty(game.Bar.Items);
            }
            Assert.Equal((tilesTaken * 20, tilesTaken / 3), (game.score, game.point));
        }
    }

    [Fact]
    public void A_single_pile_is_dealt_so_that_it_can_be_cleared()
    {
        var pile = TileLayout.Parse(string.Join('|', Enumerable.Repeat("0,0", 60)));

        ClearLevel(new MatchGame([pile], new Random(1)));
    }

    [Fact]
    public void Covered_tiles_cannot_be_taken_and_a_full_bar_ends_the_game()
    {
        var game = new MatchGame([Layouts[2]], new Random(1));
        Assert.Null(game.Take(game.Field.AllGameItems.First()));

        while (!game.IsOver) Assert.NotNull(game.Take(game.Field.AllGameItems.Last()));

        Assert.Equal(SlotManager.Capacity, game.Bar.Items.Count);
        Assert.Null(game.Take(game.Field.AllGameItems.Last()));
    }

    /// <summary>Plays the solver's moves by the rules of the game.</summary>
    internal static void ClearLevel(MatchGame game)
    {
        var tiles = game.Field.AllGameItems.ToArray();
        var order = TileSolver.Solve(game.Field.Layout, [.. tiles.Select(tile => tile.ItemType)])!;
        var moves = order.Select(index => game.Take(tiles[index])).ToList();
        Assert.DoesNotContain(null, moves);
        Assert.True(moves[^1]!.ClearedLevel);
    }
}
