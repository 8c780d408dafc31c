using LanternStreet.Engine.Figures;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.DevTools;

/// <summary>Everybody with a name, everything people can do, and a few strangers.</summary>
static class PeoplePage
{
    const int Strangers = 10;
    static readonly string[] bodies = ["woman", "man", "elder", "child"];

    public static Node Make(GameStage stage)
    {
        var wardrobe = Wardrobe.Shared;
        var cast = wardrobe.People.Values.ToArray();

        return Samples.Board(stage.Say("街上的人", "街上的人", "The people of the street"),
            new Column(Gap.Edge)
            {
                Samples.Card(stage.Say("有名字的", "有名字的", "With a name"),
                    new Flow(Gap.Tight).Holding(cast.Select(person => new Portrait(person, 66)))),
                Samples.Card(stage.Say("路过的", "路過的", "Passing by"),
                    new Flow(Gap.Tight).Holding(Enumerable.Range(0, Strangers).Select(i =>
                        new Actor(wardrobe.Stranger(stage.Dice, bodies[i % bodies.Length]), 150, i * .4f)))),
            },
            Samples.Card(stage.Say("会做的事", "會做的事", "What they can do"),
                new Flow(Gap.Block).Holding(wardrobe.Animations.Select((name, i) => Doing(cast[i % cast.Length], name)))));
    }

    static Element Doing(Person person, string animation)
    {
        var actor = new Actor(person, 180);
        actor.Figure.Play(animation);
        return new Column(Gap.Hair) { Align = Place.Middle }.Holding(actor, new Label(animation, TextStyle.Tiny, Role.Soft));
    }
}
