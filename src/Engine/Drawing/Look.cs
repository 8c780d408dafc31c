namespace LanternStreet.Engine.Drawing;

/// <summary>What an hour and a season do to a picture: the named colours they set, and what the air does to others.</summary>
sealed record Look(Light Light, Season Season, Palette? Palette, SKColor Tint, SKColor Haze)
{
    /// <summary>A noon colour as it looks at this hour: dimmed by the light, then seen through the haze.</summary>
    public SKColor Lit(SKColor color)
    {
        var air = Haze.Alpha / 255f;
        return new SKColor(
            Lit(color.Red, Tint.Red, Haze.Red, air),
            Lit(color.Green, Tint.Green, Haze.Green, air),
            Lit(color.Blue, Tint.Blue, Haze.Blue, air),
            color.Alpha);
    }

    static byte Lit(byte color, byte tint, byte haze, float air) => (byte)(color * tint / 255f * (1 - air) + haze * air);
}
