using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Street.City;

/// <summary>Cars on the road in front of a row of houses, in two lanes.</summary>
sealed class TrafficLayer : LoopingLayer
{
    const int CarsPerLane = 4;
    const float FarLaneOffset = 42;
    const float NearLaneOffset = 82;
    const float WrapMargin = 170;
    static readonly string[] CarColors = ["#ff6b6b", "#4ecdc4", "#ffd166", "#7f7bff", "#f78fb3", "#5aa9e6"];

    public TrafficLayer(float rowY, float length, Random random) : base(length, WrapMargin)
    {
        for (var i = 0; i < 2 * CarsPerLane; i++)
        {
            var leftwards = i < CarsPerLane;
            Add(new CarSprite(CarColors[random.Next(CarColors.Length)], (leftwards ? -1 : 1) * random.Next(90, 150))
            {
                X = (i % CarsPerLane + random.NextSingle() * .8f) * length / CarsPerLane,
                Y = rowY + (leftwards ? FarLaneOffset : NearLaneOffset),
            });
        }
    }

    sealed class CarSprite : MovingSprite
    {
        public CarSprite(string color, float speed) : base(speed) => Add(
            new LitPicture((light, season) => new SceneryPicture("city/car", light, season, $"--c:{color}").StandAtOrigin())
            {
                ScaleX = Math.Sign(speed),
            });
    }
}
