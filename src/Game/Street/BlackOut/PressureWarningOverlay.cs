/*
 * Warns with a red border that fades in and out three times over 3.3 seconds once the node enters
 * the stage, then removes itself.
 */
namespace LanternStreet.Game.Street.BlackOut;

/// <summary>A red border that pulses around the screen to warn of high pressure, and then removes itself.</summary>
sealed class PressureWarningOverlay : Node
{
    const int PulseCount = 3;
    const float PulseSeconds = 1.1f;
    const float BorderWidth = 130;

    public PressureWarningOverlay()
    {
        Width = Stage.Width;
        Height = Stage.Height;
        Opacity = 0;
    }

    protected override void OnEnterStage() =>
        Animate(PulseCount * PulseSeconds, Pulse, Ease.Linear).Then(Remove);

    /// <summary>
    /// The squared sine stays between 0 and 1: it peaks at progress 1/6, is back to 0 at 1/3, and
    /// ends at 0, so the removal is not seen.
    /// </summary>
    void Pulse(float progress) => Opacity = MathF.Pow(MathF.Sin(progress * PulseCount * MathF.PI), 2);

    protected override void Draw(SKCanvas canvas)
    {
        // The bands all start at the screen edge and are 130, 117, down to 13 wide, so their faint
        // colour adds up towards the edge.
        const int steps = 10;
        for (var step = 0; step < steps; step++)
        {
            var width = BorderWidth * (steps - step) / steps;
            canvas.Frame(width / 2, width / 2, Width - width, Height - width, Theme.Bad.Fade(.07f), 0, width);
        }
    }
}
