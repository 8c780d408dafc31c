using static System.MathF;

namespace LanternStreet.Engine.Scene;

/// <summary>Easing functions. Each maps progress from 0 to 1 onto 0 to 1; Back overshoots a little.</summary>
public static class Ease
{
    public static readonly Func<float, float> Linear = t => t;
    public static readonly Func<float, float> InSine = t => 1 - Cos(t * PI / 2);
    public static readonly Func<float, float> OutSine = Out(InSine);
    public static readonly Func<float, float> InOutSine = InOut(InSine);
    public static readonly Func<float, float> InQuad = t => t * t;
    public static readonly Func<float, float> OutQuad = Out(InQuad);
    public static readonly Func<float, float> InOutQuad = InOut(InQuad);
    public static readonly Func<float, float> InCubic = t => t * t * t;
    public static readonly Func<float, float> OutCubic = Out(InCubic);
    public static readonly Func<float, float> InBack = t => 2.7f * t * t * t - 1.7f * t * t;
    public static readonly Func<float, float> OutBack = Out(InBack);
    public static readonly Func<float, float> OutBounce = Bounce;

    /// <summary>Creates an easing from evenly spaced values, joined with smoothstep interpolation.</summary>
    public static Func<float, float> Curve(params float[] values) => t =>
    {
        var position = Math.Clamp(t, 0, 1) * (values.Length - 1);
        var i = Math.Min((int)position, values.Length - 2);
        var fraction = position - i;
        var smoothed = fraction * fraction * (3 - 2 * fraction);
        return values[i] + (values[i + 1] - values[i]) * smoothed;
    };

    static Func<float, float> Out(Func<float, float> ease) => t => 1 - ease(1 - t);
    static Func<float, float> InOut(Func<float, float> ease) => t => t < .5f ? ease(2 * t) / 2 : 1 - ease(2 - 2 * t) / 2;

    /// <summary>One fall and three ever smaller bounces, each a parabola.</summary>
    static float Bounce(float t)
    {
        const float Steepness = 7.5625f;
        const float Duration = 2.75f;
        if (t < 1 / Duration) return Steepness * t * t;
        if (t < 2 / Duration) return Parabola(t - 1.5f / Duration, .75f);
        if (t < 2.5f / Duration) return Parabola(t - 2.25f / Duration, .9375f);
        return Parabola(t - 2.625f / Duration, .984375f);

        static float Parabola(float x, float minimum) => Steepness * x * x + minimum;
    }
}
