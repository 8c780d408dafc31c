/*
 * Paints a slice of a storey's room and stands the first of its people behind the desk. The light
 * and season are read once in the constructor, while Lit may change later and then causes a
 * redraw. The shade for an unlit window is drawn last, by DrawOver.
 */
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Finance.Office;

/// <summary>A look into a floor from outside: a strip of its room, and whoever stands behind the desk.</summary>
sealed class Window : Element
{
    const float RoomWidth = 1920;
    const float RoomHeight = 1080;
    const float PersonSize = .84f;
    const float TopOfStrip = 345;
    const float Unlit = .34f;

    readonly Spot spot;
    readonly Light light;
    readonly Season season;

    /// <summary>Has its light on.</summary>
    public bool Lit { get; set => SetAndRedraw(ref field, value); }

    public Window(GameStage game, Storey storey, float width, float height)
    {
        spot = storey.Spot;
        light = Daylight.LightOf(game.PlayerData);
        season = Daylight.SeasonOf(game.PlayerData);
        FixedWidth = width;
        FixedHeight = height;
        ClipsChildren = true;
        ClipRadius = Corner.Picture;
        // Seen from outside nobody moves, and the whole house can be drawn once.
        BitmapCacheMargin = 0;
        var zoom = width / RoomWidth;
        var desk = Art.Get($"place/{spot.Art}", light, season).Slot("host");
        // Only the first of the storey's people is shown, so that list must not be empty.
        var person = new PersonView(Wardrobe.Shared.GetPerson(storey.People[0].ToString()), PersonSize * zoom) { TimeScale = 0 };
        person.Figure.Turn = -.4f;
        person.Figure.Light = color => Art.ApplyLight(color, light, room: true);
        // Takes the desk's place from room to window units. At a width of 960 the zoom is .5, so a
        // desk top of 600 lands at (600 - 345) * .5 = 127.5.
        Add(person.StandBehind(new SKRect(desk.Left * zoom, (desk.Top - TopOfStrip) * zoom, desk.Right * zoom, (desk.Bottom - TopOfStrip) * zoom)));
    }

    protected override void Draw(SKCanvas canvas)
    {
        var zoom = Width / RoomWidth;
        // The whole room is drawn, shifted up by the same strip offset as the desk, and the
        // clipping cuts off what lies above and below.
        canvas.DrawArt($"place/{spot.Art}", SKRect.Create(0, -TopOfStrip * zoom, Width, RoomHeight * zoom), true, light, season);
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (!Lit) canvas.Box(0, 0, Width, Height, Theme.Shadow.Fade(Unlit));
    }
}
