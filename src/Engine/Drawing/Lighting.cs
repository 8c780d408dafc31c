namespace LanternStreet.Engine.Drawing;

/// <summary>
/// The lighting of one time of day and season: its named colours, and the tint and haze applied to all colours.
/// </summary>
sealed record Lighting(Light Light, Season Season, ColorScope? Palette, SKColor Tint, SKColor Haze)
{
    /// <summary>Multiplies a noon colour by the tint and then blends the haze over it.</summary>
    public SKColor Apply(SKColor color)
    {
        var hazeOpacity = Haze.Alpha / 255f;
        return new SKColor(
            LightChannel(color.Red, Tint.Red, Haze.Red, hazeOpacity),
            LightChannel(color.Green, Tint.Green, Haze.Green, hazeOpacity),
            LightChannel(color.Blue, Tint.Blue, Haze.Blue, hazeOpacity),
            color.Alpha);
    }

    static byte LightChannel(byte color, byte tint, byte haze, float hazeOpacity) =>
        (byte)(color * tint / 255f * (1 - hazeOpacity) + haze * hazeOpacity);
}
