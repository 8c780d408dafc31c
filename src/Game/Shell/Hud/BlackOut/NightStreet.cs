using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Figures;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;

namespace LanternStreet.Game.Shell.Hud.BlackOut;

/// <summary>The street late at night goes past somebody who is on the way home.</summary>
abstract class NightStreet : Node
{
    const float Zoom = .93f, FromSky = 262, SkySize = 1.25f, Way = 2600, Pace = 85, PersonSize = .66f;

    /// <summary>Where the people are, in the measure of the street.</summary>
    protected const float Road = 868, Middle = 800;

    readonly Node street = new() { Pivot = default, Scale = Zoom, Y = -FromSky * Zoom };
    readonly PassingHouses houses;

    protected NightStreet(GameStage game)
    {
        (Width, Height, Clips, ClipRadius) = (1500, 600, true, Corner.Panel);
        Add(street);
        var season = Daylight.SeasonOf(game.PlayerData);
        street.Add(new Scenery("city/sky", Light.Night, season) { Pivot = default, Scale = SkySize });
        houses = street.Put(new PassingHouses(game.GameData, Light.Night, season, game.Dice, Width / Zoom + Way));
    }

    /// <summary>They have arrived.</summary>
    protected abstract void Stop();

    protected T Join<T>(T traveller) where T : Node => street.Put(traveller);

    protected static PersonView Figure(Person who)
    {
        var view = new PersonView(who, PersonSize);
        // The lamps of the street shine on whoever is near them.
        view.Figure.Light = color => Art.Lit(color, Light.Dusk);
        view.Figure.Turn = .6f;
        return view;
    }

    protected override void Entered() => Animate(Way / Pace, at => houses.Pass(Way * at), Ease.Linear).Then(Stop);
}
