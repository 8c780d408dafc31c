using System.Text.Json;
using LanternStreet.Engine.Figures;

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
    public void The_light_of_the_hour_reaches_every_colour()
    {
        using var paper = new FigureCanvas();
        new Figure(Wardrobe.Shared.Who("player-f")) { Light = _ => SKColors.Blue }.Portrait(paper.Canvas, 0, -300, 80);
        Assert.All(paper.Colours, colour => Assert.Equal((0, 0), (colour.Red, colour.Green)));
    }

    [Theory]
    [InlineData("briefcase", 1)]
    [InlineData("noodles", 1)]
    [InlineData("cane", -1)]
    public void A_hand_keeps_what_it_carries(string thing, int side)
    {
        string[] handsFull = ["read", "type", "write", "work", "train", "sleep"];
        foreach (var animation in Wardrobe.Shared.Animations.Except(handsFull))
            for (var turn = -.6f; turn < 1; turn += .6f)
            {
                using var paper = new FigureCanvas();
                var person = new Person { Look = { ["clothes"] = "01-tee" }, Extras = [thing + "#00ff00"] };
                var figure = new Figure(person) { Turn = turn };
                figure.Freeze(animation, .2f);
                figure.Draw(paper.Canvas);
                var seen = paper.PlacesOf(colour => colour.Green > 150 && colour.Red < 90 && colour.Blue < 90).ToArray();
                Assert.True(seen.Length > 0, $"{thing} has vanished in '{animation}', turned {turn}");
                if (turn == 0 && animation == "stand") Assert.Equal(side, Math.Sign(seen.Average(place => place.X)));
            }
    }

    [Fact]
    public void Strangers_find_everything_they_wear_and_the_same_dice_make_the_same_stranger()
    {
        using var paper = new FigureCanvas();
        foreach (var body in Wardrobe.Shared.Choices.Bodies.Keys)
            for (var seed = 0; seed < 60; seed++)
            {
                var person = Person.Random(new Random(seed), body);
                new Figure(person).Draw(paper.Canvas);
                Assert.Equal(person.Look, Person.Random(new Random(seed), body).Look);
            }
        Assert.Empty(Wardrobe.Shared.Missing);
    }

    [Fact]
    public void A_person_survives_being_saved()
    {
        foreach (var person in Wardrobe.Shared.People.Values)
        {
            var json = JsonSerializer.Serialize(person, FigureJson.Default.Person);
            var again = JsonSerializer.Deserialize(json, FigureJson.Default.Person)!;
            Assert.Equivalent(person, again, strict: true);
        }
    }
}
