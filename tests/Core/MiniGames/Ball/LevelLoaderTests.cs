/*
 * Checks how LevelLoader turns the text of a map file into a BallLevel, and how it reports a file
 * that it cannot use. TextOf builds a small valid map around Rows, with room for extra XML, and
 * Parse loads it under a fixed name. The tests either look at the tiles of that level or damage
 * one place in the text and expect a BallLevelException.
 */
using LanternStreet.Core.MiniGames.Ball;

namespace LanternStreet.Tests.Core.MiniGames.Ball;

public class LevelLoaderTests
{
    /// <summary>
    /// Row 3 leaves cells blank after the 13, and they must count as empty. The 70 in the last row
    /// makes no tile either, which leaves a hole at column 5.
    /// </summary>
    const string Rows = "1,0,0,0,0,0,0,0,0,2,\n0,0,0,0,0,0,0,0,0,0,\n0,0,0,0,0,0,0,0,0,0,\n0,0,13,,,,,,,,\n13,13,13,13,13,70,13,13,13,13";

    [Fact]
    public void Rows_are_read_from_the_top_and_end_at_minus_one()
    {
        var level = Parse();

        Assert.Equal((0, 3), (level.Start.X, level.Start.Y));
        Assert.Equal(BallTile.Roof, level[2, 0]);
        Assert.Equal(BallTile.Roof, level[9, -1]);
        Assert.Equal(BallTile.Empty, level[5, -1]);
        // Tiles are centred on whole numbers, so ten columns reach from -0.5 to 9.5, and rows -1
        // to 3 from -1.5 to 3.5.
        Assert.Equal((-.5f, 9.5f, -1.5f, 3.5f), (level.Left, level.Right, level.Bottom, level.Top));
    }

    [Theory]
    [InlineData("x=\"4\" y=\"2\"", 4, 2)] // in tiles, from the bottom
    [InlineData("x=\"256\" y=\"128\" width=\"64\" height=\"64\"", 4, 2)] // as the editor saves it: in pixels, from the top
    public void Tile_objects_are_placed(string place, int x, int y)
    {
        // In pixels, x 256 / 64 is column 4. A y of 128 is the lower edge of the second row from
        // the top, which is row 2 when the lowest is -1. The second object has no gid and must not
        // disturb the loading.
        var level = Parse(more: $"<objectgroup><object id=\"1\" gid=\"5\" {place}/><object id=\"2\" x=\"1\" y=\"1\"/></objectgroup>");

        Assert.Equal(BallTile.RedPlatform, level[x, y]);
    }

    [Fact]
    public void Other_layers_are_ignored()
    {
        var level = Parse(more: "<layer name=\"Notes\"><data encoding=\"base64\">?</data></layer>");

        // The level has nine roof tiles in the bottom row and one at (2, 0), which is taken off
        // here.
        Assert.Equal(9, level.Tiles.Count(tile => tile.Kind == BallTile.Roof) - 1);
    }

    [Theory]
    [InlineData("1,", "0,", 778525)]
    [InlineData(",2,", ",1,", 778525)]
    [InlineData(",2,", ",0,", 778526)]
    [InlineData("0,0,13,", "0,0,12,", 778527)]
    [InlineData("0,0,13,", "0,0,2147483661,", 778528)]
    [InlineData("csv", "base64", 778524)]
    [InlineData("infinite=\"0\"", "infinite=\"1\"", 778522)]
    [InlineData("width=\"10\" height", "width=\"2000000000\" height", 778523)]
    [InlineData("orthogonal", "hexagonal", 778521)]
    [InlineData("</map>", "", 778521)]
    [InlineData("<map", "<!DOCTYPE map [<!ENTITY file SYSTEM \"file:///etc/passwd\">]><map", 778521)]
    public void A_file_that_cannot_be_used_is_reported_with_name_and_reason(string correct, string wrong, int reasonId)
    {
        var text = TextOf(Rows, "");
        // Only the first match is replaced, so each text to damage must occur first at the
        // intended place. For example, the first "1," is the start tile, and without it the level
        // has no start.
        var damaged = text[..text.IndexOf(correct)] + wrong + text[(text.IndexOf(correct) + correct.Length)..];

        var error = Assert.Throws<BallLevelException>(() => LevelLoader.Parse("Level7.tmx", damaged));

        Assert.Equal(("Level7.tmx", reasonId), (error.FileName, error.TextId));
    }

    /// <summary>
    /// A missing file raises the same exception type as a damaged one, and names the file without
    /// its folder.
    /// </summary>
    [Fact]
    public void A_missing_file_is_reported() =>
        Assert.Equal("Level12.tmx", Assert.Throws<BallLevelException>(() => LevelLoader.Load("nowhere", 12)).FileName);

    static BallLevel Parse(string more = "") => LevelLoader.Parse("Level1.tmx", TextOf(Rows, more));

    /// <summary>
    /// The tileset path leads nowhere, so a level must load without reading the tileset.
    /// </summary>
    static string TextOf(string rows, string more) => $"""
        <map orientation="orthogonal" width="10" height="5" tilewidth="64" tileheight="64" infinite="0">
         <tileset firstgid="1" source="/nowhere/World1.tsx"/>
         <layer id="1" name="Tile Layer 1">
          <data encoding="csv">
        {rows}
        </data>
         </layer>
         {more}
        </map>
        """;
}
