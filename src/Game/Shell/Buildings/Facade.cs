namespace LanternStreet.Game.Shell.Buildings;

/// <summary>The front of a building with its name on the sign; the middle of its doorstep is at the lower edge.</summary>
public sealed class Facade : Element
{
    public const float FullWidth = 300;
    public const float FullHeight = 330;

    /// <summary>The colours behind the windows of a building that is closed in the evening.</summary>
    const string LampsOut = "--lamp1:#59659f;--lamp2:#3c477c;--halo:#00000000";

    readonly Spot spot;
    readonly GameData data;
    readonly Light light;
    readonly Season season;
    readonly float scale;
    readonly bool dark;

    public Facade(Spot spot, GameData data, Light light, Season season, float scale = 1, bool dark = false)
    {
        this.spot = spot;
        this.data = data;
        this.light = light;
        this.season = season;
        this.scale = scale;
        this.dark = dark;
        FixedWidth = FullWidth * scale;
        FixedHeight = FullHeight * scale;
        Width = FullWidth * scale;
        Height = FullHeight * scale;
        BitmapCacheMargin = 12;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Scale(scale);
        canvas.Translate(FullWidth / 2, FullHeight);
        Paint(canvas, spot, data, Language, light, season, dark);
    }

    /// <summary>Draws it with the middle of its doorstep at 0, 0.</summary>
    public static void Paint(
        SKCanvas canvas, Spot spot, GameData data, Language language, Light light, Season season, bool dark = false)
    {
        var building = Picture(spot, light, season, dark);
        canvas.DrawPicture(building.Picture);
        if (building.Slots.TryGetValue("sign", out var sign)) NameSign.Write(canvas, sign, spot, data, language);
    }

    internal static Artwork Picture(Spot spot, Light light, Season season, bool dark) =>
        Art.Get($"city/{spot.Art}", light, season, dark ? LampsOut : "");
}
