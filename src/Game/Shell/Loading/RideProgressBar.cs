namespace LanternStreet.Game.Shell.Loading;

/// <summary>A progress bar with the cyclist riding at the end of its filled part.</summary>
sealed class RideProgressBar : Node
{
    const float StartX = 260;

    /// <summary>Where the cyclist arrives.</summary>
    public const float EndX = 1600;

    const float GroundY = 872;
    const float Thickness = 10;
    const float CyclistScale = .62f;

    readonly CyclistSprite cyclist;
    float progress;

    public RideProgressBar(CyclistSprite cyclist)
    {
        this.cyclist = AddChild(cyclist);
        cyclist.X = StartX;
        cyclist.Y = GroundY;
        cyclist.Scale = CyclistScale;
    }

    /// <summary>Moves the cyclist to a progress from 0 to 1.</summary>
    /// <param name="scrollDistance">How far the road scrolls during the whole ride. It adds to the wheels' rotation.</param>
    public void Show(float progress, float scrollDistance)
    {
        this.progress = progress;
        cyclist.X = float.Lerp(StartX, EndX, progress);
        cyclist.Distance = (cyclist.X - StartX + scrollDistance * progress) / CyclistScale;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Box(StartX, GroundY - 4, EndX - StartX, Thickness, SKColors.White.Fade(.18f), Thickness / 2);
        canvas.Box(StartX, GroundY - 4, (EndX - StartX) * progress, Thickness, Colors.Rgb(0xffd166), Thickness / 2);
    }
}
