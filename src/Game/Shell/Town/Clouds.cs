using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Scene;

namespace LanternStreet.Game.Shell;

/// <summary>Clouds that drift along and come back from the other side.</summary>
sealed class Clouds : Node
{
    const int Count = 6;
    const float Beyond = 2150, Before = -260, Drift = 7;

    public Clouds(Light light, Random dice)
    {
        for (var i = 0; i < Count; i++)
            Add(new Scenery("city/cloud", light, Season.Summer)
            {
                X = 120 + i * 370 + dice.Next(-60, 60),
                Y = 40 + dice.Next(150),
                Scale = .6f + i % 3 * .25f,
            });
    }

    protected override void Update(float seconds)
    {
        foreach (var cloud in Children)
        {
            cloud.X += seconds * Drift * cloud.Scale;
            if (cloud.X > Beyond) cloud.X = Before;
        }
    }
}
