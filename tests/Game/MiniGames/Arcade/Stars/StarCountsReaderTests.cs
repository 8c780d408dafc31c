using LanternStreet.Game.MiniGames.Arcade.Stars;

namespace LanternStreet.Tests.MiniGames.Arcade.Stars;

public class StarCountsReaderTests
{
    [Theory]
    [InlineData("60 40 | 60", "line 2: the count of kind 2 is missing")]
    [InlineData("60 30 10 | 60 40", "line 1: unexpected word '10'")]
    [InlineData("60 40", "line 1: expected 2 rows, found 1")]
    public void A_fault_is_reported_with_its_line(string lines, string error)
    {
        var file = new LineFile("stars.txt", lines.Split('|'));

        var thrown = Assert.Throws<FormatException>(() => StarCountsReader.Read(file, rows: 2, kinds: 2));

        Assert.Equal($"stars.txt, {error}.", thrown.Message);
    }
}
