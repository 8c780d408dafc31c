/*
 * Checks the tile-matching game from layout text to finished levels. TileLayout parses positions,
 * MatchLevelManager deals tile types onto them, SlotManager is the bar that collects taken tiles,
 * and MatchGame joins them and keeps level, score and points. A tile can be taken while no later
 * tile of the field overlaps it. A full bar ends the game.
 */
using System.Globalization;
using System.Numerics;
using LanternStreet.Core.MiniGames.Tiles;

namespace LanternStreet.Tests.Core.MiniGames;

public class TileGameTests
{
    static readonly IReadOnlyList<TileLayout> Layouts = TileLayout.LoadAll(Path.Combine(ContentFixture.Folder, "levels/tiles"));

    /// <summary>
    /// A new tile goes next to its equals, so the last A of ABCA moves in front of B. In the last
    /// row the bar holds six tiles when the third A arrives; the triple is removed before the bar
    /// counts as full.
    /// </summary>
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

    /// <summary>
    /// Tiles are 100 wide and high: a distance of 99.5 still overlaps, one of 100 does not.
    /// </summary>
    [Theory]
    [InlineData("0,0|50,50|500,0", false)]
    [InlineData("0,0|99.5,0|500,0\n", false)]
    [InlineData("0,0|100,0|50,-100", true)] // the edges only touch
    public void A_tile_is_free_unless_a_later_one_overlaps_it_in_any_culture(string line, bool isFree)
    {
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        // In this culture the point separates groups, so a parser that used it would read 99.5 as
        // 995 and find the first tile free.
        culture.NumberFormat.NumberDecimalSeparator = ",";
        culture.NumberFormat.NumberGroupSeparator = ".";
        CultureInfo.CurrentCulture = culture;
        var field = MatchLevelManager.GenerateLevel(TileLayout.Parse(line), new Random(1));

        Assert.Equal(isFree, field.IsFree(field.AllGameItems[0]));
        // The second tile is free even where it overlaps the first, because only later tiles
        // cover.
        Assert.True(field.IsFree(field.AllGameItems[1]));
    }

    /// <summary>
    /// The first row is well formed, but two tiles make no triple. The others lack a coordinate or
    /// hold one that is no number.
    /// </summary>
    [Theory]
    [InlineData("0,0|1,1")]
    [InlineData("0,0|1,1|2")]
    [InlineData("0,0|1,1|x,2")]
    public void A_broken_layout_is_refused(string line) => Assert.Throws<FormatException>(() => TileLayout.Parse(line));

    [Fact]
    public void A_new_level_is_written_as_it_is_read_and_never_replaces_another()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        // A negative and a fractional coordinate have to survive writing and reading.
        Vector2[] positions = [new(-50, 0), new(50, 12.5f), new(0, 100)];

        Assert.True(TileLayout.TryWrite(folder, 4, positions));
        // Level 4 exists by now, so the empty list is refused, and the positions read below are
        // still the first ones.
        Assert.False(TileLayout.TryWrite(folder, 4, []));

        Assert.Equal(positions, TileLayout.Parse(File.ReadAllText(Path.Combine(folder, "4.txt"))).Positions);
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_field_is_dealt_in_triples_of_any_type()
    {
        var deals = Enumerable.Range(1, 20).Select(seed => MatchLevelManager.GenerateLevel(Layouts[0], new Random(seed))).ToArray();

        // Types are counted for each deal by itself, since counts that are only divisible in total
        // could leave a field that cannot be cleared.
        var triples = deals.SelectMany(deal => deal.AllGameItems.CountBy(tile => tile.ItemType)).ToArray();
        Assert.All(triples, type => Assert.Equal(0, type.Value % SlotManager.TripleSize));
        Assert.Equal(Enumerable.Range(0, GameItem.TypeCount), triples.Select(type => type.Key).Distinct().Order());
    }

    [Fact]
    public void A_cleared_field_leads_to_the_next_level_and_the_last_one_repeats()
    {
        var game = new MatchGame([OpenLayout(tiles: 3), OpenLayout(tiles: 30), OpenLayout(tiles: 6)], new Random(1));

        // After the third and last layout the level stays at 3 and its six tiles are dealt again.
        foreach (var (level, tiles) in ((int, int)[])[(1, 3), (2, 30), (3, 6), (3, 6)])
        {
            Assert.Equal((level, tiles), (game.lv, game.Field.AllGameItems.Count));
            ClearLevel(game);
            Assert.Empty(game.Bar.Items);
        }
        // The four rounds have 3 + 30 + 6 + 6 = 45 tiles, at 20 score each, and 15 triples, at one
        // point each.
        Assert.Equal((45 * 20, 15), (game.score, game.point));
    }

    [Fact]
    public void Covered_tiles_cannot_be_taken_and_a_full_bar_ends_the_game()
    {
        var game = new MatchGame([Layouts[2]], new Random(1));
        // The first tile of this layout lies under a later one, so Take returns null.
        Assert.Null(game.Take(game.Field.AllGameItems[0]));

        while (!game.IsOver) Assert.NotNull(game.Take(game.Field.AllGameItems[^1]));

        Assert.Equal(SlotManager.Capacity, game.Bar.Items.Count);
        // The last tile of the field is covered by none, so it is refused here only because the
        // game is over.
        Assert.Null(game.Take(game.Field.AllGameItems[^1]));
    }

    /// <summary>A layout on which no tile covers another.</summary>
    internal static TileLayout OpenLayout(int tiles) =>
        TileLayout.Parse(string.Join('|', Enumerable.Range(0, tiles).Select(column => $"{column * 100},0")));

    /// <summary>Takes all tiles of an open layout, type by type.</summary>
    internal static void ClearLevel(MatchGame game)
    {
        // Sorting by type completes each triple before the next type starts, so the bar never
        // fills. OrderBy reads all tiles before the first Take, which lets Take change the field,
        // and ToList makes the moves happen.
        var moves = game.Field.AllGameItems.OrderBy(tile => tile.ItemType).Select(game.Take).ToList();
        Assert.True(moves[^1]!.ClearedLevel);
    }
}
