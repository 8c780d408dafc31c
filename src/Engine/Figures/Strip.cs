namespace LanternStreet.Engine.Figures;

/// <summary>
/// One animation of one person as a row of pictures, painted once and then only copied: forty walkers in the street cost
/// less than one figure.
/// </summary>
public sealed class Strip : IDisposable
{
    const int Pictures = 16;

    readonly SKImage[] pictures = new SKImage[Pictures];
    readonly float length;
    readonly SKPoint feet;

    /// <summary>Paints the strip. The scale is that at which it will be shown; a full-size adult is 510 high.</summary>
    public Strip(Figure figure, string animation, float scale)
    {
        length = figure.LengthOf(animation);
        var room = Figure.Bounds;
        feet = new(MathF.Ceiling(-room.Left * scale), MathF.Ceiling(-room.Top * scale));
        var size = new SKImageInfo((int)(feet.X * 2), (int)(feet.Y + MathF.Ceiling(room.Bottom * scale)));

        using var surface = SKSurface.Create(size);
        surface.Canvas.Translate(feet.X, feet.Y);
        surface.Canvas.Scale(scale);
        for (var i = 0; i < Pictures; i++)
        {
            figure.Freeze(animation, length * i / Pictures);
            surface.Canvas.Clear();
            figure.Draw(surface.Canvas);
            pictures[i] = surface.Snapshot();
        }
    }

    /// <summary>Draws the picture of a moment with the feet on a point.</summary>
    public void Draw(SKCanvas canvas, float x, float y, float time)
    {
        var picture = (int)(time / length * Pictures) % Pictures;
        canvas.DrawImage(pictures[picture], MathF.Round(x - feet.X), MathF.Round(y - feet.Y), SKSamplingOptions.Default);
    }

    public void Dispose()
    {
        foreach (var picture in pictures) picture.Dispose();
    }
}
