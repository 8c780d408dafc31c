using LanternStreet.Engine.Figures;

namespace LanternStreet.Tests.Figures;

public class WardrobeTests
{
    [Fact]
    public void Everybody_draws_in_every_animation_inside_the_bounds_with_nothing_missing()
    {
        foreach (var (key, person) in Wardrobe.Shared.People)
            foreach (var animation in Wardrobe.Shared.Animations)
            {
                using var paper = new FigureCanvas();
                var figure = new Figure(person);
                for (figure.Turn = -1; figure.Turn <= 1; figure.Turn++)
                {
                    figure.Freeze(animation, .3f * (figure.Turn + 1.5f) * figure.LengthOf(animation));
                    figure.Draw(paper.Canvas);
                }
                Assert.True(paper.MarginIsEmpty || animation == "sleep", $"{key} reaches too far in '{animation}'");
            }
        Assert.Empty(Wardrobe.Shared.Missing);
    }

    [Fact]
    public void Every_part_can_be_worn()
    {
        using var paper = new FigureCanvas();
        foreach (var slot in new[] { "face", "hair", "eyes", "brows", "nose", "mouth", "glasses", "clothes", "shoes" })
            foreach (var part in Wardrobe.Shared.Parts(slot))
            {
                var figure = new Figure(Wardrobe.Shared.Who("player-f"));
                figure.Wear(slot, part);
                figure.Draw(paper.Canvas);
            }
        foreach (var extra in Wardrobe.Shared.Parts("extra"))
            new Figure(new Person { Extras = [extra] }).Draw(paper.Canvas);
        Assert.Empty(Wardrobe.Shared.Missing);
    }

    [Theory]
    [InlineData("<svg><g id='front'></svg>", "line 1: this is no complete SVG.")]
    [InlineData("<svg><g id='front'><text>hair</text></g></svg>", "line 1: people are not drawn with <text>.")]
    [InlineData("<svg><g id='front'><use href='#wig'/></g></svg>", "line 1: there is no #wig in this file.")]
    [InlineData("<svg><g id='front'><circle class='hare' r='9'/></g></svg>", "line 1: nobody has the colour \"hare\".")]
    [InlineData("<svg data-sleeve='long'/>", "line 1: data-sleeve should be a number, not \"long\".")]
    [InlineData(null, "there is no such file.")]
    public void A_broken_part_is_named_and_the_person_is_drawn_without_it(string? svg, string complaint)
    {
        using var folder = new WardrobeFolder();
        if (svg == null) File.Delete(folder.Hair);
        else File.WriteAllText(folder.Hair, svg);

        var wardrobe = new Wardrobe(folder.Path);
        using var paper = new FigureCanvas();
        new Figure(new Person { Look = { ["face"] = "01-soft", ["hair"] = "f01-bob" } }, 0, wardrobe).Draw(paper.Canvas);

        var sentence = Assert.Single(wardrobe.Missing, sentence => sentence.StartsWith("parts/hair/f01-bob.svg"));
        Assert.Contains(complaint, sentence);
        Assert.NotEmpty(paper.Colours);
    }
}
