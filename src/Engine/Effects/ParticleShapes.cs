/*
 * Supplies the drawing routines that a ParticleStyle carries as its Shape and that ParticleEmitter
 * calls once per particle and frame. The emitter first moves the origin to the particle, then
 * rotates and perhaps flips the canvas, so a shape works only with offsets from the origin that
 * scale with size. Shapes keep no state between calls. A new one should stay within .75 × size of
 * the origin, because the emitter computes its drawn areas from that reach.
 */
namespace LanternStreet.Engine.Effects;

/// <summary>Draws one particle, centered on the origin.</summary>
public delegate void ParticleShape(SKCanvas canvas, float size, SKColor color);

/// <summary>The built-in particle shapes.</summary>
public static class ParticleShapes
{
    public static readonly ParticleShape Dot = (canvas, size, color) => canvas.Dot(0, 0, size / 2, color);

    public static readonly ParticleShape Paper = (canvas, size, color) =>
        canvas.Box(-size * .32f, -size / 2, size * .64f, size, color, size * .1f);

    /// <summary>A streak along the x axis.</summary>
    public static readonly ParticleShape Spark = (canvas, size, color) =>
        canvas.Line(-size / 2, 0, size / 2, 0, color, size * .16f);

    /// <summary>
    /// Does not scale with size, so short and long drops are equally thin. ParticleStyle.Rain
    /// passes the same constant as LineWidth, which keeps the emitter's drawn area in step with the
    /// stroke.
    /// </summary>
    public const float RaindropWidth = 2.2f;

    public static readonly ParticleShape Raindrop = (canvas, size, color) =>
        canvas.Line(-size / 2, 0, size / 2, 0, color, RaindropWidth);

    public static readonly ParticleShape Leaf = (canvas, size, color) =>
    {
        canvas.DrawOval(0, 0, size / 2, size * .26f, Ink.Fill(color));
        canvas.Line(-size / 2, 0, size * .4f, 0, color.Darken(.2f), size * .06f);
    };

    public static readonly ParticleShape Coin = (canvas, size, color) =>
    {
        // The discs are painted from back to front: the darker one sits slightly lower and shows
        // as a rim below the face.
        canvas.Dot(0, size * .04f, size / 2, color.Darken(.25f));
        canvas.Dot(0, 0, size * .48f, color);
        canvas.Dot(0, 0, size * .36f, color.Lighten(.35f));
        canvas.Box(-size * .07f, -size * .2f, size * .14f, size * .4f, color.Darken(.12f), size * .05f);
    };

    /// <summary>The letter Z, for sleeping characters.</summary>
    public static readonly ParticleShape LetterZ = (canvas, size, color) =>
    {
        var half = size * .36f;
        var width = size * .17f;
        canvas.Line(-half, -half, half, -half, color, width);
        canvas.Line(half, -half, -half, half, color, width);
        canvas.Line(-half, half, half, half, color, width);
    };

    /// <summary>An icon from the art folder, such as "star" or "heart".</summary>
    public static ParticleShape Icon(string name) => (canvas, size, color) => canvas.Icon(name, 0, 0, size, color);

    /// <summary>A picture in its own colors.</summary>
    public static ParticleShape Picture(string path) => (canvas, size, _) =>
        canvas.DrawArt(path, SKRect.Create(-size / 2, -size / 2, size, size));
}
