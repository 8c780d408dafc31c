using LanternStreet.Engine.Figures;
using SkiaSharp;

namespace LanternStreet.Tests.Figures;

public class WardrobeTests
{
    [Fact]
    public void Everybody_draws_in_every_movement_with_nothing_missing()
    {
        using var paper = new Paper();
        foreach (var key in Wardrobe.Shared.People.Keys)
        {
            var figure = new Figure(Wardrobe.Shared.Who(key));
            foreach (var movement in Wardrobe.Shared.Motions)
            {
                figure.Turn = movement.Length % 3 - 1;
                figure.Freeze(movement, .3f);
                figure.Draw(paper.Canvas);
            }
        }
        Assert.Empty(Wardrobe.Shared.Missing);
    }

    [Fact]
    public void Every_part_can_be_worn()
    {
        using var paper = new Paper();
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
    [InlineData("<svg><g id='front'></svg>", "people/parts/hair/f1-bob.svg cannot be read")]
    [InlineData("<svg><g id='front'><text>hair</text></g></svg>", "people/parts/hair/f1-bob.svg uses <text>, which people are not drawn with.")]
    [InlineData("<svg><g id='front'><use href='#wig'/></g></svg>", "people/parts/hair/f1-bob.svg refers to '#wig', which it does not contain.")]
    [InlineData("<svg><g id='front'><circle class='hare' r='9'/></g></svg>", "people/parts/hair/f1-bob.svg has the colour 'hare', which nobody has.")]
    [InlineData(null, "people/parts/hair/f1-bob.svg is not there.")]
    public void A_broken_part_is_named_and_the_person_is_drawn_without_it(string? svg, string complaint)
    {
        using var folder = new WardrobeFolder();
        if (svg == null) File.Delete(folder.Hair);
        else File.WriteAllText(folder.Hair, svg);

        var wardrobe = new Wardrobe(folder.Path);
        using var paper = new Paper();
        new Figure(new Person { Look = { ["face"] = "1-soft", ["hair"] = "f1-bob" } }, 0, wardrobe).Draw(paper.Canvas);

        Assert.StartsWith(complaint, Assert.Single(wardrobe.Missing, sentence => sentence.Contains("hair")));
        Assert.NotEmpty(paper.Colours);
    }
}
