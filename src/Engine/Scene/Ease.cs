using static System.MathF;

namespace LanternStreet.Engine.Scene;

/// <summary>How a motion gathers and loses speed. Each takes and returns 0 to 1; Back and Elastic go a little beyond.</summary>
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
    public static readonly Func<float, float> InOutCubic = InOut(InCubic);
    public static readonly Func<float, float> InQuart = t => t * t * t * t;
    public static readonly Func<float, float> OutQuart = Out(InQuart);
    public static readonly Func<float, float> InOutQuart = InOut(InQuart);
    public static readonly Func<float, float> InExpo = t => t <= 0 ? 0 : Pow(2, 10 * t - 10);
    public static readonly Func<float, float> OutExpo = Out(InExpo);
    public static readonly Func<float, float> InOutExpo = InOut(InExpo);
    public static readonly Func<float, float> InCirc = t => 1 - Sqrt(1 - Min(1, t * t));
    public static readonly Func<float, float> OutCirc = Out(InCirc);
    public static readonly Func<float, float> InOutCirc = InOut(InCirc);
    public static readonly Func<float, float> InBack = t => 2.7f * t * t * t - 1.7f * t * t;
    public static readonly Func<float, float> OutBack = Out(InBack);
    public static readonly Func<float, float> InOutBack = InOut(InBack);
    public static readonly Func<float, float> InElastic = Out(Spring);
    public static readonly Func<float, float> OutElastic = Spring;
    public static readonly Func<float, float> InOutElastic = InOut(InElastic);
    public static readonly Func<float, float> InBounce = Out(Ball);
    public static readonly Func<float, float> OutBounce = Ball;
    public static readonly Func<float, float> InOutBounce = InOut(InBounce);

    /// <summary>An easing drawn by hand: values at even distances, joined smoothly.</summary>
    public static Func<float, float> Curve(params float[] values) => t =>
    {
        var place = Math.Clamp(t, 0, 1) * (values.Length - 1);
        var i = Math.Min((int)place, values.Length - 2);
        var u = place - i;
        u = u * u * (3 - 2 * u);
        return values[i] + (values[i + 1] - values[i]) * u;
    };

    static Func<float, float> Out(Func<float, float> ease) => t => 1 - ease(1 - t);
    static Func<float, float> InOut(Func<float, float> ease) => t => t < .5f ? ease(2 * t) / 2 : 1 - ease(2 - 2 * t) / 2;

    static float Spring(float t) => t <= 0 ? 0 : t >= 1 ? 1 : Pow(2, -10 * t) * Sin((t * 10 - .75f) * PI * 2 / 3) + 1;

    static float Ball(float t)
    {
        const float n = 7.5625f;
        const float d = 2.75f;
        if (t < 1 / d) return n * t * t;
        if (t < 2 / d) return n * (t -= 1.5f / d) * t + .75f;
        if (t < 2.5f / d) return n * (t -= 2.25f / d) * t + .9375f;
        return n * (t -= 2.625f / d) * t + .984375f;
    }
}
