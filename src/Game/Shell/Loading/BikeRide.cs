/*
 * Plays a ride of two seconds in which sky, houses and trees pass at different speeds while the
 * cyclist moves along a track. The constructor builds the layers invisibly; Go then prepares the
 * caches, fades the node in and drives Pass with the progress from 0 to 1. The distance Way sets
 * both the scrolling and how much wider than the stage the layers are.
 */
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Shell.Loading;

/// <summary>The role cycles along the street and is there in two seconds. Below stands something worth knowing.</summary>
sealed class BikeRide : Node
{
    /// <summary>
    /// Next(Tips) gives 0 to 9, so the texts 200001 to 200010 must exist.
    /// </summary>
    const int FirstTip = 200001;
    const int Tips = 10;
    const float Seconds = 2;
    const float TimeToShow = .25f;
    const float Way = 760;

    /// <summary>What is in the basket today.</summary>
    static readonly (string Thing, uint Color)[] Loads =
    [
        ("duck", 0xffc94d), ("flower", 0xff8fb0), ("cat", 0xf0a35c), ("gift", 0xe4586a), ("fish", 0x5aa9e6), ("cake", 0xff9db5),
        ("balloon", 0xf0708a), ("noodles", 0xffd166), ("plant", 0x55c79a), ("music", 0xa78bda),
    ];

    readonly Passing[] street;
    readonly Track track;

    public BikeRide(GameStage game)
    {
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        Opacity = 0;
        var light = Daylight.LightOf(game.PlayerData);
        var season = Daylight.SeasonOf(game.PlayerData);
        var (thing, color) = Loads[game.Random.Next(Loads.Length)];
        var sky = AddChild(Sky(light, season));
        var houses = AddChild(new PassingHouses(game.GameData, light, season, game.Random, Width + Way));
        // The track is added between houses and trees, so that the cyclist rides in front of the
        // houses and behind the trees. It is not in the street array, because it needs the
        // progress as well as the distance.
        track = AddChild(new Track(new Cyclist(PlayerAppearance.Of(game.PlayerData), light, thing, Colors.Rgb(color))));
        street = [sky, houses, AddChild(Trees(light, season, game.Random))];
        Add(new Row { new Label(game.Text(FirstTip + game.Random.Next(Tips)), TextStyle.Head, SKColors.White) }
            .WithSurface(Surfaces.Dark, (Gap.Huge, Gap.Inner)).Dock(Alignment.Center, Alignment.End).Margin(new Padding(0, 0, 0, 40)));
    }

    /// <summary>The ride, from its beginning to its end.</summary>
    public Motion Go()
    {
        return Run(Ride());

        IEnumerable<Wait> Ride()
        {
            // A bicycle must not stutter.
            yield return PrepareCaches();
            // The fade is not yielded, so it runs during the first quarter second of the ride and
            // does not lengthen it.
            FadeTo(1, TimeToShow);
            yield return Animate(Seconds, Pass, Ease.Linear);
        }
    }

    void Pass(float done)
    {
        // Halfway, at .5, each layer is given the distance 380 and the track gets .5 together with
        // the full 760.
        foreach (var part in street) part.Pass(Way * done);
        track.Show(done, Way);
    }

    static Passing Sky(Light light, Season season)
    {
        const float size = 1.6f;
        const float nearness = .1f;
        // At a nearness of .1 the sky needs only 76 more than the width of the stage, where the
        // trees at 1.5 need 1140.
        var sky = new Passing(nearness, 0, Stage.Width + Way * nearness, 740);
        sky.Add(new Scenery("city/sky", light, season) { Pivot = default, Scale = size });
        return sky;
    }

    /// <summary>Trees of the park on this side of the road.</summary>
    static Passing Trees(Light light, Season season, Random dice)
    {
        const float nearness = 1.5f;
        const float height = 330;
        const float apart = 540;
        var park = new Passing(nearness, Stage.Height - height, Stage.Width + Way * nearness, height);
        // The random 0 to 199 added to steps of 540 leaves 341 to 739 between neighbours. The
        // trees stand 76 below the lower edge of the stage, so their feet are out of sight.
        for (var x = 0f; x < park.Width; x += apart)
            park.Add(new Scenery("city/tree", light, season).Standing(x + dice.Next(200), height + 76, 2.2f + dice.NextSingle()));
        return park;
    }
}
