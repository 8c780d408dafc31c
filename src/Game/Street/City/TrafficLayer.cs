using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Street.City;

/// <summary>Cars on the road in front of a row of houses, in two lanes.</summary>
public sealed class TrafficLayer : LoopingLayer
{
    const int CarsPerLane = 4;
    const float FarLaneOffset = 42;
    const float NearLaneOffset = 82;
    const float WrapMargin = 170;

    /// <summary>The least distance between the middles of two cars: a car and the beam of its headlights.</summary>
    const float MinCarDistance = 260;

    static readonly string[] CarColors = ["#ff6b6b", "#4ecdc4", "#ffd166", "#7f7bff", "#f78fb3", "#5aa9e6"];

    public TrafficLayer(float rowY, float length, Random random) : base(length, WrapMargin)
    {
        AddLane(rowY + FarLaneOffset, direction: -1, random);
        AddLane(rowY + NearLaneOffset, direction: 1, random);
    }

    // All cars of a lane have the same speed, so none catches up with another.
    void AddLane(float y, int direction, Random random)
    {
        var speed = direction * random.Next(90, 150);
        var spacing = LoopLength / CarsPerLane;
        for (var i = 0; i < CarsPerLane; i++)
        {
            var x = i * spacing + random.NextSingle() * (spacing - MinCarDistance) - WrapMargin;
            Add(new CarSprite(CarColors[random.Next(CarColors.Length)], speed) { X = x, Y = y });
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
