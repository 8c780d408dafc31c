using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Shell.Buildings;

/// <summary>The front of a building with its name on the sign. The doorstep is in the middle of the bottom edge.</summary>
public sealed class FacadePicture : Element
{
    public const float FullWidth = 300;
    public const float FullHeight = 330;

    /// <summary>Colour overrides that switch off the lights in the windows.</summary>
    internal const string DarkWindowColors = "--lamp1:#59659f;--lamp2:#3c477c;--halo:#00000000";

    readonly BuildingInfo building;
    readonly GameData data;
    readonly Light light;
    readonly Season season;
    readonly float scale;
    readonly bool dark;

    /// <param name="dark">Whether the windows are dark, as in a closed building.</param>
    public FacadePicture(BuildingInfo building, GameData data, Light light, Season season, float scale = 1, bool dark = false)
    {
        this.building = building;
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
        // A reduced building illustrates a panel whose title has its name.
        IsScenery = scale < 1;
        var artwork = LoadArtwork(building, light, season, dark);
        Add(WallClockView.Of(artwork)?.Fit(new SKPoint(-FullWidth / 2, -FullHeight), scale));
        if (scale == 1 && artwork.Slots.TryGetValue("sign", out var sign))
            Add(new TextArea(SKRect.Create(sign.Left + FullWidth / 2, sign.Top + FullHeight, sign.Width, sign.Height)));
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Scale(scale);
        canvas.Translate(FullWidth / 2, FullHeight);
        Paint(canvas, building, data, Language, light, season, dark);
    }

    /// <summary>Draws a facade with the middle of its doorstep at the canvas origin.</summary>
    public static void Paint(
        SKCanvas canvas, BuildingInfo building, GameData data, Language language, Light light, Season season, bool dark = false)
    {
        var artwork = LoadArtwork(building, light, season, dark);
        canvas.DrawPicture(artwork.Picture);
        if (artwork.Slots.TryGetValue("sign", out var sign)) NameSignPainter.Paint(canvas, sign, building, data, language);
    }

    /// <summary>Loads the building's picture, or takes it from the art cache.</summary>
    internal static Artwork LoadArtwork(BuildingInfo building, Light light, Season season, bool dark) =>
        Art.Get($"city/{building.FacadeName}", light, season, dark ? DarkWindowColors : "");
}
