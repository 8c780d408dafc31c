using LanternStreet.Engine.Figures;

namespace LanternStreet.Tests.Figures;

public class WardrobeTests
{
    [Theory]
    [InlineData("rig.json", "neckHalfWidth", "neckW", "line 1: missing key \"neckHalfWidth\".")]
    [InlineData("rig.json", "\"head\"", "\"tail\": 1, \"head\"", "line 2: unknown key \"tail\".")]
    [InlineData("rig.json", "[1, 1, ", "[", "line 2: expected 5 numbers.")]
    [InlineData("people.json", "eyeGap", "eyegap", "line 2: unknown key \"eyegap\".")]
    [InlineData("people.json", ": 1", ": \"wide\"", "line 2: \"eyeGap\" should be a number.")]
    [InlineData("people.json", "face", "hat", "line 3: unknown key \"hat\".")]
    [InlineData("people.json", "skin", "skn", "line 4: unknown key \"skn\".")]
    [InlineData("people.json", "ffd9bd", "pink", "line 4: invalid colour \"pink\".")]
    [InlineData("people.json", "colours", "look", "line 4: duplicate key \"look\".")]
    [InlineData("people.json", "\"look\":", "\"look\"", "line 3: invalid JSON.")]
    [InlineData("strangers.json", "hairColours", "hairColors", "line 2: missing key \"hairColours\".")]
    public void A_faulty_table_throws_with_file_and_line(string file, string oldText, string newText, string message)
    {
        using var folder = new WardrobeFolder();
        folder.Replace(file, oldText, newText);

        var error = Assert.Throws<ArtException>(new Wardrobe(folder.Path).LoadAll);
        Assert.StartsWith($"{file}, {message}", error.Message);
    }

    [Theory]
    [InlineData("length", "duration", "line 1: missing key \"length\".")]
    [InlineData("Tilt", "Tlit", "line 2: unknown key \"Tlit\".")]
    [InlineData(", 2]", "]", "line 2: expected pairs of time and value.")]
    [InlineData("slots", "slot", "line 3: unknown key \"slot\".")]
    [InlineData("mouth", "lips", "line 3: unknown key \"lips\".")]
    [InlineData(": \"\"", ": \"grni\"", "line 3: there is no part mouth/grni.")]
    [InlineData("\"mouth\": \"\"", "\"holdL\": [[0, \"\"], [1, \"cpu\"]]", "line 3: there is no part extra/cpu.")]
    public void A_faulty_animation_is_reported_with_file_and_line(string oldText, string newText, string message)
    {
        using var folder = new WardrobeFolder();
        folder.Replace("anim/stand.json", oldText, newText);
        var wardrobe = new Wardrobe(folder.Path);
        wardrobe.LoadAll();

        Assert.StartsWith($"anim/stand.json, {message}", Assert.Single(wardrobe.Errors));
    }

    [Theory]
    [InlineData("people.json", "01-soft", "01-sfot", "line 3: there is no part face/01-sfot.")]
    [InlineData("people.json", "\"body\"", "\"extras\": [\"scarf#1f9a6a\"], \"body\"", "line 1: there is no part extra/scarf.")]
    [InlineData("people.json", "woman", "wman", "line 1: unknown body \"wman\".")]
    [InlineData("strangers.json", "\"parts\": {}", "\"parts\": {\"hair\": [\"f02\"]}", "line 2: there is no part hair/f02.")]
    [InlineData("parts/clothes/new.svg", "", "<svg data-shoes='boot'/>", "line 1: there is no part shoes/boot.")]
    public void A_missing_part_is_reported_where_it_is_named(string file, string oldText, string newText, string message)
    {
        using var folder = new WardrobeFolder();
        if (oldText == "") folder.Write(file, newText);
        else folder.Replace(file, oldText, newText);
        var wardrobe = new Wardrobe(folder.Path);
        wardrobe.LoadAll();

        Assert.StartsWith($"{file}, {message}", Assert.Single(wardrobe.Errors));
    }

    [Theory]
    [InlineData("clothes", "<svg data-sleeve='long'/>", "data-sleeve should be a number, not \"long\".")]
    [InlineData("clothes", "<svg data-sleve='1'/>", "unknown attribute \"data-sleve\".")]
    [InlineData("clothes", "<svg data-cuff='cloth-x'/>", "unknown colour \"cloth-x\".")]
    [InlineData("extra", "<svg/>", "missing attribute \"data-on\" on <svg>.")]
    [InlineData("extra", "<svg data-on='torso'/>", "unknown data-on \"torso\".")]
    [InlineData("extra", "<svg data-on='head'><g id='over'/></svg>", "unknown layer \"over\".")]
    [InlineData("nose", "<svg><g opacity='.5'/></svg>", "unknown <g> attribute \"opacity\".")]
    [InlineData("nose", "<svg><circle r='9' fill='none'/></svg>", "missing attribute \"stroke-width\" on <circle>.")]
    public void A_part_with_something_that_its_slot_does_not_read_is_reported(string slot, string svg, string message)
    {
        using var folder = new WardrobeFolder();
        folder.Write($"parts/{slot}/new.svg", svg);
        var wardrobe = new Wardrobe(folder.Path);
        wardrobe.LoadAll();

        Assert.StartsWith($"parts/{slot}/new.svg, line 1: {message}", Assert.Single(wardrobe.Errors));
    }

    [Fact]
    public void Everybody_draws_in_every_animation_inside_the_bounds_with_nothing_missing()
    {
        foreach (var (key, person) in Wardrobe.Shared.People)
            foreach (var animation in Wardrobe.Shared.Animations)
            {
                using var bitmap = new FigureCanvas();
                var figure = new Figure(person);
                for (figure.Turn = -1; figure.Turn <= 1; figure.Turn++)
                {
                    figure.Freeze(animation, .3f * (figure.Turn + 1.5f) * figure.DurationOf(animation));
                    figure.Draw(bitmap.Canvas);
                }
                Assert.True(bitmap.MarginIsEmpty || animation == "sleep", $"{key} reaches too far in '{animation}'");
            }
        Assert.Empty(Wardrobe.Shared.Errors);
    }

    [Fact]
    public void Every_part_can_be_worn()
    {
        using var bitmap = new FigureCanvas();
        foreach (var slot in new[] { "face", "hair", "eyes", "brows", "nose", "mouth", "glasses", "clothes", "shoes" })
            foreach (var part in Wardrobe.Shared.Parts(slot))
            {
                var figure = new Figure(Wardrobe.Shared.GetPerson("player-f"));
                figure.Wear(slot, part);
                figure.Draw(bitmap.Canvas);
            }
        foreach (var extra in Wardrobe.Shared.Parts("extra"))
            new Figure(new Person { Extras = [extra] }).Draw(bitmap.Canvas);
        Assert.Empty(Wardrobe.Shared.Errors);
    }

    [Theory]
    [InlineData("<svg><g id='front'></svg>", "line 1: invalid XML.")]
    [InlineData("<svg><g id='front'><text>hair</text></g></svg>", "line 1: unknown element \"text\".")]
    [InlineData("<svg><g id='front'><use href='#wig'/></g></svg>", "line 1: there is no #wig in this file.")]
    [InlineData("<svg><g id='front'><circle class='hare' r='9'/></g></svg>", "line 1: unknown class \"hare\".")]
    [InlineData("<svg data-sleeve='1'/>", "line 1: unknown attribute \"data-sleeve\".")]
    [InlineData(null, "there is no such file.")]
    public void A_faulty_part_is_reported_and_the_person_is_drawn_without_it(string? svg, string expected)
    {
        using var folder = new WardrobeFolder();
        if (svg == null) File.Delete(folder.Hair);
        else File.WriteAllText(folder.Hair, svg);

        var wardrobe = new Wardrobe(folder.Path);
        using var bitmap = new FigureCanvas();
        new Figure(new Person { Look = { ["face"] = "01-soft", ["hair"] = "f01-bob" } }, 0, wardrobe).Draw(bitmap.Canvas);

        var message = Assert.Single(wardrobe.Errors, error => error.StartsWith("parts/hair/f01-bob.svg"));
        Assert.Contains(expected, message);
        Assert.NotEmpty(bitmap.Colours);
    }
}
