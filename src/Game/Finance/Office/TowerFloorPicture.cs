/*
 * Shows a slice of a full room picture, scaled to the width of the element, with the floor's main
 * contact placed at the desk. The constructor fixes light, season and colours and adds the person;
 * Draw paints the room behind, and DrawOver dims the result if the floor isn't lit. Both the
 * person and the room use the same zoom and the same StripTop, and must keep doing so to stay
 * aligned.
 */
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Finance.Office;

/// <summary>A horizontal strip of a floor's room, with the person behind the desk.</summary>
sealed class TowerFloorPicture : Element
{
    const float RoomWidth = 1920;
    const float RoomHeight = 1080;
    const float PersonScale = .84f;
    const float StripTop = 345;
    const float Dimming = .34f;

    readonly string artPath;
    readonly Light light;
    readonly Season season;
    readonly string colors;

    /// <summary>Whether the picture has its full brightness; otherwise it is dimmed.</summary>
    public bool IsLit { get; init; }

    public TowerFloorPicture(GameStage game, TowerFloor floor, float width, float height)
    {
        artPath = $"place/{floor.Style.ArtName}";
        light = Daylight.LightOf(game.PlayerData);
        season = Daylight.SeasonOf(game.PlayerData);
        colors = Daylight.SkyOf(game.DataManager) + Daylight.TimeOf(game.PlayerData);
        FixedWidth = width;
        FixedHeight = height;
        ClipsChildren = true;
        ClipRadius = Corner.Picture;
        // Nothing in the picture moves, so it is cached as a bitmap.
        BitmapCacheMargin = 0;
        // At a width of 924 the zoom is .48125, so a strip 168 high shows about 349 units of the
        // room, from 345 down to 694.
        var zoom = width / RoomWidth;
        var desk = Art.Get(artPath, light, season).Slot("host");
        var contact = ContactAppearance.Of(floor.MainContact);
        // The time scale of 0 holds the person still, as the cached bitmap requires.
        var person = new PersonView(contact, PersonScale * zoom) { TimeScale = 0 };
        person.Figure.Turn = -.4f;
        person.Figure.Light = color => Art.ApplyLight(color, light, room: true);
        // Moves the desk from room to strip coordinates before scaling: a top of 600 becomes 255,
        // and then about 123 at a zoom of .48125.
        desk.Offset(0, -StripTop);
        Add(person.StandBehind(new SKRect(desk.Left * zoom, desk.Top * zoom, desk.Right * zoom, desk.Bottom * zoom)));
    }

    protected override void Draw(SKCanvas canvas)
    {
        var zoom = Width / RoomWidth;
        var room = SKRect.Create(0, -StripTop * zoom, Width, RoomHeight * zoom);
        canvas.DrawArt(artPath, room, true, light, season, colors);
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (!IsLit) canvas.Box(0, 0, Width, Height, Theme.Shadow.Fade(Dimming));
    }
}
