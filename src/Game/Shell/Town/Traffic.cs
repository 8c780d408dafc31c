using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Scene;
using SkiaSharp;

namespace LanternStreet.Game.Shell;

/// <summary>Cars on the road in front of a row of houses, in two lanes.</summary>
sealed class Traffic : Node
{
    const int EachWay = 4;
    const float FarLane = 42, NearLane = 82, Outside = 170;
    static readonly string[] Paints = ["#ff6b6b", "#4ecdc4", "#ffd166", "#7f7bff", "#f78fb3", "#5aa9e6"];

    readonly float length;

    public Traffic(float doorsteps, float length, Light light, Random dice)
    {
        this.length = length;
        for (var i = 0; i < 2 * EachWay; i++)
        {
            var leftwards = i < EachWay;
            Add(new Car(Paints[dice.Next(Paints.Length)], light, (leftwards ? -1 : 1) * dice.Next(90, 150))
            {
                X = (i % EachWay + dice.NextSingle() * .8f) * length / EachWay,
                Y = doorsteps + (leftwards ? FarLane : NearLane),
            });
        }
    }

    protected override void Update(float seconds)
    {
        foreach (var car in Children.Cast<Car>())
        {
            car.X += car.Drive * seconds;
            if (car.X > length + Outside) car.X = -Outside;
            if (car.X < -Outside) car.X = length + Outside;
        }
    }

    sealed class Car : Node
    {
        readonly Artwork artwork;

        /// <summary>How far it drives in a second; to the left below zero.</summary>
        public float Drive { get; }

        public Car(string paint, Light light, float drive)
        {
            artwork = Art.Get("city/car", light, Season.Summer, $"--c:{paint}");
            Drive = drive;
            // The headlights reach far ahead.
            Frozen = 150;
        }

        protected override void Draw(SKCanvas canvas)
        {
            if (Drive < 0) canvas.Scale(-1, 1);
            canvas.DrawPicture(artwork.Picture);
        }
    }
}
