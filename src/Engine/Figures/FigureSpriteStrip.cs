namespace LanternStreet.Engine.Figures;

/// <summary>
/// One animation of one person, painted in advance as sprites. Drawing forty of these costs less than drawing one figure.
/// </summary>
public sealed class FigureSpriteStrip : IDisposable
{
    const int FrameCount = 16;

    readonly SKImage[] frames = new SKImage[FrameCount];
    readonly float duration;
    readonly SKPoint origin;

    /// <summary>Paints all frames at the scale at which they will be shown. At scale 1 an adult is 510 pixels high.</summary>
    public FigureSpriteStrip(Figure figure, string animation, float scale)
    {
        duration = figure.DurationOf(animation);
        var bounds = Figure.Bounds;
        origin = new(MathF.Ceiling(-bounds.Left * scale), MathF.Ceiling(-bounds.Top * scale));
        var size = new SKImageInfo((int)(origin.X * 2), (int)(origin.Y + MathF.Ceiling(bounds.Bottom * scale)));

        using var surface = SKSurface.Create(size);
        surface.Canvas.Translate(origin.X, origin.Y);
        surface.Canvas.Scale(scale);
        for (var i = 0; i < FrameCount; i++)
        {
            figure.Freeze(animation, duration * i / FrameCount);
            surface.Canvas.Clear();
            figure.Draw(surface.Canvas);
            frames[i] = surface.Snapshot();
        }
    }

    /// <summary>Draws the frame for a time, with the feet at the origin.</summary>
    public void Draw(SKCanvas canvas, float time)
    {
        var frame = (int)(time / duration * FrameCount) % FrameCount;
        canvas.DrawImage(frames[frame], -origin.X, -origin.Y, SKSamplingOptions.Default);
    }

    public void Dispose()
    {
        foreach (var frame in frames) frame.Dispose();
    }
}
