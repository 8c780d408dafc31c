using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Loading;

namespace LanternStreet.Game.Street.BlackOut;

/// <summary>The street late at night goes past somebody who is on the way home.</summary>
abstract class NightStreetAnimation : Node
{
    const float Zoom = .93f;
    const float FromSky = 262;
    const float SkySize = 1.25f;
    const float Way = 2600;
    const float Pace = 85;
    const float PersonSize = .66f;

    /// <summary>Where the people are, in the measure of the street.</summary>
    protected const float Road = 868;
    protected const float Middle = 800;

    readonly Node street = new() { Pivot = default, Scale = Zoom, Y = -FromSky * Zoom };
    readonly PassingHouses houses;

    protected NightStreetAnimation(GameStage game)
    {
        Width = 1500;
        Height = 600;
        ClipsChildren = true;
        ClipRadius = Corner.Panel;
        Add(street);
        var season = Daylight.SeasonOf(game.PlayerData);
        street.Add(new Scenery("city/sky", Light.Night, season) { Pivot = default, Scale = SkySize });
        houses = street.AddChild(new PassingHouses(game.GameData, Light.Night, season, game.Random, Width / Zoom + Way));
    }

    /// <summary>They have arrived.</summary>
    protected abstract void Stop();

    protected T Join<T>(T traveller) where T : Node => street.AddChild(traveller);

    protected static PersonView Figure(Person who)
    {
        var view = new PersonView(who, PersonSize);
        // The lamps of the street shine on whoever is near them.
        view.Figure.Light = color => Art.ApplyLight(color, Light.Dusk);
        view.Figure.Turn = .6f;
        return view;
    }

    protected override void OnEnterStage() => Animate(Way / Pace, at => houses.Pass(Way * at), Ease.Linear).Then(Stop);
}
