using System.Text.Json;
using LanternStreet.Engine.Figures;

namespace LanternStreet.Tests.Figures;

public class FigureTests
{
    [Fact]
    public void An_animation_ends_after_its_repeats_and_the_idle_animation_starts()
    {
        var figure = new Figure(new Person());
        var ended = 0;
        figure.Play("wave", times: 2, whenDone: () => ended++);
        var length = figure.DurationOf("wave");

        figure.Advance(length * 1.9f);
        Assert.Equal(("wave", 0), (figure.CurrentAnimation, ended));

        figure.Advance(length * .2f);
        figure.Advance(length * 5);
        Assert.Equal(("stand", 1), (figure.CurrentAnimation, ended));
    }

    [Fact]
    public void The_end_callback_can_play_the_next_animation()
    {
        var figure = new Figure(new Person());
        figure.Play("greet", times: 1, whenDone: () => figure.Play("speak"));
        figure.Advance(60);
        Assert.Equal("speak", figure.CurrentAnimation);
    }

    [Theory]
    [InlineData("cheer", 0)]
    [InlineData("cheer", .45f)]
    [InlineData("happy", -.45f)]
    public void Raised_hands_are_not_hidden_by_long_hair(string animation, float turn)
    {
        var figure = new Figure(Wardrobe.Shared.GetPerson("player-f")) { Turn = turn };
        figure.SetColour("hand", "00ff00");
        for (var time = 0f; time < figure.DurationOf(animation); time += .15f)
        {
            using var bitmap = new FigureCanvas();
            figure.Freeze(animation, time);
            figure.Draw(bitmap.Canvas);
            var hands = bitmap.PositionsOf(colour => colour is { Red: < 60, Green: > 180 }).ToArray();
            Assert.Contains(hands, point => point.X < -figure.HeadRadius);
            Assert.Contains(hands, point => point.X > figure.HeadRadius);
        }
    }

    [Fact]
    public void The_light_is_applied_to_every_colour()
    {
        using var bitmap = new FigureCanvas();
        new Figure(Wardrobe.Shared.GetPerson("player-f")) { Light = _ => SKColors.Blue }.DrawPortrait(bitmap.Canvas, 0, -300, 80);
        Assert.All(bitmap.Colours, colour => Assert.Equal((0, 0), (colour.Red, colour.Green)));
    }

    [Theory]
    [InlineData("briefcase", 1)]
    [InlineData("noodles", 1)]
    [InlineData("cane", -1)]
    public void A_carried_item_is_visible_in_every_animation_that_leaves_the_hands_free(string item, int side)
    {
        string[] handsFull =
        [
            "hold-noodle", "read", "read-letter", "sit-read", "type", "write", "notes", "notes-speak", "work", "train", "sleep",
            "ride", "push-bicycle",
        ];
        foreach (var animation in Wardrobe.Shared.Animations.Except(handsFull))
            for (var turn = -.6f; turn < 1; turn += .6f)
            {
                using var bitmap = new FigureCanvas();
                var person = new Person { Look = { ["clothes"] = "01-tee" }, Extras = [item + "#00ff00"] };
                var figure = new Figure(person) { Turn = turn };
                figure.Freeze(animation, .2f);
                figure.Draw(bitmap.Canvas);
                var seen = bitmap.PositionsOf(colour => colour.Green > 150 && colour.Red < 90 && colour.Blue < 90).ToArray();
                Assert.True(seen.Length > 0, $"{item} has vanished in '{animation}', turned {turn}");
                if (turn == 0 && animation == "stand") Assert.Equal(side, Math.Sign(seen.Average(place => place.X)));
            }
    }

    [Fact]
    public void Random_people_use_only_existing_parts_and_depend_only_on_the_seed()
    {
        using var bitmap = new FigureCanvas();
        foreach (var body in Wardrobe.Shared.Choices.Bodies.Keys)
            for (var seed = 0; seed < 60; seed++)
            {
                var person = Person.Random(new Random(seed), body);
                new Figure(person).Draw(bitmap.Canvas);
                Assert.Equal(person.Look, Person.Random(new Random(seed), body).Look);
            }
        Assert.Empty(Wardrobe.Shared.Errors);
    }

    [Theory]
    [InlineData("man"), InlineData("woman"), InlineData("child"), InlineData("elder")]
    public void A_neck_joins_the_head_to_the_body(string body)
    {
        using var bitmap = new FigureCanvas();
        var person = new Person { Body = body, Look = { ["face"] = "11-small", ["clothes"] = "01-tee" } };
        var figure = new Figure(person);
        figure.Draw(bitmap.Canvas);

        // Going down from the middle of the face to the chest, no pixel shows the background.
        var top = figure.FaceCenter.Y;
        var gaps = bitmap.PositionsOf(colour => colour.Alpha < 255)
            .Where(point => Math.Abs(point.X) < 6 && point.Y > top && point.Y < top + 130);
        Assert.Empty(gaps);
    }

    [Fact]
    public void A_person_survives_being_saved()
    {
        using var folder = new WardrobeFolder();
        folder.Write("people.json", JsonSerializer.Serialize(Wardrobe.Shared.People, JsonSerializerOptions.Web));
        var loaded = new Wardrobe(folder.Path).People;

        foreach (var (key, person) in Wardrobe.Shared.People) Assert.Equivalent(person, loaded[key], strict: true);
    }
}
