using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Street.City;

/// <summary>Clouds that drift along; the large ones, which are nearer, a little faster.</summary>
sealed class CloudLayer : LoopingLayer
{
    const int Count = 6;
    const float SkyLength = 2100;
    const float Breadth = 260;
    const float Drift = 7;

    public CloudLayer(Random dice) : base(SkyLength, Breadth)
    {
        for (var i = 0; i < Count; i++)
            Add(new Cloud(.6f + i % 3 * .25f) { X = 120 + i * 370 + dice.Next(-60, 60), Y = 40 + dice.Next(150) });
    }

    sealed class Cloud : MovingSprite
    {
        public Cloud(float size) : base(Drift * size)
        {
            Scale = size;
            Add(new LitPicture((light, season) => new Scenery("city/cloud", light, season)));
        }
    }
}
