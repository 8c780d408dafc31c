using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Loading;

namespace LanternStreet.Game.Street.BlackOut;

/// <summary>The base of the black-out animations: the street at night scrolls past people who are going home.</summary>
abstract class NightStreetAnimation : Node
{
    const float Zoom = .93f;
    const float CropTop = 262;
    const float SkyScale = 1.25f;
    const float Distance = 2600;
    const float Speed = 85;
    const float PersonScale = .66f;

    /// <summary>The line on which the people stand, in the street's coordinates.</summary>
    protected const float RoadY = 868;

    protected const float CenterX = 800;

    readonly Node street = new() { Pivot = default, Scale = Zoom, Y = -CropTop * Zoom };
    readonly HouseRowLayer houses;

    protected NightStreetAnimation(GameStage game)
    {
        Width = 1500;
        Height = 600;
        ClipsChildren = true;
        ClipRadius = Corner.Panel;
        Add(street);
        var season = Daylight.SeasonOf(game.PlayerData);
        street.Add(new SceneryPicture("city/sky", Light.Night, season) { Pivot = default, Scale = SkyScale });
        var streetLength = Width / Zoom + Distance;
        houses = street.AddChild(new HouseRowLayer(game, Light.Night, season, streetLength));
    }

    /// <summary>Called when the street stops scrolling.</summary>
    protected abstract void OnArrived();

    protected T AddToStreet<T>(T node) where T : Node => street.AddChild(node);

    protected static PersonView CreatePerson(Person person)
    {
        var view = new PersonView(person, PersonScale);
        // People are lit by the street lamps, so they are brighter than the houses.
        view.Figure.Light = color => Art.ApplyLight(color, Light.Dusk);
        view.Figure.Turn = .6f;
        return view;
    }

    protected override void OnEnterStage() =>
        Animate(Distance / Speed, progress => houses.ScrollTo(Distance * progress), Ease.Linear).Then(OnArrived);
}
