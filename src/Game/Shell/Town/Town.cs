using LanternStreet.Core.Data;
using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Scene;
using SkiaSharp;

namespace LanternStreet.Game.Shell;

/// <summary>Lantern Street: two rows of houses, what drives and walks between them, and the sky above.</summary>
public sealed class Town : Node
{
    const float FullWidth = 2640, SkySpeed = .25f, StrollSeconds = 60;

    readonly Node ground = new(), sky = new();
    readonly List<Building> buildings = [];

    public IReadOnlyList<Building> Buildings => buildings;

    /// <summary>What is seen: 0 the left end of the street, 1 the right one.</summary>
    public float Page
    {
        get;
        set
        {
            field = value;
            ground.X = -(FullWidth - Stage.Width) * value;
            // What is far away moves less.
            sky.X = ground.X * SkySpeed;
        }
    }

    /// <summary>Slides slowly to the other end and back, as if somebody took a walk: to be looked at, not to be entered.</summary>
    public bool Strolls { get; init; }

    public Town(GameData data, Light light, Season season, Random dice)
    {
        (Width, Height) = (Stage.Width, Stage.Height);
        Clips = true;
        Add(sky);
        Add(ground);
        sky.Add(new Scenery("city/sky", light, season));
        sky.Add(new Clouds(light, dice));
        ground.Add(new Scenery("city/ground", light, season));

        var doorsteps = Art.Get("city/ground", light, season).Slots;
        // From the far row to the near one: each street lies in front of its houses.
        foreach (var row in Spot.All.GroupBy(spot => doorsteps[spot.Art].Top).OrderBy(row => row.Key))
        {
            foreach (var spot in row)
            {
                var building = new Building(spot, doorsteps[spot.Art].Location, data, light, season);
                buildings.Add(building);
                ground.Add(building);
            }
            ground.Add(new Traffic(row.Key, FullWidth, light, dice));
            ground.Add(new Passers(row.Key, FullWidth, light, dice));
        }
        if (season != Season.Summer) Add(new Weather(season, dice));
    }

    protected override void Entered()
    {
        if (!Strolls) return;
        foreach (var building in buildings) building.Touchable = building.Focusable = false;
        Animate(StrollSeconds, at => Page = at, Ease.InOutSine).Repeat().Swing();
    }
}
