using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Figures;
using LanternStreet.Engine.Scene;
using SkiaSharp;

namespace LanternStreet.Game.Shell;

/// <summary>People on the pavements of a row of houses.</summary>
sealed class Passers : Node
{
    const int Count = 7;
    const float Size = .17f, Outside = 60;

    readonly float length;
    readonly List<Passer> people = [];
    double time;

    sealed record Passer(Strip Picture, float Y, float Pace, float Phase)
    {
        public float X { get; set; }
    }

    public Passers(float doorsteps, float length, Light light, Random dice)
    {
        this.length = length;
        var cast = Wardrobe.Shared.People.Values.ToArray();
        for (var i = 0; i < Count; i++)
        {
            var leftwards = i % 2 == 0;
            var figure = new Figure(cast[dice.Next(cast.Length)]) { Light = color => Art.Lit(color, light) };
            figure.Turn = leftwards ? -1 : 1;
            var pavement = i % 3 == 0 ? 112 : 12;
            people.Add(new Passer(new Strip(figure, "walk", Size), doorsteps + pavement, (leftwards ? -1 : 1) * dice.Next(24, 40), dice.NextSingle())
            {
                X = (i + dice.NextSingle()) * length / Count,
            });
        }
    }

    protected override void Update(float seconds)
    {
        time += seconds;
        foreach (var person in people)
        {
            person.X += person.Pace * seconds;
            if (person.X > length + Outside) person.X = -Outside;
            if (person.X < -Outside) person.X = length + Outside;
        }
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        foreach (var person in people) person.Picture.Draw(canvas, person.X, person.Y, (float)time + person.Phase);
    }

    protected override void Gone()
    {
        foreach (var person in people) person.Picture.Dispose();
    }
}
