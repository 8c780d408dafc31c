namespace LanternStreet.Engine.Drawing;

/// <summary>Helpers that create and modify colours.</summary>
public static class Colors
{
    static readonly SKColor Indigo = Rgb(0x141232);

    /// <summary>A colour from a value such as 0xff8c69 and an opacity from 0 to 1.</summary>
    public static SKColor Rgb(uint rgb, float alpha = 1) =>
        new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb, (byte)MathF.Round(Math.Clamp(alpha, 0, 1) * 255));

    /// <summary>Interpolates between two colours. The result has the alpha of the first.</summary>
    public static SKColor Mix(SKColor from, SKColor to, float amount) => new(
        Lerp(from.Red, to.Red, amount),
        Lerp(from.Green, to.Green, amount),
        Lerp(from.Blue, to.Blue, amount),
        from.Alpha);

    /// <summary>Mixes a colour with dark indigo, which the game uses for shadows instead of black.</summary>
    public static SKColor Darken(this SKColor color, float amount) => Mix(color, Indigo, amount);

    /// <summary>Mixes a colour with white.</summary>
    public static SKColor Lighten(this SKColor color, float amount) => Mix(color, SKColors.White, amount);

    /// <summary>Multiplies the alpha of a colour by a factor from 0 to 1.</summary>
    public static SKColor Fade(this SKColor color, float opacity) =>
        color.WithAlpha((byte)MathF.Round(color.Alpha * Math.Clamp(opacity, 0, 1)));

    static byte Lerp(byte from, byte to, float amount) => (byte)Math.Clamp(MathF.Round(from + (to - from) * amount), 0, 255);
}
