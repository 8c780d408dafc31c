namespace LanternStreet.Engine.Drawing;

/// <summary>Short ways to write and change a colour.</summary>
public static class Colors
{
    static readonly SKColor Indigo = Rgb(0x141232);

    /// <summary>A colour as designers write it: 0xff8c69, and how solid it is from 0 to 1.</summary>
    public static SKColor Rgb(uint rgb, float alpha = 1) =>
        new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb, (byte)MathF.Round(Math.Clamp(alpha, 0, 1) * 255));

    /// <summary>The colour `part` of the way from one to the other. It keeps the first one's alpha.</summary>
    public static SKColor Mix(SKColor from, SKColor to, float part) =>
        new(Between(from.Red, to.Red, part), Between(from.Green, to.Green, part), Between(from.Blue, to.Blue, part), from.Alpha);

    /// <summary>The same colour in shadow. Shadows on the street are indigo, never black.</summary>
    public static SKColor Dark(this SKColor color, float part) => Mix(color, Indigo, part);

    /// <summary>The same colour nearer to white.</summary>
    public static SKColor Light(this SKColor color, float part) => Mix(color, SKColors.White, part);

    /// <summary>The same colour, more transparent: 0.5 halves what it covers.</summary>
    public static SKColor Fade(this SKColor color, float part) =>
        color.WithAlpha((byte)MathF.Round(color.Alpha * Math.Clamp(part, 0, 1)));

    static byte Between(byte from, byte to, float part) => (byte)Math.Clamp(MathF.Round(from + (to - from) * part), 0, 255);
}
