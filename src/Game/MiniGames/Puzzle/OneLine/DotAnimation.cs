namespace LanternStreet.Game.MiniGames.Puzzle.OneLine;

/// <summary>A ring that grows and fades again and again. It marks the end of the line, the next hint, and the win.</summary>
sealed class DotAnimation : Node
{
    const float Radius = 26;
    const float startScale = .6f;

    readonly SKColor color;

    public float TargetScale { get; init; } = 2;
    public float GrowthPerSecond { get; init; } = 1.5f;

    public DotAnimation(SKColor color)
    {
        this.color = color;
        Width = 2 * Radius;
        Height = 2 * Radius;
    }

    /// <summary>Moves the ring to a point and starts it there.</summary>
    public void setEnableAtPosition(SKPoint center)
    {
        X = center.X - Radius;
        Y = center.Y - Radius;
        Visible = true;
        StopMotions(nameof(Grow));
        Grow().Repeat();
    }

    /// <summary>Plays the ring once, then removes it.</summary>
    public void PlayOnceAt(SKPoint center)
    {
        setEnableAtPosition(center);
        StopMotions(nameof(Grow));
        Grow().Then(Remove);
    }

    Tween Grow() => Animate((TargetScale - startScale) / GrowthPerSecond, progress =>
    {
        Scale = float.Lerp(startScale, TargetScale, progress);
        Opacity = (TargetScale - Scale) / TargetScale;
    }, Ease.Linear).Named(nameof(Grow));

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Dot(Radius, Radius, Radius, color.Fade(.35f));
        canvas.Frame(2, 2, Width - 4, Height - 4, color, Radius - 2, 4);
    }
}
