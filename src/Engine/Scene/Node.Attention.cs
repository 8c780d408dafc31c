using static System.MathF;

namespace LanternStreet.Engine.Scene;

/// <summary>
/// A temporary offset that is added to a node's transform when it is drawn. Layout and tweens neither read nor reset it.
/// </summary>
public readonly record struct VisualOffset(float X = 0, float Y = 0, float Rotation = 0, float ExtraScale = 0)
{
    public static VisualOffset operator *(VisualOffset offset, float factor) =>
        new(offset.X * factor, offset.Y * factor, offset.Rotation * factor, offset.ExtraScale * factor);
}

// Small animations that draw attention to a node. Only one runs at a time: starting another replaces it.
public partial class Node
{
    const float ShakesPerSecond = 9;
    const float OffsetResetSeconds = .2f;

    /// <summary>The fraction of a <see cref="PointTowards"/> cycle that is spent moving outwards.</summary>
    const float OutwardFraction = .8f;

    /// <summary>How much wider <see cref="Pulse"/> makes a node at most.</summary>
    const float MaxPulseWidth = 16;

    Tween? offsetTween;

    public VisualOffset VisualOffset { get; set => SetPlacement(ref field, value); }

    /// <summary>Shakes sideways with decreasing amplitude. Used to signal a refusal.</summary>
    public Tween Shake(float reach = 12, float seconds = .45f) => AnimateOffset(seconds, progress =>
    {
        var phase = progress * seconds * ShakesPerSecond * Tau;
        return new VisualOffset(X: Sin(phase) * reach * (1 - progress));
    });

    /// <summary>Shakes in all directions with decreasing amplitude. Used for impacts.</summary>
    public Tween Tremble(float reach = 14, float seconds = .5f) => AnimateOffset(seconds, progress =>
    {
        var phase = progress * seconds * ShakesPerSecond * Tau;
        var x = Sin(phase * 1.3f) * reach * (1 - progress);
        var y = Cos(phase * 1.7f) * reach * (1 - progress);
        return new VisualOffset(x, y);
    });

    /// <summary>Scales up briefly and returns.</summary>
    public Tween Pop(float growth = .25f, float seconds = .35f) =>
        AnimateOffset(seconds, progress => new VisualOffset(ExtraScale: Sin(progress * PI) * (1 - progress) * 1.7f * growth));

    /// <summary>
    /// Scales up and down until <see cref="ResetVisualOffset"/> is called. A wide node grows by a smaller share, so that it stays
    /// inside its panel.
    /// </summary>
    public Tween Pulse(float growth = .07f, float seconds = 1.2f) => AnimateOffset(seconds, progress =>
    {
        var maxGrowth = Min(growth, MaxPulseWidth / Max(Width, 1));
        return new VisualOffset(ExtraScale: (1 - Cos(progress * Tau)) / 2 * maxGrowth);
    }).Repeat();

    /// <summary>Moves up and down until <see cref="ResetVisualOffset"/> is called.</summary>
    public Tween Float(float reach = 8, float seconds = 3) =>
        AnimateOffset(seconds, progress => new VisualOffset(Y: Sin(progress * Tau) * reach)).Repeat();

    /// <summary>Rotates back and forth until <see cref="ResetVisualOffset"/> is called.</summary>
    public Tween Swing(float degrees = 5, float seconds = 2) =>
        AnimateOffset(seconds, progress => new VisualOffset(Rotation: Sin(progress * Tau) * degrees)).Repeat();

    /// <summary>Rotates once every <paramref name="seconds"/> until <see cref="ResetVisualOffset"/> is called.</summary>
    public Tween Spin(float seconds = 4) =>
        AnimateOffset(seconds, progress => new VisualOffset(Rotation: progress * 360)).Repeat();

    /// <summary>Moves out slowly in a direction and back quickly until <see cref="ResetVisualOffset"/> is called.</summary>
    public Tween PointTowards(float across, float down = 0, float seconds = 1.1f)
    {
        return AnimateOffset(seconds, progress => new VisualOffset(across, down) * Extension(progress)).Repeat();

        static float Extension(float progress) => progress < OutwardFraction
            ? Sin(progress / OutwardFraction * PI / 2)
            : (1 - progress) / (1 - OutwardFraction);
    }

    /// <summary>Stops the current attention animation and tweens the offset back to zero.</summary>
    public void ResetVisualOffset()
    {
        var start = VisualOffset;
        AnimateOffset(OffsetResetSeconds, progress => start * (1 - progress));
    }

    Tween AnimateOffset(float seconds, Func<float, VisualOffset> offsetAt)
    {
        offsetTween?.Stop();
        offsetTween = Animate(seconds, progress => VisualOffset = offsetAt(progress), Ease.Linear);
        return offsetTween;
    }
}
