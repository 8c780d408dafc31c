/*
 * Keeps no list of rings: Update only advances one clock, and Draw works out from it which rings
 * exist, how wide they are and how faded.
 */
namespace LanternStreet.Engine.Effects;

/// <summary>Rings that expand from the center of the parent node and fade out, to draw attention to it.</summary>
public sealed class RippleRings(SKColor color, float reach = 70) : Node
{
    const float IntervalSeconds = .4f;
    const float LifetimeSeconds = 1.2f;
    const float Thickness = 5;

    float time;

    protected override void Update(float seconds)
    {
        time += seconds;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var centerX = Parent!.Width / 2;
        var centerY = Parent.Height / 2;
        var startRadius = Math.Min(centerX, centerY);
        // At time 1.5 the ages are .3, .7 and 1.1. The limit by time keeps half-grown rings from
        // showing at the start.
        for (var age = time % IntervalSeconds; age < Math.Min(LifetimeSeconds, time); age += IntervalSeconds)
        {
            var progress = age / LifetimeSeconds;
            var radius = startRadius + reach * progress;
            var thickness = Thickness * (1 - progress) + 1;
            canvas.DrawCircle(centerX, centerY, radius, Ink.Stroke(color.Fade(1 - progress), thickness));
        }
    }
}
