using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Street.City;

/// <summary>Cars on the road in front of a row of houses, in two lanes.</summary>
sealed class TrafficLayer : LoopingLayer
{
    const int EachWay = 4;
    const float FarLane = 42;
    const float NearLane = 82;
    const float Outside = 170;
    static readonly string[] Paints = ["#ff6b6b", "#4ecdc4", "#ffd166", "#7f7bff", "#f78fb3", "#5aa9e6"];

    public TrafficLayer(float doorsteps, float length, Random dice) : base(length, Outside)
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

    sealed class Car : MovingSprite
    {
        public Car(string paint, float pace) : base(pace) => Add(
            new LitPicture((light, season) => new Scenery("city/car", light, season, $"--c:{paint}").Standing())
            {
                ScaleX = Math.Sign(pace),
            });
    }
}
