using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Scene;
using SkiaSharp;

namespace LanternStreet.Game.Shell;

/// <summary>Cars on the road in front of a row of houses, in two lanes.</summary>
sealed class Traffic : Parade
{
    const int EachWay = 4;
    const float FarLane = 42, NearLane = 82, Outside = 170;
    static readonly string[] Paints = ["#ff6b6b", "#4ecdc4", "#ffd166", "#7f7bff", "#f78fb3", "#5aa9e6"];

    public Traffic(float doorsteps, float length, Random dice) : base(length, Outside)
    {
        for (var i = 0; i < 2 * EachWay; i++)
        {
            var leftwards = i < EachWay;
            Add(new Car(Paints[dice.Next(Paints.Length)], (leftwards ? -1 : 1) * dice.Next(90, 150))
            {
                X = (i % EachWay + dice.NextSingle() * .8f) * length / EachWay,
                Y = doorsteps + (leftwards ? FarLane : NearLane),
            });
        }
    }

    sealed class Car : Mover
    {
        public Car(string paint, float pace) : base(pace) =>
            Add(new Dressed((light, _) => new Body(Art.Get("city/car", light, colors: $"--c:{paint}"))) { ScaleX = Math.Sign(pace) });
    }

    sealed class Body : Node
    {
        readonly Artwork artwork;

        public Body(Artwork artwork)
        {
            this.artwork = artwork;
            // The headlights reach far ahead.
            Frozen = 150;
        }

        protected override void Draw(SKCanvas canvas) => canvas.DrawPicture(artwork.Picture);
    }
}
