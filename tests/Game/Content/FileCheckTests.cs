/*
 * Puts one faulty file into a small content folder and expects a fault that names the right file
 * and line. Both theories go through AssertFault, which writes the shared tables and art, adds the
 * file of the case and runs the check passed to it. The first covers levels, the second pictures,
 * films, sounds and the source code that names them.
 */
using LanternStreet.Tests.Content.Checks;

namespace LanternStreet.Tests.Content;

/// <summary>Each case is a content folder with one file besides those that all of them have.</summary>
public class FileCheckTests
{
    const string Film = """
        {"poster": {"at": 1, "x": 2}, "shots": [{"subtitle": ["a", "b", "c"], "sound": "toot", "layers": [
          {"picture": "city/bank", "colors": "--wall:#fff;--door:#fff"},
          {"picture": "city/bakn"}]}]}
        """;

    const string Map = """
        <map width="2" height="2"><layer name="Tile Layer 1"><data encoding="csv">
        1,2,
        0,99
        </data></layer></map>
        """;

    /// <summary>
    /// The two texts supply the wording of level faults: with 2 and 2 filled in, the second one
    /// reads "There is no tile at 2, 2." The service is the cinema row that expects
    /// films/3001.json.
    /// </summary>
    static readonly (string, string)[] Tables =
    [
        ("CommonContent/minigames", """
            {"id":778521,"content_en":"It is damaged."}
            {"id":778527,"content_en":"There is no tile at {0}, {1}."}
            """),
        ("Services", """{"id":3001,"serviceType":9,"sprite":"3001"}"""),
    ];

    /// <summary>
    /// Paths are relative to levels/. The fault can concern another file than the one written: a
    /// lone sokoban/2.txt makes level 1 missing. One file can also have two faults, as
    /// polygon/0.jsonl does. Some numbers are sums over the file: 28 + 24 + 20 + 16 + 11 gives 99
    /// stars, one too few, and two tiles are no multiple of 3.
    /// </summary>
    [Theory]
    [InlineData("sokoban/2.txt", "1,1,1\n1,2,1\n1,1", "sokoban/2.txt:3: expected 3 squares, found 2.")]
    [InlineData("sokoban/2.txt", "", "sokoban/1.txt: The game opens the levels 1 to 150. Add this one.")]
    [InlineData("sokoban/151.txt", "", "sokoban/151.txt: The game opens only the levels 1 to 150. Rename or delete this file.")]
    [InlineData("ball/Level3.tmx", "<map>\n<layer>", "ball/Level3.tmx:2: It is damaged.")]
    [InlineData("ball/Level3.tmx", Map, "ball/Level3.tmx:3: There is no tile at 2, 2.")]
    [InlineData("match3/5.txt", "moves 9", "match3/5.txt:1: The level has no field.")]
    [InlineData("oneline/level_1.txt", "{", "oneline/level_1.txt:1: not a connection")]
    [InlineData("pattern/Level1.txt", "WW\nWW\n\nleft 1 R", "pattern/Level1.txt: The level is solved before it begins.")]
    [InlineData("polygon/0.jsonl", "{}", "polygon/0.jsonl:1: not a level")]
    [InlineData("polygon/0.jsonl", "{}", "polygon/0.jsonl: The file has 1 lines and needs 399")]
    [InlineData("sudoku/Easy/Level_1.json", "{\n?", "sudoku/Easy/Level_1.json:2: ")]
    [InlineData("tiles/1.txt", "0,0|1,1", "tiles/1.txt:1: A layout needs a multiple of 3 tiles")]
    [InlineData("pipes/3.txt", "a→ ─ →a\n0 x 0", "pipes/3.txt:2: the number of turns in column 2")]
    [InlineData("pipes/3.txt", "a→ ─ →a\n0 0 0", "pipes/3.txt: The level is solved before it begins.")]
    [InlineData("pipes/3.txt", "example 7\na→ ─ →a\n0 1 0", "pipes/3.txt: There is no examples/7.txt.")]
    [InlineData("stars.txt", "28 24 20 16 11", "stars.txt:1: the row has 99 stars instead of 100.")]
    public void A_level_that_cannot_be_played_is_reported(string file, string text, string fault) =>
        AssertFault($"levels/{file}", text, $"levels/{fault}", ContentChecks.FindLevelFaults);

    /// <summary>
    /// Source code is reported by its bare file name, other files by their path in the content
    /// folder. A name put together from parts, like city/{name}, must not be reported, whereas a
    /// plain misspelt one must. Writing films/3002.json breaks the link from both sides: the cinema
    /// lacks film 3001, and no service shows 3002.
    /// </summary>
    [Theory]
    [InlineData("art/city/shop.svg", "<svg viewBox='0 0 9 9'>\n<text/></svg>", "art/city/shop.svg:2: unknown element")]
    [InlineData("art/icon/coin.svg", "<svg><path d='M0 0H99'/></svg>", "art/icon/coin.svg: An icon is a single <path>")]
    [InlineData("art/drink/tea.svg", "<svg viewBox='0 0 100 100'/>", "art/drink/tea.svg: The picture needs viewBox=\"0 0 200 200\"")]
    [InlineData("art/look.css", "/* */\nnoon", "art/look.css:2: expected")]
    [InlineData("art/city/lantern.svg", "<svg viewBox='0 0 9 9'/>", "art/city/lantern.svg: The slot \"sign\" is missing")]
    [InlineData("art/people/rig.json", "{\n?", "art/people/rig.json:2: invalid JSON.")]
    [InlineData("art/people/people.json", "{\n?", "art/people/people.json:2: invalid JSON.")]
    [InlineData("art/people/people.json", "{\n\"7\": null}", "art/people/people.json:2: \"7\" should be an object.")]
    [InlineData("src/Panel.cs", "Get(\"city/bank\")\nGet(\"city/bakn\")", "Panel.cs:2: There is no picture art/city/bakn.svg.")]
    [InlineData("src/Panel.cs", "Get($\"city/{name}\")\nGet($\"city/{name}_1\")", "")]
    [InlineData("src/Panel.cs", "new Button { Icon = \"coni\" }", "Panel.cs:1: There is no icon art/icon/coni.svg.")]
    [InlineData("src/Panel.cs", "colors: \"--wall:#fff;--wlal:#fff\"", "Panel.cs:1: No picture uses the colour --wlal.")]
    [InlineData("films/3002.json", "", "Services.jsonl:1: The cinema shows this film, but there is no films/3001.json.")]
    [InlineData("films/3002.json", "", "films/3002.json: No row of Services shows this film.")]
    [InlineData("films/3001.json", "{\n\"poster\": {\"at\": 14, \"x\": 2}, \"shots\": []}", "films/3001.json:2: The poster shows the film at 14 s")]
    [InlineData("films/3001.json", "{\n?", "films/3001.json:2: The JSON is broken near column 1: ")]
    [InlineData("films/3001.json", "{\"poster\": {\"at\": \"1\"}}", "films/3001.json:1: 'at' cannot hold this value.")]
    [InlineData("films/3001.json", "{\"shots\": [{\n\"sonud\": 1}]}", "films/3001.json:2: There is no key 'sonud'. The keys here are subtitle, sound,")]
    [InlineData("films/3001.json", "{\"shots\": []}", "films/3001.json:1: Missing keys: 'poster'.")]
    [InlineData("films/3001.json", Film, "films/3001.json:1: There is no sound \"toot\"")]
    [InlineData("films/3001.json", Film, "films/3001.json:2: The picture city/bank does not use the colour --door.")]
    [InlineData("films/3001.json", Film, "films/3001.json:3: There is no art/city/bakn.svg.")]
    [InlineData("clips/bank.json", "{\n?", "clips/bank.json:2: ")]
    [InlineData("sound/effects.txt", "23 click\n  gogn 1 1", "sound/effects.txt:2: unknown instrument 'gogn'")]
    [InlineData("sound/effects.txt", "23 click\n  wood 5", "sound/effects.txt: There is no sound 19. Sfx.TaskDone names it.")]
    [InlineData("sound/music/Tune.txt", "tmepo 90", "sound/music/Tune.txt:1: unknown setting 'tmepo'")]
    public void A_picture_or_sound_that_cannot_be_used_is_reported(string file, string text, string fault) =>
        AssertFault(file, text, fault, folder => ContentChecks.FindArtFaults(folder, Path.Combine(folder, "src")));

    /// <summary>
    /// Creates the folder, runs the given check on it and looks for a fault that starts with the
    /// expected text. The file path uses forward slashes and is relative to the folder.
    /// </summary>
    static void AssertFault(string file, string text, string expected, Func<string, IReadOnlyList<ContentFault>> find)
    {
        var faults = ContentFixture.With(Tables, folder =>
        {
            // Makes city/bank and --wall valid, so that only the misspelt names in the cases,
            // city/bakn and --wlal, are at fault. It doesn't use --door, which the film relies on.
            ContentFixture.Write(folder, "art/city/bank.svg", "<svg viewBox='0 0 9 9' fill='var(--wall,red)'/>");
            ContentFixture.Write(folder, "art/people/rig.json", "{}");
            ContentFixture.Write(folder, "sound/music/README.md", "");
            // Gives src a file even in cases that bring no code, because the art check is pointed
            // at that folder.
            ContentFixture.Write(folder, "src/Scene.cs", "");
            // Written last, so that a case can replace one of the shared files, as those for
            // art/people/rig.json do.
            ContentFixture.Write(folder, file, text);
            return find(folder);
        });

        // The folder lacks much that a full one has, so other files may have faults. A passing
        // case asks only that its own file has none, and compares the bare name because source
        // files are reported that way.
        if (expected == "") Assert.DoesNotContain(faults, fault => fault.File == Path.GetFileName(file));
        else Assert.Contains(faults, fault => fault.ToString().StartsWith(expected));
    }
}
