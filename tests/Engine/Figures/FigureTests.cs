using LanternStreet.Engine.Figures;
using SkiaSharp;

namespace LanternStreet.Tests.Figures;

public class FigureTests
{
    [Fact]
    public void A_movement_ends_after_its_repeats_and_the_person_rests()
    {
        var figure = new Figure(new Person());
        var ended = 0;
        figure.Play("wave", times: 2, whenDone: () => ended++);
        var length = figure.LengthOf("wave");

        figure.Advance(length * 1.9f);
        Assert.Equal(("wave", 0), (figure.Playing, ended));

        figure.Advance(length * .2f);
        figure.Advance(length * 5);
        Assert.Equal(("stand", 1), (figure.Playing, ended));
    }

    [Fact]
    public void What_waits_for_the_end_can_play_the_next_movement()
    {
        var figure = new Figure(new Person());
        figure.Play("greet", times: 1, whenDone: () => figure.Play("speak"));
        figure.Advance(60);
        Assert.Equal("speak", figure.Playing);
    }

    [Fact]
    public void Everybody_stays_inside_the_bounds()
    {
        foreach (var (key, person) in Wardrobe.Shared.People)
            foreach (var movement in Wardrobe.Shared.Animations.Except(["sleep"]))
            {
                using var paper = new Paper();
                var figure = new Figure(person);
                for (figure.Turn = -1; figure.Turn <= 1; figure.Turn++)
                    for (var at = 0f; at < 1; at += .2f)
                    {
                        figure.Freeze(movement, at * figure.LengthOf(movement));
                        figure.Draw(paper.Canvas);
                    }
                Assert.True(paper.MarginIsEmpty, $"{key} reaches too far in '{movement}'");
            }
    }

    [Fact]
    public void The_light_of_the_hour_reaches_every_colour()
    {
        using var paper = new Paper();
        new Figure(Wardrobe.Shared.Who("player-f")) { Light = _ => SKColors.Blue }.Portrait(paper.Canvas, 0, -300, 80);
        Assert.All(paper.Colours, colour => Assert.Equal((0, 0), (colour.Red, colour.Green)));
    }
}
