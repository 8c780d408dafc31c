/*
 * Fills a looping layer with six cloud sprites, which the base class moves by their speed and
 * wraps at the ends.
 */
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Street.City;

/// <summary>Drifting clouds. Larger ones move faster, so that they seem nearer.</summary>
sealed class CloudLayer : LoopingLayer
{
    const int Count = 6;
    const float SkyLength = 2100;
    const float CloudWidth = 260;
    const float BaseSpeed = 7;

    public CloudLayer(Random random) : base(SkyLength, CloudWidth)
    {
        // Scales cycle through .6, .85 and 1.1, giving speeds of 4.2 to 7.7. The jitter is at most
        // 60 against a spacing of 370, so starting points stay apart.
        for (var i = 0; i < Count; i++)
            Add(new CloudSprite(.6f + i % 3 * .25f) { X = 120 + i * 370 + random.Next(-60, 60), Y = 40 + random.Next(150) });
    }

    sealed class CloudSprite : MovingSprite
    {
        public CloudSprite(float scale) : base(BaseSpeed * scale)
        {
            Scale = scale;
            Add(new LitPicture((light, season) => new SceneryPicture("city/cloud", light, season)));
        }
    }
}
