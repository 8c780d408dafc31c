using System.Text.Json;
using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Tests.Shell.Clips;

public class ClipReaderTests
{
    const string ValidClip = """
        { "light": "Noon",
          "shop": 14,
          "cast": {
            "clerk": {"person": "30", "slot": "host"},
            "coin": {"picture": "clip/coin-bed", "x": 770, "width": 360} },
          "script": [
            {"at": 1, "sound": 75},
            {"at": 2, "who": "clerk", "do": "happy"} ],
          "slogan": ["a", "b", "c"] }
        """;

    /// <summary>Each case replaces one text in the valid clip. Single quotes stand for double quotes.</summary>
    [Theory]
    [InlineData("'30'", "'nobody'", 4, "unknown person 'nobody'")]
    [InlineData("clip/coin-bed", "clip/coin-bad", 5, "unknown picture 'clip/coin-bad'")]
    [InlineData("'sound': 75", "'sound': 7", 7, "unknown sound 7")]
    [InlineData("'light': 'Noon',", "", 9, "'light'")]
    [InlineData("14", "99", 2, "unknown shop 99")]
    [InlineData("'slot'", "'solt'", 4, "'solt'")]
    [InlineData("'host'", "'roof'", 4, "the room has no slot 'roof'")]
    [InlineData("'host'", "'host', 'x': 5", 4, "'slot' cannot be combined with 'x'")]
    [InlineData("'person': '30', ", "", 4, "'person' or 'picture' is missing")]
    [InlineData(", 'width': 360", "", 5, "'width' is missing")]
    [InlineData("'at': 1, ", "", 7, "'at'")]
    [InlineData("'sound': 75", "'sound': 75, 'near': 2", 7, "'who' is missing")]
    [InlineData("'who': 'clerk'", "'who': 'clark'", 8, "'clark' is not in the cast")]
    [InlineData("'who': 'clerk'", "'who': 'coin'", 8, "a prop has no")]
    [InlineData("'happy'", "'hapy'", 8, "unknown animation 'hapy'")]
    [InlineData("'do': 'happy'", "'loses': 'cofee'", 8, "unknown extra part 'cofee'")]
    [InlineData("'do': 'happy'", "'burst': 'Frogs'", 8, "ClipBurst")]
    [InlineData("'do': 'happy'", "'say': ['a']", 8, "'say' needs three languages")]
    [InlineData(", 'c'", "", 9, "'slogan' needs three languages")]
    public void A_fault_is_reported_with_file_and_line(string valid, string broken, int line, string error)
    {
        var json = ValidClip.Replace(valid.Replace('\'', '"'), broken.Replace('\'', '"'));

        var message = Assert.Throws<JsonException>(() => ClipReader.Parse("bank.json", json)).Message;

        Assert.StartsWith($"bank.json, line {line}: ", message);
        Assert.Contains(error, message);
    }
}
