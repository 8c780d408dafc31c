namespace LanternStreet.Game.Street.BlackOut;

/// <summary>The edges of the screen throb three times, as a head does.</summary>
sealed class PressureWarningOverlay : Node
{
    const int Beats = 3;
    const float BeatSeconds = 1.1f;
    const float Reach = 130;

    public PressureWarningOverlay()
    {
        Width = Stage.Width;
        Height = Stage.Height;
        Opacity = 0;
    }

    protected override void OnEnterStage() =>
        Animate(Beats * BeatSeconds, at => Opacity = MathF.Pow(MathF.Sin(at * Beats * MathF.PI), 2), Ease.Linear).Then(Remove);

    protected override void Draw(SKCanvas canvas)
    {
        const int steps = 10;
        for (var step = 0; step < steps; step++)
        {
            var width = Reach * (steps - step) / steps;
            canvas.Frame(width / 2, width / 2, Width - width, Height - width, Theme.Bad.Fade(.07f), 0, width);
        }
    }
}
